/*
 * Answers four GET routes with lists of live contracts. The routes differ only in the contract
 * types they pass to one shared handler factory; the handler filters by the query, sorts by a
 * chosen figure and maps what is left to rows. The contracts are fetched inside the handler, so a
 * request sees the market as it stands then.
 */
import { type Context, Hono } from 'hono';
import { unitOf } from '../records/productRecord';
import { dayChange } from '../records/tickerRecord';
import type { Contract, ContractType } from '../world/contract';
import { decimalText } from '../world/decimal';
import { liveContracts, markPrice, spotPrice } from '../world/market';
import { isoTime } from '../world/times';
import { reply, type Topic } from './topic';

/** The lists of the home and search screens. */
export function marketListRoutes({ world }: Topic) {
  const { market } = world;

  // A larger number puts a contract nearer the top, because the sort in the handler is descending.
  const SORT_VALUES: Record<string, (contract: Contract) => number> = {
    // A contract without a day change sinks to the bottom instead of mixing with those at zero.
    top_gainers: (contract) => dayChange(contract) ?? Number.NEGATIVE_INFINITY,
    highest_volume: ({ day }) => day.turnoverUsd,
    highest_oi: ({ day }) => day.openInterestUsd,
    // The distance is negated so that the nearest strike wins: at a spot price of 100, strikes 98
    // and 105 give -2 and -5, and 98 comes first.
    near_atm: (contract) => -Math.abs((contract.strike ?? 0) - spotPrice(market, contract)),
  };

  const list = (...types: ContractType[]) => {
    return (c: Context) => {
      const { sort_by: sortBy = 'highest_volume', symbol, is_new: isNew } = c.req.query();
      // The own-key test keeps inherited names such as "toString" from passing as a sort; an
      // unknown name falls back to turnover.
      const valueFor = Object.hasOwn(SORT_VALUES, sortBy)
        ? SORT_VALUES[sortBy]
        : SORT_VALUES.highest_volume;
      // The filter yields a new array, so the sort in place below does not reorder the list it
      // came from.
      const contracts = liveContracts(market).filter(
        (contract) =>
          types.includes(contract.type) &&
          (!symbol || contract.underlying === symbol) &&
          (isNew !== 'true' || contract.isNew),
      );
      if (valueFor) contracts.sort((a, b) => valueFor(b) - valueFor(a));
      return reply(c, contracts.map(row));
    };
  };

  // Declared after the factory that uses it, which works because handlers run only once this
  // function has finished. The price is the day's close, or the mark price while there is none.
  const row = (contract: Contract) => ({
    product_id: contract.id,
    symbol: contract.symbol,
    contract_type: contract.type,
    contract_unit_currency: unitOf(contract),
    short_description: contract.description,
    price: decimalText(contract.day.close ?? markPrice(market, contract)),
    price_change: dayChange(contract) ?? 0,
    turnover_usd: contract.day.turnoverUsd,
    oi_usd: contract.day.openInterestUsd,
    settlement_time: contract.settlesAt === undefined ? undefined : isoTime(contract.settlesAt),
    tags: contract.tags,
  });

  return new Hono()
    .get('/v2/market/futures', list('perpetual_futures', 'futures'))
    .get('/v2/market/options', list('call_options', 'put_options'))
    .get('/v2/market/move_options', list('move_options'))
    .get('/v2/market/option_combos', list('options_combos'));
}
