import type { Fill, Order, Position, TradingAccount } from './account';
import type { Contract } from './contract';
import type { Trade } from './market';
import type { StatusEvent } from './serviceStatus';

export type Action = 'create' | 'update' | 'delete';

export type OrderReason =
  | 'stop_trigger'
  | 'stop_cancel'
  | 'stop_update'
  | 'liquidation'
  | 'contract_expired'
  | 'order_size_exceed_available'
  | null;

export type ProductEvent =
  'add_product' | 'expire_product' | 'start_auction' | 'finish_auction' | 'market_disruption';

/** Whatever happens on the exchange and somebody may want to hear of. */
export type News =
  /** A second has passed. What follows from prices but is not a price is told once a second. */
  | { kind: 'second' }
  | { kind: 'prices'; asset: string }
  | { kind: 'trade'; contract: Contract; trade: Trade }
  | { kind: 'product'; event: ProductEvent; contract: Contract }
  | { kind: 'status'; event: StatusEvent }
  | {
      kind: 'order';
      account: TradingAccount;
      action: Action;
      order: Order;
      reason: OrderReason;
    }
  | { kind: 'position'; account: TradingAccount; action: Action; position: Position }
  | { kind: 'fill'; account: TradingAccount; fill: Fill }
  | { kind: 'realized'; account: TradingAccount; contract: Contract; amount: number }
  | { kind: 'topup'; account: TradingAccount; position: Position }
  /** Balances or margins may differ from before. */
  | { kind: 'money'; account: TradingAccount };
