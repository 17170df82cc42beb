/*
 * Shows the contract's name after a button whose task depends on where the user is. In full screen
 * it leaves full screen, on the options screen it goes to the options tab or back, and elsewhere
 * it toggles the contract drawer. The way to the options is worked out at the press, by climbing
 * from the current navigator through its parents.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { FEATURE_FLAGS } from '@/config/names/featureFlags';
import { MAIN_STACK, MAIN_TABS_STACK } from '@/config/names/routeNames';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { IconButton } from '@/design-system/buttons/IconButton';
import { ArrowBackIcon } from '@/design-system/icons/ArrowBackIcon';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';
import { FavoriteIcon } from '@/design-system/icons/FavoriteIcon';
import { gutters } from '@/design-system/layout/gutters';
import { LegacyText } from '@/design-system/text/LegacyText';

interface HeaderTitleProps {
  isFullscreen: boolean;
  /**
   * May be missing, which leaves the name blank. Only the first underscore is replaced for
   * display: "BTC_USDT" reads "BTC/USDT".
   */
  symbol?: string;
}

/** The contract's name. The button before it leads to other contracts or back. */
export function HeaderTitle({ isFullscreen, symbol }: HeaderTitleProps) {
  const isOptionsTrade = useDeviceDetailsStore(activeScreenSelector) === MAIN_STACK.OPTIONS_TRADE;
  // Only actions are taken here, so they are read from the store directly instead of through a
  // subscription.
  const { exitRecentTradesFullScreen, toggleTradeSelection } = useTradeStore.getState();
  const leave = useWayToOptions();

  return (
    <View style={styles.title}>
      {isOptionsTrade || isFullscreen ? (
        <IconButton
          accessibilityLabel="Back"
          icon={<ArrowBackIcon height={11} width={16} />}
          onPress={isFullscreen ? exitRecentTradesFullScreen : leave}
          testID="go-back"
        />
      ) : (
        <IconButton
          accessibilityLabel="Contracts"
          hitSlop={10}
          icon={<MenuFoldIcon />}
          onPress={toggleTradeSelection}
          style={styles.menu}
          testID="toggle-contract-drawer"
        />
      )}
      <LegacyText color="textPrimary" style={styles.symbol} truncate variant="b2SemiBoldBold">
        {symbol?.replace('_', '/')}
      </LegacyText>
      {FEATURE_FLAGS.enableWatchList && (
        <IconButton
          accessibilityLabel="Watchlist"
          icon={<FavoriteIcon variant="select" />}
          testID="favorite"
        />
      )}
    </View>
  );
}
HeaderTitle.displayName = 'TradeHeaderTitle';

/** To the tab with the options, or to where the user came from while no navigator has that tab. */
function useWayToOptions() {
  const navigation = useNavigation();
  return () => {
    let navigator: typeof navigation | undefined = navigation;
    // A navigator without state yet counts as one without the tab, and the search moves on to its
    // parent. Past the root, getParent gives undefined, which ends the loop.
    while (navigator && !navigator.getState()?.routeNames.includes(MAIN_TABS_STACK.OPTIONS)) {
      navigator = navigator.getParent();
    }
    // The call is made on the screen's own navigation, as React Navigation passes an action it
    // can't handle up to the parents. With neither the tab nor a screen to go back to, the press
    // does nothing.
    if (navigator) navigation.navigate(MAIN_TABS_STACK.OPTIONS as never);
    else if (navigation.canGoBack()) navigation.goBack();
  };
}

/**
 * The two middle strokes start at 10 instead of 3, which leaves room for the filled triangle
 * between 3 and 7 that points right.
 */
function MenuFoldIcon() {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[20, 20]}
      color={theme.legacy.colors.textPrimary}
      lines="M3 4h14M10 8h7M10 12h7M3 16h14"
      solid="M3 7l4 3l-4 3Z"
    />
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', flexDirection: 'row', ...gutters.xs1Gap },
  menu: { alignItems: 'flex-start' },
  symbol: { flexShrink: 1 },
});
