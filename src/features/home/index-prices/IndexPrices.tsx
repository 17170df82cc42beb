/*
 * Lays the headline coins out in a row that scrolls sideways. It also mounts the fetching of
 * prices for times without a live feed, once for the whole row instead of in each card.
 */
import { ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { PORTFOLIO_COINS } from '@/config/constants/trading';
import { gutters } from '@/design-system/layout/gutters';
import { sizes } from '@/design-system/theme/sizes';
import { IndexPriceStats } from './IndexPriceStats';
import { useFetchedPrices } from './useFetchedPrices';

/**
 * Sets the order of the cards, and is also part of the query key.
 */
const COINS = [PORTFOLIO_COINS.BTC, PORTFOLIO_COINS.ETH, PORTFOLIO_COINS.SOL, PORTFOLIO_COINS.XRP];

export function IndexPrices() {
  useFetchedPrices(COINS);
  return (
    <ScrollView
      contentContainerStyle={styles.row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      testID="index-prices"
    >
      {COINS.map((coin) => (
        <IndexPriceStats key={coin} assetSymbol={coin} />
      ))}
    </ScrollView>
  );
}

/**
 * Without `flexGrow: 0` a scroll view would take up spare height in a column.
 */
const styles = StyleSheet.create({
  scroller: { ...gutters.md1BMargin, flexGrow: 0 },
  row: { gap: sizes.sm1, paddingHorizontal: sizes.sm2 },
});
