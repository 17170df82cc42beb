/*
 * Shows recent trades, contract facts or a chart under a row of tab buttons, beside one toggle for
 * opening and one for full screen. Whether the content is open, whether it fills the screen and
 * which tab is chosen all live in the trade store: presses call its actions, and the selectors
 * below draw the component anew. The content is mounted only while it is open.
 */
import { Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { scaleSize } from '@/config/layout/scaleSize';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { ToggleIconButton } from '@/design-system/buttons/ToggleIconButton';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';
import { EyeIcon } from '@/design-system/icons/EyeIcon';
import { EyeSlashedIcon } from '@/design-system/icons/EyeSlashedIcon';
import { gutters } from '@/design-system/layout/gutters';
import { Loader } from '@/design-system/rendering/Loader';
import { loadedLater } from '@/design-system/rendering/loadedLater';
import { ButtonGroup } from '@/design-system/selection/ButtonGroup';
import { tradeInfoTabs } from '../tradeOptions';
import { infoTabStyles as styles } from './infoTabStyles';
import { RecentTrades } from './RecentTrades';

/**
 * The named export is picked out of the imported module. Until that has arrived, the Suspense
 * around the content shows the loader.
 */
const Info = loadedLater(async () => (await import('./Info')).Info);
const Chart = loadedLater(async () => (await import('./Chart')).Chart);

/**
 * The keys are the values that the store's tab can hold. Recent trades are imported directly, so
 * they alone need no loading.
 */
const CONTENTS = { 'recent-trades': RecentTrades, info: Info, chart: Chart };

/** Recent trades and facts of the contract, behind a bar that opens and closes them. */
export function TradeInfoTabs() {
  const { t } = useTranslation();
  const isShown = useTradeStore((trade) => trade.isShowRecentTradesAndInfo);
  const isFullscreen = useTradeStore((trade) => trade.isFullscreen);
  const tab = useTradeStore((trade) => trade.tab);
  // A tab without an entry gives undefined despite the cast, which is why the content is checked
  // before it is drawn.
  const Content = CONTENTS[tab as keyof typeof CONTENTS];
  // Read without subscribing, for the actions only. Its flags are a snapshot of the last render,
  // so whatever is drawn comes from the selectors above.
  const trade = useTradeStore.getState();

  function togglePreviewTabs() {
    // Full screen has to end along with the content: the outer panel stretches by that flag alone,
    // and a closed panel would go on filling the screen, with its full-screen button gone.
    if (isFullscreen) trade.exitRecentTradesFullScreen();
    if (isShown) trade.hideRecentTradesAndInfo();
    else trade.showRecentTradesAndInfo();
  }

  return (
    <View style={[styles.panel, isFullscreen && styles.expanded]}>
      <View style={styles.bar}>
        <ButtonGroup
          activeButtonStyle={!isShown && styles.activeTabButton}
          buttonStyle={gutters.noHPadding}
          buttonWidth={scaleSize(60)}
          containerStyle={styles.tabButtonsContainer}
          defaultIndex={tab === 'info' ? 1 : 0}
          fullWidth={false}
          hideInactiveBtnBorder
          items={tradeInfoTabs(t)}
          mute={!isShown}
          onChange={({ id }) => {
            // A tab pressed on a closed panel opens it as well. On an open one it only changes the
            // content, so pressing a tab never closes the panel.
            if (!isShown) togglePreviewTabs();
            trade.setTab(id);
          }}
        />
        <View style={styles.toggles}>
          {isShown && (
            <ToggleIconButton
              accessibilityLabel="Full screen"
              hitSlop={10}
              iconDefault={<ExpandArrowsIcon />}
              iconToggled={<ExpandCloseArrowsIcon />}
              isToggled={isFullscreen}
              onToggle={trade.toggleFullscreen}
              testID="toggle-fullscreen"
            />
          )}
          <ToggleIconButton
            accessibilityLabel={t('trade:tradeInfoTabs.info')}
            hitSlop={10}
            iconDefault={<EyeSlashedIcon />}
            iconToggled={<EyeIcon />}
            isToggled={isShown}
            onToggle={togglePreviewTabs}
            testID="show-password"
          />
        </View>
      </View>
      {isShown && (
        <View style={[styles.content, isFullscreen ? styles.expanded : styles.preview]}>
          <Suspense fallback={<Loader />}>{Content && <Content />}</Suspense>
        </View>
      )}
    </View>
  );
}

/**
 * Four arrows, each a diagonal and a corner for its head. The first runs from 6.5,6.5 out to 2,2,
 * where its corner has the tip.
 */
const ExpandArrowsIcon = () => (
  <LineIcon
    box={[16, 16]}
    lines="M6.5 6.5l-4.5 -4.5M2 5.5v-3.5h3.5M9.5 6.5l4.5 -4.5M10.5 2h3.5v3.5M6.5 9.5l-4.5 4.5M2 10.5v3.5h3.5M9.5 9.5l4.5 4.5M14 10.5v3.5h-3.5"
  />
);

/**
 * Here the tips point inward: the first diagonal runs from 1,1 to 5.5,5.5 and its corner sits
 * there. The coordinates belong to a box of 14, not 16.
 */
const ExpandCloseArrowsIcon = () => (
  <LineIcon
    box={[14, 14]}
    lines="M1 1l4.5 4.5M5.5 2v3.5h-3.5M13 1l-4.5 4.5M12 5.5h-3.5v-3.5M1 13l4.5 -4.5M2 8.5h3.5v3.5M13 13l-4.5 -4.5M8.5 12v-3.5h3.5"
  />
);
