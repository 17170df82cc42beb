/*
 * Checks that choosing a contract puts the view back to its first values, and that a hook made by
 * createSelectors renders again only for its own key. Both tests use the module's one store, so
 * its state is put back before each.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createSelectors, useTradeStore, useTradeStoreSelectors } from './tradeStore';

const ETH = { contractCurrency: 'ETH', contractType: 'futures', productId: 28, symbol: 'ETHUSD' };

beforeEach(() => useTradeStore.setState(useTradeStore.getInitialState()));

it('shows another contract with the view as it was at first', () => {
  // Each set replaces the state object, so this snapshot keeps the first values while its actions
  // change the store.
  const initial = useTradeStore.getState();
  initial.enterRecentTradesFullScreen();
  initial.showRecentTradesAndInfo();
  initial.setTab('contract-info');
  initial.toggleTradeSelection();
  initial.setOrderBookDepth('5');
  initial.setInitialDetails(ETH);
  expect(useTradeStore.getState()).toEqual({ ...initial, ...ETH });
});

it('wakes only who reads the value that changed', () => {
  const { use } = createSelectors(useTradeStore);
  const read = jest.fn(() => use.symbol());
  renderHook(read);
  const all = renderHook(useTradeStoreSelectors);

  act(() => useTradeStore.getState().toggleFullscreen());
  expect(read).toHaveBeenCalledTimes(1);
  expect(all.result.current).toMatchObject({ isFullscreen: true, symbol: '' });

  act(() => useTradeStore.getState().setInitialDetails(ETH));
  expect(read.mock.results.map(({ value }) => value)).toEqual(['', 'ETHUSD']);
  // A second call finds `use` on the store and hands back the same hooks.
  expect(createSelectors(useTradeStore).use).toBe(use);
});
