import { ensureValidNumber } from '@/calculations/format/numberMath';
import {
  PLACE_ORDER_TYPE,
  type PlaceOrderType,
  SIDE,
  STOP_ORDER_TYPE,
} from '@/config/constants/trading';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import type { PlaceOrderFields } from '../form-store/placeOrderStore';

/** The order that the form describes. What the form lacks is missing here too, until it is checked. */
export const createOrderPayload = (form: PlaceOrderFields, product_id: number): OrderPayload => ({
  order_type: form.order_type,
  product_id,
  reduce_only: flag(form.reduce_only),
  side: form.side,
  size: ensureValidNumber(form.size),
  ...FIELDS_OF_TYPE[form.placeOrderType](form),
});

const FIELDS_OF_TYPE: Record<PlaceOrderType, (form: PlaceOrderFields) => Partial<OrderPayload>> = {
  [PLACE_ORDER_TYPE.LIMIT]: ({ limit_price, post_only, time_in_force }) => ({
    limit_price,
    post_only: flag(post_only),
    time_in_force,
  }),
  [PLACE_ORDER_TYPE.MARKET]: () => ({}),
  [PLACE_ORDER_TYPE.STOP_LIMIT]: (form) => ({ limit_price: form.limit_price, ...stop(form) }),
  [PLACE_ORDER_TYPE.STOP_MARKET]: (form) => ({ ...stop(form), ...closeOnTrigger(form) }),
  [PLACE_ORDER_TYPE.TAKE_PROFIT_LIMIT]: (form) => ({
    limit_price: form.limit_price,
    ...stop(form),
    ...closeOnTrigger(form),
  }),
  [PLACE_ORDER_TYPE.TAKE_PROFIT_MARKET]: (form) => ({ ...stop(form), ...closeOnTrigger(form) }),
  [PLACE_ORDER_TYPE.TRAILING_STOP]: (form) => ({
    stop_order_type: form.stop_order_type ?? STOP_ORDER_TYPE.STOP_LOSS,
    stop_trigger_method: form.stop_trigger_method,
    trail_amount: signedTrail(form),
    ...closeOnTrigger(form),
  }),
};

const flag = (isSet: boolean) => (isSet ? 'true' : 'false');

const stop = ({ stop_order_type, stop_price, stop_trigger_method }: PlaceOrderFields) => ({
  stop_order_type,
  stop_price,
  stop_trigger_method,
});

const closeOnTrigger = ({ close_on_trigger }: PlaceOrderFields) =>
  close_on_trigger && { close_on_trigger };

/** A sell's stop trails below the price. A typed minus would put it on the other side of the price. */
function signedTrail({ side, trail_amount }: PlaceOrderFields) {
  if (!trail_amount || trail_amount.startsWith('-')) return '';
  return side === SIDE.SELL ? `-${trail_amount}` : trail_amount;
}
