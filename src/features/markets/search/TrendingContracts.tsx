/*
 * Offers contracts to open while there is no search: a list of trending ones and, if there are
 * any, chips with recent searches. Both kinds of press run through one callback, which adds
 * whether the symbol is already among the recent ones before it hands over to `openSearched`. The
 * chips know only symbols, so they look up the product's id at the moment of the press.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import type { SearchedProduct } from '@/data/api/markets/searchQueries';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { Flex } from '@/design-system/layout/Flex';
import { testProps } from '@/design-system/layout/testProps';
import { SmB, SmSB } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { SearchResultList } from './SearchResultList';
import { TrendingIcon } from './TrendingIcon';
import type { OpenSearched } from './useOpenSearched';

interface TrendingContractsProps {
  trendingItems: readonly SearchedProduct[];
  /** Symbols; empty while nobody is logged in. */
  recentSearches: readonly string[];
  openSearched: OpenSearched;
}

/** What the search shows before it has anything to search for. */
export const TrendingContracts = memo(function TrendingContracts({
  trendingItems,
  recentSearches,
  openSearched,
}: TrendingContractsProps) {
  const { t } = useTranslation();
  // The third argument keeps a known symbol from being saved again. It is true for each chip, and
  // also for a trending row whose symbol is among the recent ones: with recents of BTCUSD and
  // ETHUSD, a press on a trending BTCUSD passes true, one on SOLUSD false.
  const gotoTradesTab = useLatestCallback((symbol: string, productId?: number) =>
    openSearched(symbol, productId, recentSearches.includes(symbol)),
  );

  return (
    <>
      <Flex alignItems="center" flexGap="xs2" style={styles.heading}>
        <SmSB>{t('common:trending')}</SmSB>
        <TrendingIcon />
      </Flex>
      <SearchResultList itemList={trendingItems} gotoTradesTab={gotoTradesTab} />
      {recentSearches.length > 0 && (
        <>
          <SmSB style={styles.recents}>{t('common:recents')}</SmSB>
          <Flex wrap="wrap" flexGap="sm1">
            {recentSearches.map((symbol) => (
              <Pressable
                key={symbol}
                accessibilityRole="link"
                hitSlop={4}
                onPress={() => gotoTradesTab(symbol, productsSelector.getProductIdBySymbol(symbol))}
                style={styles.chip}
                {...testProps('recent-search')}
              >
                <SmB>{symbol}</SmB>
              </Pressable>
            ))}
          </Flex>
        </>
      )}
    </>
  );
});

const styles = StyleSheet.create(({ colors, spacing }) => ({
  heading: { marginBottom: spacing.sm },
  recents: { marginBottom: spacing.sm, marginTop: spacing.xl },
  chip: {
    backgroundColor: colors.main.bg.primaryAlt,
    borderRadius: radius.rd1,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
}));
