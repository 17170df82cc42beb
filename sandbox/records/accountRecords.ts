/*
 * Turns the state of an account into the records that describe its positions, orders, balances and
 * margins to a client. Nothing is kept here: the figures are worked out from market and account on
 * each call, mostly by the margin functions of the world, and amounts leave as decimal text. The
 * records for cross and portfolio margin are also built when the account is in another mode, but
 * then their warnings are off.
 */
import type { Order, Position, TradingAccount } from '../world/account';
import { assetBySymbol, indexSymbol } from '../world/assets';
import { isOption } from '../world/contract';
import { decimalText, rounded } from '../world/decimal';
import { isExhausted } from '../world/liquidation';
import {
  availableForPremiums,
  closingCash,
  equity,
  fundsOf,
  maintenanceMargin,
  positionsIn,
  resultOf,
  sum,
  unrealizedProfit,
} from '../world/margins';
import type { Market } from '../world/market';
import { portfolioRisk } from '../world/portfolioRisk';
import { isoTime } from '../world/times';

export function positionRecord(market: Market, account: TradingAccount, position: Position) {
  const { contract, size, entryPrice, margin, autoTopup } = position;
  // The cash flow has the opposite sign of the size: with a contract value of 0.001 and an entry
  // price of 500, a size of 10 gives -5 and a size of -10 gives 5.
  return {
    product_id: contract.id,
    product_symbol: contract.symbol,
    size,
    entry_price: decimalText(entryPrice),
    margin: decimalText(margin),
    margin_mode: account.marginMode,
    unrealized_pnl: decimalText(resultOf(market, position)),
    realized_cashflow: isOption(contract)
      ? decimalText(rounded(-contract.contractValue * size * entryPrice))
      : undefined,
    auto_topup: autoTopup,
    adl_level: 1,
  };
}

export function orderRecord(order: Order) {
  const { contract, limitPrice, stop, averageFillPrice } = order;
  // A field that does not apply is undefined, and JSON then leaves it out altogether instead of
  // sending null.
  return {
    id: order.id,
    product_id: contract.id,
    product_symbol: contract.symbol,
    side: order.side,
    size: order.size,
    unfilled_size: order.unfilled,
    limit_price: limitPrice === undefined ? undefined : decimalText(limitPrice),
    order_type: order.isMarket ? 'market_order' : 'limit_order',
    state: order.state,
    // Tells waiting orders from resting ones, so a triggered order does not carry it.
    stop_order_type: order.state === 'open' ? undefined : stop?.kind,
    stop_price: stop?.price ? decimalText(stop.price) : undefined,
    stop_trigger_method: stop?.trigger,
    trail_amount: stop?.trail === undefined ? undefined : decimalText(stop.trail),
    bracket_order: order.isBracketLeg ? 'true' : undefined,
    reduce_only: order.reduceOnly,
    post_only: order.postOnly,
    time_in_force: order.timeInForce,
    average_fill_price: averageFillPrice === undefined ? undefined : decimalText(averageFillPrice),
    client_order_id: order.clientOrderId,
    cancellation_reason: order.cancellationReason,
    created_at: isoTime(order.createdAt),
    updated_at: isoTime(order.updatedAt),
  };
}

export function balanceRecord(market: Market, account: TradingAccount, asset: string) {
  const { balance, available, orderMargin, positionMargin } = fundsOf(market, account, asset);
  // The blocked margin is rounded after adding, since a sum of floating-point numbers can grow a
  // tail: 0.1 + 0.2 gives 0.30000000000000004.
  return {
    asset_id: assetBySymbol(asset).id,
    asset_symbol: asset,
    balance: decimalText(balance),
    available_balance: decimalText(available),
    blocked_margin: decimalText(rounded(orderMargin + positionMargin)),
    order_margin: decimalText(orderMargin),
    position_margin: decimalText(positionMargin),
    trading_fee_credit: decimalText(account.wallets.get(asset)?.feeCredit ?? 0),
    pending_trading_fee_credit: '0',
  };
}

export function crossMarginRecord(market: Market, account: TradingAccount) {
  const { balance, orderMargin, positionMargin } = fundsOf(market, account, 'USD');
  const base = balance + unrealizedProfit(market, account);
  const isCross = account.marginMode === 'cross';
  // The share of the dollar balance, with open profit and loss counted in, that margins take up:
  // 50 for orders and 150 for positions on a base of 1000 give 20. A base of zero or less gives 0,
  // as a division would yield infinity or a negative share.
  const use = isCross && base > 0 ? ((orderMargin + positionMargin) / base) * 100 : 0;
  // Keeps one decimal: 33.333 becomes 333.33, then 333, then 33.3.
  return {
    im_margins: decimalText(Math.round(use * 10) / 10),
    ...dangers(market, account, isCross),
  };
}

export function collateralRecord(market: Market, account: TradingAccount) {
  const { available } = fundsOf(market, account, 'USD');
  const assets = [...account.wallets.keys()];
  // The available margin is that of the dollar wallet alone, although all wallets are listed. The
  // robot equity belongs to the account and is repeated in each wallet's record, so it must not be
  // added up.
  return {
    wallets: assets.map((asset) => ({
      ...balanceRecord(market, account, asset),
      robo_trading_equity: decimalText(account.robotEquity),
    })),
    available_margin_usdt: decimalText(available),
    available_margin_long_options: decimalText(availableForPremiums(market, account)),
  };
}

/** One record for each underlying held and one for the whole account. */
export function portfolioRecords(market: Market, account: TradingAccount) {
  const isPortfolio = account.marginMode === 'portfolio';
  const positions = isPortfolio ? positionsIn(account, 'USD') : [];
  // In portfolio mode each underlying of the market gets a record, even with no position in it. In
  // other modes both lists are empty and only the aggregate remains, with 0 blocked.
  const assets = isPortfolio ? [...market.underlyings.keys()] : [];
  const record = (index: string, held: Position[], blocked: number) => ({
    index_symbol: index,
    asset_id: assetBySymbol('USD').id,
    positions_upl: decimalText(sum(held, (position) => closingCash(market, position))),
    im_wo_ucf: decimalText(portfolioRisk(market, held)),
    mm_wo_ucf: decimalText(sum(held, (position) => maintenanceMargin(market, position))),
    blocked_margin: decimalText(blocked),
    ...dangers(market, account, isPortfolio),
  });
  // The aggregate takes its blocked margin from the account's funds, which include orders, whereas
  // a single underlying shows the risk of its positions only.
  const { orderMargin, positionMargin } = fundsOf(market, account, 'USD');
  return [
    ...assets.map((asset) => {
      const held = positions.filter(({ contract }) => contract.underlying === asset);
      return record(indexSymbol(asset, 'USD'), held, portfolioRisk(market, held));
    }),
    record('aggregate', positions, isPortfolio ? rounded(orderMargin + positionMargin) : 0),
  ];
}

function dangers(market: Market, account: TradingAccount, isShared: boolean) {
  // Adds up all positions of the account, whatever they settle in.
  const least = sum([...account.positions.values()], (position) =>
    maintenanceMargin(market, position),
  );
  // The warning starts when equity falls below 1.2 times the maintenance margin: at a margin of
  // 100, equity of 119 warns and 120 does not. Requiring a margin above 0 keeps an account without
  // positions from warning when its equity is negative.
  return {
    liquidation_risk: isShared && least > 0 && equity(market, account) < least * 1.2,
    under_liquidation: isShared && isExhausted(market, account),
  };
}
