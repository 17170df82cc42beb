import { fixedText } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import { isAnyOption, isIrs } from '../products/instruments';
import { getPayOff } from '../products/payoff';
import type { ContractTerms } from '../records';

/** The return on equity in percent: an unrounded number for options, else text with 2 decimals. */
export function getROE({
  unrealizedPnl,
  contractValue,
  contractType,
  entryPrice,
  size,
  equity,
}: ContractTerms & {
  unrealizedPnl?: Numeric | null;
  entryPrice?: Numeric | null;
  size?: Numeric | null;
  equity?: Numeric | null;
}): Numeric {
  if (isIrs(contractType)) return 0;
  const pnl = numberOf(unrealizedPnl);
  const ownFunds = numberOf(equity);
  if (!isAnyOption(contractType)) {
    return fixedText(ownFunds === 0 ? 0 : (pnl * 100) / ownFunds, 2);
  }
  const contracts = numberOf(size);
  const cost = getPayOff({
    contractValue: numberOf(contractValue),
    size: contracts,
    markPrice: numberOf(entryPrice),
  });
  // A seller's cost is negative: the premium received is no equity of their own.
  const invested = contracts > 0 ? cost : ownFunds + cost;
  return invested <= 0 ? 0 : (pnl / invested) * 100;
}
