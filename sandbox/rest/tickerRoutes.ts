/*
 * Serves price records of live contracts as a filtered list, by symbol, or as sorted rows for a
 * market table. Both lists choose their contracts through the same query filter; the table then
 * ranks them by one named value. Full records come from tickerRecord, while marketRow builds the
 * shorter row with amounts made ready for display.
 */
import { type Context, Hono } from 'hono';
import { displayAmount } from '../records/displayAmount';
import { dayChange, tickerRecord } from '../records/tickerRecord';
import type { Contract } from '../world/contract';
import { decimalText } from '../world/decimal';
import { contractBySymbol, liveContracts, spotPrice } from '../world/market';
import { Refusal } from '../world/refusal';
import { reply, type Topic } from './topic';

export function tickerRoutes({ world, forAnybody }: Topic) {
  const { market } = world;

  // An absent filter lets every live contract through, and two given filters must both hold. The
  // result is a new array, which the table route may sort in place without disturbing the market.
  const wanted = (c: Context) => {
    const types = c.req.query('contract_types')?.split(',');
    const asset = c.req.query('underlying_asset_symbol');
    return liveContracts(market).filter(
      ({ type, underlying }) =>
        (!types || types.includes(type)) && (!asset || underlying === asset),
    );
  };

  const SORT_VALUES: Record<string, (contract: Contract) => number | undefined> = {
    turnover: ({ day }) => day.turnoverUsd,
    ltp_change_24h: dayChange,
    close: ({ day }) => day.close,
    oi_value_usd: ({ day }) => day.openInterestUsd,
    strike_price: ({ strike }) => strike,
    // The distance between strike and spot. At a spot of 61500, a strike of 60000 gives 1500; a
    // contract without a strike counts as strike 0 and gives 61500, so it lands far from the front
    // in ascending order.
    near_atm: (contract) => Math.abs((contract.strike ?? 0) - spotPrice(market, contract)),
  };

  return new Hono()
    .get('/v2/tickers', (c) =>
      reply(
        c,
        wanted(c).map((contract) => tickerRecord(market, contract)),
      ),
    )
    .get('/v2/tickers/:symbol', (c) => {
      const contract = contractBySymbol(market, c.req.param('symbol'));
      if (!contract) throw new Refusal('product_not_found', undefined, 404);
      return reply(c, tickerRecord(market, contract));
    })
    .get('/web/tickers', forAnybody, (c) => {
      const sortBy = c.req.query('sort_by') ?? 'turnover';
      // The own-property test keeps names that every object inherits, such as constructor, from
      // being taken for a sort value. An unknown name skips sorting and leaves the order of the
      // market.
      const valueFor = Object.hasOwn(SORT_VALUES, sortBy) ? SORT_VALUES[sortBy] : undefined;
      // The nearest strikes come first by default, but the largest values do for every other sort.
      // Any order_by other than asc means descending.
      const direction =
        (c.req.query('order_by') ?? (sortBy === 'near_atm' ? 'asc' : 'desc')) === 'asc' ? 1 : -1;
      const contracts = wanted(c);
      if (valueFor) {
        // A contract without the value goes last in either direction.
        const rank = (contract: Contract) => {
          const value = valueFor(contract);
          // The sign turns descending into ascending: turnovers 500 and 200 rank as -500 and -200,
          // so 500 comes first. Infinity stays outside the multiplication, or descending order
          // would move missing values to the front.
          return value === undefined ? Number.POSITIVE_INFINITY : direction * value;
        };
        // Equal ranks fall back to the id, which keeps the order steady. Two missing values do
        // too, because Infinity minus Infinity is NaN and NaN counts as false.
        contracts.sort((a, b) => rank(a) - rank(b) || a.id - b.id);
      }
      return reply(c, contracts.map(marketRow));
    });
}

/**
 * Leverage is rounded down, so an initial margin of 3 gives 33. A contract without a close or a
 * day change has that member undefined, and JSON leaves it out.
 */
function marketRow(contract: Contract) {
  const { day, tags } = contract;
  return {
    product_id: contract.id,
    symbol: contract.symbol,
    contract_type: contract.type,
    underlying_asset_symbol: contract.underlying,
    description: contract.description,
    tags,
    leverage: Math.floor(100 / contract.initialMargin),
    close: day.close === undefined ? undefined : decimalText(day.close),
    ltp_change_24h: dayChange(contract)?.toString(),
    turnover_usd: displayAmount(day.turnoverUsd),
    oi_value_usd: displayAmount(day.openInterestUsd),
    product_trading_status: contract.tradingStatus,
  };
}
