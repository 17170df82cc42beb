import { focusManager } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Ticker } from '@/calculations/records';
import { queryClient } from '../cache/queryClient';
import { renderWithApi, scriptedServer } from '../testing/scriptedServer';
import {
  useTickerGreeksById,
  useTickerOiUsdValueById,
  useTickerOpenCloseValues,
  useTickerQuotesBySymbol,
  useTickerSpotPriceBySymbol,
  useTickerSpotPriceBySymbolFn,
  useTickerTurnoverUsd,
} from './tickerSelectors';
import { tickerMapsGenerator, tickersReceived, useTickerStore } from './tickerStore';
import { useProductsRedactedTickerQuery } from './useProductsRedactedTickerQuery';
import { useTickerQuery } from './useTickerQuery';

const ticker = (symbol: string, product_id: number, more: Partial<Ticker> = {}): Ticker => ({
  symbol,
  product_id,
  ...more,
});
const storedTicker = (symbol: string) =>
  useTickerStore.getState().tickerMessageBySymbol.get(symbol);

it('lists and live messages meet in one store', async () => {
  const btc = ticker('BTCUSD', 27, { spot_price: '100', oi_value_usd: '5', quotes: {} });
  const call = ticker('C-BTC', 212, { greeks: { delta: '0.5' } });
  const server = scriptedServer({ 'GET /v2/tickers': { result: [btc, null, call] } });
  const { result } = renderWithApi(() => ({
    query: useTickerQuery(),
    openInterest: useTickerOiUsdValueById(27),
    quotes: useTickerQuotesBySymbol('BTCUSD'),
    spotPrice: useTickerSpotPriceBySymbol('BTCUSD'),
    spotPriceOf: useTickerSpotPriceBySymbolFn(),
    greeksOf: useTickerGreeksById(),
  }));
  await waitFor(() => expect(result.current.query.data).toEqual({ success: true }));
  expect(server.requests[0]?.query).toEqual({
    contract_types: 'futures,perpetual_futures,put_options,call_options',
  });
  expect(result.current).toMatchObject({ openInterest: '5', quotes: {}, spotPrice: 100 });

  // What a message lacks stays; the number 0 does not count as open interest, the text does.
  act(() => {
    const { updateTickerDataBySymbol } = useTickerStore.getState();
    updateTickerDataBySymbol(ticker('BTCUSD', 27, { spot_price: '101', oi_value_usd: 0 }));
    updateTickerDataBySymbol(ticker('NEWUSD', 99, { spot_price: '7' }));
    updateTickerDataBySymbol(ticker('C-BTC', 212, { greeks: { delta: '0.6' } }));
  });
  expect(result.current).toMatchObject({ openInterest: '5', quotes: {}, spotPrice: 101 });
  expect(result.current.spotPriceOf('NEWUSD')).toBe('7');
  expect(result.current.greeksOf(212)).toEqual({ delta: '0.5' });
  act(() => tickersReceived([ticker('BTCUSD', 27, { oi_value_usd: '0' })]));
  expect(result.current.openInterest).toBe('0');

  // The next list wins over newer messages.
  await act(() => result.current.query.refetch());
  expect(result.current).toMatchObject({ openInterest: '5', spotPrice: 100 });
  expect(result.current.spotPriceOf('NEWUSD')).toBeUndefined();

  // A reply without a list changes nothing.
  server.answer('GET /v2/tickers', {});
  expect((await act(() => result.current.query.refetch())).isError).toBe(true);
  expect(result.current.spotPrice).toBe(100);
});

it('redraws only who shows a value that changed', () => {
  const draws = { btc: 0, eth: 0 };
  const { result } = renderHook(() => {
    draws.btc++;
    return useTickerOpenCloseValues('BTC-1');
  });
  renderHook(() => {
    draws.eth++;
    return useTickerOpenCloseValues('ETH-1');
  });
  expect(result.current).toEqual({ close: 0, open: 0 });

  act(() => tickersReceived([ticker('BTC-1', 1, { close: 2, open: 1 })]));
  expect(result.current).toEqual({ close: 2, open: 1 });
  act(() => tickersReceived([ticker('BTC-1', 1, { close: 2, open: 1, spot_price: 9 })]));
  expect(draws).toEqual({ btc: 2, eth: 1 });

  act(() => tickerMapsGenerator([ticker('ETH-1', 2, { close: 5 })]));
  expect(draws).toEqual({ btc: 3, eth: 2 });
  expect(result.current).toEqual({ close: 0, open: 0 });
});

it('follows the symbol that its reader asks for', () => {
  act(() => tickersReceived([ticker('A', 1, { turnover_usd: '12.5' })]));
  const { result, rerender, unmount } = renderHook(
    ({ symbol }: { symbol: string }) => useTickerTurnoverUsd(symbol),
    { initialProps: { symbol: 'B' } },
  );
  expect(result.current).toBeNaN();
  rerender({ symbol: 'A' });
  expect(result.current).toBe(12.5);
  act(() => tickersReceived([ticker('A', 1, { turnover_usd: 13 })]));
  expect(result.current).toBe(13);
  unmount();
  expect(() => tickersReceived([ticker('A', 1)])).not.toThrow();
  expect(storedTicker('A')).toEqual(ticker('A', 1));
});

describe('the list of the markets screen', () => {
  const ROUTE = 'GET /web/tickers';
  const futures = { contractType: 'perpetual_futures,futures', pollApi: true };
  const always = { contract_types: futures.contractType, redacted: 'true' };

  it.each([
    ['alone', {}, always, [futures.contractType]],
    [
      'sorted',
      { sortOrder: 'descending', activeSortKey: 'close', underlyingAssetSymbol: 'BTC' },
      { ...always, order_by: 'desc', sort_by: 'close', underlying_asset_symbol: 'BTC' },
      [futures.contractType, 'descending', 'close', 'BTC'],
    ],
    [
      'filtered',
      { sortOrder: 'ascending', filter: { settlement_time: 'x', redacted: false, a: 1 } },
      { ...always, order_by: 'asc', settlement_time: 'x', redacted: 'false', a: '1' },
      [futures.contractType, 'ascending', 'x'],
    ],
  ])('asks for the contract types %s', async (_name, options, query, key) => {
    const reply = { result: [{ symbol: 'BTCUSD' }] };
    const server = scriptedServer({ [ROUTE]: reply });
    const { result } = renderWithApi(() =>
      useProductsRedactedTickerQuery({ ...futures, ...options }),
    );
    await waitFor(() => expect(result.current.data).toEqual(reply));
    expect(server.requests[0]?.query).toEqual(query);
    expect(queryClient.getQueryData(['products-redacted-tickers', ...key])).toEqual(reply);
  });

  it('is fetched every five seconds, only while asked to and in the foreground', async () => {
    jest.useFakeTimers();
    const server = scriptedServer({ [ROUTE]: { result: [] } });
    const { rerender } = renderWithApi(
      ({ pollApi }: { pollApi: boolean }) =>
        useProductsRedactedTickerQuery({ ...futures, pollApi }),
      { pollApi: false },
    );
    const requestsAfter = async (milliseconds: number) => {
      await act(() => jest.advanceTimersByTimeAsync(milliseconds));
      return server.requests.length;
    };
    expect(await requestsAfter(6000)).toBe(0);
    rerender({ pollApi: true });
    expect(await requestsAfter(100)).toBe(1);
    expect(await requestsAfter(5000)).toBe(2);
    focusManager.setFocused(false);
    expect(await requestsAfter(21_000)).toBe(2);
    // The prices on show are old by now, so the next ones are not waited for.
    focusManager.setFocused(true);
    expect(await requestsAfter(100)).toBe(3);
    focusManager.setFocused(undefined);
    rerender({ pollApi: false });
    expect(await requestsAfter(20_000)).toBe(3);
    jest.useRealTimers();
  });
});
