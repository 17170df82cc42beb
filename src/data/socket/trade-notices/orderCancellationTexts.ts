/*
 * Holds the table that turns an exchange cancellation reason into the two text keys of its notice.
 * The order handler looks a reason up here and passes the first key to the title texts and the
 * second to the body texts. A reason that is absent yields undefined, and the handler then falls
 * back to a general title.
 */
import {
  type OrderCancelReason,
  ORDER_CANCEL_REASON as REASON,
} from '@/config/constants/orderEvents';

/**
 * The pair is read by position, so swapping the two would look up a title among the bodies.
 * Several reasons share one title and differ only in the body.
 */
type NoticeKeys = readonly [title: string, message: string];

/** Which texts tell why an order was cancelled: leaves of `title.orders` and `body.orders`. */
export const ORDER_CANCELLATION_TEXTS: ReadonlyMap<OrderCancelReason, NoticeKeys> = new Map([
  [REASON.NO_POSITION_FOR_REDUCE, ['reduceOnlyOrderCancelled', 'reduceOnlyOrderCancelled']],
  [REASON.NO_POSITION_LEFT_FOR_REDUCE, ['stopOrderTypeCancelled', 'stopOrderTypeCancelled1']],
  [REASON.INSUFFICIENT_COMMISSION, ['stopOrderTypeCancelled', 'stopOrderTypeCancelled2']],
  [REASON.INSUFFICIENT_MARGIN, ['stopOrderTypeCancelled', 'stopOrderTypeCancelled3']],
  [REASON.RISK_LIMIT_BREACHED, ['stopOrderTypeCancelled', 'stopOrderTypeCancelled4']],
  [REASON.IMMEDIATE_LIQUIDATION, ['stopOrderTypeCancelled', 'stopOrderTypeCancelled5']],
  [REASON.OUT_OF_BANKRUPTCY, ['stopOrderTypeCancelled', 'stopOrderTypeCancelled5']],
  [REASON.SPOT_BLOCKED_COUNTRY, ['spotTradingRestricted', 'spotTradingRestricted']],
  [REASON.SPOT_BLOCKED_TRADING, ['spotTradingRestricted', 'spotTradingBlocked']],
  [REASON.ORDER_SIZE_EXCEEDED, ['stopTypeCancelled', 'orderSizeExceedAvailable']],
  [REASON.POSITION_CLOSED, ['bracketOrderCancel', 'bracketOrderCancel']],
  [REASON.LEVERAGE_LIMIT_EXCEED, ['stopCancelled', 'stopCancelled1']],
  [REASON.CONTRACT_EXPIRED, ['ordersCancelled', 'ordersCancelled']],
  [REASON.CANCELLED_USER, ['orderCancelled', 'orderCancelled1']],
  [REASON.IMMEDIATE_EXEC_POST, ['stopCancelled', 'stopCancelled2']],
  [REASON.NAKED_SHORT_RESTRICTED, ['stopCancelled', 'orderCancelled2']],
  [REASON.MAX_ORDER_SIDE_EXCEED, ['orderRejected', 'orderRejected1']],
  [REASON.LESS_THAN_ORDER_MIN, ['orderRejected', 'orderRejected2']],
  [REASON.NO_LIQ_MARKET_ORDER, ['marketOrderRejected', 'marketOrderRejected']],
]);
