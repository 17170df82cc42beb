/*
 * Shows the picture of one slide, with a loader until it comes and a notice with a retry button
 * when it fails or takes too long. The parent keeps isLoaded, while the attempts and failures are
 * kept here. A retry raises the attempt, which is the key of the Image, so a new Image is mounted
 * and asks again.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Button } from '@/design-system/buttons/Button';
import { Loader } from '@/design-system/rendering/Loader';
import { BsR } from '@/design-system/text/Text';

/** The picture may still come then, but the reader must not sit before an empty slide. */
const PATIENCE_MS = 10_000;

interface SlidePictureProps {
  address: string;
  isLoaded: boolean;
  onLoad: () => void;
  /** The next slide waits behind the one on show, so that it is there when it is asked for. */
  isInFront: boolean;
  testID: string;
}

export function SlidePicture({ address, isLoaded, onLoad, isInFront, testID }: SlidePictureProps) {
  const { t } = useTranslation();
  const [attempt, setAttempt] = useState(1);
  const [isMissing, setIsMissing] = useState(false);
  // A ref, because a failure behind the front slide needs no new render; the effect reads it when
  // the slide comes forward.
  const hasFailed = useRef(false);

  // The new attempt also runs the effect again, which gives this try its full ten seconds.
  function load() {
    hasFailed.current = false;
    setIsMissing(false);
    setAttempt((count) => count + 1);
  }
  function fail() {
    hasFailed.current = true;
    setIsMissing(true);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt has its own time
  useEffect(() => {
    // Time does not count for a slide that waits behind, so its patience starts only when it comes
    // to the front.
    if (!isInFront || isLoaded) return;
    // It failed while nobody looked.
    if (hasFailed.current) return load();
    // Only the notice changes here. The Image stays mounted, and a picture that comes after 12 s
    // still calls onLoad and takes the notice away.
    const timer = setTimeout(() => setIsMissing(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isInFront, isLoaded, attempt]);

  return (
    <View pointerEvents="box-none" style={[styles.frame, !isInFront && styles.waiting]}>
      <View pointerEvents="none" style={styles.picture}>
        <Image
          key={attempt}
          onError={fail}
          onLoad={onLoad}
          resizeMode="cover"
          source={{ uri: address }}
          style={styles.picture}
          testID={isInFront ? testID : undefined}
        />
      </View>
      {isInFront && !isLoaded && (
        <View pointerEvents="box-none" style={styles.notice}>
          {isMissing ? (
            <>
              <BsR>{t('errors:generalErrorMessage')}</BsR>
              <Button
                onPress={load}
                testID="retry-slide"
                title={t('common:confirmation.retry')}
                variant="text"
              />
            </>
          ) : (
            <Loader />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors: { main }, spacing }) => ({
  frame: { ...StyleSheet.absoluteFillObject, backgroundColor: main.bg.tertiary },
  waiting: { opacity: 0, pointerEvents: 'none' },
  picture: { height: '100%', width: '100%' },
  notice: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    gap: spacing.md,
    justifyContent: 'center',
  },
}));
