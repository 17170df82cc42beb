/*
 * Shows the spot price in a bubble that opens the futures chart of the underlying when pressed.
 * The price is formatted with the tick size of the coin, and a missing price becomes a placeholder
 * text. The compact form drops the icon and the coin's name to fit the strike column. A press
 * first navigates, then reports the click together with the form of table in use.
 */
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { Numeric } from '@/calculations/numeric';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { ContractType, type PortfolioCoin } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { scaleSize } from '@/config/layout/scaleSize';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { TICK_SIZE_MAP } from '@/data/api/home/indexTickSizes';
import { useMarketsStore } from '@/data/api/markets/marketsStore';
import { testProps } from '@/design-system/layout/testProps';
import { getSpotPriceDisplayValue, NO_PRICE } from '@/design-system/prices/priceText';
import { XSmB, XSmSB } from '@/design-system/text/Text';
import { opacity, radius } from '@/design-system/theme/sizes';
import { strikeWidth } from './chainSizes';
import { trackingMap } from './chainTables';
import { LineChartIcon } from './LineChartIcon';
import { useChainNavigation } from './useChainNavigation';

interface SpotComponentProps {
  /**
   * Used three ways: as the key to the tick size, as the first half of the chart's symbol and as
   * the label, so it must be the plain name of the coin.
   */
  activeUnderlying: string;
  spotPrice?: Numeric;
  /** The price alone, as wide as the strikes. */
  compact?: boolean;
}

/** The price of the underlying among the strikes. It leads to the chart of the underlying. */
export function SpotComponent({
  activeUnderlying,
  spotPrice,
  compact = false,
}: SpotComponentProps) {
  const openContract = useChainNavigation();
  const track = useTrackMixPanelEvent(MixPanelEventNames.UNDERLYING_PRICE_BUTTON_CLICKED);
  // A chain without prices says 0, which nobody would want to read as a price.
  const price = spotPrice
    ? getSpotPriceDisplayValue(spotPrice, TICK_SIZE_MAP[activeUnderlying as PortfolioCoin])
    : NO_PRICE;

  function openChart() {
    // The two parts are joined without a separator.
    const symbol = activeUnderlying + VANILLA_SETTLING_ASSET;
    openContract(ContractType.FUTURES, activeUnderlying, symbol, true);
    // The form of the table is read at the moment of the press. Subscribing to it would draw the
    // bubble again at each change for a value that only the report needs.
    track({
      product_name: activeUnderlying,
      source: 'markets',
      view_type: trackingMap[useMarketsStore.getState().tableType],
    });
  }

  const Price = compact ? XSmSB : XSmB;
  return (
    <Pressable
      accessibilityRole="link"
      onPress={openChart}
      hitSlop={{ top: 8, bottom: 8 }}
      style={({ pressed }) => [styles.bubble(compact), pressed && styles.pressed]}
      {...testProps('sticky-spot-navigate')}
    >
      {!compact && <LineChartIcon />}
      <Price color="misc.uiItems.onHighContrast" {...testProps('sticky-spot-price')}>
        {compact ? price : `${activeUnderlying} ${price}`}
      </Price>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  // Compact, the bubble is at least as wide as a strike and the two zero radii square off its left
  // corners. Otherwise the spread of `false` adds nothing and all corners stay round.
  bubble: (compact: boolean) => ({
    alignItems: 'center',
    backgroundColor: colors.misc.uiItems.highContrastBg,
    borderRadius: radius.rd3,
    flexDirection: 'row',
    gap: spacing['2xs'],
    justifyContent: 'center',
    minWidth: compact ? strikeWidth : scaleSize(100),
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing['3xs'],
    ...(compact && { borderBottomLeftRadius: 0, borderTopLeftRadius: 0 }),
  }),
  pressed: { opacity: opacity.level5 },
}));
