import type { Contract, Side } from './contract';

export type MarginMode = 'isolated' | 'cross' | 'portfolio';

export interface Position {
  contract: Contract;
  /** Contracts: above 0 long, below 0 short. */
  size: number;
  entryPrice: number;
  margin: number;
  autoTopup: boolean;
}

type OrderState = 'open' | 'pending' | 'closed' | 'cancelled';

export interface Order {
  id: number;
  contract: Contract;
  side: Side;
  size: number;
  unfilled: number;
  isMarket: boolean;
  limitPrice?: number;
  /** Waits for a price; kept after the trigger. */
  stop?: {
    kind: 'stop_loss_order' | 'take_profit_order' | 'liquidation_order';
    price: number;
    trigger: 'mark_price' | 'last_traded_price' | 'spot_price';
    /** Distance that a trailing stop keeps; below 0 for a sell. */
    trail?: number;
  };
  reduceOnly: boolean;
  postOnly: boolean;
  timeInForce: 'gtc' | 'ioc' | 'fok';
  isBracketLeg: boolean;
  /** Prices of the two legs that follow once this order is filled. */
  bracket?: Bracket;
  clientOrderId?: string;
  state: OrderState;
  cancellationReason?: string;
  averageFillPrice?: number;
  createdAt: number;
  updatedAt: number;
}

export interface Bracket {
  stopLoss?: { price: number; limit?: number };
  takeProfit?: { price: number; limit?: number };
}

export interface Fill {
  id: number;
  order: Order;
  size: number;
  price: number;
  fee: number;
  role: 'taker' | 'maker';
  at: number;
}

export interface LedgerEntry {
  id: number;
  asset: string;
  amount: number;
  balance: number;
  kind: 'trade' | 'fee' | 'settlement' | 'liquidation' | 'deposit' | 'conversion';
  symbol?: string;
  at: number;
}

export interface Wallet {
  balance: number;
  feeCredit: number;
}

/** What an account owns and owes on the exchange. */
export interface TradingAccount {
  /** That of the user who owns it. */
  id: number;
  marginMode: MarginMode;
  wallets: Map<string, Wallet>;
  /** By contract id. */
  positions: Map<number, Position>;
  /** Open and waiting orders, oldest first. */
  orders: Map<number, Order>;
  leverages: Map<number, number>;
  pastOrders: Order[];
  fills: Fill[];
  ledger: LedgerEntry[];
  /** USD run by trading robots; only added to the total. */
  robotEquity: number;
  /** What the fee offer has waived so far. */
  waivedFees: number;
  discount: number;
  /** Refusal code of every order that is not reduce-only, when the account may not trade. */
  tradingBlock?: string;
  topsUpNewPositions: boolean;
}

const USUAL_LEVERAGE = 10;

export function leverageOf(account: TradingAccount, contract: Contract): number {
  return account.leverages.get(contract.id) ?? USUAL_LEVERAGE;
}
