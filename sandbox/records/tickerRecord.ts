/*
 * Describes the current state of one contract: prices, day figures, best quotes and, for single
 * options, greeks and volatilities. tickerRecord puts the whole together from quotesRecord and
 * greeksRecord, which are exported for use by themselves. All figures are worked out from the
 * market at the time of the call.
 */
import { type Contract, isOption } from '../world/contract';
import { decimalText, rounded } from '../world/decimal';
import { greeks, type Market, markPrice, quotes, spotPrice, volatilityAt } from '../world/market';
import { orderBook } from '../world/orderBook';

export function tickerRecord(market: Market, contract: Contract) {
  const { day } = contract;
  return {
    symbol: contract.symbol,
    product_id: contract.id,
    contract_type: contract.type,
    mark_price: decimalText(markPrice(market, contract)),
    spot_price: decimalText(spotPrice(market, contract)),
    open: day.open,
    high: day.high,
    low: day.low,
    close: day.close,
    volume: day.volume,
    turnover_usd: day.turnoverUsd,
    oi_value_usd: decimalText(day.openInterestUsd),
    quotes: quotesRecord(market, contract),
    greeks: isOption(contract) && !contract.legs ? greeksRecord(market, contract) : undefined,
  };
}

/**
 * Prices come from quotes, sizes from the first level on each side of the order book. A missing
 * bid or an empty side gives undefined, which JSON leaves out. For anything but an option without
 * legs the spread adds no volatility fields.
 */
export function quotesRecord(market: Market, contract: Contract) {
  const { bid, ask } = quotes(market, contract);
  const book = orderBook(market, contract);
  return {
    best_bid: bid === undefined ? undefined : decimalText(bid),
    best_ask: decimalText(ask),
    bid_size: book.buy[0] && decimalText(book.buy[0].size),
    ask_size: book.sell[0] && decimalText(book.sell[0].size),
    ...(isOption(contract) && !contract.legs && volatilities(market, contract)),
  };
}

export function greeksRecord(market: Market, contract: Contract) {
  const { delta, gamma, vega, theta } = greeks(market, contract);
  return {
    delta: decimalText(rounded(delta)),
    gamma: decimalText(rounded(gamma)),
    vega: decimalText(rounded(vega)),
    theta: decimalText(rounded(theta)),
  };
}

/** Change of the last trade over 24 hours, in percent. */
export function dayChange({ day }: Contract): number | undefined {
  // A missing price and a price of 0 both count as no trade, which also keeps the division below
  // from having a zero divisor.
  if (!day.close || !day.open) return undefined;
  // Rounds to two decimals: from 300 to 301 is 0.00333, times 10,000 is 33.3, rounded 33, so 0.33
  // percent.
  return Math.round(((day.close - day.open) / day.open) * 10_000) / 100;
}

function volatilities(market: Market, contract: Contract) {
  const { bid, ask } = quotes(market, contract);
  // Volatilities are fractions inside and percentages with one decimal outside: 0.525 becomes
  // '52.5'.
  const percent = (volatility: number | undefined) =>
    volatility === undefined ? undefined : (volatility * 100).toFixed(1);
  return {
    bid_iv: percent(bid === undefined ? undefined : volatilityAt(market, contract, bid)),
    ask_iv: percent(volatilityAt(market, contract, ask)),
    mark_iv: percent(contract.volatility),
  };
}
