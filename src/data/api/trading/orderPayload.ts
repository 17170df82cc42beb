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

/** What the order form holds beyond these never reaches the exchange. */
export const ORDER_FIELDS = [
  'bracket_stop_loss_limit_price',
  'bracket_stop_loss_price',
  'bracket_take_profit_limit_price',
  'bracket_take_profit_price',
  'client_order_id',
  'close_on_trigger',
  'limit_price',
  'mmp',
  'order_type',
  'post_only',
  'product_id',
  'reduce_only',
  'side',
  'size',
  'stop_order_type',
  'stop_price',
  'stop_trigger_method',
  'time_in_force',
  'trail_amount',
] as const satisfies (keyof OrderPayload)[];
