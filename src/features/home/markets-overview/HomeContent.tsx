/*
 * Picks the list component for the chosen tab and hands it the filter, the underlying and the
 * column sorting, with the button to all markets below. Both stores are read through
 * `useLateState`, so the content takes its choices from there and its parent passes nothing but a
 * minimum height.
 */
import { type ComponentType, memo } from 'react';
import { View } from 'react-native';
import { useLateState } from '@/calculations/hooks/useLateState';
import { useHomeMarketsStore } from '@/data/api/home/homeMarketsStore';
import type { HomeMarketsTab } from '@/data/api/home/homeMarketTabs';
import { homeStyles } from '../homeStyles';
import { useHomeTableSortStore } from './homeTableSortStore';
import { MarketFutures } from './MarketFutures';
import type { MarketsChoice } from './MarketList';
import { MarketOptions } from './MarketOptions';
import { MarketStraddle } from './MarketStraddle';
import { SeeAllButton } from './SeeAllButton';

/**
 * The record type demands an entry for each tab, so a new tab does not compile without a list.
 * Tabs that share `MarketOptions` also share its mounted instance: going from BTC to ETH options
 * changes its props, while going to futures mounts another component.
 */
const LISTS: Readonly<Record<HomeMarketsTab, ComponentType<MarketsChoice>>> = {
  futures: MarketFutures,
  'btc-options': MarketOptions,
  'eth-options': MarketOptions,
  'move-options': MarketStraddle,
  spreads: MarketOptions,
};

/** The markets of the chosen tab. */
export const HomeContent = memo(function HomeContent({ minHeight }: { minHeight: number }) {
  const { selectedContractType, selectedFilter, symbol } = useLateState(useHomeMarketsStore);
  const sortConfig = useLateState(useHomeTableSortStore);
  const List = LISTS[selectedContractType];
  return (
    <View style={[homeStyles.homeMarketsContainer, { minHeight }]}>
      <List filterBy={selectedFilter} symbol={symbol} sortConfig={sortConfig} />
      <SeeAllButton />
    </View>
  );
});
HomeContent.displayName = 'HomeContent';
