/*
 * Shows the list that belongs to the tab chosen in the home markets store, with a button to see
 * all below it.
 */
import { useHomeMarketsStore } from '@app/api/home/homeMarketsStore';
import type { HomeMarketsTab } from '@app/api/home/homeMarketTabs';
import { type ComponentType, memo } from 'react';
import { View } from 'react-native';
import { homeStyles } from '../homeStyles';
import { MarketFutures } from './MarketFutures';
import { MarketOptions } from './MarketOptions';
import { MarketStraddle } from './MarketStraddle';
import { SeeAllButton } from './SeeAllButton';

/**
 * The type demands a list for each tab. Tabs that share `MarketOptions` keep the same mounted list
 * when the user switches between them; only what it reads from the store changes.
 */
const LISTS: Readonly<Record<HomeMarketsTab, ComponentType>> = {
  futures: MarketFutures,
  'btc-options': MarketOptions,
  'eth-options': MarketOptions,
  'move-options': MarketStraddle,
  spreads: MarketOptions,
};

/** The markets of the chosen tab. */
export const HomeContent = memo(function HomeContent({ minHeight }: { minHeight: number }) {
  const List = LISTS[useHomeMarketsStore((state) => state.selectedContractType)];
  return (
    <View style={[homeStyles.homeMarketsContainer, { minHeight }]}>
      <List />
      <SeeAllButton />
    </View>
  );
});
HomeContent.displayName = 'HomeContent';
