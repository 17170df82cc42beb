/*
 * Turns the codes of orders and trading statuses into words for the screen. Statuses are looked up
 * in a fixed table with English texts, while order and trigger names go through the translate
 * function that the caller passes in. The bracket variant handles its own legs and leaves orders
 * without a bracket to `getStopOrderTypeText`.
 */
import {
  ORDER_TYPE,
  STOP_ORDER_TYPE,
  STOP_TRIGGER_METHOD,
  TradingStatus,
} from '../constants/trading';
import { isEmpty } from '../values/valueTests';

type Translate = (key: string) => string;

/** How trading in a product is restricted: orders can only be cancelled, or only rest in the book. */
export const TradingStatusType = {
  CANCEL: 'Cancel',
  POST: 'Post',
} as const;

/**
 * One object serves both cancel-only statuses and is handed out uncopied, so callers must not
 * change it.
 */
const TRADING_HALTED = {
  text: 'Cancel Only Mode',
  title: 'Trading Halted',
  type: TradingStatusType.CANCEL,
};

const TRADING_STATUS_TEXTS = new Map<unknown, { text: string; title: string; type: string }>([
  [TradingStatus.OPERATIONAL, { text: '', title: '', type: '' }],
  [
    TradingStatus.DISRUPTIVE_POST,
    { text: 'Post Only Mode', title: 'Under Auction', type: TradingStatusType.POST },
  ],
  [TradingStatus.DISRUPTIVE_CANCEL, TRADING_HALTED],
  [TradingStatus.HALTED, TRADING_HALTED],
]);

/**
 * An operational product gives an entry with empty texts, an unknown status or null gives
 * undefined. Callers have to handle both.
 */
export function getTradingStatusText(tradingStatus: string | null = TradingStatus.OPERATIONAL) {
  return TRADING_STATUS_TEXTS.get(tradingStatus);
}

interface OrderKind {
  trail_amount?: unknown;
  order_type?: string | null;
  stop_order_type?: string | null;
}

export function getStopOrderTypeText({
  trail_amount,
  order_type,
  stop_order_type,
  t,
}: OrderKind & { t: Translate }): string {
  const isLimit = order_type === ORDER_TYPE.LIMIT;
  switch (stop_order_type) {
    case STOP_ORDER_TYPE.STOP_LOSS:
      // Tested before the order type: a trailing stop keeps its name even when `order_type` is a
      // limit order.
      if (!isEmpty(trail_amount)) return t('trade:orderType.trailingStop');
      return t(isLimit ? 'trade:orderType.stopLimit' : 'trade:orderType.stopMarket');
    case STOP_ORDER_TYPE.TAKE_PROFIT:
      return t(isLimit ? 'trade:orderType.takeProfitLimit' : 'trade:orderType.takeProfitMarket');
    default:
      return t(isLimit ? 'trade:orderType.limit' : 'trade:orderType.market');
  }
}

/** Like `getStopOrderTypeText`, with names of their own for the two legs of a bracket. */
export function getStopOrderTypeWithBracketText({
  bracket_order,
  ...order
}: OrderKind & { bracket_order?: unknown; t: Translate }): string {
  if (isEmpty(bracket_order)) return getStopOrderTypeText(order);
  if (order.stop_order_type === STOP_ORDER_TYPE.TAKE_PROFIT) return order.t('trade:bracketTp');
  // Inside a bracket the order type plays no part, and a leg that is not a take profit is named as
  // the loss leg.
  return order.t(isEmpty(order.trail_amount) ? 'trade:bracketSl' : 'trade:bracketSlTrail');
}

export function getStopTriggerText(method: string | null | undefined, t: Translate): string {
  switch (method) {
    case STOP_TRIGGER_METHOD.INDEX:
      return t('trade:indexPrice');
    case STOP_TRIGGER_METHOD.MARK:
      return t('trade:markPrice');
    case STOP_TRIGGER_METHOD.LAST:
      return t('trade:lastPrice');
    default:
      // An absent or unknown method shows a dash, without a translation.
      return '-';
  }
}
