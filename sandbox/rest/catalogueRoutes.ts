/*
 * Serves the catalogue data a client loads without signing in: settings, live products, assets and
 * price indices. The handlers take no parameters and compute their answer from the world on every
 * request, so changes in the market show up at the next call. Each underlying yields two indices,
 * one in USD and one in INR.
 */
import { Hono } from 'hono';
import { productRecord } from '../records/productRecord';
import { settingsRecord } from '../records/settingsRecord';
import { ASSETS, indexSymbol } from '../world/assets';
import { liveContracts } from '../world/market';
import { reply, type Topic } from './topic';

/** Settings, products, assets and indices. */
export function catalogueRoutes({ world }: Topic) {
  // Taken once when the routes are built; the market must therefore be changed in place, not
  // replaced by another object.
  const { market } = world;
  return new Hono()
    .get('/v2/settings', (c) => reply(c, settingsRecord(world)))
    .get('/v2/funds', (c) => reply(c, {}))
    .get('/v2/products/redacted', (c) =>
      reply(
        c,
        liveContracts(market).map((contract) => productRecord(market, contract)),
      ),
    )
    .get('/v2/assets', (c) =>
      reply(
        c,
        ASSETS.map((asset) => ({
          id: asset.id,
          symbol: asset.symbol,
          precision: asset.precision,
          minimum_precision: asset.minimumPrecision,
          sort_priority: asset.sortPriority,
        })),
      ),
    )
    .get('/v2/spot_indices', (c) =>
      reply(
        c,
        [...market.underlyings.values()].flatMap(({ asset, usdIndexId, inrIndexId }) => [
          { id: usdIndexId, symbol: indexSymbol(asset, 'USD') },
          { id: inrIndexId, symbol: indexSymbol(asset, 'INR') },
        ]),
      ),
    );
}
