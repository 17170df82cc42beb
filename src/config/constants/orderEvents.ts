/**
 * Why the exchange cancelled an order (`cancellation_reason` on the orders channel) or refused one
 * (the error code of the request).
 */
export const ORDER_CANCEL_REASON = {
  NO_POSITION_FOR_REDUCE: 'no_position_for_reduce_only',
  NO_POSITION_LEFT_FOR_REDUCE: 'no_position_left_for_reduce_only',
  INSUFFICIENT_COMMISSION: 'insufficient_commission',
  INSUFFICIENT_MARGIN: 'insufficient_margin',
  RISK_LIMIT_BREACHED: 'risk_limits_breached',
  IMMEDIATE_LIQUIDATION: 'immediate_liquidation',
  OUT_OF_BANKRUPTCY: 'out_of_bankruptcy',
  SPOT_BLOCKED_COUNTRY: 'spot_blocked_country',
  SPOT_BLOCKED_TRADING: 'spot_trading_blocked',
  ORDER_SIZE_EXCEEDED: 'order_size_exceed_available',
  POSITION_CLOSED: 'position_closed',
  LEVERAGE_LIMIT_EXCEED: 'leverage_limit_exceeded',
  CONTRACT_EXPIRED: 'contract_expired',
  CANCELLED_USER: 'cancelled_by_user',
  IMMEDIATE_EXEC_POST: 'immediate_execution_post_only',
  NAKED_SHORT_RESTRICTED: 'naked_short_restricted',
  MAX_ORDER_SIDE_EXCEED: 'order_max_size_exceeded',
  NO_LIQ_MARKET_ORDER: 'no_liquidity_for_market_order',
  LESS_THAN_ORDER_MIN: 'less_than_order_min_size',
  TRADING_BLOCKED: 'trading_blocked',
  DERIVATIVES_TRADING_BLOCKED: 'derivatives_trading_blocked',
  LIQUIDATION_RISK_LIMITS_BREACHED: 'liquidation_risk_limits_breached',
  SELF_MATCHING_DISRUPTED_POST_ONLY: 'self_matching_disrupted_post_only',
  OVERLAPPING_BUY_SELL_ORDERS: 'overlapping_buy_sell_orders',
  POSITION_UNDER_LIQUIDATION: 'position_under_liquidation',
  ORDER_ALREADY_FILLED: 'order_already_filled',
  MAX_ORDERS_COUNT_EXCEEDED: 'max_orders_count_exceeded',
  MARKET_DISRUPTED: 'market_disrupted',
  NO_OPEN_POSITION: 'no_open_position',
  OPEN_ORDER_NOT_FOUND: 'open_order_not_found',
  MARKET_DISRUPTED_CANCEL_ONLY_MODE: 'market_disrupted_cancel_only_mode',
  MARKET_DISRUPTED_POST_ONLY_MODE: 'market_disrupted_post_only_mode',
  CLOSE_POSITION_INSUFFICIENT_MARGIN: 'close_position_insufficient_margin',
  PORTFOLIO_RISK_LIMITS_BREACHED: 'portfolio_risk_limits_breached',
  IMMEDIATE_EXECUTION_STOP_ORDER: 'immediate_execution_stop_order',
} as const;
/**
 * A union of the values, not the keys: 'cancelled_by_user' belongs to it, 'CANCELLED_USER' does
 * not. It depends on `as const`; without that the values would widen and the type would become
 * plain string.
 */
export type OrderCancelReason = (typeof ORDER_CANCEL_REASON)[keyof typeof ORDER_CANCEL_REASON];

/** The `action` of a message on the orders and positions channels. */
export const ORDER_ACTION = {
  CREATE: 'create',
  DELETE: 'delete',
  UPDATE: 'update',
} as const;

/** The `reason` of a message on the orders channel. */
export const ORDER_REASON = {
  CONTRACT_EXPIRED: 'contract_expired',
  LIQUIDATION: 'liquidation',
  ORDER_SIDE_EXCEED_AVAILABLE: 'order_size_exceed_available',
  SELF_TRADE: 'self_trade',
  STOP_CANCEL: 'stop_cancel',
  STOP_TRIGGER: 'stop_trigger',
  STOP_UPDATE: 'stop_update',
} as const;
/**
 * Two values, 'contract_expired' and 'order_size_exceed_available', also occur in
 * ORDER_CANCEL_REASON, the second under another key. The string alone therefore does not tell
 * which field it came from, and the compiler accepts either constant for both types.
 */
export type OrderReason = (typeof ORDER_REASON)[keyof typeof ORDER_REASON];

/**
 * Shares the string 'update' with ORDER_ACTION but has no create or delete; a snapshot and an
 * error are separate values here.
 */
export const ORDERBOOK_ACTION = {
  ERROR: 'error',
  SNAPSHOT: 'snapshot',
  UPDATE: 'update',
} as const;

/** How an INR deposit was paid. */
export const PAYMENT_METHODS = {
  IMPS: 'IMPS',
  NEFT: 'NEFT',
  RTGS: 'RTGS',
  UPI: 'UPI',
} as const;

/** The payment methods that are bank transfers. */
export const BANK_METHODS: readonly string[] = [
  PAYMENT_METHODS.IMPS,
  PAYMENT_METHODS.NEFT,
  PAYMENT_METHODS.RTGS,
];

/**
 * 'completed' and 'success' are distinct values, so a comparison with one does not match the
 * other. The same holds for 'failed' and 'expired'.
 */
export const DEPOSIT_STATUS = {
  COMPLETED: 'completed',
  DEEMED: 'deemed',
  EXPIRED: 'expired',
  FAILED: 'failed',
  PENDING: 'pending',
  SUCCESS: 'success',
} as const;

/**
 * The finished state is spelled 'complete' here but 'completed' in DEPOSIT_STATUS, so the two
 * tables cannot stand in for each other, although both contain 'deemed'. Of these seven,
 * PENDING_WITHDRAWAL_STATES takes in confirmed, initiated and deemed; 'unconfirmed' stays outside
 * it, as do cancelled, cleared and complete. A state added here does not count as pending until it
 * is listed there too.
 */
export const WITHDRAWAL_STATUS = {
  CANCELLED: 'cancelled',
  CLEARED: 'cleared',
  COMPLETE: 'complete',
  CONFIRMED: 'confirmed',
  DEEMED: 'deemed',
  INITIATED: 'initiated',
  UNCONFIRMED: 'unconfirmed',
} as const;

/** The states in which a withdrawal counts as pending. */
export const PENDING_WITHDRAWAL_STATES: readonly string[] = [
  WITHDRAWAL_STATUS.CONFIRMED,
  WITHDRAWAL_STATUS.INITIATED,
  WITHDRAWAL_STATUS.DEEMED,
];
