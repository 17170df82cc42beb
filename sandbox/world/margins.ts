import { leverageOf, type Order, type Position, type TradingAccount } from './account';
import { type Contract, isFuture, isOption, type Side } from './contract';
import { notional, openingMargin, profit } from './contractValue';
import { rounded } from './decimal';
import { type Market, markPrice, quotes, underlyingOf } from './market';
import { portfolioRisk } from './portfolioRisk';

export interface Funds {
  balance: number;
  available: number;
  orderMargin: number;
  positionMargin: number;
}

/** What one asset of the account holds, blocks and leaves free. */
export function fundsOf(market: Market, account: TradingAccount, asset: string): Funds {
  const balance = account.wallets.get(asset)?.balance ?? 0;
  const isShared = account.marginMode !== 'isolated' && asset === 'USD';
  const { orderMargin, positionMargin } =
    account.marginMode === 'portfolio' && isShared
      ? portfolioMargins(market, account)
      : {
          orderMargin: ordersMargin(market, account, asset),
          positionMargin: sum(positionsIn(account, asset), ({ margin }) => margin),
        };
  const result = isShared ? unrealizedProfit(market, account) : 0;
  return {
    balance,
    available: rounded(balance + result - orderMargin - positionMargin),
    orderMargin,
    positionMargin,
  };
}

/** Premiums are paid in cash, so profits that are not realised do not count. */
export function availableForPremiums(market: Market, account: TradingAccount): number {
  const { available } = fundsOf(market, account, 'USD');
  const isShared = account.marginMode !== 'isolated';
  return rounded(available - (isShared ? Math.max(unrealizedProfit(market, account), 0) : 0));
}

export function portfolioMargins(market: Market, account: TradingAccount) {
  const positions = [...account.positions.values()];
  const positionMargin = portfolioRisk(market, positions);
  const withOrders = portfolioRisk(market, [
    ...positions,
    ...restingOrders(account).map(({ contract, side, unfilled, limitPrice = 0 }) => ({
      contract,
      size: side === 'buy' ? unfilled : -unfilled,
      entryPrice: limitPrice,
    })),
  ]);
  return { positionMargin, orderMargin: rounded(Math.max(withOrders - positionMargin, 0)) };
}

/** The price at which a position could be closed at once. */
export function closingPrice(market: Market, { contract, size }: Position): number {
  if (!isOption(contract)) return markPrice(market, contract);
  const { bid = 0, ask } = quotes(market, contract);
  return size > 0 ? bid : ask;
}

export function resultOf(market: Market, position: Position): number {
  const { contract, size, entryPrice } = position;
  return profit(contract, size, entryPrice, closingPrice(market, position));
}

/** Results of all positions that are settled in dollars. */
export function unrealizedProfit(market: Market, account: TradingAccount): number {
  return sum(positionsIn(account, 'USD'), (position) => resultOf(market, position));
}

/** What the derivatives account would hold if everything were closed now. */
export function equity(market: Market, account: TradingAccount): number {
  const balance = account.wallets.get('USD')?.balance ?? 0;
  return rounded(
    balance + sum(positionsIn(account, 'USD'), (position) => closingCash(market, position)),
  );
}

/**
 * What closing a position now would add to the balance. The premium of an option has left the balance
 * already, so its whole value comes back.
 */
export function closingCash(market: Market, position: Position): number {
  const { contract, size } = position;
  return isOption(contract)
    ? contract.contractValue * size * closingPrice(market, position)
    : resultOf(market, position);
}

/** Below this a position is taken over by the exchange. */
export function maintenanceMargin(
  market: Market,
  { contract, size, entryPrice }: Position,
): number {
  const price = isFuture(contract) ? entryPrice : underlyingOf(market, contract.underlying).price;
  return rounded((notional(contract, size, price) * contract.maintenanceMargin) / 100);
}

function ordersMargin(market: Market, account: TradingAccount, asset: string): number {
  const orders = restingOrders(account);
  const contracts = new Set(orders.map(({ contract }) => contract));
  return sum([...contracts], (contract) => {
    const own = orders.filter((order) => order.contract === contract);
    if (contract.type === 'spot') return spotMargin(own, contract, asset);
    return contract.settling === asset ? orderMargin(market, account, contract, own) : 0;
  });
}

/** Coins or rupees that open spot orders will hand over. */
function spotMargin(orders: Order[], contract: Contract, asset: string): number {
  return sum(orders, ({ side, unfilled, limitPrice = 0 }) => {
    if (side === 'buy') return contract.quoting === asset ? unfilled * limitPrice : 0;
    return contract.underlying === asset ? unfilled : 0;
  });
}

type RestingOrder = Pick<Order, 'side' | 'unfilled' | 'limitPrice' | 'reduceOnly'>;

/**
 * Margin of a contract's open orders, the newest first. Orders that the position covers need
 * none; one that it covers only in part is charged whole. Of a buy and a sell that cannot both
 * fill only one is charged.
 */
export function orderMargin(
  market: Market,
  account: TradingAccount,
  contract: Contract,
  orders: RestingOrder[] = restingOrders(account).filter((order) => order.contract === contract),
): number {
  const position = account.positions.get(contract.id)?.size ?? 0;
  const newestFirst = [...orders].reverse();
  const charged = (side: Side) =>
    uncovered(
      newestFirst.filter((order) => order.side === side),
      side === (position > 0 ? 'sell' : 'buy') ? Math.abs(position) : 0,
    ).filter(({ reduceOnly }) => !reduceOnly);

  const leverage = leverageOf(account, contract);
  const spot = underlyingOf(market, contract.underlying).price;
  return sum(netted(charged('buy'), charged('sell')), ({ buy, sell, size }) => {
    const side: Side = contract.inverse
      ? buy === undefined
        ? 'sell'
        : 'buy'
      : sell === undefined
        ? 'buy'
        : 'sell';
    const price = (side === 'buy' ? buy : sell) ?? 0;
    return openingMargin(contract, { side, size, price, leverage, spot });
  });
}

function uncovered(orders: RestingOrder[], covered: number): RestingOrder[] {
  let left = covered;
  const first = orders.findIndex(({ unfilled }) => {
    if (unfilled > left) return true;
    left -= unfilled;
    return false;
  });
  return first < 0 ? [] : orders.slice(first);
}

interface Piece {
  buy?: number;
  sell?: number;
  size: number;
}

/** Buys and sells side by side, cut into pieces of equal size; what has no partner stands alone. */
function netted(buys: RestingOrder[], sells: RestingOrder[]): Piece[] {
  const left = {
    buy: buys.map((order) => ({ ...order })),
    sell: sells.map((order) => ({ ...order })),
  };
  const pieces: Piece[] = [];
  for (;;) {
    const [buy] = left.buy;
    const [sell] = left.sell;
    if (!buy && !sell) return pieces;
    const size = Math.min(buy?.unfilled ?? Infinity, sell?.unfilled ?? Infinity);
    pieces.push({ buy: buy?.limitPrice, sell: sell?.limitPrice, size });
    for (const side of ['buy', 'sell'] as const) {
      const [order] = left[side];
      if (!order) continue;
      order.unfilled = rounded(order.unfilled - size);
      if (order.unfilled <= 0) left[side].shift();
    }
  }
}

export function restingOrders(account: TradingAccount): Order[] {
  return [...account.orders.values()].filter(({ state }) => state === 'open');
}

export function positionsIn(account: TradingAccount, asset: string): Position[] {
  return [...account.positions.values()].filter(({ contract }) => contract.settling === asset);
}

export function sum<Item>(items: readonly Item[], amount: (item: Item) => number): number {
  return rounded(items.reduce((total, item) => total + amount(item), 0));
}
