import { type Contract, isFuture, isOption, type Side } from './contract';
import { rounded } from './decimal';

/** What a number of contracts is worth at a price, in the settling asset. */
export function notional(contract: Contract, size: number, price: number): number {
  const amount = contract.contractValue * Math.abs(size);
  return contract.inverse ? amount / price : amount * price;
}

/** What a position earns between two prices, in the settling asset. The size is signed. */
export function profit(contract: Contract, size: number, entry: number, exit: number): number {
  const amount = contract.contractValue * size;
  return rounded(contract.inverse ? amount * (1 / entry - 1 / exit) : amount * (exit - entry));
}

/** The one price at which two purchases would have cost the same. */
export function averagePrice(
  contract: Contract,
  first: { size: number; price: number },
  second: { size: number; price: number },
): number {
  const size = first.size + second.size;
  return contract.inverse
    ? size / (first.size / first.price + second.size / second.price)
    : (first.size * first.price + second.size * second.price) / size;
}

/** The margin that opening a position takes. Bought options are paid for instead. */
export function openingMargin(
  contract: Contract,
  piece: { side: Side; size: number; price: number; leverage: number; spot: number },
): number {
  const { side, size, price, leverage, spot } = piece;
  if (isFuture(contract)) return rounded(notional(contract, size, price) / leverage);
  if (isOption(contract) && side === 'buy') return rounded(notional(contract, size, price));
  const onSpot = notional(contract, size, spot) / leverage;
  return rounded(Math.min(onSpot, largestLoss(contract, size)));
}

/** A combination cannot lose more than the distance between its strikes. */
function largestLoss(contract: Contract, size: number): number {
  if (!contract.legs) return Number.POSITIVE_INFINITY;
  const distance = contract.legs.reduce(
    (sum, leg) => sum + (leg.side === 'sell' ? leg.strike : -leg.strike),
    0,
  );
  return Math.abs(distance) * size * contract.contractValue;
}

/** Leverage that a notional allows: it falls as the position outgrows the product's threshold. */
export function allowedLeverage(contract: Contract, value: number): number {
  const excess = Math.max(value - contract.maxLeverageNotional, 0);
  return 100 / (contract.initialMargin + contract.marginScaling * excess);
}

/** The largest notional that may be held at a leverage. */
export function allowedNotional(contract: Contract, leverage: number): number {
  const spare = 100 / leverage - contract.initialMargin;
  if (spare < 0) return 0;
  return contract.marginScaling
    ? contract.maxLeverageNotional + spare / contract.marginScaling
    : Number.POSITIVE_INFINITY;
}
