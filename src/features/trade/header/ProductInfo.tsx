/*
 * Shows the day's turnover and the open interest of the selected contract in two columns, titles
 * to the left and values aligned to the right. Both columns are built from the same object, so its
 * key order keeps each title level with its value.
 */
import { View } from 'react-native';
import { getOIValueWithCurrencySymbol, productVolume } from '@/calculations/products/marketValues';
import { useTickerOiUsdValueById, useTickerTurnoverUsd } from '@/data/api/tickers/tickerSelectors';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { gutters } from '@/design-system/layout/gutters';
import { LegacyText } from '@/design-system/text/LegacyText';

/** What was traded of the contract within a day, and what is held of it. */
export function ProductInfo() {
  // The fallbacks give the ticker hooks a number and a string even before a contract is selected,
  // as hooks can't be skipped.
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const symbol = useTradeStore((trade) => trade.symbol) ?? '';
  const openInterest = useTickerOiUsdValueById(productId);
  const turnover = useTickerTurnoverUsd(symbol);
  // Zero, missing and non-numeric open interest all read "-", since Number turns them into 0 or
  // NaN.
  const values = {
    '24h Vol.': productVolume(turnover),
    OI: Number(openInterest) ? getOIValueWithCurrencySymbol(openInterest) : '-',
  };

  return (
    <View style={{ flexDirection: 'row', ...gutters.sm1Gap }}>
      <View>
        {Object.keys(values).map((title) => (
          <LegacyText key={title} variant="b3Regular">
            {title}
          </LegacyText>
        ))}
      </View>
      <View style={{ alignItems: 'flex-end' }}>
        {Object.entries(values).map(([title, value]) => (
          <LegacyText key={title} color="textPrimary" variant="b3Regular">
            {value}
          </LegacyText>
        ))}
      </View>
    </View>
  );
}
