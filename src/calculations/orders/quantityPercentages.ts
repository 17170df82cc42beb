/*
 * Turns the largest quantity into five choices, cutting each to whole contracts or, for spot, to a
 * fixed number of decimals.
 */
import {
  convertExponentialToDecimal,
  decimalMultiplication,
  truncAfterDecimal,
} from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { isSpot } from '../products/instruments';

const SPOT_DECIMALS = 5;

/** The quick choices of an order form, as shares of the largest quantity. */
export const getQuantityPercentages = (
  maxQuantity: Numeric | null | undefined,
  contractType?: string | null,
): { id: string; label: string; value: number }[] =>
  [0.1, 0.25, 0.5, 0.75, 1].map((fraction, index) => {
    // Plain multiplication makes 0.7 × 0.1 0.06999…, which the cut below would turn into 0.06999
    // instead of 0.07.
    const quantity = decimalMultiplication(fraction, numberOf(maxQuantity));
    return {
      id: String(index),
      label: `${fraction * 100}%`,
      value: isSpot(contractType)
        ? Number(truncAfterDecimal(convertExponentialToDecimal(quantity), SPOT_DECIMALS))
        : Math.trunc(Number(quantity)),
    };
  });
