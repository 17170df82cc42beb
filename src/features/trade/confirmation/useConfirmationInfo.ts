import { useState } from 'react';
import { isSpot } from '@/calculations/products/instruments';
import { PLACE_ORDER_TYPE, type PlaceOrderType } from '@/config/constants/trading';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import type { ConfirmationInfo } from './confirmationInfo';
import { useConfirmationInfoLimitOrder } from './useConfirmationInfoLimitOrder';
import { useConfirmationInfoMarketOrder } from './useConfirmationInfoMarketOrder';
import { useConfirmationInfoSpot } from './useConfirmationInfoSpot';
import { useConfirmationInfoStopOrder } from './useConfirmationInfoStopOrder';

/** The estimates that fit the order. */
export function useConfirmationInfo(order: OrderPayload): ConfirmationInfo {
  const contractType = useTradeStore((state) => state.contractType);
  const placeOrderType = usePlaceOrderContext((form) => form.placeOrderType);
  // Another contract closes the confirmation a moment later; until then the hooks must stay the same.
  const [useInfo] = useState(() => getConfirmationInfoHook(placeOrderType, contractType));
  return useInfo(order);
}

function getConfirmationInfoHook(placeOrderType: PlaceOrderType, contractType: string | undefined) {
  if (isSpot(contractType)) return useConfirmationInfoSpot;
  if (placeOrderType === PLACE_ORDER_TYPE.LIMIT) return useConfirmationInfoLimitOrder;
  if (placeOrderType === PLACE_ORDER_TYPE.MARKET) return useConfirmationInfoMarketOrder;
  return useConfirmationInfoStopOrder;
}
