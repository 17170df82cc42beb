/*
 * Works out the text of the margin row and the leverage that the liquidation estimate needs. The
 * leverage is fetched anew when the confirmation opens, and until one is known the text is a dash,
 * except where a premium is paid. The margin comes from a calculation here or, failing that, from
 * the order form.
 */
import { useEffect } from 'react';
import { convertExponentialToDecimal, cropAfterDecimals } from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import {
  calculatePlaceOrderBuyMargin,
  NOTHING_BLOCKED,
} from '@/calculations/orders/buyOrderMargin';
import { isCrossMarginMode } from '@/calculations/orders/marginModes';
import { isOptions, isTurboOptions } from '@/calculations/products/instruments';
import { LEVERAGE_PRECISION, SIDE } from '@/config/constants/trading';
import { useLeverageQuery } from '@/data/api/account/useLeverageQuery';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import type { TradedContract } from './useTradedContract';

/** What the order blocks, as the confirmation shows it, and the leverage behind it; 0 while unknown. */
export function useOrderMargin(order: OrderPayload, contract: TradedContract) {
  const { contractType, productId, settling } = contract;
  const { activeMarginMode } = useCombinedProfileSelector();
  const { data, refetch } = useLeverageQuery(productId, false);
  // With cancelRefetch off, a request that is already running is joined instead of being started
  // over.
  useEffect(() => {
    // It may have changed on another device, or by a request whose answer was lost.
    void refetch({ cancelRefetch: false });
  }, [refetch]);
  const markPriceObject = useMarkPrice(productId, (prices) => prices);
  const formMargin = usePlaceOrderContext((form) => form.margin);
  const placeOrderType = usePlaceOrderContext((form) => form.placeOrderType);

  const isBuy = order.side === SIDE.BUY;
  // The buyer of an option pays the premium in full, so this case needs no leverage and shows
  // none.
  const isPremium = isBuy && isOptions(contractType);
  const leverage = numberOf(data?.result?.leverage);
  // This return has to stay below the hooks above, so that their order is the same before and
  // after the leverage arrives.
  if (leverage === 0 && !isPremium) return { leverage, text: '-' };

  const isolatedBuyMargin = calculatePlaceOrderBuyMargin({
    ...contract,
    activeMarginMode,
    isBuyMode: isBuy,
    isOptionsContract: isOptions(contractType),
    leverage,
    limitPrice: order.limit_price,
    markPriceObject,
    placeOrderType,
    precision: settling.precision,
    size: order.size,
  });
  // The fallbacks apply only to null or undefined, so a calculated margin of 0 is kept and not
  // replaced by the form's.
  const blocked = isolatedBuyMargin ?? formMargin?.value ?? NOTHING_BLOCKED;
  // A reduce-only order blocks nothing, whatever was calculated above.
  const value =
    order.reduce_only === 'true' ? NOTHING_BLOCKED : convertExponentialToDecimal(blocked);
  // Leverage is appended where it shapes the margin, as in "12.5 USDT @ 10x"; premiums, turbo
  // options and cross margin show the amount alone.
  const isLeveraged =
    !isPremium && !isTurboOptions(contractType) && !isCrossMarginMode(activeMarginMode);
  const suffix = isLeveraged ? ` @ ${cropAfterDecimals(leverage, LEVERAGE_PRECISION)}x` : '';
  return { leverage, text: `${value} ${settling.symbol}${suffix}` };
}
