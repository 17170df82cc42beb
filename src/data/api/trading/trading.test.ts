/*
 * Tests of the trading writes against a scripted server. The first table checks the exact body
 * that each hook sends; the tests after it cover what happens when a write fails, when its answer
 * is lost or makes no sense, and which cached values are read again afterwards. Hooks are rendered
 * with `renderWithApi`, the server's answers can be replaced midway with `server.answer`, and the
 * requests it has counted show what was really sent.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { useLeverageQuery } from '../account/useLeverageQuery';
import { queryClient } from '../cache/queryClient';
import { failureKindOf } from '../http/failureKind';
import { useTradePreferencesQuery } from '../profile/useTradePreferencesQuery';
import {
  logIn,
  noConnection,
  refusal,
  renderWithApi,
  scriptedServer,
} from '../testing/scriptedServer';
import { sendWrite } from '../testing/sendWrite';
import type { OrderPayload } from './orderPayload';
import {
  useCancelAllOrdersMutation,
  usePlaceOrderMutation,
  useUpdateOrderMutation,
} from './orders';
import { useClosePositionMutation } from './positions';
import { useLeverageMutation } from './useLeverageMutation';
import { useTradePreferencesMutation } from './useTradePreferencesMutation';

const MARKET_ORDER: OrderPayload = {
  order_type: 'market_order',
  product_id: 27,
  reduce_only: 'false',
  side: 'buy',
  size: 3,
};
/**
 * `as const` keeps `side` as the literal 'sell'; as a plain string it would not fit the `Side`
 * that the hook asks for. The order type is left to each case.
 */
const CLOSING = {
  cancelOrdersAccepted: true,
  productId: 27,
  reduceOnly: true,
  side: 'sell',
  size: 3,
} as const;
/**
 * The same close under the field names of the request body, so that the two close cases differ
 * only in order type, price and time in force.
 */
const CLOSING_BODY = {
  cancel_orders_accepted: true,
  product_id: 27,
  reduce_only: true,
  side: 'sell',
  size: 3,
};

// Each row holds a name, a function that sends the write, the route it must reach and the body
// expected there. The write is wrapped in a function so that it starts only after the test has set
// up its server.
it.each([
  [
    'an order without what only the form knows',
    () =>
      sendWrite(usePlaceOrderMutation, { ...MARKET_ORDER, displayPrice: '96,000' } as OrderPayload),
    'POST /v2/orders',
    MARKET_ORDER,
  ],
  [
    'a changed order without its zeros and gaps',
    () =>
      sendWrite(useUpdateOrderMutation, {
        id: 9001,
        productId: 27,
        size: 0,
        stop_price: '',
        limit_price: '95000',
      }),
    'PUT /v2/orders',
    { id: 9001, product_id: 27, limit_price: '95000' },
  ],
  [
    'the end of all orders of every product',
    () =>
      sendWrite(useCancelAllOrdersMutation, { cancelLimitOrders: true, cancelStopOrders: false }),
    'DELETE /v2/orders/all',
    { cancel_limit_orders: true, cancel_stop_orders: false },
  ],
  [
    'a close at the market without a price',
    () =>
      sendWrite(useClosePositionMutation, {
        ...CLOSING,
        orderType: 'market_order',
        limitPrice: 96000,
        timeInForce: 'gtc',
      }),
    'POST /v2/orders',
    { ...CLOSING_BODY, order_type: 'market_order' },
  ],
  [
    'a close at a limit with its price as text',
    () =>
      sendWrite(useClosePositionMutation, {
        ...CLOSING,
        orderType: 'limit_order',
        limitPrice: 96000,
        timeInForce: 'gtc',
      }),
    'POST /v2/orders',
    { ...CLOSING_BODY, order_type: 'limit_order', limit_price: '96000', time_in_force: 'gtc' },
  ],
])('sends %s', async (_name, send, route, body) => {
  const server = scriptedServer({ [route]: {} });
  await send();

  const [request] = server.requestsTo(route);
  // `toEqual` also fails on surplus fields, so a leaked `displayPrice` or a zero size would be
  // noticed. `source` and `version` are on every body although the hooks here do not set them.
  expect(request?.body).toEqual({ ...body, source: 'mobile_app', version: expect.any(String) });
});

// An order that waited for the connection could be filled later at a price the user no longer
// expects, so a paused mutation would be wrong here.
it('never holds an order back: offline it fails at once, and nothing is sent on return', async () => {
  const server = scriptedServer({ 'POST /v2/orders': noConnection() });
  onlineManager.setOnline(false);
  const { result } = renderWithApi(usePlaceOrderMutation);

  const failures: unknown[] = [];
  await act(async () => {
    // Both orders are started before either is awaited, as with two quick taps. Each must fail by
    // itself; a queue would leave the second one pending.
    const taps = [1, 2].map(() => result.current.mutateAsync(MARKET_ORDER));
    for (const tap of taps) await tap.catch((failure) => failures.push(failure));
  });
  expect(failures).toHaveLength(2);

  // From here on the server would accept an order, so one that had been held back would get
  // through and show up in the count below.
  server.answer('POST /v2/orders', {});
  await act(async () => {
    onlineManager.setOnline(true);
    await queryClient.resumePausedMutations();
  });
  // The two requests are the two failed taps. A third would mean that an order was repeated or
  // resumed after the connection came back.
  expect(server.requestsTo('POST /v2/orders')).toHaveLength(2);
});

it('takes no order for placed because of words that a gateway sends with a good status', async () => {
  // A `Response` without options has status 200, so only the check for a text body can turn this
  // into a failure.
  scriptedServer({ 'POST /v2/orders': () => new Response('Service Unavailable') });
  const { result } = renderWithApi(usePlaceOrderMutation);
  // The `catch` hands back the error as a value. If the order were wrongly taken for placed,
  // `failure` would be the reply instead.
  const failure = await act(() => result.current.mutateAsync(MARKET_ORDER).catch((error) => error));
  expect(failureKindOf(failure)).toBe('unknown');
});

it('reads leverage again for the changed product alone', async () => {
  // Both products have a leverage to read, but only 27 has a route for writing, as only that one
  // is changed.
  const server = scriptedServer({
    'GET /v2/products/27/orders/leverage': { result: { leverage: '10' } },
    'GET /v2/products/28/orders/leverage': { result: { leverage: '20' } },
    'POST /v2/products/27/orders/leverage': {},
  });
  logIn();
  const { result } = renderWithApi(() => ({
    changed: useLeverageQuery(27, false),
    other: useLeverageQuery(28, false),
    write: useLeverageMutation(27),
  }));
  // Product 28 must have been read before the write, or its first read could not be told from a
  // repeated one.
  await waitFor(() => expect(result.current.other.isSuccess).toBe(true));

  // The first answer was '10', so seeing '12.5' later proves that the query was read again after
  // the write.
  server.answer('GET /v2/products/27/orders/leverage', { result: { leverage: '12.5' } });
  await act(() => result.current.write.mutateAsync(12.5));
  await waitFor(() => expect(result.current.changed.data?.result?.leverage).toBe('12.5'));
  // Still the first read alone: the invalidated key contains product 27 and therefore does not
  // match that of 28.
  expect(server.requestsTo('GET /v2/products/28/orders/leverage')).toHaveLength(1);
});

// The POST fails, but reading gives '12.5', which as a number equals the 12.5 asked for. The
// mutation therefore succeeds instead of reporting a failure for a change that was made.
it('takes the leverage for changed when only the answer was lost', async () => {
  const path = '/v2/products/27/orders/leverage';
  scriptedServer({
    [`GET ${path}`]: { result: { leverage: '12.5' } },
    [`POST ${path}`]: noConnection(),
  });
  logIn();
  const { result } = renderWithApi(() => useLeverageMutation(27));
  await act(() => result.current.mutateAsync(12.5));
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
});

// The last two columns are the top-up value that the cache must hold at the end and the number of
// reads after the first one. An empty answer costs three: two looks for the change and one
// refresh.
it.each([
  ['shows the answer to a change at once', { result: { default_auto_topup: true } }, true, 1],
  ['keeps the record when the change is refused', refusal('bad_schema'), false, 1],
  // It looks twice whether the change was made.
  ['keeps the record when the answer holds none', {}, false, 3],
])('trade preferences: %s, then asks the server', async (_name, answer, shown, looks) => {
  const path = '/v2/users/trading_preferences';
  const server = scriptedServer({
    [`GET ${path}`]: { result: { default_auto_topup: false } },
    [`PUT ${path}`]: answer,
  });
  logIn();
  const { result } = renderWithApi(() => ({
    query: useTradePreferencesQuery(),
    write: useTradePreferencesMutation(),
  }));
  await waitFor(() => expect(result.current.query.isSuccess).toBe(true));

  // Reads fail from now on, so the refresh cannot repair the cache. What it holds at the end comes
  // from the answer to the write or is the old record.
  server.answer(`GET ${path}`, refusal('busy', 500));
  // Some rows end in a failure by design. It is swallowed because the test judges the cache and
  // the number of reads, not the outcome of the promise.
  await act(() =>
    result.current.write.mutateAsync({ default_auto_topup: true }).catch(() => undefined),
  );
  // The added 1 is the read that filled the cache before the write, so the row with the empty
  // answer expects 4 in total.
  await waitFor(() => expect(server.requestsTo(`GET ${path}`)).toHaveLength(1 + looks));
  expect(queryClient.getQueryData([CACHE_KEYS.TRADE_PREFERENCE])).toEqual({
    result: { default_auto_topup: shown },
  });
});
