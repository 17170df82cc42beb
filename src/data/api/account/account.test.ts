/*
 * Runs the account hooks against a scripted server and judges them by the requests that arrive and
 * the data that readers get. The tests cover waiting for a login, sharing and reuse of cached
 * answers, time windows that move with the clock, sums over mixed number types, and the callbacks
 * of a referral check.
 */
import { focusManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { logIn, refusal, renderWithApi, scriptedServer } from '../testing/scriptedServer';
import { useTokenRefreshQuery } from './sessionQueries';
import { useChartHistoryQuery } from './useChartHistoryQuery';
import { useLeverageQuery } from './useLeverageQuery';
import { useReferralCodeVerificationQuery } from './useReferralCodeVerificationQuery';
import { useStatsQuery } from './useStatsQuery';
import { useBankAccountQuery, useEquityChangeQuery } from './walletQueries';

it('asks for the data of a user only once there is one', async () => {
  const server = scriptedServer();
  // Six hooks lead to three requests. The two readers of product 27 share one cache entry, product
  // 300 is skipped, and the token refresh is off unless its first argument is true.
  renderWithApi(() => [
    useStatsQuery(),
    useBankAccountQuery(),
    useLeverageQuery(27, false),
    useLeverageQuery(27, false),
    useLeverageQuery(300, true),
    useTokenRefreshQuery(),
  ]);
  // Before the login only the stats may be asked for.
  await waitFor(() => expect(server.requests).toHaveLength(1));
  logIn();
  await waitFor(() => expect(server.requests).toHaveLength(3));

  expect(server.requests.map(({ route }) => route)).toEqual([
    'GET /v2/stats',
    'GET /v2/user_bank_details',
    'GET /v2/products/27/orders/leverage',
  ]);
});

it('draws a chart from the closing prices, and fails without them', async () => {
  const server = scriptedServer({ 'GET /v2/chart/history': { result: { c: [94310.5, 94200] } } });
  const { result, rerender } = renderWithApi(useChartHistoryQuery, {
    params: { symbol: '.QVXBTUSD', from: 1 },
  } as Parameters<typeof useChartHistoryQuery>[0]);
  await waitFor(() =>
    expect(result.current.data).toEqual({
      lineData: [{ value: 94310.5 }, { value: 94200 }],
      minValue: 94200,
    }),
  );

  // `from` is not part of the cache key, so the fresh line of the same symbol answers and no
  // request starts.
  rerender({ params: { symbol: '.QVXBTUSD', from: 2 } });
  expect(result.current.isFetching).toBe(false);

  // Another symbol has an entry of its own, so this reply without `c` is really fetched.
  server.answer('GET /v2/chart/history', { result: {} });
  rerender({ params: { symbol: '.QVETHUSD', from: 2 } });
  await waitFor(() => expect(result.current.isError).toBe(true));
});

it('draws the last hours anew when the client is in front again after a while', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-01-15T06:00:00Z') });
  const server = scriptedServer({ 'GET /v2/chart/history': { result: { c: [94200] } } });
  // Sends the client to the background for the given time, brings it back, and returns the window
  // length in seconds of every request so far, not just of new ones.
  const windowsAfter = async (milliseconds: number) => {
    focusManager.setFocused(false);
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    focusManager.setFocused(true);
    await act(() => jest.advanceTimersByTimeAsync(100));
    return server.requests.map(({ query }) => Number(query.to) - Number(query.from));
  };
  renderWithApi(() => useChartHistoryQuery({ params: { symbol: '.QVXBTUSD' }, lastHours: 48 }));
  const twoDays = 48 * 3600;
  // After one minute the line is still fresh and the first request stays the only one. After
  // twelve more hours a second one follows.
  expect(await windowsAfter(60_000)).toEqual([twoDays]);
  expect(await windowsAfter(12 * 3600_000)).toEqual([twoDays, twoDays]);
  // The clock runs from 06:00:00 through 60 s, 0.1 s and 12 h to 18:01:00.1, which is 18:01:00 in
  // whole seconds. The window thus ends at the new request, not at the first render.
  expect(server.requests[1]?.query.to).toBe(String(Date.parse('2026-01-15T18:01:00Z') / 1000));
  // Focus and clock are shared by the tests of this file, so both are handed back.
  focusManager.setFocused(undefined);
  jest.useRealTimers();
});

it('adds up the equity of before', async () => {
  scriptedServer({
    'GET /v2/users/account_analytics/equity_change': {
      result: { previous_ae: [{ total_amount_usd: '10.5' }, { total_amount_usd: 2 }] },
    },
  });
  logIn();
  const { result } = renderWithApi(() => useEquityChangeQuery());
  // The amounts come as text and as a number: 10.5 + 2 = 12.5, where adding them unconverted would
  // join them as text.
  await waitFor(() => expect(result.current.data?.result.totalPreviousAE).toBe(12.5));
});

it('tells the discount of a referral code, or that the code is not valid', async () => {
  const server = scriptedServer({
    'GET /v2/users/referral_codes': { result: { commission_rebate: '10' } },
  });
  const onSuccess = jest.fn();
  const onError = jest.fn();
  const { result } = renderWithApi(() => useReferralCodeVerificationQuery({ onSuccess, onError }));

  await act(() => result.current.mutateAsync('ASHA10X'));
  expect(server.requests[0]?.query).toEqual({ referral_code: 'ASHA10X' });
  expect(onSuccess.mock.lastCall?.[0]).toEqual({ commission_rebate: '10' });

  server.answer('GET /v2/users/referral_codes', refusal('invalid_referral_code'));
  // `mutateAsync` rejects on a refusal. The rejection is swallowed here so that the test goes on
  // to check the callback.
  await act(() => result.current.mutateAsync('NOBODY').catch(() => undefined));
  expect(onError).toHaveBeenCalledTimes(1);
});
