import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ZodType } from 'zod';
import { isSpot } from '@/calculations/products/instruments';
import {
  limitOrderSchema,
  marketOrderSchema,
  stopLimitOrderSchema,
  stopMarketOrderSchema,
  takeProfitLimitOrderSchema,
  takeProfitMarketOrderSchema,
  trailStopOrderSchema,
} from '@/config/schemas/orderForms';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import type { OrderFieldErrors } from './orderFieldErrors';
import { createOrderPayload } from './orderPayloads';

interface OrderSubmission {
  /** Sends the order that the confirmation shows. */
  handleApiCall: (order: OrderPayload) => void;
  product_id: number;
  setError: (errors: OrderFieldErrors) => void;
}
/** A second tap so soon after the first cannot mean an order that has only just come into view. */
const DOUBLE_TAP_MS = 500;

type OrderSchema = (t: (key: string) => string, isSpot: boolean) => ZodType;

// What a press does with an order of each type.
export const usePlaceLimitOrder = (submission: OrderSubmission) =>
  useOrderPress(limitOrderSchema, submission);
export const usePlaceMarketOrder = (submission: OrderSubmission) =>
  useOrderPress(marketOrderSchema, submission);
export const useStopLimitPlaceOrder = (submission: OrderSubmission) =>
  useOrderPress(stopLimitOrderSchema, submission);
export const useStopMarketPlaceOrder = (submission: OrderSubmission) =>
  useOrderPress(stopMarketOrderSchema, submission);
export const usePlaceTakeProfitLimitOrder = (submission: OrderSubmission) =>
  useOrderPress(takeProfitLimitOrderSchema, submission);
export const usePlaceTakeProfitMarketOrder = (submission: OrderSubmission) =>
  useOrderPress(takeProfitMarketOrderSchema, submission);
export const useTrailStopPlaceOrder = (submission: OrderSubmission) =>
  useOrderPress(trailStopOrderSchema, submission);

/**
 * The first press checks the form and shows the order for confirmation, the next one sends it. An order
 * that has changed since it was shown is shown again instead.
 */
function useOrderPress(
  schemaOf: OrderSchema,
  { handleApiCall, product_id, setError }: OrderSubmission,
) {
  const { t } = useTranslation();
  const formStore = usePlaceOrderStore();
  const changedAt = useRef(Number.NEGATIVE_INFINITY);

  return () => {
    const form = formStore.getState();
    const order = createOrderPayload(form, product_id);
    if (form.showOrderConfirmPopup) {
      if (performance.now() - changedAt.current < DOUBLE_TAP_MS) return;
      if (isEqual(order, form.orderPayload)) return handleApiCall(order);
      changedAt.current = performance.now();
    }

    const { contractType } = useTradeStore.getState();
    const check = schemaOf(t, isSpot(contractType)).safeParse(order);
    if (check.success) form.setOrderPayload(order);
    else setError(messagesOf(check.error.issues));
    form.toggleShowOrderConfirmPopup(check.success);
  };
}

const messagesOf = (issues: readonly { path: PropertyKey[]; message: string }[]) =>
  Object.fromEntries(issues.map(({ path, message }) => [String(path[0]), message]));
