/*
 * Checks who can still use the fee offer, what fee remains, and the notional that credits cover.
 */
import {
  computeFreeTradeNotional,
  getZeroFeeOfferEstimatedFee,
  isEligibleForZeroFeeOptionsOffer,
} from './zeroFeeOffer';

const offer = { meta_data: { max_tc_claimable_threshold: '100' } };
const claimed = (amount: string) => ({ meta_data: { claimed_amount: amount } });

// Without an applied offer the claimed amount counts as 0. The limit itself is excluded: 100
// claimed of 100 is used up.
it.each([
  ['not open', {}, {}, false],
  ['open, not applied yet', { zero_fee_options_buying: offer }, undefined, true],
  [
    'partly claimed',
    { zero_fee_options_buying: offer },
    { zero_fee_options_buying: claimed('40') },
    true,
  ],
  [
    'used up',
    { zero_fee_options_buying: offer },
    { zero_fee_options_buying: claimed('100') },
    false,
  ],
])('offer %s', (_name, offers, applied, expected) => {
  expect(isEligibleForZeroFeeOptionsOffer(offers, applied)).toBe(expected);
});

it('leaves the part of the fee that the offer no longer covers', () => {
  // 100 − 40 leaves 60 to waive, so a fee of 70 still costs 10.
  expect(getZeroFeeOfferEstimatedFee(offer, claimed('40'), 70)).toBe(10);
  expect(getZeroFeeOfferEstimatedFee(offer, claimed('40'), 50)).toBe(0);
});

it('adds up the notional that the fee credits of each asset pay for', () => {
  const credits = { feeCreditsBTC: 0.01, feeCreditsUSDC: '0.5', feeCreditsVanillaAsset: 0.1 };
  // 0.01 × 30 ÷ 0.00075 is 400, and the other two credits add 200 each.
  expect(computeFreeTradeNotional({ ...credits, btcSpotPrice: 30 })).toBe(800);
  // 246.8 is rounded down.
  expect(computeFreeTradeNotional({ feeCreditsVanillaAsset: '0.1234' })).toBe(246);
});
