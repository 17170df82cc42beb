import { PLACE_ORDER_TYPE, type PlaceOrderType } from '@/config/constants/trading';
import { createPlaceOrderStore, type PlaceOrderFields } from '../form-store/placeOrderStore';
import { createOrderPayload } from './orderPayloads';

const FILLED: Partial<PlaceOrderFields> = {
  limit_price: '95000',
  post_only: true,
  quantity: '0.3',
  size: '3',
  stop_order_type: 'stop_loss_order',
  stop_price: '94000',
  trail_amount: '50',
};
const COMMON = {
  order_type: 'limit_order',
  product_id: 27,
  reduce_only: 'false',
  side: 'buy',
  size: 3,
};
const STOP = {
  ...COMMON,
  stop_order_type: 'stop_loss_order',
  stop_price: '94000',
  stop_trigger_method: 'mark_price',
};
const { LIMIT, MARKET, STOP_LIMIT, STOP_MARKET, TRAILING_STOP, ...TAKE_PROFIT } = PLACE_ORDER_TYPE;

const orderOf = (placeOrderType: PlaceOrderType, form: Partial<PlaceOrderFields> = {}) =>
  createOrderPayload(createPlaceOrderStore({ ...FILLED, ...form, placeOrderType }).getState(), 27);

it.each([
  [LIMIT, { ...COMMON, limit_price: '95000', post_only: 'true', time_in_force: 'gtc' }],
  [MARKET, COMMON],
  [STOP_LIMIT, { ...STOP, limit_price: '95000' }],
  [STOP_MARKET, { ...STOP, close_on_trigger: 'false' }],
  [TAKE_PROFIT.TAKE_PROFIT_LIMIT, { ...STOP, limit_price: '95000', close_on_trigger: 'false' }],
  [TAKE_PROFIT.TAKE_PROFIT_MARKET, { ...STOP, close_on_trigger: 'false' }],
])('a %s order carries what belongs to its type alone', (type, order) => {
  expect(orderOf(type)).toEqual(order);
});

it.each([
  ['below the price for a sell', { side: 'sell' }, '-50'],
  ['above it for a buy', { side: 'buy' }, '50'],
  ['not at all when none was typed', { side: 'sell', trail_amount: undefined }, ''],
  ['not at all when a buy was typed with a minus', { side: 'buy', trail_amount: '-50' }, ''],
] as const)('a stop trails %s', (_name, form, trail_amount) => {
  expect(orderOf(TRAILING_STOP, form)).toMatchObject({ trail_amount });
});
