/*
 * Draws one banner as a pressable picture for the current theme, with a timer on top if its times
 * are known.
 */
import { memo } from 'react';
import { Image } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { BANNERS_BASE_URL } from '@/config/web-app/links';
import type { Banner } from '@/data/api/content/useBannersQuery';
import { PressableForSwipe } from '@/design-system/carousel/PressableForSwipe';
import { useIsDark } from '@/design-system/theme/useIsDark';
import { Timer, type TimerConfig } from './Timer';

/**
 * Also sets the height of the carousel and the room kept for it in `BannerCards`.
 */
export const BANNER_HEIGHT = 68;

interface BannerCardProps {
  banner: Banner;
  handlePress: (banner: Banner) => void;
  timerConfig?: TimerConfig;
}

export const BannerCard = memo(function BannerCard(props: BannerCardProps) {
  const { banner, handlePress, timerConfig } = props;
  const theme = useIsDark() ? 'dark' : 'light';
  // In dark mode an `image_url` of `a.png` is loaded from the folder `india-mobile-dark-v2`. The
  // timer needs both a duration and a start. The explicit `null` matters: with `&&` a duration of
  // 0 would be rendered as bare text, which React Native refuses outside a `Text`.
  return (
    <PressableForSwipe
      accessibilityLabel={banner.analytics_tag}
      accessibilityRole="link"
      onPress={() => handlePress(banner)}
      style={styles.card}
      testID={banner.analytics_tag}
    >
      <Image
        resizeMode="stretch"
        source={{ uri: `${BANNERS_BASE_URL}/india-mobile-${theme}-v2/${banner.image_url}` }}
        style={styles.picture}
      />
      {timerConfig?.banner_duration && timerConfig.banner_start_date ? (
        <Timer timerConfig={timerConfig} />
      ) : null}
    </PressableForSwipe>
  );
});

/**
 * Narrower than the full-width carousel item by a scaled 14 on either side.
 */
const styles = StyleSheet.create(({ colors, cornerRadius }) => ({
  card: {
    alignSelf: 'center',
    backgroundColor: colors.main.bg.primary,
    borderRadius: cornerRadius.xl,
    height: BANNER_HEIGHT,
    overflow: 'hidden',
    width: SCREEN_WIDTH - 2 * scaleSize(14),
  },
  picture: { height: '100%', width: '100%' },
}));
