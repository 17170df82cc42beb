/*
 * Serves the expiry overview and the option chain. The first route lists, for each option type and
 * asset, the settlement times that live contracts have; the second takes an asset and, if wanted,
 * one such time, and pairs calls with puts. Both read the live contracts anew on each request.
 */
import { groupBy } from 'es-toolkit';
import { Hono } from 'hono';
import { dayChange, greeksRecord, quotesRecord } from '../records/tickerRecord';
import type { Contract } from '../world/contract';
import { decimalText } from '../world/decimal';
import { liveContracts, markPrice, spotPrice } from '../world/market';
import { noise } from '../world/random';
import { isoTime } from '../world/times';
import { reply, type Topic } from './topic';

const OPTION_TYPES = ['call_options', 'put_options', 'move_options'] as const;

export function optionsChainRoutes({ world }: Topic) {
  const { market } = world;

  // Contracts without a settlement time drop out, since flatMap flattens the empty array away.
  // Contracts sharing an expiry are merged by the set.
  const expiriesOf = (type: string, asset: string) => {
    const times = liveContracts(market)
      .filter((contract) => contract.type === type && contract.underlying === asset)
      .flatMap(({ settlesAt }) => settlesAt ?? []);
    // Compared as numbers while still in milliseconds; the default sort would compare them as
    // text.
    return [...new Set(times)].sort((a, b) => a - b).map(isoTime);
  };

  // One half of a chain row. The open interest changes are computed from noise keyed by the
  // contract id, not from a recorded past: with open interest of 1000 and noise of 0.75, the
  // six-hour change is 1000 × 0.25 × 0.2 = 50.
  const side = (contract: Contract) => ({
    product_id: contract.id,
    symbol: contract.symbol,
    contract_type: contract.type,
    product_trading_status: contract.tradingStatus,
    contract_value: decimalText(contract.contractValue),
    spot_price: decimalText(spotPrice(market, contract)),
    mark_price: decimalText(markPrice(market, contract)),
    quotes: quotesRecord(market, contract),
    greeks: greeksRecord(market, contract),
    oi_value_usd: decimalText(contract.day.openInterestUsd),
    oi_percent_change: String(Math.round(noise(contract.id, 4) * 100)),
    oi_change_usd_6h: String(
      Math.round(contract.day.openInterestUsd * (noise(contract.id, 5) - 0.5) * 0.2),
    ),
    turnover_usd: decimalText(contract.day.turnoverUsd),
    ltp_change_24h: dayChange(contract)?.toString(),
    // For the older table alone.
    open: decimalText(contract.day.open),
    close: contract.day.close && decimalText(contract.day.close),
    turnover: decimalText(contract.day.turnoverUsd),
  });

  // In the overview an asset with no expiries is left out, while its option type stays, if need be
  // with an empty list.
  return new Hono()
    .get('/web/options/info', (c) =>
      reply(
        c,
        OPTION_TYPES.map((type) => ({
          contract_type: type,
          data: ['BTC', 'ETH']
            .map((asset) => ({ asset, settlement_time: expiriesOf(type, asset) }))
            .filter(({ settlement_time }) => settlement_time.length > 0),
        })),
      ),
    )
    .get('/web/options_chain', (c) => {
      const { asset_symbol: asset, settlement_time: expiry } = c.req.query();
      // Without an expiry in the query, all expiries pass. With one, the match is exact to the
      // millisecond, and text that is no date parses to NaN, which equals nothing and leaves the
      // chain empty.
      const contracts = liveContracts(market).filter(
        ({ type, underlying, settlesAt = 0 }) =>
          (type === 'call_options' || type === 'put_options') &&
          underlying === asset &&
          (!expiry || settlesAt === Date.parse(expiry)),
      );
      // The expiry is part of the key, so the same strike on two dates makes two rows. The space
      // in the key also keeps it from being an integer key, so rows stay in the order in which the
      // contracts came.
      const rows = groupBy(contracts, ({ strike, settlesAt }) => `${settlesAt} ${strike}`);
      const chain = Object.values(rows).map((row) => {
        // A strike may have only one of the two; the other side then stays undefined.
        const call = row.find(({ type }) => type === 'call_options');
        const put = row.find(({ type }) => type === 'put_options');
        return {
          strike_price: decimalText(row[0]?.strike ?? 0),
          call: call && side(call),
          put: put && side(put),
        };
      });
      return reply(c, [{ chain }]);
    });
}
