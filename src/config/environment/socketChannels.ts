/**
 * Names the socket channels as constants, split into market data, private data and the
 * notifications of either kind. `as const` keeps each text as a literal type, so a misspelled
 * channel fails to compile wherever such a type is asked for.
 */
export const SOCKET_CHANNEL = {
  ALL_TRADES: 'all_trades',
  ALL_TRADES_SNAPSHOT: 'all_trades_snapshot',
  // A function among plain texts: call it first, as `CANDLE_STICK('1m')` gives `candlestick_1m`.
  CANDLE_STICK: (resolution: string) => `candlestick_${resolution}`,
  FUNDING_RATE: 'funding_rate',
  IR_INDICES: 'interest_rate_indices',
  L2_ORDERBOOK: 'l2_orderbook',
  L2_UPDATES: 'l2_updates',
  LAST_TRADED: 'web_ltp',
  MARK_PRICE: 'mark_price',
  SPOT_PRICE: 'v2/spot_price',
  V2_TICKER: 'v2/ticker',
} as const;

export const PRIVATE_SOCKET_CHANNEL = {
  CROSS_MARGIN: 'cross_margin',
  MARGINS: 'margins',
  MULTI_COLLATERAL: 'multi_collateral',
  ORDERS: 'orders',
  PORTFOLIO_MARGIN: 'portfolio_margins',
  POSITIONS: 'positions',
  USER_PRODUCT: 'user_product',
} as const;

export const NOTIFICATIONS_PUBLIC_SOCKET_CHANNEL = {
  ANNOUNCEMENTS: 'announcements',
  PRODUCT_UPDATES: 'v2/product_updates',
  SYSTEM_STATUS: 'system_status',
} as const;

export const NOTIFICATIONS_PRIVATE_SOCKET_CHANNEL = {
  TRADE_NOTIFICATIONS: 'trading_notifications',
  USER_TRADE_V2: 'v2/user_trades',
  USER_TRADE: 'user_trades',
} as const;
