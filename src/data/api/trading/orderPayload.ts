import type { Numeric } from '@/calculations/numeric';
import type {
  OrderType,
  Side,
  StopOrderType,
  StopTriggerMethod,
  TimeInForce,
} from '@/config/constants/trading';

/** Orders carry their switches as texts. */
type Flag = 'true' | 'false';

export interface OrderPayload {
  bracket_stop_loss_limit_price?: string;
  bracket_stop_loss_price?: string;
  bracket_take_profit_limit_price?: string;
  bracket_take_profit_price?: string;
  client_order_id?: string;
  close_on_trigger?: Flag;
  limit_price?: string;
  /** Market maker protection. */
  mmp?: string;
  order_type: OrderType;
  post_only?: Flag;
  product_id: number;
  reduce_only: Flag;
  side: Side;
  /** Contracts; for spot products the quantity. */
  size: Numeric;
  stop_order_type?: StopOrderType;
  stop_price?: string;
  stop_trigger_method?: StopTriggerMethod;
  time_in_force?: TimeInForce;
  /** Below zero for a sell. */
  trail_amount?: string;
}

/** What is sent. Whatever else the order form holds never reaches the exchange. */
export const ORDER_FIELDS: Record<keyof OrderPayload, true> = {
  bracket_stop_loss_limit_price: true,
  bracket_stop_loss_price: true,
  bracket_take_profit_limit_price: true,
  bracket_take_profit_price: true,
  client_order_id: true,
  close_on_trigger: true,
  limit_price: true,
  mmp: true,
  order_type: true,
  post_only: true,
  product_id: true,
  reduce_only: true,
  side: true,
  size: true,
  stop_order_type: true,
  stop_price: true,
  stop_trigger_method: true,
  time_in_force: true,
  trail_amount: true,
};
