/** The `contract_type` of a product. */
export const ContractType = {
  CALL_OPTIONS: 'call_options',
  CALL_OPTIONS_TURBO: 'turbo_call_options',
  FUTURES: 'futures',
  INTEREST_RATE_SWAPS: 'interest_rate_swaps',
  MOVE_OPTIONS: 'move_options',
  OPTIONS_COMBOS: 'options_combos',
  PERPETUAL_FUTURES: 'perpetual_futures',
  PUT_OPTIONS: 'put_options',
  PUT_OPTIONS_TURBO: 'turbo_put_options',
  SPOT: 'spot',
  SPREADS: 'spreads',
  TRACKER: 'tracker',
} as const;
export type ContractType = (typeof ContractType)[keyof typeof ContractType];

export const OptionsType = {
  CALL: 'call_options',
  MOVE: 'move_options',
  OPTIONS_COMBOS: 'options_combos',
  PUT: 'put_options',
  TURBO_CALL: 'turbo_call_options',
  TURBO_PUT: 'turbo_put_options',
} as const;
export type OptionsType = (typeof OptionsType)[keyof typeof OptionsType];

export const FuturesType = {
  FUTURES: 'futures',
  PERPETUAL_FUTURES: 'perpetual_futures',
} as const;
export type FuturesType = (typeof FuturesType)[keyof typeof FuturesType];

/** Every option, turbo options included; the predicate `isOptions` leaves those out. */
export const OPTION_TYPES_ARRAY: readonly string[] = Object.values(OptionsType);
export const FUTURES_TYPES_ARRAY: readonly string[] = Object.values(FuturesType);

export const FuturesTags = {
  DEFI: 'defi',
  GAMING: 'gaming',
  LAYER_1_2: 'layer1and2',
  MEME: 'meme',
  METAVERSE: 'metaverse',
  NEW: 'new',
  NFT: 'nft',
  SMART_CONTRACT: 'smart_contract',
} as const;

/** The `trading_status` of a product. */
export const TradingStatus = {
  DISRUPTIVE_CANCEL: 'disrupted_cancel_only',
  DISRUPTIVE_POST: 'disrupted_post_only',
  HALTED: 'halted',
  OPERATIONAL: 'operational',
} as const;
export type TradingStatus = (typeof TradingStatus)[keyof typeof TradingStatus];

export const ProductState = {
  EXPIRED: 'expired',
  LIVE: 'live',
} as const;
export type ProductState = (typeof ProductState)[keyof typeof ProductState];

export const NotionalType = {
  INVERSE: 'inverse',
  VANILLA: 'vanilla',
} as const;
export type NotionalType = (typeof NotionalType)[keyof typeof NotionalType];

export const VolCalculationMethod = {
  EXTERNAL: 'external',
  ORDERBOOK: 'orderbook',
} as const;

/** The side of an order, a fill or a price level. */
export const SIDE = {
  BUY: 'buy',
  SELL: 'sell',
} as const;
export type Side = (typeof SIDE)[keyof typeof SIDE];

/** The direction of a position. */
export const ORDER_SIDE = {
  LONG: 'long',
  SHORT: 'short',
} as const;

/** The `order_type` that the exchange knows; the order form offers `PLACE_ORDER_TYPE`. */
export const ORDER_TYPE = {
  LIMIT: 'limit_order',
  MARKET: 'market_order',
} as const;
export type OrderType = (typeof ORDER_TYPE)[keyof typeof ORDER_TYPE];

export const STOP_ORDER_TYPE = {
  LIQUIDATION: 'liquidation_order',
  STOP_LOSS: 'stop_loss_order',
  TAKE_PROFIT: 'take_profit_order',
} as const;
export type StopOrderType = (typeof STOP_ORDER_TYPE)[keyof typeof STOP_ORDER_TYPE];

/** The price that triggers a stop order. */
export const STOP_TRIGGER_METHOD = {
  INDEX: 'spot_price',
  LAST: 'last_traded_price',
  MARK: 'mark_price',
} as const;
export type StopTriggerMethod = (typeof STOP_TRIGGER_METHOD)[keyof typeof STOP_TRIGGER_METHOD];

export const TIME_IN_FORCE = {
  FOK: 'fok',
  GTC: 'gtc',
  IOC: 'ioc',
} as const;
export type TimeInForce = (typeof TIME_IN_FORCE)[keyof typeof TIME_IN_FORCE];

export const ORDER_STATE = {
  CANCELLED: 'cancelled',
  CLOSED: 'closed',
  OPEN: 'open',
  PENDING: 'pending',
} as const;
export type OrderState = (typeof ORDER_STATE)[keyof typeof ORDER_STATE];

export const MARGIN_MODE = {
  ISOLATED: 'isolated',
  PORTFOLIO: 'portfolio',
  CROSS: 'cross',
} as const;
export type MarginMode = (typeof MARGIN_MODE)[keyof typeof MARGIN_MODE];

/** The choices of the order form; never sent to the exchange. */
export const PLACE_ORDER_TYPE = {
  LIMIT: 'limit',
  MARKET: 'market',
  STOP_LIMIT: 'stop-limit',
  STOP_MARKET: 'stop-market',
  TAKE_PROFIT_LIMIT: 'take-profit-limit',
  TAKE_PROFIT_MARKET: 'take-profit-market',
  TRAILING_STOP: 'trailing-stop',
} as const;
export type PlaceOrderType = (typeof PLACE_ORDER_TYPE)[keyof typeof PLACE_ORDER_TYPE];

/** The unit in which an order size is entered. */
export const QuantityDropDownType = {
  CONT: 'cont',
  QUOTING: 'quoting_asset',
  SETTLING: 'settling_asset',
  UNDERLYING: 'underlying_asset',
} as const;
export type QuantityDropDownType = (typeof QuantityDropDownType)[keyof typeof QuantityDropDownType];

/** Which sides the order book panel shows. */
export const ODB_VIEWS = {
  BUY: 'buy',
  DEFAULT: 'default',
  SELL: 'sell',
} as const;

export const SORT_ORDER = {
  ASCEND: 'ascending',
  DESCEND: 'descending',
} as const;
export type SortOrder = (typeof SORT_ORDER)[keyof typeof SORT_ORDER];

/** The coins of the home tab's index tiles, in the order shown. */
export const PORTFOLIO_COINS = {
  BTC: 'BTC',
  ETH: 'ETH',
  SOL: 'SOL',
  XRP: 'XRP',
} as const;
export type PortfolioCoin = (typeof PORTFOLIO_COINS)[keyof typeof PORTFOLIO_COINS];

export const DEFAULT_COINS = {
  BTC: 'BTC',
  INR: 'INR',
  USDT: 'USDT',
} as const;

export const CURRENCY_SYMBOL = {
  INR: '₹',
  USD: '$',
} as const;

/** Networks of crypto deposits and withdrawals. */
export const NETWORK = {
  BEP20BSC: 'BEP20(BSC)',
  BTC: 'BTC',
  ERC20: 'ERC20',
  SOLANA: 'SOLANA',
  TRC20TRON: 'TRC20(TRON)',
  XRP: 'XRP',
} as const;

export const FundType = {
  QIRA_SETTLED: 'qira_settled',
  MARKET_MAKING_POOL_FUND: 'market_making_pool_fund',
  STAKING_POOL: 'staking_pool',
} as const;

/** Tick sizes by underlying, for products that lack one. */
export const TICK_FALLBACK: Readonly<Record<string, string>> = {
  BNB: '0.001',
  BTC: '0.001',
  ETH: '0.01',
  LINK: '0.001',
  SOL: '0.001',
  XRP: '0.00001',
};

/** Contract values by underlying, for products that lack one. */
export const CONTRACT_VALUE_FALLBACK: Readonly<Record<string, string>> = {
  BNB: '1',
  BTC: '0.001',
  ETH: '0.01',
  LINK: '1',
  SOL: '1',
  XRP: '1',
};

/** Decimals of order value, fee and margin estimates when the asset names none. */
export const DEFAULT_PRECISION = 2;
export const DEFAULT_MARGIN_PRECISION = 2;
export const LEVERAGE_PRECISION = 2;

/** Account health on the home tab's equity card. */
export const AGGREGATE_STATUS_KEYS = {
  HEALTHY: 'healthy',
  LIQUIDATION_RISK: 'liquidation_risk',
  REDUCE_ONLY: 'reduce_only',
  UNDER_LIQUIDATION: 'under_liquidation',
} as const;
