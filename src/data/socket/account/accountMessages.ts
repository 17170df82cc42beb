import type { Numeric } from '@/calculations/numeric';
import type { Order, Position, Product, WalletBalance } from '@/calculations/records';
import type { SocketMessage } from '../connection/socketFrames';

/** By message type. */
export type MessageHandlers = Readonly<Partial<Record<string, (message: SocketMessage) => void>>>;

/** The action of a message that lists what there is. Any other is about the one record it describes. */
export const SNAPSHOT = 'snapshot';

/** A snapshot lists every position. */
export interface PositionsMessage extends Partial<Position> {
  type?: string;
  action?: string;
  result?: readonly Position[];
  product?: Product;
}

export interface OrdersMessage extends Partial<Order> {
  type?: string;
  action?: string;
  reason?: string | null;
  result?: readonly Order[];
}

/** Margins of one index, or of the whole account under "aggregate". In USD. */
export interface PortfolioMargin {
  index_symbol: string;
  asset_id?: number;
  positions_upl?: Numeric;
  /** Initial margin. */
  im_wo_ucf?: Numeric;
  /** Maintenance margin. */
  mm_wo_ucf?: Numeric;
  blocked_margin?: Numeric;
  liquidation_risk?: boolean;
  under_liquidation?: boolean;
}

export interface CrossMargin {
  /** Margin in use, in percent. */
  im_margins?: Numeric;
  liquidation_risk?: boolean;
  under_liquidation?: boolean;
}

/** In USD. */
export interface MultiCollateral {
  wallets?: readonly WalletBalance[];
  /** For futures. */
  available_margin_usdt?: Numeric;
  /** For bought options. */
  available_margin_long_options?: Numeric;
}
