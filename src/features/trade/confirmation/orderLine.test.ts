/*
 * Pins the exact text of the order line for contracts and for spot, down to its double and
 * trailing spaces. Each row changes a few fields of a shared limit buy and states the whole line
 * expected.
 */
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { getOrderLine } from './orderLine';

type Terms = Parameters<typeof getOrderLine>[1];

const LIMIT: OrderPayload = {
  order_type: 'limit_order',
  product_id: 27,
  side: 'buy',
  size: 2,
  limit_price: '100',
  reduce_only: 'false',
};
const FUTURE: Terms = {
  contractType: 'futures',
  symbol: 'BTCUSD',
  placeOrderType: 'limit',
  quantity: '2',
  isQuoteAsset: false,
};
/**
 * The quantity of 100 differs from the order sizes used with it, so a row shows which of the two
 * was printed.
 */
const SPOT: Terms = {
  ...FUTURE,
  contractType: 'spot',
  quantity: '100',
  underlyingAssetSymbol: 'BTC',
  quotingAssetSymbol: 'INR',
};

// JavaScript prints 1e-8 in exponent form, so that row proves the size is written out in decimals.
// The stop-limit row is a buy like the first one, yet its sign turns from <= to >=.
it.each<[Partial<OrderPayload>, Terms, string]>([
  [{}, FUTURE, '2  contracts  of BTCUSD at <= 100 '],
  [{ side: 'sell', post_only: 'true' }, FUTURE, '2  contracts  of BTCUSD at >= 100 (post-only)'],
  [{ size: 1 }, { ...FUTURE, placeOrderType: 'stop-limit' }, '1  contract of BTCUSD at >= 100 '],
  [{ order_type: 'market_order' }, FUTURE, '2  contracts  of BTCUSD at Market'],
  [{ size: 0.5 }, SPOT, '0.5  BTC at Limit Order INR'],
  [{ size: 1e-8 }, SPOT, '0.00000001  BTC at Limit Order INR'],
  [
    { order_type: 'market_order' },
    { ...SPOT, isQuoteAsset: true },
    '100 INR worth of BTC at Market Order ',
  ],
])('%j', (order, terms, line) => {
  expect(getOrderLine({ ...LIMIT, ...order }, terms)).toBe(line);
});
