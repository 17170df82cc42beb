/*
 * Draws the card of one coin from three sources: the line from the spot price history, direction
 * and percentage from the contract's ticker, and the last price from its own socket component. The
 * line lies behind the text and fills the card, so both use the same fixed height and width.
 * Pressing the card records an event and opens the contract.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { lastPriceChange } from '@/calculations/products/marketValues';
import { spotSymbolCreator } from '@/calculations/products/productSymbols';
import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import type { PortfolioCoin } from '@/config/constants/trading';
import { ContractType } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import { useChartHistoryQuery } from '@/data/api/account/useChartHistoryQuery';
import { TICK_SIZE_MAP } from '@/data/api/home/indexTickSizes';
import { useTickerOpenCloseValues } from '@/data/api/tickers/tickerSelectors';
import { useTickerValue } from '@/data/api/tickers/tickerStore';
import { CaretDownIcon } from '@/design-system/icons/CaretDownIcon';
import { testProps } from '@/design-system/layout/testProps';
import { LastTradedPriceFromSocket } from '@/design-system/prices/LastTradedPriceFromSocket';
import { SmB } from '@/design-system/text/Text';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { PriceLineChart } from './PriceLineChart';

export const INDEX_PRICE_STATS_HEIGHT = 66;
/**
 * Keeps the line in the lower part of the card: it runs from 30 down to 65, as the chart stops one
 * point short of the height of 66.
 */
const INDEX_PRICE_CHART_TOP_OFFSET = 30;
/** About two and a half fit across the screen, which shows that there are more. */
const WIDTH = SCREEN_WIDTH / 2.4;
const HISTORY_HOURS = 48;

/** A headline coin: its price, its day and its line of the last two days. Leads to its contract. */
export const IndexPriceStats = memo(function IndexPriceStats(props: {
  assetSymbol: PortfolioCoin;
}) {
  const { assetSymbol } = props;
  const { customNavigate } = useCustomNavigation();
  // The contract's symbol, under which ticker, last price and route are all looked up; only the
  // history goes by the spot symbol.
  const symbol = assetSymbol + VANILLA_SETTLING_ASSET;

  // For BTC the event carries the banner type `btcusd`, whatever asset the contract settles in.
  function openContract() {
    trackEventOfUser(MixPanelEventNames.FUTURE_BANNER_CLICKED, {
      banner_type: `${assetSymbol.toLowerCase()}usd`,
      component: 'Homepage',
    });
    customNavigate({ route: `${routes.futures.trade}/${assetSymbol}/${symbol}` });
  }

  // `History` comes first because later siblings are painted over earlier ones.
  return (
    <Pressable
      accessibilityRole="link"
      onPress={openContract}
      style={styles.card}
      {...testProps(`index-price-${symbol}`)}
    >
      <History assetSymbol={assetSymbol} symbol={symbol} />
      <View style={styles.head}>
        <SmB>{symbol}</SmB>
        <Change symbol={symbol} />
      </View>
      <LastTradedPriceFromSocket
        symbol={symbol}
        textPrefix="$"
        tickSize={TICK_SIZE_MAP[assetSymbol]}
      />
    </Pressable>
  );
});

/**
 * Shape and colour have different origins: the line shows 48 hours of the spot price, its colour
 * the contract's open and close. A line that climbs may therefore be drawn in the colour for down.
 */
function History({ assetSymbol, symbol }: { assetSymbol: PortfolioCoin; symbol: string }) {
  const { data } = useChartHistoryQuery({
    params: { resolution: '60', symbol: spotSymbolCreator(assetSymbol, 'USD') },
    lastHours: HISTORY_HOURS,
  });
  // Reduced to a boolean, so the memoized chart gets an unchanged prop until the sign turns. A
  // change of null counts as 0, and 0 as down.
  const isUp = useTickerValue(symbol, ({ tickerMessageBySymbol }) => {
    const { close, open } = tickerMessageBySymbol.get(symbol) ?? {};
    return (lastPriceChange(ContractType.PERPETUAL_FUTURES, close, open) ?? 0) > 0;
  });
  // The shared empty array keeps the same identity at each render while there is no data; the
  // chart then draws nothing, as it needs two values.
  return (
    <PriceLineChart
      chartMarketUp={isUp}
      height={INDEX_PRICE_STATS_HEIGHT}
      topOffset={INDEX_PRICE_CHART_TOP_OFFSET}
      history={data?.lineData ?? EMPTY_ARRAY}
      width={WIDTH}
    />
  );
}

function Change({ symbol }: { symbol: string }) {
  const { negative, positive } = useUnistyles().theme.colors;
  const { close, open } = useTickerOpenCloseValues(symbol);
  const change = lastPriceChange(ContractType.PERPETUAL_FUTURES, close, open);
  // Null leaves the place beside the symbol empty, whereas a change of 0 is shown, with the caret
  // down and in the negative colour.
  if (change === null) return null;
  const isUp = change > 0;
  return (
    <View style={styles.change}>
      <CaretDownIcon
        color={isUp ? positive.text.primary : negative.text.primary}
        style={isUp && UPSIDE_DOWN}
      />
      <SmB color={isUp ? 'positive.text.primary' : 'negative.text.primary'}>{`${change}%`}</SmB>
    </View>
  );
}

/**
 * The caret points down by itself, and half a turn makes it the sign for up. Standing below its
 * use is fine, since it is read only when a card renders.
 */
const UPSIDE_DOWN = { transform: [{ rotate: '180deg' }] };

/**
 * `overflow` cuts the chart, which is a plain rectangle, to the rounded corners.
 */
const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  card: {
    backgroundColor: colors.main.bg.primary,
    borderColor: colors.divider.primary,
    borderRadius: cornerRadius.lg,
    borderWidth: 1,
    height: INDEX_PRICE_STATS_HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: spacing.sm,
    width: WIDTH,
  },
  head: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  change: { alignItems: 'center', flexDirection: 'row' },
}));
