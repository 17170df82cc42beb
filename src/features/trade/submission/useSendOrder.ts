import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useRef } from 'react';
import { useIsMounted } from '@/calculations/hooks/useIsMounted';
import { useLatest } from '@/calculations/hooks/useLatest';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { failureKindOf } from '@/data/api/http/failureKind';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { usePlaceOrderMutation } from '@/data/api/trading/orders';
import { type PlaceOrderStoreApi, usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import { createOrderPayload } from './orderPayloads';
import { useAccountAfterOrder } from './useAccountAfterOrder';
import { useOrderOutcome } from './useOrderOutcome';

/** The confirmation stays for a moment after the exchange has taken the order. */
const CLOSE_AFTER_MS = 2000;

/** Sends an order once and tells what became of it. Only an order that was taken empties the form. */
export function useSendOrder(productId: number) {
  const form = usePlaceOrderStore();
  const { isPending: isLoading, mutateAsync } = usePlaceOrderMutation();
  const { tellPlaced, tellRefused } = useOrderOutcome();
  const trackPlaced = useTrackMixPanelEvent(MixPanelEventNames.ORDER_PLACED);
  const watchAccount = useAccountAfterOrder();
  const latestProductId = useLatest(productId);
  const isMounted = useIsMounted();

  // From the press until the confirmation has closed. A second tap may come before anything is redrawn.
  const isBusy = useRef(false);
  const stopWaiting = useRef(() => {});
  useUnmount(() => stopWaiting.current());

  async function sendOrder(payload: OrderPayload) {
    isBusy.current = true;
    const { placeOrderType } = form.getState();
    const readAccount = watchAccount();
    trackPlaced({ placeOrderType, productId, side: payload.side });
    try {
      await mutateAsync(payload);
    } catch (failure) {
      isBusy.current = false;
      form.getState().toggleShowOrderConfirmPopup(false);
      if (failureKindOf(failure) === 'unknown' && !isGivenUp(failure)) readAccount();
      return tellRefused(payload, failure);
    }
    tellPlaced(payload, placeOrderType);
    readAccount();
    if (isMounted()) leaveForm(payload);
  }

  function leaveForm(payload: OrderPayload) {
    if (form.getState().showOrderConfirmPopup) {
      stopWaiting.current = whenConfirmationCloses(form, () => {
        isBusy.current = false;
        emptyForm();
      });
      return;
    }
    isBusy.current = false;
    // With the confirmation closed early, the form may hold the next order by now.
    const current = createOrderPayload(form.getState(), latestProductId.current);
    if (isEqual(current, payload)) emptyForm();
  }

  /** The next order starts in the same unit: rupees must not turn into coins while nobody looks. */
  function emptyForm() {
    const { isQuoteAsset, quantityCurrency, resetState, setIsQuoteAsset, setQuantityCurrency } =
      form.getState();
    resetState();
    setIsQuoteAsset(isQuoteAsset);
    setQuantityCurrency(quantityCurrency);
  }

  return { isBusy, isLoading, sendOrder };
}

/** Calls once, when the user closes the confirmation or its time is up. Returns the way to call it off. */
function whenConfirmationCloses(form: PlaceOrderStoreApi, onClose: () => void) {
  const stop = () => {
    clearTimeout(timer);
    unsubscribe();
  };
  const close = () => {
    stop();
    onClose();
  };
  const timer = setTimeout(close, CLOSE_AFTER_MS);
  const unsubscribe = form.subscribe(({ showOrderConfirmPopup }) => {
    if (!showOrderConfirmPopup) close();
  });
  return stop;
}
