/*
 * Shows the outcome of sending the declaration, with one button that leads on from it. After a
 * success the button goes home and clears the answers. After a failure it returns to the first
 * step, where the answers are either still filled in or cleared, depending on areAnswersKept from
 * the route.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { Button } from '@/design-system/buttons/Button';
import { CrossWithBackgroundIcon } from '@/design-system/icons/CrossWithBackgroundIcon';
import { TickWithBackgroundIcon } from '@/design-system/icons/TickWithBackgroundIcon';
import { BsSB } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useSourceIncomeStore } from './sourceIncomeStore';
import { INCOME_SOURCE_STEPS, useStep } from './steps';
import { SOURCE_INCOME_TEXT } from './texts';

/** Tells whether the declaration has been saved. */
export function SIStatusModal() {
  const { navigate } = useAppNavigation();
  const { step, areAnswersKept, goTo } = useStep();
  // Selects only the action, so changes to the answers do not render this screen again.
  const resetForm = useSourceIncomeStore((state) => state.resetForm);

  // Any step other than SUCCESS falls through to the failure below, so this should be rendered for
  // the two final steps only.
  if (step === INCOME_SOURCE_STEPS.SUCCESS) {
    return (
      <View style={styles.screen}>
        <TickWithBackgroundIcon />
        <BsSB style={styles.text}>{SOURCE_INCOME_TEXT.STATUS_MODAL_TITLE_SUCCESS}</BsSB>
        <Button
          onPress={() => {
            navigate(MAIN_STACK.HOME);
            resetForm();
          }}
          style={styles.button}
          testID="done"
          title={SOURCE_INCOME_TEXT.DONE}
        />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <CrossWithBackgroundIcon />
      <BsSB style={styles.text}>{SOURCE_INCOME_TEXT.STATUS_MODAL_TITLE_ERROR}</BsSB>
      <Button
        onPress={() => {
          goTo(INCOME_SOURCE_STEPS.ACCOUNT_OPERATOR);
          // goTo has just set areAnswersKept to false in the route, but this closure still holds
          // the value from its own render, so the check sees how the failed attempt ended.
          if (!areAnswersKept) resetForm();
        }}
        style={[styles.button, styles.retry]}
        testID="try-again"
        title={SOURCE_INCOME_TEXT.RETRY}
        titleProps={{ style: styles.retryText }}
      />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: {
    alignItems: 'center',
    flex: 1,
    gap: spacing.xl,
    justifyContent: 'center',
    padding: spacing.lg,
  },
  text: { textAlign: 'center' },
  button: { width: 150 },
  retry: { backgroundColor: 'transparent', borderColor: colors.negative.border.primary },
  retryText: { color: colors.negative.text.primary },
}));
