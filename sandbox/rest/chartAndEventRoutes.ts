/*
 * Answers requests for price history and for the calendar of economic events. Both work by
 * building the full list and then filtering it by the limits in the query, where a missing limit
 * leaves that side open.
 */
import { Hono } from 'hono';
import { indexSymbol } from '../world/assets';
import { Refusal } from '../world/refusal';
import { DAY_MS, HOUR_MS, isoTime, nextExpiry, seconds } from '../world/times';
import { reply, type Topic } from './topic';

export function chartAndEventRoutes({ world, forAnybody }: Topic) {
  const { market } = world;
  return new Hono()
    .get('/v2/chart/history', (c) => {
      // Query values are text, so the defaults are too: Number turns them into 0 and Infinity,
      // which lets all hours through.
      const { symbol, from = '0', to = 'Infinity' } = c.req.query();
      // Two spellings lead to the same underlying: the index symbol, and the asset followed by
      // USD, such as BTCUSD.
      const underlying = [...market.underlyings.values()].find(
        ({ asset }) => indexSymbol(asset, 'USD') === symbol || `${asset}USD` === symbol,
      );
      if (!underlying) throw new Refusal('product_not_found', undefined, 404);
      // The current price is added as the last point, so the chart ends at the present. Limits are
      // in seconds and both ends are included.
      const hours = [...underlying.hours, { at: market.now, price: underlying.price }].filter(
        ({ at }) => seconds(at) >= Number(from) && seconds(at) <= Number(to),
      );
      return reply(c, {
        s: 'ok',
        t: hours.map(({ at }) => seconds(at)),
        c: hours.map(({ price }) => price),
      });
    })
    .get('/v2/events/summary', forAnybody, (c) => {
      const { start_date: start, end_date: end, page_size: size = '20' } = c.req.query();
      // Dates hang on the opening of the world, not on its running clock, so they stay put while
      // time advances.
      const events = economicEvents(world.openedAt).filter(
        ({ date }) =>
          (!start || Date.parse(date) >= Date.parse(start)) &&
          (!end || Date.parse(date) <= Date.parse(end)),
      );
      // The page size cuts after the date filter, so it counts matching events only.
      return reply(c, { events: events.slice(0, Number(size)) });
    });
}

/** All on the day on which the monthly options expire; the last one already counts to the next. */
function economicEvents(openedAt: number) {
  // If this falls at 12:00, the events below lie at 11:30, 09:00, 07:00 and 12:00 of that day.
  const noon = nextExpiry(openedAt) + 15 * DAY_MS;
  return [
    {
      id: 7,
      date: isoTime(noon - 0.5 * HOUR_MS),
      title: 'CPI:Consumer price index',
      description: 'Monthly inflation figures',
    },
    {
      id: 8,
      date: isoTime(noon - 3 * HOUR_MS),
      title: 'GDP:Gross domestic product',
      description: 'Growth of the last quarter, first estimate',
    },
    {
      id: 9,
      date: isoTime(noon - 5 * HOUR_MS),
      title: 'PMI:Purchasing managers index',
      description: 'Mood among purchasing managers in industry',
    },
    {
      id: 10,
      date: isoTime(noon),
      title: 'FED:Interest rate decision',
      description: 'The central bank announces its rate',
    },
  ];
}
