import type { Position } from './account';
import { notional } from './contractValue';
import { rounded } from './decimal';
import { type Market, markPrice, underlyingOf } from './market';

type Holding = Pick<Position, 'contract' | 'size' | 'entryPrice'>;

const PRICE_SHOCKS = [-0.15, -0.1, -0.05, 0.05, 0.1, 0.15];
/** Every contract held costs this share of its notional, however well it is hedged. */
const LEAST_SHARE = 0.005;

/**
 * The most that holdings could lose together when the price of their underlying jumps, in dollars.
 * What is settled in another currency answers for itself.
 */
export function portfolioRisk(market: Market, allHoldings: Holding[]): number {
  const holdings = allHoldings.filter(({ contract }) => contract.settling === 'USD');
  const assets = new Set(holdings.map(({ contract }) => contract.underlying));
  let risk = 0;
  for (const asset of assets) {
    const { price } = underlyingOf(market, asset);
    const own = holdings.filter(({ contract }) => contract.underlying === asset);
    const losses = PRICE_SHOCKS.map((shock) =>
      own.reduce((loss, { contract, size }) => {
        const now = markPrice(market, contract, price);
        const then = markPrice(market, contract, price * (1 + shock));
        return loss - contract.contractValue * size * (then - now);
      }, 0),
    );
    const least = own.reduce(
      (total, { contract, size }) => total + notional(contract, size, price) * LEAST_SHARE,
      0,
    );
    risk += Math.max(...losses, 0) + least;
  }
  return rounded(risk);
}
