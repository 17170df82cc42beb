/*
 * Draws a copy of the start picture, then the brand name, then tells the caller that it is done.
 * `useSplashHandover` calls back once both container and logo are drawn; that sets `hasBrand`,
 * which shows the name and starts the timer.
 */
import { useEffect, useState } from 'react';
import { Image, LayoutAnimation, View } from 'react-native';
import { useLatest } from '@/calculations/hooks/useLatest';
import { sharpPicture } from '@/platform/pictures';
import logoImage from '../../assets/splash/logo.png';
import { commonStyles } from '../layout/commonStyles';
import { BrandName } from './BrandName';
import { useSplashHandover } from './useSplashHandover';

const BRAND_MS = 1000;

/** Takes over from the system's start picture and puts the name beside its logo. */
export function AnimatedSplash({ onAnimationEnd }: { onAnimationEnd: () => void }) {
  const [hasBrand, setHasBrand] = useState(false);
  const { container, logo } = useSplashHandover(() => {
    // Applies to the next layout change, so it must come before the state that adds the name and
    // shifts the logo.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setHasBrand(true);
  });

  // Read through a ref, a new callback from the parent does not restart the timer.
  const latestOnEnd = useLatest(onAnimationEnd);
  useEffect(() => {
    if (!hasBrand) return;
    const timer = setTimeout(() => latestOnEnd.current(), BRAND_MS);
    return () => clearTimeout(timer);
  }, [hasBrand, latestOnEnd]);

  return (
    <View {...container} style={[container.style, { marginTop: -24 }]}>
      <View style={[commonStyles.flexRow, commonStyles.aiCenter]}>
        <Image source={sharpPicture(logoImage)} testID="vantu-logo" {...logo} />
        {hasBrand && <BrandName />}
      </View>
    </View>
  );
}
