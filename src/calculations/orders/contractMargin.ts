import { SIDE } from '@/config/constants/trading';
import { type Numeric, numberOf } from '../numeric';
import { getNotionalValue } from '../positions/positionValue';
import type { ContractTerms, OptionLeg } from '../records';

interface MarginInput extends ContractTerms {
  size?: Numeric | null;
  leverage?: Numeric | null;
}

interface OptionsMarginInput extends MarginInput {
  side?: string | null;
  limitPrice?: Numeric | null;
  /** What a buyer pays without a limit. */
  markPrice?: Numeric | null;
  spotPrice?: Numeric | null;
}

/** Without a leverage of its own an order is margined in full. */
export const leverageOf = (leverage: unknown): number => numberOf(leverage) || 1;

/** Contracts in units of the contract value. */
const unitsOf = ({ contractValue, size }: MarginInput) =>
  numberOf(contractValue) * Math.abs(numberOf(size));

export const calculateFuturesMargin = (
  input: MarginInput & { limitPrice?: Numeric | null },
): number => getNotionalValue({ ...input, price: input.limitPrice }) / leverageOf(input.leverage);

/** Also holds for swaps, turbo options and spot, which have no formula of their own. */
export const calculateSpreadsMargin = (
  input: MarginInput & { spotPrice?: Numeric | null },
): number => (unitsOf(input) * numberOf(input.spotPrice)) / leverageOf(input.leverage);

/** A buyer pays the premium, a seller puts up a share of the underlying. */
export const calculateOptionsMargin = (input: OptionsMarginInput): number =>
  input.side === SIDE.BUY
    ? getNotionalValue({ ...input, price: numberOf(input.limitPrice) || input.markPrice })
    : calculateSpreadsMargin(input);

/** Strikes of the sold legs less those of the bought ones; negative when the bought ones are higher. */
export const calculateMaxLossAtSettlementByLegs = (legs?: readonly OptionLeg[] | null): number =>
  (legs ?? []).reduce((sum, { side, strike_price }) => {
    const strike = numberOf(strike_price);
    return side === SIDE.SELL ? sum + strike : sum - strike;
  }, 0);

/** A combo can lose no more than its legs are apart, which caps the seller's margin. */
export function calculateOptionsCombosMargin(
  input: OptionsMarginInput & {
    productSpecLegs?: readonly OptionLeg[] | null;
    productSpecImCashFlow?: Numeric | null;
  },
): number {
  const margin = calculateOptionsMargin(input);
  if (input.side === SIDE.BUY) return margin;
  const maxLoss = Math.abs(calculateMaxLossAtSettlementByLegs(input.productSpecLegs));
  return Math.min(margin, numberOf(input.productSpecImCashFlow ?? 1) * maxLoss * unitsOf(input));
}
