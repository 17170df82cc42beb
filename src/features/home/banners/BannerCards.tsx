import { memo, useCallback, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { type Banner, useBannersQuery } from '@/data/api/content/useBannersQuery';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { Carousel, type CarouselHandle } from '@/design-system/carousel/Carousel';
import { gutters } from '@/design-system/layout/gutters';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { BANNER_HEIGHT, BannerCard } from './BannerCard';
import { buildRedirectUrl } from './buildRedirectUrl';
import { PageDots } from './PageDots';

/** The exchange's offers. Their room is there before them, so that the markets stay in their place. */
export const BannerCards = memo(function BannerCards() {
  const { banners, timers, isAwaited, open } = useBanners();
  const carousel = useRef<CarouselHandle>(null);
  const progress = useSharedValue(0);
  if (banners.length === 0 && !isAwaited) return null;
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

function useBanners() {
  const { isAuthenticated } = useAuthToken();
  const { data, isLoading } = useBannersQuery(isAuthenticated);
  const user = useCombinedProfileSelector();
  const { customNavigate } = useCustomNavigation();
  const { banner_data: ownBanners = EMPTY_ARRAY, referral_codes: codes } = user.allProfileData;
  const referralCode = codes?.[0] ?? '';

  const { banners, timers } = useMemo(() => {
    const timersOfUser = new Map(
      isAuthenticated ? ownBanners.map((timer) => [timer.id, timer]) : [],
    );
    const all = data?.banners ?? EMPTY_ARRAY;
    const dynamic = all.filter(({ meta_data }) => meta_data.is_dynamic).map(({ id }) => id);
    return {
      banners: all.filter(({ id }) => !dynamic.includes(id) || timersOfUser.has(id)),
      timers: new Map([...timersOfUser].filter(([id]) => dynamic.includes(id))),
    };
  }, [data, isAuthenticated, ownBanners]);

  const open = useCallback(
    (banner: Banner) => {
      trackEventOfUser(MixPanelEventNames.OFFER_CARD_CLICK, {
        card_name: banner.analytics_tag,
        page_name: 'Home Page',
      });
      const route = buildRedirectUrl(banner, referralCode);
      if (route) customNavigate({ openUrlExternally: banner.open_in_new_tab, route });
    },
    [customNavigate, referralCode],
  );
  return { banners, timers, open, isAwaited: isLoading || (isAuthenticated && user.isLoading) };
}

function sideBySide(place: number) {
  'worklet';
  return { transform: [{ translateX: place * SCREEN_WIDTH }] };
}

const FRAME = { height: BANNER_HEIGHT, width: SCREEN_WIDTH };

const styles = StyleSheet.create(({ spacing }) => ({
  strip: { ...gutters.md1BMargin, minHeight: BANNER_HEIGHT + spacing.sm + 6 },
}));
