import { getDurationFromNow } from '@/calculations/dates/durations';
import {
  getZeroFeeOfferEstimatedFee,
  isEligibleForZeroFeeOptionsOffer,
  OFFER_TYPES_MAPPING,
} from '@/calculations/orders/zeroFeeOffer';
import { isCallOrPutOption } from '@/calculations/products/instruments';
import type { Product } from '@/calculations/records';
import { EMPTY_OBJ } from '@/calculations/values/empty';
import { SIDE, type Side } from '@/config/constants/trading';
import { useAppliedOffersQuery, useOffersQuery } from '@/data/api/content/offers';

const OFFER_TYPE = OFFER_TYPES_MAPPING.ZERO_FEE_OPTIONS_BUYING;
const OFFER_HOURS = 12;

/**
 * Whoever buys a call or put shortly before it settles pays no fee, up to a total. Gives what is left of
 * a fee; undefined while the offer does not hold.
 */
export function useZeroFeeOffer(product: Product | undefined, side: Side) {
  const { offersByType = EMPTY_OBJ } = useOffersQuery().data ?? {};
  const { appliedOfferByType = EMPTY_OBJ } = useAppliedOffersQuery().data ?? {};

  const isOffered =
    side === SIDE.BUY &&
    isCallOrPutOption(product?.contract_type) &&
    settlesSoon(product?.settlement_time) &&
    isEligibleForZeroFeeOptionsOffer(offersByType, appliedOfferByType);
  if (!isOffered) return undefined;
  return (fee: number) =>
    getZeroFeeOfferEstimatedFee(offersByType[OFFER_TYPE], appliedOfferByType[OFFER_TYPE], fee);
}

function settlesSoon(settlementTime: string | null | undefined): boolean {
  if (!settlementTime) return false;
  const hours = getDurationFromNow(settlementTime).asHours();
  return hours >= 0 && hours < OFFER_HOURS;
}
