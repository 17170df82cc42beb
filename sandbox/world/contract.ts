export type ContractType =
  | 'perpetual_futures'
  | 'futures'
  | 'call_options'
  | 'put_options'
  | 'move_options'
  | 'options_combos'
  | 'interest_rate_swaps'
  | 'spot';

export type TradingStatus =
  'operational' | 'disrupted_post_only' | 'disrupted_cancel_only' | 'halted';

export type Side = 'buy' | 'sell';

export interface Leg {
  side: Side;
  strike: number;
}

/** The last 24 hours of a contract. */
export interface Day {
  open: number;
  high: number;
  low: number;
  /** The last trade; absent while nobody has traded. */
  close?: number;
  /** In the underlying. */
  volume: number;
  turnoverUsd: number;
  openInterestUsd: number;
}

export interface Contract {
  id: number;
  symbol: string;
  type: ContractType;
  description: string;
  /** Asset symbols. */
  underlying: string;
  quoting: 'USD' | 'INR';
  settling: string;
  /** Contract value and margin in different currencies: sized in the quote, settled in the coin. */
  inverse: boolean;
  contractValue: number;
  tickSize: number;
  /** Milliseconds since 1970; absent for contracts without an end. */
  settlesAt?: number;
  /** Comes back for the next day once it has expired. */
  isDaily: boolean;
  strike?: number;
  legs?: Leg[];
  /** Half the distance between best bid and best ask. */
  halfSpread: number;
  /** 0.32 stands for 32 % a year; options only. */
  volatility: number;
  /** Percent of the notional. */
  initialMargin: number;
  maintenanceMargin: number;
  marginScaling: number;
  maxLeverageNotional: number;
  /** In contracts. */
  sizeLimit: number;
  impactSize: number;
  makerRate: number;
  takerRate: number;
  tags: string[];
  isNew: boolean;
  state: 'live' | 'expired';
  tradingStatus: TradingStatus;
  /** Traded by others too, not only by the logins of this exchange. */
  isLively: boolean;
  day: Day;
}

export function isOption({ type }: Contract): boolean {
  return (
    type === 'call_options' ||
    type === 'put_options' ||
    type === 'move_options' ||
    type === 'options_combos'
  );
}

export function isFuture({ type }: Contract): boolean {
  return type === 'perpetual_futures' || type === 'futures';
}

export const opposite = (side: Side): Side => (side === 'buy' ? 'sell' : 'buy');

export const signOf = (side: Side): 1 | -1 => (side === 'buy' ? 1 : -1);

/** What one spot order may be worth, in the quote currency. */
export const SPOT_ORDER_VALUE = { least: 100, most: 5_000_000 };
