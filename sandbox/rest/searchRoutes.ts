/*
 * Answers product searches and keeps a short list of past searches for each user. A search matches
 * live contracts, groups them by type and shortens each group to its largest by turnover. The two
 * routes for past searches share the user object that forUser puts on the context, so a saved
 * symbol shows in the next read.
 */
import { groupBy } from 'es-toolkit';
import { Hono } from 'hono';
import { z } from 'zod';
import { dayChange } from '../records/tickerRecord';
import type { Contract } from '../world/contract';
import { liveContracts } from '../world/market';
import { readBody, reply, type Topic, type UserEnv } from './topic';

/** The reply names all matches but brings only the largest of each kind. */
const MOST_PRODUCTS = 5;
const REMEMBERED_SEARCHES = 5;

export function searchRoutes({ world, forUser, forAnybody }: Topic) {
  return new Hono<UserEnv>()
    .get('/v2/products/universal_search/:text', forAnybody, (c) => {
      // The match ignores case and looks in symbol and description together. Text of spaces alone
      // becomes empty, which every live contract contains.
      const text = c.req.param('text').trim().toLowerCase();
      const matches = groupBy(
        liveContracts(world.market).filter(({ symbol, description }) =>
          `${symbol} ${description}`.toLowerCase().includes(text),
        ),
        ({ type }) => type,
      );
      const result = Object.entries(matches).map(([type, contracts]) => {
        // Sorting changes the array in place, but groupBy built that array for this request, so
        // the market keeps its order. With 8 matches of one type, count is 8 and products holds 5.
        const largest = contracts.sort((a, b) => b.day.turnoverUsd - a.day.turnoverUsd);
        const products = largest.slice(0, MOST_PRODUCTS).map(matchRecord);
        return [type, { count: contracts.length, products }];
      });
      return reply(c, Object.fromEntries(result));
    })
    .get('/v2/recent_product_search', forUser, (c) => reply(c, c.get('user').recentSearches))
    .post('/v2/save_last_product_search', forUser, async (c) => {
      const { product_symbol: symbol } = await readBody(
        c,
        z.object({ product_symbol: z.string() }),
      );
      const user = c.get('user');
      const others = user.recentSearches.filter((other) => other !== symbol);
      // Saving a symbol again moves it to the front and adds no duplicate. From P1 to P5, saving
      // P3 gives P3, P1, P2, P4, P5, while saving P6 drops P5.
      user.recentSearches = [symbol, ...others].slice(0, REMEMBERED_SEARCHES);
      return reply(c, {});
    });
}

/**
 * A contract without a day change is reported as the text 0. The turnover stays a number.
 */
function matchRecord(contract: Contract) {
  return {
    product_id: contract.id,
    symbol: contract.symbol,
    contract_type: contract.type,
    change_in_24h: String(dayChange(contract) ?? 0),
    turnover_usd: contract.day.turnoverUsd,
  };
}
