import { round } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';

/** A promotion open to the user. */
interface Offer {
  meta_data?: { max_tc_claimable_threshold?: Numeric | null } | null;
}

/** A promotion that the user takes part in. */
interface AppliedOffer {
  meta_data?: { claimed_amount?: Numeric | null } | null;
}

type ByType<Value> = Readonly<Record<string, Value | undefined>>;

/** The server's names of the promotions that the client knows. */
export const OFFER_TYPES_MAPPING = {
  ZERO_FEE_OPTIONS_BUYING: 'zero_fee_options_buying',
} as const;
const OFFER_TYPE = OFFER_TYPES_MAPPING.ZERO_FEE_OPTIONS_BUYING;

/** Share of the notional that is paid as a fee, by the asset of the fee credits. */
const FEE_RATES = { BTC: 0.00075, USDC: 0.0025, VANILLA: 0.0005 };

/** The most that the offer waives. */
export const getZeroFeeOfferMaxThreshold = (offer?: Offer | null): number =>
  numberOf(offer?.meta_data?.max_tc_claimable_threshold);

/** What has been waived so far. */
export const getZeroFeeOfferClaimedAmount = (appliedOffer?: AppliedOffer | null): number =>
  numberOf(appliedOffer?.meta_data?.claimed_amount);

export function isEligibleForZeroFeeOptionsOffer(
  offersByType?: ByType<Offer> | null,
  appliedOfferByType?: ByType<AppliedOffer> | null,
): boolean {
  const offer = offersByType?.[OFFER_TYPE];
  if (!offer) return false;
  return (
    getZeroFeeOfferClaimedAmount(appliedOfferByType?.[OFFER_TYPE]) <
    getZeroFeeOfferMaxThreshold(offer)
  );
}

/** The part of the fee that the offer no longer covers. */
export function getZeroFeeOfferEstimatedFee(
  offer: Offer | null | undefined,
  appliedOffer: AppliedOffer | null | undefined,
  fee: number,
): number {
  const remaining = getZeroFeeOfferMaxThreshold(offer) - getZeroFeeOfferClaimedAmount(appliedOffer);
  return fee > remaining ? fee - remaining : 0;
}

/** The notional whose fees the user's fee credits would pay. */
export function computeFreeTradeNotional({
  feeCreditsBTC,
  feeCreditsUSDC,
  feeCreditsVanillaAsset,
  btcSpotPrice,
  returnRoundedValue = true,
  precision = 0,
}: {
  feeCreditsBTC?: Numeric;
  feeCreditsUSDC?: Numeric;
  feeCreditsVanillaAsset?: Numeric;
  btcSpotPrice?: Numeric;
  returnRoundedValue?: boolean;
  precision?: number;
}): number {
  const notional =
    (numberOf(feeCreditsBTC) * numberOf(btcSpotPrice)) / FEE_RATES.BTC +
    numberOf(feeCreditsUSDC) / FEE_RATES.USDC +
    numberOf(feeCreditsVanillaAsset) / FEE_RATES.VANILLA;
  return returnRoundedValue ? Number(round(notional, precision, 'floor')) : notional;
}
