/*
 * Draws a message about a failure with a button to try again and, on Android, one to exit.
 * `errorSummary` turns the error into data that decides the message: a status of 500 or more gives
 * a fixed apology, and anything else prints the summary as JSON.
 */
import { ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isAndroid } from '@/config/layout/platformValues';
import { queryClient } from '@/data/api/cache/queryClient';
import { appControl } from '@/platform/app-control';
import { Button } from '../buttons/Button';
import { AutoImage } from '../feedback/AutoImage';
import { images } from '../feedback/images';
import { Center } from '../layout/Center';
import { gutters } from '../layout/gutters';
import { Space } from '../layout/Space';
import { LegacyText } from '../text/LegacyText';
import { sizes } from '../theme/sizes';
import type { ErrorFallbackProps } from './ErrorBoundary';
import { errorSummary } from './errorSummary';

const SERVER_APOLOGY =
  'We encountered a problem with our servers. Our team is working on a fix. Please try again later';

/** Stands in place of what failed to draw. */
export function ErrorFallback({ error, resetError }: ErrorFallbackProps) {
  const summary = errorSummary(error);
  // An error without a status counts as 0, so it is not a server failure; 503 is one, 404 is not.
  const isServerFailure = (summary.status ?? 0) >= 500;

  function tryAgain() {
    // What broke the screen may be an answer that is still cached.
    void queryClient.resetQueries();
    // Comes after the queries are reset: children drawn before that could read the same cached
    // answer and fail again. There is no need to wait, since the cached data is dropped at once
    // and only the fetching takes time.
    resetError();
  }

  return (
    <Center style={styles.screen}>
      <Space direction="vertical" size="lg1">
        <AutoImage source={images.BugImg} />
        <Space direction="vertical" size="sm2">
          <LegacyText variant="h1SemiBold" align="center">
            Woops!
          </LegacyText>
          <LegacyText variant="h2SemiBold" align="center">
            {isServerFailure ? 'Internal Server Error' : 'Something went wrong :('}
          </LegacyText>
        </Space>
        <ScrollView style={styles.details}>
          <LegacyText variant="b2Regular" align="center">
            {isServerFailure ? SERVER_APOLOGY : JSON.stringify(summary, null, 4)}
          </LegacyText>
        </ScrollView>
        <Space>
          <Button
            testID="error-reset"
            title="Try Again"
            style={gutters.sm2HPadding}
            onPress={tryAgain}
          />
          {isAndroid && (
            <Button
              testID="exit-app"
              title="Exit App"
              style={gutters.sm2HPadding}
              onPress={appControl.exit}
            />
          )}
        </Space>
      </Space>
    </Center>
  );
}

/**
 * The limit on `details` keeps a long summary from pushing the buttons away; the text scrolls
 * inside it.
 */
const styles = StyleSheet.create(({ legacy }) => ({
  screen: { backgroundColor: legacy.colors.appBackground, padding: sizes.md1 },
  details: { maxHeight: 250 },
}));
