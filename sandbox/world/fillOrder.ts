/*
 * Books a single trade of an order from start to finish. The order's own figures change first,
 * then the trade is recorded, the fee is worked out, coins or position move, the fee is charged
 * and the fill is listed. The caller chooses size and price and has to close the order when
 * nothing is left unfilled.
 */
import type { Order, TradingAccount } from './account';
import { signOf } from './contract';
import { rounded } from './decimal';
import { feeOf } from './fees';
import { recordTrade } from './market';
import { changePosition } from './position';
import { book, chargeFee } from './wallet';
import { nextId, publish, type World } from './world';

interface Match {
  size: number;
  price: number;
  role: 'taker' | 'maker';
}

/** Lets an order trade: moves position, coins, money and fee, and tells everybody concerned. */
export function fillOrder(
  world: World,
  account: TradingAccount,
  order: Order,
  { size, price, role }: Match,
): void {
  const { market } = world;
  const { contract, side } = order;
  const filledBefore = rounded(order.size - order.unfilled);
  order.unfilled = rounded(order.unfilled - size);
  // With 4 filled at 100 before and 6 at 110 now, the average is (400 + 660) / 10 = 106.
  order.averageFillPrice = rounded(
    (filledBefore * (order.averageFillPrice ?? 0) + size * price) / (filledBefore + size),
  );
  order.updatedAt = market.now;

  // When a resting sale is filled, the buyer is the one who took, so this holds there too.
  const isTakerBuying = (side === 'buy') === (role === 'taker');
  const trade = {
    size,
    price,
    at: market.now,
    buyerRole: isTakerBuying ? 'taker' : 'maker',
  } as const;
  recordTrade(market, contract, trade);
  publish(world, { kind: 'trade', contract, trade });

  const { fee, waived } = feeOf(market, account, { contract, side, size, price, role });
  account.waivedFees = rounded(account.waivedFees + waived);
  const bought = signOf(side) * size;
  if (contract.type === 'spot') {
    const entry = { kind: 'trade', symbol: contract.symbol } as const;
    book(world, account, { ...entry, asset: contract.underlying, amount: bought });
    // The two signs are opposite: buying 2 at 50 books 2 coins in and 100 of the quote out.
    book(world, account, { ...entry, asset: contract.quoting, amount: -rounded(bought * price) });
  } else {
    changePosition(world, account, { contract, size: bought, price, kind: 'trade' });
  }
  chargeFee(world, account, { asset: contract.settling, fee, symbol: contract.symbol });

  const fill = { id: nextId(world), order, size, price, fee, role, at: market.now };
  account.fills.unshift(fill);
  publish(world, { kind: 'fill', account, fill });
}
