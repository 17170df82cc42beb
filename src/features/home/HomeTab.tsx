/*
 * Puts the home screen together: a scroll view with the account part, the market tabs and the
 * lists, and around it the notices, the tab bar and the overlays. `HomePage` chooses headers,
 * notices and queries by whether the user is logged in. Heights measured in `onLayout` go up into
 * `useListHeight` and `clearance`, and come back down as the minimum height of the lists and the
 * spacer under them.
 */
import { useRoute } from '@react-navigation/native';
import { Suspense, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { BackHandler } from '@/design-system/dialogs/BackHandler';
import { VantuErrorBoundary } from '@/design-system/errors/VantuErrorBoundary';
import { testProps } from '@/design-system/layout/testProps';
import { loadedLater } from '@/design-system/rendering/loadedLater';
import { KYCBottomSheet } from '@/features/kyc/KYCBottomSheet';
import { HybridBottomNavigationTabs } from '@/shell/navigation/bottom-bar/HybridBottomNavigationTabs';
import { endTimeToHomeSpan } from '@/shell/services/crash-reporting/timeToHome';
import { MaintenanceStrip } from '@/shell/status/maintenance-strip/MaintenanceStrip';
import { StandstillNotice } from '@/shell/status/standstill/StandstillNotice';
import { BehindOverlays } from './BehindOverlays';
import { AccountEquityCardQueries } from './equity-card/AccountEquityCardQueries';
import { DegradedModeNotice } from './equity-card/DegradedModeNotice';
import { HomeHeroSection } from './HomeHeroSection';
import { HomeQueriesToRefetch } from './HomeQueriesToRefetch';
import { AuthHeader } from './header/AuthHeader';
import { PinnedAuthHeader } from './header/PinnedAuthHeader';
import { SearchHeader } from './header/SearchHeader';
import { usePinnedAuthHeader } from './header/usePinnedAuthHeader';
import { homeStyles } from './homeStyles';
import { LiveChatPlace } from './live-chat/LiveChatPlace';
import { MarketsOverViewHeader } from './markets-overview/MarketsOverViewHeader';
import { useListHeight } from './markets-overview/useListHeight';
import { scrollMoves } from './scrollMoves';
import { StoryViewerPlace } from './stories/StoryViewerPlace';
import { useHomeVisit } from './useHomeVisit';
import { useIncomeSourcePrompt } from './useIncomeSourcePrompt';
import { useLinkedPage } from './useLinkedPage';
import { useStoredUser } from './useStoredUser';

// The upper part of the screen is there before the code of the lists.
const HomeContent = loadedLater(
  async () => (await import('./markets-overview/HomeContent')).HomeContent,
);

/**
 * The least time between two scroll events, about one frame at 60 frames a second (1000 / 60 =
 * 16.7).
 */
const FRAME_MS = 16;
/** The place of the tabs in the scroll view: phones leave absent children out, browsers count them. */
const TABS = [2];

/** The first native screen: the user's account and the markets. */
export const HomeTab = () => (
  <>
    <BackHandler />
    <BehindOverlays
      style={homeStyles.container}
      onLayout={endTimeToHomeSpan}
      {...testProps('home-screen')}
    >
      <VantuErrorBoundary>
        <HomePage />
      </VantuErrorBoundary>
      <HybridBottomNavigationTabs />
    </BehindOverlays>
    <LiveChatPlace />
    <StoryViewerPlace />
    <KYCBottomSheet />
  </>
);
HomeTab.displayName = 'HomeTab';

/** Everything above the tab bar, which must stay whatever breaks here. */
function HomePage() {
  const { isAuthenticated } = useAuthToken();
  const { isPinned, onTopLayout, onScrolledTo } = usePinnedAuthHeader();
  const { listHeight, onScreenLayout, onTabsLayout } = useListHeight();
  // Keeps the last rows clear of what lies over them. It stays, or the rows would move.
  const [clearance, setClearance] = useState(0);
  // Shared by the notices at the foot, so the one laid out last sets the clearance. What is taken
  // from the lists' minimum height comes back as the spacer: with a `listHeight` of 600 and a
  // notice of 80, the lists get at least 520 and the spacer 80, again 600 in all.
  const clearLastRows = ({ nativeEvent }: LayoutChangeEvent) =>
    setClearance(nativeEvent.layout.height);
  // `undefined` if the route was opened without params, and possibly `null`. Both hooks below
  // receive it as it is.
  const appUrl = useAppUrl();
  useHomeVisit(appUrl);
  useLinkedPage(appUrl);
  useStoredUser();
  useIncomeSourcePrompt();

  // Called at most about once per frame while the list moves, so it has to stay cheap.
  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    scrollMoves.notify();
    // The offset serves only the pinned login header, which is not rendered for a logged-in user.
    // `scrollMoves` is told in both cases.
    if (!isAuthenticated) onScrolledTo(nativeEvent.contentOffset.y);
  }

  // The `View` around `AuthHeader` stays even when it is empty, because `TABS` counts the children
  // of the scroll view: 0 is this wrapper, 1 the hero section, 2 the tabs that stick. A child
  // added or dropped before the tabs needs another index there. The empty fallback of `Suspense`
  // lets the upper part show while the lists are still loading.
  return (
    <>
      <MaintenanceStrip screenName={MAIN_STACK.HOME} />
      {isAuthenticated && <HomeQueriesToRefetch />}
      {isAuthenticated && <SearchHeader isHomeScreen />}
      <ScrollView
        style={homeStyles.listContainer}
        nestedScrollEnabled
        onLayout={onScreenLayout}
        onScroll={handleScroll}
        scrollEventThrottle={FRAME_MS}
        stickyHeaderIndices={TABS}
        {...testProps('home-scroll')}
      >
        <View onLayout={onTopLayout}>{!isAuthenticated && <AuthHeader />}</View>
        <HomeHeroSection />
        <MarketsOverViewHeader onLayout={onTabsLayout} />
        <Suspense fallback={null}>
          <HomeContent minHeight={listHeight - clearance} />
        </Suspense>
        <View style={{ height: clearance }} />
      </ScrollView>
      <StandstillNotice onLayout={clearLastRows} style={homeStyles.onBottomBar}>
        {isAuthenticated ? (
          <DegradedModeNotice onLayout={clearLastRows} />
        ) : (
          <PinnedAuthHeader isShown={isPinned} onLayout={clearLastRows} />
        )}
      </StandstillNotice>
      <AccountEquityCardQueries />
    </>
  );
}

/** The page that a link asked for. */
const useAppUrl = () => (useRoute().params as { appUrl?: string | null } | undefined)?.appUrl;
