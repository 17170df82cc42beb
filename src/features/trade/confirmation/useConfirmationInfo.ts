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

/**
 * The estimates that fit the order. They hold still once it has been sent: the position that they start
 * from then holds the order itself.
 */
export function useConfirmationInfo(
  order: OrderPayload,
  isPlacingOrder: boolean,
): ConfirmationInfo {
  const contractType = useTradeStore((state) => state.contractType);
  const placeOrderType = usePlaceOrderContext((form) => form.placeOrderType);
  // Another contract closes the confirmation a moment later; until then the hooks must stay the same.
  const [useInfo] = useState(() => getConfirmationInfoHook(placeOrderType, contractType));
  const info = useInfo(order);
  const [sentInfo, setSentInfo] = useState<ConfirmationInfo>();
  if (isPlacingOrder && !sentInfo) setSentInfo(info);
  return sentInfo ?? info;
}

function getConfirmationInfoHook(placeOrderType: PlaceOrderType, contractType: string | undefined) {
  if (isSpot(contractType)) return useConfirmationInfoSpot;
  if (placeOrderType === PLACE_ORDER_TYPE.LIMIT) return useConfirmationInfoLimitOrder;
  if (placeOrderType === PLACE_ORDER_TYPE.MARKET) return useConfirmationInfoMarketOrder;
  return useConfirmationInfoStopOrder;
}
