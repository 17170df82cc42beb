/*
 * Feeds order, fill and result messages to the notice hooks and compares the toasts they raise,
 * word for word. The toast port is replaced by spies that append to one list, the product
 * catalogue is filled by hand and the assets come from a scripted server. Each table row lays a
 * small change over a base message, so the row shows just what decides the outcome. The tables
 * also cover the cases in which nothing may be shown.
 */
import { waitFor } from '@testing-library/react-native';
import type { Product } from '@/calculations/records';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { ports } from '@/data/api/ports';
import { productByIdMap } from '@/data/api/products/productCatalogue';
import { renderWithApi, scriptedServer } from '@/data/api/testing/scriptedServer';
import type { OrdersMessage } from '../account/accountMessages';
import { useOrderChannelNotificationMessages } from './useOrderChannelNotificationMessages';
import { usePrivateChannelNotificationsMap } from './usePrivateChannelNotificationsMap';

const USD = { id: 1, symbol: 'USD', precision: 2, minimum_precision: 2 };
/**
 * BTC and ETH differ in both precision fields, so a result shows which field was used: 12.4567
 * becomes 12.456 with the precision of BTC and 12.4 with the minimum precision of ETH.
 */
const BTC = { id: 3, symbol: 'BTC', precision: 3, minimum_precision: 2 };
const ETH = { id: 4, symbol: 'ETH', precision: 8, minimum_precision: 1 };

/**
 * The order size limits are strings, and the rejection text for an oversized order quotes the 5000
 * from here.
 */
const product = (id: number, symbol: string, contract_type: string, underlying = BTC): Product => ({
  id,
  symbol,
  contract_type,
  underlying_asset_id: underlying.id,
  quoting_asset_id: USD.id,
  settling_asset_id: USD.id,
  product_specs: { min_order_size: '10', max_order_size: '5000' },
});
/**
 * One product for each branch of the texts: futures on two underlyings, spot, a plain option and a
 * turbo option.
 */
const PRODUCTS = [
  product(27, 'BTCUSD', 'perpetual_futures'),
  product(28, 'ETHUSD', 'perpetual_futures', ETH),
  product(40, 'BTC_USD', 'spot'),
  product(50, 'P-BTC-90000-300126', 'put_options'),
  product(51, 'TC-BTC-90000-300126', 'turbo_call_options'),
];

/**
 * The spies read this variable when they are called, so assigning a new array is enough to start
 * counting afresh.
 */
let toasts: [kind: string, title?: string, message?: string][];

// Home is one of the screens that show order notices; on a screen outside that list the expected
// toasts of the order tables would not appear.
beforeEach(() => {
  toasts = [];
  for (const kind of ['info', 'success', 'error'] as const) {
    jest.spyOn(ports.toast, kind).mockImplementation(({ title, message }) => {
      toasts.push([kind, title, message]);
    });
  }
  for (const one of PRODUCTS) productByIdMap.set(one.id, one);
  useDeviceDetailsStore.getState().setActiveScreenName('Home');
});
// Puts the real toast functions back, so a spy and its call count do not leak into the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Renders both notice hooks together with the asset selector, whose loading state the wait below
 * needs. Callers read the handlers from the result after this resolves, so those handlers already
 * see the assets.
 */
async function mount(isEnabled = true) {
  scriptedServer({ 'GET /v2/assets': { result: [USD, BTC, ETH] } });
  const { result, rerender } = renderWithApi(
    (enabled: boolean) => ({
      orders: useOrderChannelNotificationMessages(),
      notices: usePrivateChannelNotificationsMap(enabled),
      assets: useAssetsSelector(),
    }),
    isEnabled,
  );
  // The texts name asset symbols such as USD, which are known only once the assets have arrived.
  await waitFor(() => expect(result.current.assets.isLoading).toBe(false));
  return { result, rerender };
}

/**
 * A sell order that has been deleted without a reason. Size 20 and unfilled size 15 differ on
 * purpose: the self-trade row expects 15, which proves that the unfilled part is quoted.
 */
const order: OrdersMessage = {
  id: 1,
  product_id: 27,
  product_symbol: 'BTCUSD',
  side: 'sell',
  size: 20,
  unfilled_size: 15,
  order_type: 'limit_order',
  limit_price: '95000',
  action: 'delete',
  reason: null,
};
/**
 * Spread into the rows that need a cancelled stop order; the cancellation reason beside it then
 * selects the text.
 */
const stop = { stop_order_type: 'stop_loss_order', reason: 'stop_cancel' };

// Each row gives a name, the change to the base order and the one toast expected. The
// "constructor" row checks that an unlisted reason gets the fallback title and an empty message.
// The "too large" row clears the size, so the text has to take 9000 from the quote size.
it.each<
  [name: string, order: OrdersMessage, ...toast: [kind: string, title: string, message: string]]
>([
  [
    'post-only',
    { ...stop, cancellation_reason: 'immediate_execution_post_only' },
    'info',
    'Stop Limit Cancelled',
    'Your post-only stop limit order in BTCUSD has been cancelled because it would have matched against an existing order in the order book',
  ],
  [
    'short',
    { ...stop, cancellation_reason: 'naked_short_restricted' },
    'info',
    'Stop Limit Cancelled',
    'Short positions are not allowed in BTCUSD. Your sell stop order was cancelled on trigger because its execution would have resulted in a net short position in the contract.',
  ],
  [
    'displaced',
    { ...stop, cancellation_reason: 'no_position_left_for_reduce_only' },
    'info',
    'Stop Limit cancelled on trigger',
    'Your reduce-only sell limit order in BTCUSD with limit price 95000 was cancelled because you placed another reduce only order with higher execution priority.',
  ],
  [
    'unexplained',
    { ...stop, cancellation_reason: 'constructor' },
    'info',
    'Stop Order Cancelled',
    '',
  ],
  ['no buyers', { reason: 'order_size_exceed_available' }, 'error', 'Stop Order Cancelled', ''],
  [
    'expired',
    { cancellation_reason: 'contract_expired' },
    'error',
    'Orders cancelled',
    'All your orders in BTCUSD have been cancelled because the contract has expired.',
  ],
  [
    'too large',
    {
      ...stop,
      product_id: 40,
      size: undefined,
      quote_size: 9000,
      cancellation_reason: 'order_max_size_exceeded',
    },
    'info',
    'Order Rejected',
    'Your order to sell 9000 USD worth of BTC was rejected because it exceeded the max allowed order size of 5000 USD.',
  ],
  [
    'liquidated',
    { reason: 'liquidation' },
    'info',
    'Position liquidated',
    'Your sell position of BTCUSD contract has been liquidated.Consequently, all your open orders in the contract have been cancelled.',
  ],
  [
    'profit taken',
    { reason: 'stop_trigger', stop_order_type: 'take_profit_order' },
    'info',
    'Take Profit Order Triggered',
    'Your take profit order to sell contracts of BTCUSD has been triggered.',
  ],
  [
    'spot stop',
    { reason: 'stop_trigger', stop_order_type: 'stop_loss_order', product_id: 40 },
    'info',
    'Stop Order Triggered',
    'Your stop order to sell 20 worth of BTC has been triggered.',
  ],
  [
    'self trade',
    { reason: 'self_trade', side: 'buy' },
    'info',
    'Self Trade',
    '15 of BTCUSD matched against your own orders.',
  ],
])('tells what became of an order: %s', async (_name, change, ...toast) => {
  const { result } = await mount();
  const { handleOrderChannelNotification } = result.current.orders;
  handleOrderChannelNotification({ ...order, ...change });
  expect(toasts).toEqual([toast]);

  // The same handler is called again without a new render. It must stay silent on Account, which
  // holds only because the screen is read at the time of the call.
  toasts = [];
  useDeviceDetailsStore.getState().setActiveScreenName('Account');
  handleOrderChannelNotification({ ...order, ...change });
  expect(toasts).toEqual([]);
});

// Four ways to stay silent: the sell side of a self trade, a reason without a case of its own, a
// user's own cancellation that comes without an order reason, and a snapshot.
it.each<OrdersMessage>([
  { reason: 'self_trade' },
  { reason: 'stop_update', stop_order_type: 'stop_loss_order' },
  { cancellation_reason: 'cancelled_by_user' },
  { reason: 'stop_cancel', action: 'snapshot' },
])('says nothing about %j', async (change) => {
  const { result } = await mount();
  result.current.orders.handleOrderChannelNotification({ ...order, ...change });
  expect(toasts).toEqual([]);
});

// Rows without texts expect no toast: one order has a trail amount, the other is deleted without a
// cancellation reason. An update with a stop type speaks of the order, one without it of its size.
it.each<[change: OrdersMessage, title?: string, message?: string]>([
  [
    { cancellation_reason: 'cancelled_by_user' },
    'Reduce only orders cancelled',
    'Your sell reduce-only order(s) in BTCUSD have been cancelled.',
  ],
  [
    { action: 'update', ...stop },
    'Reduce only order amended',
    'Your sell reduce-only order(s) in BTCUSD contract has been amended.',
  ],
  [
    { action: 'update' },
    'Reduce only order amended',
    'The size of your sell reduce-only order(s) in BTCUSD contract has been amended.',
  ],
  [{ action: 'update', trail_amount: '-50' }],
  [{ action: 'delete' }],
])('tells of reduce-only orders: %j', async (change, ...texts) => {
  const { result } = await mount();
  result.current.orders.handleOrderChannelReduceOnlyNotification({ ...order, ...change });
  expect(toasts).toEqual(texts.length ? [['info', ...texts]] : []);
});

// The turbo option row has the general title but the message of an option, because title and
// message are chosen by different tests. The spot result has a title and an empty message. In the
// last row a sell trade closes a long position.
it.each([
  [
    { type: 'pnl', product_id: 27, realized_pnl: '-12.4567' },
    'success',
    'BTCUSD :Pnl Realized',
    'Loss of 12.456 USD realized.',
  ],
  [
    { type: 'pnl', product_id: 28, realized_pnl: '12.4567' },
    'success',
    'ETHUSD :Pnl Realized',
    'Profit of 12.4 USD realized.',
  ],
  [{ type: 'pnl', product_id: 40, realized_pnl: '1' }, 'success', 'BTC_USD :Pnl Realized', ''],
  [
    { type: 'pnl', product_id: 50, realized_pnl: '-0.5' },
    'success',
    'Premium Paid',
    'P-BTC-90000-300126 : 0.5 USD paid',
  ],
  [
    { type: 'pnl', product_id: 51, realized_pnl: '0.5' },
    'success',
    'TC-BTC-90000-300126 :Pnl Realized',
    'TC-BTC-90000-300126 : 0.5 USD received',
  ],
  [
    { type: 'v2/user_trades', i: 27, sy: 'BTCUSD', s: 'buy', S: 20, p: '95000', R: 'normal' },
    'info',
    'Order Filled',
    'contracts of BTCUSD bought at 95000USD.',
  ],
  [
    { type: 'v2/user_trades', i: 40, sy: 'BTC_USD', s: 'sell', S: '0.2', p: '95000', R: 'fill' },
    'info',
    'Order Filled',
    '0.2 BTC sold at 95000 USD',
  ],
  [
    { type: 'v2/user_trades', i: 27, sy: 'BTCUSD', s: 'sell', S: 20, p: '95000', R: 'adl' },
    'success',
    'Position Auto-Deleveraged',
    'Your long position in BTCUSD contract has been auto deleveraged. All your open orders in the contract have also been cancelled.',
  ],
])('tells of fills and results: %j', async (message, ...toast) => {
  const { result, rerender } = await mount();
  result.current.notices[message.type]?.(message);
  expect(toasts).toEqual([toast]);

  // The spy is set after mounting, so the single call counted below comes from switching the
  // notices off.
  const dismiss = jest.spyOn(ports.toast, 'dismiss');
  rerender(false);
  // Reads the handlers anew, since the ones from before the switch still close over the enabled
  // state. The list must stay at one toast.
  result.current.notices[message.type]?.(message);
  expect(toasts).toHaveLength(1);
  expect(dismiss).toHaveBeenCalledTimes(1);
});
