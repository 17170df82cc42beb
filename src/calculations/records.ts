import type { Numeric } from './numeric';

/** A tradable contract. Percentages are whole: an `initial_margin` of 0.5 means 0.5 %. */
export interface Product {
  id: number;
  symbol: string;
  contract_type: string;
  notional_type?: string;
  state?: string;
  trading_status?: string;
  short_description?: string;
  description?: string;
  contract_value?: Numeric;
  contract_unit_currency?: string;
  tick_size?: Numeric;
  underlying_asset_id?: number;
  quoting_asset_id?: number;
  settling_asset_id?: number;
  underlying_asset?: Asset;
  quoting_asset?: Asset;
  settling_asset?: Asset;
  spot_index_id?: number;
  spot_index?: SpotIndex;
  settlement_time?: string | null;
  strike_price?: Numeric | null;
  initial_margin?: Numeric;
  maintenance_margin?: Numeric;
  initial_margin_scaling_factor?: Numeric;
  maintenance_margin_scaling_factor?: Numeric;
  max_leverage_notional?: Numeric;
  position_size_limit?: number;
  impact_size?: number;
  maker_commission_rate?: Numeric;
  taker_commission_rate?: Numeric;
  product_specs?: ProductSpecs;
  ui_config?: { tags?: string[]; price_clubbing_values?: number[] };
}

export interface ProductSpecs {
  tags?: string[];
  min_order_size?: Numeric;
  max_order_size?: Numeric;
  floating_rate_min?: Numeric;
  floating_rate_max?: Numeric;
  im_cash_flow_factor?: Numeric;
  legs?: OptionLeg[];
}

export interface OptionLeg {
  side: string;
  strike_price: Numeric;
  size?: Numeric;
}

export interface Asset {
  id: number;
  symbol: string;
  precision?: number;
  minimum_precision?: number;
  sort_priority?: number;
}

export interface SpotIndex {
  id: number;
  symbol: string;
}

export interface Quotes {
  best_bid?: Numeric | null;
  best_ask?: Numeric | null;
  bid_size?: Numeric | null;
  ask_size?: Numeric | null;
  bid_iv?: Numeric | null;
  ask_iv?: Numeric | null;
  mark_iv?: Numeric | null;
}

export interface Greeks {
  delta?: Numeric | null;
  gamma?: Numeric | null;
  vega?: Numeric | null;
  theta?: Numeric | null;
}

/** The market record of one contract, as the tickers reply and the ticker channel send it. */
export interface Ticker {
  symbol: string;
  product_id?: number;
  contract_type?: string;
  mark_price?: Numeric;
  spot_price?: Numeric;
  open?: Numeric;
  high?: Numeric;
  low?: Numeric;
  close?: Numeric;
  volume?: Numeric;
  turnover_usd?: Numeric;
  oi_value_usd?: Numeric;
  quotes?: Quotes | null;
  greeks?: Greeks | null;
}

/** One strike of an options chain; either side may be missing. */
export interface OptionsChainRow {
  strike_price: Numeric;
  call?: OptionsChainSide | null;
  put?: OptionsChainSide | null;
}

/** The call or the put of a strike. Volatilities and changes are in percent. */
export interface OptionsChainSide {
  product_id?: number;
  symbol?: string;
  contract_type?: string;
  product_trading_status?: string;
  /** Size of one contract in the underlying */
  contract_value?: Numeric;
  /** Price of the underlying */
  spot_price?: Numeric | null;
  mark_price?: Numeric | null;
  quotes?: Quotes | null;
  greeks?: Greeks | null;
  oi_value_usd?: Numeric | null;
  oi_percent_change?: Numeric | null;
  oi_change_usd_6h?: Numeric | null;
  turnover_usd?: Numeric | null;
  ltp_change_24h?: Numeric | null;
}

/** An open position. `size` is signed: above 0 long, below 0 short. */
export interface Position {
  product_id: number;
  product_symbol: string;
  size: number;
  entry_price?: Numeric;
  margin?: Numeric;
  margin_mode?: string;
  unrealized_pnl?: Numeric;
  realized_cashflow?: Numeric;
  liquidation_price?: Numeric;
  auto_topup?: boolean;
  adl_level?: number;
}

/** A resting order, or a stop order waiting for its trigger. */
export interface Order {
  id: number;
  product_id: number;
  product_symbol: string;
  side: string;
  size: number;
  unfilled_size: number;
  quote_size?: Numeric | null;
  limit_price?: Numeric | null;
  stop_price?: Numeric | null;
  order_type: string;
  state: string;
  stop_order_type?: string | null;
  stop_trigger_method?: string | null;
  trail_amount?: Numeric | null;
  bracket_order?: unknown;
  reduce_only?: boolean;
  updated_at?: string;
  cancellation_reason?: string | null;
}

export interface WalletBalance {
  asset_id: number;
  asset_symbol: string;
  balance: Numeric;
  available_balance?: Numeric;
  blocked_margin?: Numeric;
  order_margin?: Numeric;
  position_margin?: Numeric;
  trading_fee_credit?: Numeric;
  pending_trading_fee_credit?: Numeric;
}

/** One price level of one side of an order book; a side lists its best price first. */
export interface BookLevel {
  price: Numeric;
  size: Numeric;
}

/** What a position is valued at, as the live feed tells it for one contract. */
export interface MarkPrice {
  mark_price?: Numeric | null;
  best_bid?: Numeric | null;
  best_ask?: Numeric | null;
}

export interface PositionWithProduct extends Position {
  product?: Product;
}

export interface BalanceWithAsset extends WalletBalance {
  asset?: Asset;
}

/** What the value and margin formulas read of a contract. */
export interface ContractTerms {
  contractType?: string | null;
  notionalType?: string | null;
  contractValue?: Numeric | null;
}
