/*
 * Shows the banners in a carousel with dots below it. Both share one `progress` value, and a press
 * on a dot moves the carousel through its ref.
 */
import { memo, useRef } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { Carousel, type CarouselHandle } from '@/design-system/carousel/Carousel';
import { gutters } from '@/design-system/layout/gutters';
import { BANNER_HEIGHT, BannerCard } from './BannerCard';
import { PageDots } from './PageDots';
import { useBanners } from './useBanners';

/** The exchange's offers. Their room is there before them and stays under the finger. */
export const BannerCards = memo(function BannerCards() {
  const { banners, timers, hasRoom, open } = useBanners();
  const carousel = useRef<CarouselHandle>(null);
  const progress = useSharedValue(0);
  // No room means no strip at all. With room but no banners yet, the empty strip still takes up
  // its minimum height.
  if (!hasRoom) return null;
  return (
    <View style={styles.strip} testID="banner-cards">
      {banners.length > 0 && (
        <>
          <Carousel
            // Another list begins with its first banner.
            key={banners.map(({ id }) => id).join()}
            ref={carousel}
            customAnimation={sideBySide}
            data={banners}
            itemWidth={SCREEN_WIDTH}
            progress={progress}
            renderItem={({ item }) => (
              <BannerCard banner={item} handlePress={open} timerConfig={timers.get(item.id)} />
            )}
            style={FRAME}
            testID="banner-carousel"
          />
          <PageDots
            count={banners.length}
            onPress={(index) => carousel.current?.moveTo(index)}
            progress={progress}
          />
        </>
      )}
    </View>
  );
});

/**
 * Places each item by its distance from the current one: on a screen 400 wide, 0 is in view, 1
 * waits 400 to the right and -0.5 is half gone to the left. The directive lets Reanimated run it
 * on the UI thread.
 */
function sideBySide(place: number) {
  'worklet';
  return { transform: [{ translateX: place * SCREEN_WIDTH }] };
}

const FRAME = { height: BANNER_HEIGHT, width: SCREEN_WIDTH };

const styles = StyleSheet.create(({ spacing }) => ({
  strip: { ...gutters.md1BMargin, minHeight: BANNER_HEIGHT + spacing.sm + 6 },
}));
