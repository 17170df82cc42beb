/*
 * Walks the home screen's store through its tabs in one fixed order, since each step depends on
 * the filters and the underlying left by those before it.
 */
import { useHomeMarketsStore } from './homeMarketsStore';
import type { HomeMarketsTab } from './homeMarketTabs';

it('remembers the filter of each tab, but starts straddles near the price', () => {
  const { setSelectedContractType, setSelectedFilter } = useHomeMarketsStore.getState();
  const open = (tab: HomeMarketsTab) => {
    setSelectedContractType(tab);
    const { selectedFilter, symbol } = useHomeMarketsStore.getState();
    return [selectedFilter, symbol];
  };

  // Goes to futures, the tab selected at the start.
  setSelectedFilter('highest_oi');
  expect(open('eth-options')).toEqual(['highest_volume', 'ETH']);
  expect(open('futures')).toEqual(['highest_oi', 'ETH']);
  expect(open('move-options')).toEqual(['near_atm', 'ETH']);
  // Chosen while on straddles, yet the last line still gets "near_atm".
  setSelectedFilter('highest_volume');
  expect(open('btc-options')).toEqual(['highest_volume', 'BTC']);
  expect(open('move-options')).toEqual(['near_atm', 'BTC']);
});
