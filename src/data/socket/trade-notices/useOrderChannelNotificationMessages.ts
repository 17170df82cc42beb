/*
 * Translates messages of the order channel into toasts. Each handler first checks whether a notice
 * may appear, then gathers the values the texts can name, and picks title, body and toast kind
 * from the order's reason or action. Cancellations go through one shared helper that reads the
 * table of reasons and falls back to a general title. Nothing is remembered between messages, so
 * the same message sent twice gives two toasts.
 */
import { numberOf } from '@/calculations/numeric';
import { isSpot } from '@/calculations/products/instruments';
import {
  ORDER_ACTION,
  ORDER_CANCEL_REASON,
  ORDER_REASON,
  type OrderCancelReason,
} from '@/config/constants/orderEvents';
import { ORDER_TYPE, SIDE, STOP_ORDER_TYPE } from '@/config/constants/trading';
import { MAIN_STACK } from '@/config/names/routeNames';
import { tFunc } from '@/config/texts/i18n';
import { isEmpty } from '@/config/values/valueTests';
import { getStopOrderTypeWithBracketText } from '@/config/web-app/tradingLabels';
import { useAssetsSelector } from '@/data/api/balances/useAssetsSelector';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { type OrdersMessage, SNAPSHOT } from '../account/accountMessages';
import { ORDER_CANCELLATION_TEXTS } from './orderCancellationTexts';
import { orderBody, orderTitle } from './orderTexts';
import { tradeToasts } from './tradeToasts';

const SCREENS_WITH_NOTICES: readonly (string | undefined)[] = [
  MAIN_STACK.HOME,
  MAIN_STACK.SEARCH,
  MAIN_STACK.RESOURCES,
];

/**
 * Reads the screen from the store at the time of the call, so a handler from an earlier render
 * still judges by the current screen. Snapshots are left out because they list existing orders and
 * report no change.
 */
const isShown = ({ action }: OrdersMessage) =>
  action !== SNAPSHOT &&
  SCREENS_WITH_NOTICES.includes(useDeviceDetailsStore.getState().activeScreen);

/** Tells the user what became of an order. */
export function useOrderChannelNotificationMessages() {
  const { getProductById } = useProductsSelector();
  const { getAssetSymbolById } = useAssetsSelector();

  /** What the texts may name. */
  function valuesOf(order: OrdersMessage) {
    // An unknown product leaves the limits undefined instead of throwing.
    const product = getProductById(order.product_id);
    // Builds a new object on each call, which lets a caller overwrite a value without touching
    // another notice. Orders placed by value have no size and use the quote size, for example
    // 9000.
    return {
      side: order.side,
      symbol: order.product_symbol,
      size: order.size ?? order.quote_size,
      stopOrderType: getStopOrderTypeWithBracketText({ ...order, t: tFunc }),
      maxOrderSize: product?.product_specs?.max_order_size,
      minOrderSize: product?.product_specs?.min_order_size,
      underlyingAssetSymbol: getAssetSymbolById(product?.underlying_asset_id),
      quotingAssetSymbol: getAssetSymbolById(product?.quoting_asset_id),
    };
  }

  function handleOrderChannelCancellationNotification(order: OrdersMessage) {
    // The cast checks nothing: the exchange may send a reason that the type does not list, and the
    // lookup then finds no keys.
    const reason = order.cancellation_reason as OrderCancelReason;
    // The snapshot test is repeated here because this function is also returned to callers and
    // does not check the screen or the action otherwise.
    const keys = order.action === SNAPSHOT ? undefined : ORDER_CANCELLATION_TEXTS.get(reason);
    // Empty strings, not undefined, mark the absence of a text; the toast helper relies on the
    // empty title being falsy.
    if (!keys) return { text1: '', text2: '' };

    const [title, message] = keys;
    const values = valuesOf(order);
    // This text speaks of the limit price, but has its place under "size".
    if (reason === ORDER_CANCEL_REASON.NO_POSITION_LEFT_FOR_REDUCE) values.size = order.limit_price;
    return { text1: orderTitle(title, values), text2: orderBody(message, values) };
  }

  // An unlisted reason such as "constructor" gives the title "Stop Order Cancelled" and an empty
  // message.
  function cancellationToast(order: OrdersMessage) {
    const { text1, text2 } = handleOrderChannelCancellationNotification(order);
    return { title: text1 || orderTitle('stopOrderCancelled'), message: text2 };
  }

  function handleOrderChannelNotification(order: OrdersMessage) {
    if (!isShown(order)) return;
    const values = valuesOf(order);
    const isSpotOrder = isSpot(getProductById(order.product_id)?.contract_type);

    // Folds a missing reason into null, so that both reach the last case. Reasons without a case
    // pass through silently.
    switch (order.reason ?? null) {
      case ORDER_REASON.LIQUIDATION:
        tradeToasts.info({
          title: orderTitle('positionLiquidated'),
          message: orderBody('positionLiquidated', values),
        });
        break;
      case ORDER_REASON.STOP_TRIGGER: {
        const takesProfit = order.stop_order_type === STOP_ORDER_TYPE.TAKE_PROFIT;
        const stopType = tFunc(takesProfit ? 'common:takeProfit' : 'common:stop');
        const contracts = tFunc('common:contract', { count: numberOf(values.size) });
        tradeToasts.info({
          title: orderTitle(takesProfit ? 'takeProfitOrderTriggered' : 'stopOrderTriggered'),
          message: isSpotOrder
            ? orderBody('stopTrigger1', { ...values, stopType })
            : orderBody('stopTrigger2', { ...values, stopType, size: contracts }),
        });
        break;
      }
      case ORDER_REASON.STOP_CANCEL:
        tradeToasts.info(cancellationToast(order));
        break;
      case ORDER_REASON.SELF_TRADE: {
        // Both orders send this message.
        if (order.side !== SIDE.BUY) break;
        // Only the spot text is given the order type; the contract text gets the unfilled size
        // instead, such as 15 of an order for 20.
        const isLimit = order.order_type === ORDER_TYPE.LIMIT;
        const orderType = tFunc(isLimit ? 'trade:orderType.limit' : 'trade:orderType.market');
        tradeToasts.info({
          title: orderTitle('selfTrade'),
          message: isSpotOrder
            ? orderBody('selfTrade1', { ...values, orderType })
            : orderBody('selfTrade2', { ...values, size: order.unfilled_size }),
        });
        break;
      }
      case ORDER_REASON.ORDER_SIDE_EXCEED_AVAILABLE:
        tradeToasts.error(cancellationToast(order));
        break;
      // Without an order reason just two cancellation reasons raise a toast. Others stay silent
      // even when the table has texts for them, as with a cancellation by the user.
      case null:
        if (
          order.cancellation_reason === ORDER_CANCEL_REASON.CONTRACT_EXPIRED ||
          order.cancellation_reason === ORDER_CANCEL_REASON.ORDER_SIZE_EXCEEDED
        ) {
          tradeToasts.error(cancellationToast(order));
        }
    }
  }

  function handleOrderChannelReduceOnlyNotification(order: OrdersMessage) {
    // Orders with a trail amount, such as -50, get no reduce-only notice at all.
    if (!isShown(order) || !isEmpty(order.trail_amount)) return;
    const values = valuesOf(order);

    // A delete counts as a cancellation only when it says why; without a cancellation reason it
    // raises nothing.
    if (order.action === ORDER_ACTION.DELETE && !isEmpty(order.cancellation_reason)) {
      tradeToasts.info({
        title: orderTitle('reduceOnlyCancelled'),
        message: orderBody('reduceOnlyCancelled', values),
      });
    } else if (order.action === ORDER_ACTION.UPDATE) {
      // Any stop type selects the text about the order being amended; without one the text says
      // that its size was amended.
      const isStop = !isEmpty(order.stop_order_type);
      tradeToasts.info({
        title: orderTitle('reduceOnlyAmended'),
        message: orderBody(isStop ? 'reduceOnlyAmended1' : 'reduceOnlyAmended2', values),
      });
    }
  }

  // The functions close over the product and asset lookups of this render, so callers should take
  // them from the latest result.
  return {
    handleOrderChannelCancellationNotification,
    handleOrderChannelNotification,
    handleOrderChannelReduceOnlyNotification,
  };
}
