import { useEffect } from 'react';
import { cropAfterDecimals, toFixed } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { calculatePlaceOrderBuyMargin } from '@/calculations/orders/buyOrderMargin';
import { isCrossMarginMode } from '@/calculations/orders/marginModes';
import { isNotionalInverse, isOptions, isTurboOptions } from '@/calculations/products/instruments';
import { LEVERAGE_PRECISION, SIDE } from '@/config/constants/trading';
import { useLeverageQuery } from '@/data/api/account/useLeverageQuery';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { getOrderValue } from './contractEstimates';
import type { TradedContract } from './useTradedContract';

interface OrderMargin {
  text: string;
  /** Absent while the leverage, on which it depends, is unknown. */
  rawValue?: Numeric;
}

const NO_MARGIN = '0.00';

/** What the order blocks, as the confirmation shows it. */
export function useOrderMargin(
  order: OrderPayload,
  contract: TradedContract,
  price: Numeric,
): OrderMargin {
  const { contractType, productId, settling } = contract;
  const { activeMarginMode } = useCombinedProfileSelector();
  const { data, refetch } = useLeverageQuery(productId, false);
  useEffect(() => {
    // It may have changed on another device, or by a request whose answer was lost.
    void refetch({ cancelRefetch: false });
  }, [refetch]);
  const markPriceObject = useMarkPrice(productId, (prices) => prices);
  const formMargin = usePlaceOrderContext((form) => form.margin);
  const placeOrderType = usePlaceOrderContext((form) => form.placeOrderType);

  const isBuy = order.side === SIDE.BUY;
  const isPremium = isBuy && isOptions(contractType);
  const leverage = numberOf(data?.result?.leverage);
  if (leverage === 0 && !isPremium) return { text: '-' };

  const { value, rawValue } = marginOf();
  const isLeveraged =
    !isPremium && !isTurboOptions(contractType) && !isCrossMarginMode(activeMarginMode);
  const suffix = isLeveraged ? ` @ ${cropAfterDecimals(leverage, LEVERAGE_PRECISION)}x` : '';
  return { rawValue, text: `${value} ${settling.symbol}${suffix}` };

  function marginOf(): { value: Numeric; rawValue: Numeric } {
    if (order.reduce_only === 'true') return { rawValue: 0, value: NO_MARGIN };
    if (isNotionalInverse(contract.notionalType)) {
      // At the price of this order alone, which is what the liquidation price starts from.
      const rawValue = getOrderValue(contract, order.size, price) / leverage;
      return { rawValue, value: toFixed(rawValue, settling.precision) };
    }
    const isolatedBuyMargin = calculatePlaceOrderBuyMargin({
      activeMarginMode,
      contractValue: contract.contractValue,
      isBuyMode: isBuy,
      isOptionsContract: isOptions(contractType),
      leverage,
      limitPrice: order.limit_price,
      markPriceObject,
      placeOrderType,
      size: order.size,
    });
    return {
      rawValue: formMargin?.rawValue ?? 0,
      value: isolatedBuyMargin ?? formMargin?.value ?? NO_MARGIN,
    };
  }
}
