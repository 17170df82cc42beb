import { useEffect } from 'react';
import { ORDER_TYPE, PLACE_ORDER_TYPE, STOP_ORDER_TYPE } from '@/config/constants/trading';
import { usePlaceOrderContext, usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import type { PlaceOrderFields } from '../form-store/placeOrderStore';

const { LIMIT, MARKET } = ORDER_TYPE;
const { STOP_LOSS, TAKE_PROFIT } = STOP_ORDER_TYPE;

/** What the exchange is told for each choice in the form: order type, stop type, close on trigger. */
const EXCHANGE_FIELDS = {
  [PLACE_ORDER_TYPE.LIMIT]: [LIMIT, undefined, undefined],
  [PLACE_ORDER_TYPE.MARKET]: [MARKET, undefined, undefined],
  [PLACE_ORDER_TYPE.STOP_LIMIT]: [LIMIT, STOP_LOSS, undefined],
  [PLACE_ORDER_TYPE.STOP_MARKET]: [MARKET, STOP_LOSS, 'false'],
  [PLACE_ORDER_TYPE.TAKE_PROFIT_LIMIT]: [LIMIT, TAKE_PROFIT, undefined],
  [PLACE_ORDER_TYPE.TAKE_PROFIT_MARKET]: [MARKET, TAKE_PROFIT, undefined],
  [PLACE_ORDER_TYPE.TRAILING_STOP]: [MARKET, STOP_LOSS, 'false'],
} as const satisfies Record<
  PlaceOrderFields['placeOrderType'],
  readonly [
    PlaceOrderFields['order_type'],
    PlaceOrderFields['stop_order_type'],
    PlaceOrderFields['close_on_trigger'],
  ]
>;

/** Which inputs the chosen type of order needs. The fields that follow from it are kept in line. */
export function usePlaceOrderConfigs() {
  const form = usePlaceOrderStore();
  const placeOrderType = usePlaceOrderContext((state) => state.placeOrderType);
  const [orderType, stopOrderType, closeOnTrigger] = EXCHANGE_FIELDS[placeOrderType];

  // A reset empties these fields and keeps the choice.
  const isInLine = usePlaceOrderContext(
    (state) =>
      state.order_type === orderType &&
      state.stop_order_type === stopOrderType &&
      state.close_on_trigger === closeOnTrigger,
  );
  useEffect(() => {
    if (isInLine) return;
    const { setCloseOnTrigger, setOrderType, setStopOrderType } = form.getState();
    setStopOrderType(stopOrderType);
    setCloseOnTrigger(closeOnTrigger);
    setOrderType(orderType);
  }, [isInLine, form, orderType, stopOrderType, closeOnTrigger]);

  const isTrailing = placeOrderType === PLACE_ORDER_TYPE.TRAILING_STOP;
  return {
    showLimitPriceField: orderType === LIMIT,
    showStopTriggerMethodField: stopOrderType !== undefined,
    showStopFieldLabel: stopOrderType === STOP_LOSS && !isTrailing,
    showTriggerFieldLabel: stopOrderType === TAKE_PROFIT,
  };
}
