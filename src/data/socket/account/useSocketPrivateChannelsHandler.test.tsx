/*
 * Runs the private channels handler together with the login handler against a scripted REST server
 * and a scripted socket. A test walks through named steps with the frames each must cause, pushes
 * feed messages, lets time pass and then looks at the store. The cases cover which channels are
 * followed, when the account is read again, how late replies and feed messages are reconciled, and
 * which messages leave the store as it was. Later answers are set during a test, so their place
 * among the steps decides which request meets them.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
import { useIsAppFocused } from '@/data/api/device/deviceDetailsStore';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import {
  late,
  type RecordedRequest,
  refusal,
  renderWithApi,
  scriptedServer,
} from '@/data/api/testing/scriptedServer';
import { vendorCalls } from '@/platform/vendor-recorder';
import { useSocketAuthTokenHandler } from '../authentication/useSocketAuthTokenHandler';
import { startScriptedSocket } from '../testing/scriptedSocket';
import { useOrdersQuery } from './accountQueries';
import { useOpenPosition } from './openPositions';
import { usePrivateChannelsStore } from './positionsAndOrdersStore';
import { storeOrdersCount, useRefreshAccountBalanceAPIs } from './useRefreshAccountBalanceAPIs';
import { useSocketPrivateChannelsHandler } from './useSocketPrivateChannelsHandler';

/**
 * These three lists are parts of whole frames, so the order of the names inside them matters to
 * the comparisons.
 */
const BASE = 'positions[all] orders[all] margins user_product';
const CROSS = 'cross_margin multi_collateral';
const PORTFOLIO = 'portfolio_margins';

const BTC = { product_id: 27, product_symbol: 'BTCUSD', size: 50, auto_topup: false, adl_level: 3 };
const ETH = { ...BTC, product_id: 28, product_symbol: 'ETHUSD' };

// The recorder's array and the store belong to modules and outlive a test. The array is emptied in
// place, because the recorder keeps writing to that same array.
beforeEach(() => {
  vendorCalls.length = 0;
  usePrivateChannelsStore.setState(usePrivateChannelsStore.getInitialState());
});

/**
 * Scripts an account with one position and seven open orders, of which the reply lists none, so a
 * count of 7 can only come from total_count. A profile without margin_mode can be passed to hold
 * the subscription back.
 */
async function start(profile: object = { id: 1, margin_mode: 'isolated' }) {
  const server = scriptedServer({
    'GET /v2/profile': { result: profile },
    'GET /v2/wallet/balances': { result: [{ asset_id: 1, balance: '2500' }], meta: {} },
    'GET /v2/positions/margined': { result: [{ ...BTC, product: { id: 27 } }] },
    'GET /v2/orders': { result: [], meta: { total_count: 7 } },
  });
  const socket = await startScriptedSocket();
  // The login handler is mounted first, as its layout effects must send the token before the
  // private channels are asked for.
  const view = renderWithApi(() => {
    useSocketAuthTokenHandler(useIsAppFocused());
    useSocketPrivateChannelsHandler();
  });
  // The REST server is returned as rest because the scripted socket already brings a property
  // named server.
  return { ...socket, ...view, rest: server };
}

it('follows the channels of the margin mode, and reads the account with every subscription', async () => {
  const { follow, wait, rest, unmount, settle, takeFrames } = await start({ id: 1 });
  // Each step is followed by the frames it must cause. The profile here has no margin mode, so the
  // login alone subscribes to nothing. A change of mode then subscribes to the base channels
  // again, and four subscribe frames result.
  await follow([
    ['log in', 'token-auth token-1'],
    ['isolated margin', `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`],
    ['cross margin', `subscribe ${BASE} ${CROSS}`],
    ['portfolio margin', `unsubscribe ${CROSS}`, `subscribe ${BASE} ${PORTFOLIO}`],
    ['cross margin', `unsubscribe ${PORTFOLIO}`, `subscribe ${BASE} ${CROSS}`],
  ]);
  await wait(100);
  // Four subscriptions mean four readings of each kind. Orders are asked for with a page size of
  // 1, since only the total is wanted.
  expect(rest.requestsTo('GET /v2/wallet/balances')).toHaveLength(4);
  expect(rest.requestsTo('GET /v2/positions/margined')).toHaveLength(4);
  expect(rest.requestsTo('GET /v2/orders').map(({ query }) => query)).toEqual(
    Array(4).fill({ page_num: '1', page_size: '1', states: 'open' }),
  );
  expect(usePrivateChannelsStore.getState()).toMatchObject({
    positions: [BTC],
    isPositionSnapshotReceived: true,
    openOrdersCount: 7,
  });
  // The REST reply nests a product in the position, which toMatchObject above would tolerate, so
  // its removal is checked on its own.
  expect(usePrivateChannelsStore.getState().positions[0]).not.toHaveProperty('product');

  await follow([
    ['lose'],
    ['connect', 'unauth', 'token-auth token-1', `subscribe ${BASE} ${CROSS}`],
    ['background', 'unauth', `unsubscribe ${BASE} ${CROSS}`],
    ['return', 'token-auth token-1', `subscribe ${BASE} ${CROSS}`],
  ]);
  // Unmounting may send other frames too, such as the unauth of the login handler, hence toContain
  // instead of an exact list.
  unmount();
  await settle();
  expect(takeFrames()).toContain(`unsubscribe ${BASE} ${CROSS}`);
});

// The profile says isolated at first, and a position that arrives with cross makes the handler
// read it again. The second, equal message agrees with the new mode and must not cause a third
// request.
it('follows a margin mode that was changed on another device', async () => {
  const { follow, push, wait, rest, takeFrames } = await start();
  await follow([['log in', 'token-auth token-1', `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`]]);
  rest.answer('GET /v2/profile', { result: { id: 1, margin_mode: 'cross' } });
  for (const margin_mode of ['cross', 'cross']) {
    await push({ type: 'positions', action: 'create', ...BTC, margin_mode });
    await wait(200);
  }
  expect(takeFrames()).toEqual([`subscribe ${BASE} ${CROSS}`]);
  expect(rest.requestsTo('GET /v2/profile')).toHaveLength(2);
});

// The catalogue lists only contract 27, so BTC leaves the count at the one initial fetch, and ETH
// raises it to 2. The new answer still lacks 28, yet another message about ETH must not fetch a
// third time.
it('fetches the catalogue again for a position whose contract was listed unseen', async () => {
  const { follow, push, wait, rest } = await start();
  renderWithApi(() => useProductsRedactedQuery());
  rest.answer('GET /v2/products/redacted', { result: [{ id: 27, symbol: 'BTCUSD' }] });
  await follow([['log in', 'token-auth token-1', `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`]]);
  // Returns the total number of catalogue requests so far, not those caused by this position
  // alone.
  const fetchesAfter = async (position: object) => {
    await push({ type: 'positions', action: 'create', ...position });
    await wait(200);
    return rest.requestsTo('GET /v2/products/redacted').length;
  };
  expect(await fetchesAfter(BTC)).toBe(1);
  expect(await fetchesAfter(ETH)).toBe(2);
  expect(await fetchesAfter({ ...ETH, size: 7 })).toBe(2);
});

it.each([
  ['log out', ['unauth', `unsubscribe ${BASE} ${CROSS} ${PORTFOLIO}`]],
  [
    'switch account',
    [
      'unauth',
      'token-auth token-2',
      `unsubscribe ${BASE}`,
      `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`,
    ],
  ],
])(
  'keeps nothing of the former account after "%s", however late its data arrives',
  async (step, frames) => {
    const { follow, push, wait, rest } = await start();
    // Requests sent with the first user's token are answered 300 ms late, after the step has been
    // taken. Requests with another token, or with none, get the empty account at once.
    const oldUserLate = (mine: object, other: object) => (request: RecordedRequest) =>
      request.headers.authorization === 'token-1' ? late(300, mine)() : other;
    rest.answer('GET /v2/positions/margined', oldUserLate({ result: [BTC] }, { result: [] }));
    rest.answer(
      'GET /v2/orders',
      oldUserLate({ meta: { total_count: 7 } }, { meta: { total_count: 0 } }),
    );
    await follow([['log in', 'token-auth token-1', `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`]]);
    for (const position of [BTC, ETH])
      await push({ type: 'positions', action: 'create', ...position });

    await follow([[step, ...frames]]);
    // Waits well beyond the 300 ms of the late replies, so that a reply of the former account
    // would have shown up in the store by now.
    await wait(1000);
    // The count may be undefined after a reset, which means the same here as a count of 0.
    const { positions, openOrdersCount = 0 } = usePrivateChannelsStore.getState();
    expect([positions, openOrdersCount]).toEqual([[], 0]);
  },
);

// The requests leave at 0 ms, the feed speaks from 100 ms on, and the replies with the older state
// arrive at 300 ms. What the feed has told must win, while entries it did not mention are still
// taken from the reply.
it('lets no reply undo what the feed has told since its request left', async () => {
  const { follow, push, wait, rest } = await start();
  await follow([['log in', 'token-auth token-1', `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`]]);
  await wait(200);
  // The snapshot makes two orders known, because the deletion below has to refer to a known order
  // to lower the count.
  const orders = [9001, 9002].map((id) => ({ id, state: 'open', order_type: 'limit_order' }));
  await push({ type: 'orders', action: 'snapshot', result: orders });

  const { result } = renderWithApi(() => ({
    balances: useBalancesQuery(),
    ...useRefreshAccountBalanceAPIs(),
  }));
  const balance = { asset_id: 1, balance: '2500' };
  rest.answer('GET /v2/positions/margined', late(300, { result: [BTC, ETH] }));
  rest.answer('GET /v2/orders', late(300, { result: [], meta: { total_count: 2 } }));
  rest.answer('GET /v2/wallet/balances', late(300, { result: [balance, { asset_id: 2 }] }));
  act(() => result.current.refreshAPIs());
  await wait(100);
  await push({ type: 'positions', action: 'delete', product_id: 27 });
  await push({ type: 'positions', action: 'update', product_id: 28, size: 7 });
  await push({ type: 'orders', action: 'delete', ...orders[0], state: 'cancelled' });
  await push({ type: 'margins', asset_id: 1, balance: '2400' });
  await wait(300);

  const { positions, openOrdersCount } = usePrivateChannelsStore.getState();
  // The reply holds 27 and 28, both with size 50. The deleted 27 must not come back, and 28 keeps
  // the size 7 of the feed.
  expect(positions).toEqual([expect.objectContaining({ product_id: 28, size: 7 })]);
  // The reply tells a total of 2, but one order was cancelled after the request left, so 2 - 1 = 1
  // remains.
  expect(openOrdersCount).toBe(1);
  // Asset 1 keeps the 2400 of the feed instead of the 2500 in the reply, while asset 2, known from
  // the reply alone, is added.
  expect(result.current.balances.data?.result).toMatchObject([
    { asset_id: 1, balance: '2400' },
    { asset_id: 2 },
  ]);
});

it('writes a burst of positions together, and redraws only who shows one that differs', async () => {
  const { follow, push, wait } = await start();
  await follow([['log in', 'token-auth token-1', `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`]]);
  await wait(200);
  await push({ type: 'positions', action: 'snapshot', result: [BTC, ETH] });
  const sizes: Record<string, unknown[]> = { 27: [], 28: [] };
  for (const id of [27, 28]) {
    // Every render appends the size it saw, so the length of each list is the number of renders of
    // that reader.
    renderHook(() => sizes[id]?.push(useOpenPosition(id, (position) => position?.size)));
  }

  for (const size of [51, 52, 53]) {
    await push({ type: 'positions', action: 'update', product_id: 27, size, adl_level: 4 });
  }
  await wait(100);
  // The first update shows at once as 51. The next two are gathered into one write, so 52 is never
  // drawn and 53 follows. The reader of 28 has rendered once only, although the list of positions
  // has changed.
  expect(sizes).toEqual({ 27: [50, 51, 53], 28: [50] });
  // The updates carry an adl_level of 4, and the store holds 1 for it. ETH, which came with the
  // snapshot alone, keeps its 3.
  expect(usePrivateChannelsStore.getState().positions).toEqual([
    expect.objectContaining({ ...BTC, size: 53, adl_level: 1 }),
    ETH,
  ]);

  await push({ type: 'positions', action: 'delete', product_id: 27 });
  await wait(100);
  expect(sizes).toEqual({ 27: [50, 51, 53, undefined], 28: [50] });
});

// Each message is incomplete, refers to something unknown, or belongs to a channel without a
// handler. It must leave the store equal to what it was and cause no call to the vendor recorder.
it.each([
  ['no action', { type: 'positions', product_id: 27 }],
  ['a snapshot without a list', { type: 'positions', action: 'snapshot' }],
  [
    'a snapshot with another thing for a list',
    { type: 'orders', action: 'snapshot', result: 'none' },
  ],
  ['a position without a product', { type: 'positions', action: 'create', size: 5 }],
  [
    'a position whose product is null',
    { type: 'positions', action: 'create', product_id: null, size: 5 },
  ],
  ['an order without an id', { type: 'orders', action: 'create', state: 'open' }],
  ['an unknown order', { type: 'orders', action: 'delete', state: 'closed', id: 5 }],
  ['an unheard-of action', { type: 'orders', action: 'shuffle', state: 'open', id: 9001 }],
  ['a channel without a handler', { type: 'user_product', action: 'update' }],
])('takes no harm from %s', async (_name, message) => {
  const { follow, push, wait } = await start();
  await follow([['log in', 'token-auth token-1', `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`]]);
  await push({ type: 'orders', action: 'snapshot', result: [{ id: 9001, state: 'open' }] });
  await wait(200);
  // The state taken here has a position from the REST reply and an order from the feed, so damage
  // to either list would be noticed.
  const before = usePrivateChannelsStore.getState();
  expect(before).toMatchObject({ positions: [BTC], openOrders: [{ id: 9001 }] });

  await push(message);
  await wait(200);
  expect(usePrivateChannelsStore.getState()).toEqual(before);
  expect(vendorCalls).toEqual([]);
});

// Ids written as text are matched with numeric ones and stored as numbers: '27' updates the
// existing position, and '28' is listed as 28. The entry with a size but no product is dropped, as
// the match on the array also checks its length.
it('knows positions whose product is written as text, and lists none without a product', async () => {
  const { follow, push, wait } = await start();
  await follow([['log in', 'token-auth token-1', `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`]]);
  await wait(200);
  await push({ type: 'positions', action: 'snapshot', result: [{ size: 5 }, BTC] });
  await push({ type: 'positions', action: 'update', product_id: '27', size: 51 });
  await push({ type: 'positions', action: 'create', ...ETH, product_id: '28' });
  await wait(200);
  expect(usePrivateChannelsStore.getState().positions).toMatchObject([
    { product_id: 27, size: 51 },
    { product_id: 28 },
  ]);
});

it('counts the open orders again when the refresh after a loss has failed', async () => {
  const { follow, wait, rest } = await start();
  const subscription = `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`;
  await follow([['log in', 'token-auth token-1', subscription]]);
  // Keeps an enabled reader of the orders mounted next to the handler while the refresh fails.
  renderWithApi(() => useOrdersQuery({ enabled: true, handleResponse: storeOrdersCount }));
  await wait(200);

  rest.answer('GET /v2/orders', refusal('busy', 503));
  await follow([['lose'], ['connect', 'unauth', 'token-auth token-1', subscription]]);
  // The good answer is set only after the reconnection, so the refresh of that step meets the 503.
  // The old count of 7 stays until a later request succeeds within the 16 seconds, without any
  // further step by the test.
  rest.answer('GET /v2/orders', { result: [], meta: { total_count: 1 } });
  expect(usePrivateChannelsStore.getState().openOrdersCount).toBe(7);
  await wait(16_000);
  expect(usePrivateChannelsStore.getState().openOrdersCount).toBe(1);
});

it('shows that the user waits only for a refresh of the user', async () => {
  const { follow, wait, rest } = await start();
  await follow([['log in', 'token-auth token-1', `subscribe ${BASE} ${CROSS} ${PORTFOLIO}`]]);
  await wait(200);
  rest.answer('GET /v2/orders', late(300, { result: [] }));
  const { result } = renderWithApi(useRefreshAccountBalanceAPIs);

  // The orders reply takes 300 ms, so the check at 200 ms falls within the fetch and the one at
  // 400 ms after it. The refresh in the background must show nothing even while it runs.
  for (const isInitiatedByUser of [false, true]) {
    act(() => result.current.refreshAPIs({ isInitiatedByUser }));
    await wait(200);
    expect(result.current.isRefetching).toBe(isInitiatedByUser);
    await wait(200);
    expect(result.current.isRefetching).toBe(false);
  }
  // The time is taken when the second refresh starts, and two waits of 200 ms have passed since
  // then.
  expect(Date.now() - result.current.getLastRefreshTime()).toBe(400);
  // The reply told no total.
  expect(usePrivateChannelsStore.getState().openOrdersCount).toBe(7);
});
