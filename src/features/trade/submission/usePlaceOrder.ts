import { omit } from 'es-toolkit/object/omit';
import { useEffect, useState } from 'react';
import { PLACE_ORDER_TYPE } from '@/config/constants/trading';
import { log } from '@/config/reporting/log';
import { tFunc } from '@/config/texts/i18n';
import { usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import type { PlaceOrderFields } from '../form-store/placeOrderStore';
import { useQuantityHandler } from '../quantity/useQuantityHandler';
import type { OrderFieldErrors } from './orderFieldErrors';
import {
  usePlaceLimitOrder,
  usePlaceMarketOrder,
  usePlaceTakeProfitLimitOrder,
  usePlaceTakeProfitMarketOrder,
  useStopLimitPlaceOrder,
  useStopMarketPlaceOrder,
  useTrailStopPlaceOrder,
} from './orderPresses';
import { useSendOrder } from './useSendOrder';

const NO_ERRORS: OrderFieldErrors = { limit_price: '', size: '' };

/** The way of an order: checked by the first press, confirmed and sent by the second. */
export function usePlaceOrder(productId: number) {
  const form = usePlaceOrderStore();
  const [errors, setErrors] = useState(NO_ERRORS);
  const { isBusy, isLoading, sendOrder } = useSendOrder(productId);
  const { isAmountUnknown, repriceAmount } = useQuantityHandler();

  useEffect(
    () => form.subscribe((now, before) => setErrors((held) => stillTrue(held, now, before))),
    [form],
  );

  const submission = { handleApiCall: sendOrder, product_id: productId, setError: setErrors };
  const presses = {
    [PLACE_ORDER_TYPE.LIMIT]: usePlaceLimitOrder(submission),
    [PLACE_ORDER_TYPE.MARKET]: usePlaceMarketOrder(submission),
    [PLACE_ORDER_TYPE.STOP_LIMIT]: useStopLimitPlaceOrder(submission),
    [PLACE_ORDER_TYPE.STOP_MARKET]: useStopMarketPlaceOrder(submission),
    [PLACE_ORDER_TYPE.TAKE_PROFIT_LIMIT]: usePlaceTakeProfitLimitOrder(submission),
    [PLACE_ORDER_TYPE.TAKE_PROFIT_MARKET]: usePlaceTakeProfitMarketOrder(submission),
    [PLACE_ORDER_TYPE.TRAILING_STOP]: useTrailStopPlaceOrder(submission),
  };

  function handlePlaceOrder() {
    if (isBusy.current) return;
    const { placeOrderType, showOrderConfirmPopup } = form.getState();
    try {
      // An amount of money buys what it is worth now. What has been confirmed stays as it is.
      if (!showOrderConfirmPopup) repriceAmount();
      if (!showOrderConfirmPopup && isAmountUnknown()) {
        setErrors({ ...NO_ERRORS, size: tFunc('errors:trade.enterQty') });
        return;
      }
      presses[placeOrderType]();
    } catch (error) {
      log.error('handlePlaceOrder', error);
    }
  }

  const handleResetError = (field: string) => setErrors((held) => ({ ...held, [field]: '' }));

  return { errors, handlePlaceOrder, handleResetError, isLoading };
}

/** A message goes when the value changes that it was about, and all of them go with the order. */
function stillTrue(errors: OrderFieldErrors, now: PlaceOrderFields, before: PlaceOrderFields) {
  if (before.orderPayload && !now.orderPayload) return NO_ERRORS;
  const changed = Object.keys(errors).filter((field) => {
    const name = field as keyof PlaceOrderFields;
    return errors[field] && now[name] !== before[name];
  });
  return changed.length > 0 ? omit(errors, changed) : errors;
}
