/*
 * Loads a table of markets once and then keeps its prices moving from the ticker feed. The first
 * answer decides which rows exist and in which order; nothing is sorted here. Later frames are
 * matched to their row by symbol and change only the price and the percentage.
 */
import { el, fill, write } from '../dom';
import { tradePath } from '../exchange/contracts';
import { listen } from '../exchange/feed';
import { get } from '../exchange/request';
import { decimal, direction, signed } from '../format';
import type { Ticker } from './contractHeader';

interface MarketRow {
  product_id: number;
  symbol: string;
  contract_type: string;
  underlying_asset_symbol: string;
  description?: string;
  close?: string;
  ltp_change_24h?: string;
  turnover_usd?: string;
}

/** Contracts of some types, on one asset if it is named: the most traded first, with live prices. */
export function marketList(types: string, signal: AbortSignal, asset?: string): HTMLElement {
  const list = el('ul', { class: 'markets', 'aria-busy': 'true' });
  get<MarketRow[]>(`/web/tickers?redacted=true&contract_types=${types}`).then(
    (markets) => {
      // Without an asset every market passes.
      const wanted = markets.filter((market) => !asset || market.underlying_asset_symbol === asset);
      // The map serves twice: its order is the order on screen, and its keys are the symbols to
      // subscribe to and to find a row by.
      const rows = new Map(wanted.map((market) => [market.symbol, marketRow(market)]));
      list.removeAttribute('aria-busy');
      fill(
        list,
        [...rows.values()].map(({ element }) => element),
      );
      listen(
        'v2/ticker',
        [...rows.keys()],
        (frame) => rows.get(String(frame.symbol))?.show(frame as unknown as Ticker),
        signal,
      );
    },
    () => fill(list, el('li', { class: 'nothing' }, 'The markets cannot be shown now.')),
  );
  return list;
}

function marketRow(market: MarketRow) {
  const { symbol, contract_type: type, underlying_asset_symbol: asset } = market;
  // The number of decimals is read from the first close: "0.0512" gives 4, while "65000" has no
  // fraction and gives 1. It stays fixed for the row, so the price does not change width with each
  // frame.
  const decimals = market.close?.split('.')[1]?.length ?? 1;
  const price = el('strong');
  const change = el('small');
  const showPrice = (last: number | undefined, percent: number) => {
    write(price, last === undefined ? '–' : decimal(last, Math.max(decimals, 1)));
    write(change, last === undefined ? '' : `${signed(percent)}%`, direction(percent));
  };
  // Without a close the row shows a dash and no percentage until a ticker brings one.
  showPrice(market.close ? Number(market.close) : undefined, Number(market.ltp_change_24h ?? 0));
  return {
    element: el(
      'li',
      {},
      el(
        'a',
        {
          href: `/app${tradePath({ symbol, contract_type: type, contract_unit_currency: asset })}`,
          testId: `web-market-${symbol}`,
        },
        el('img', {
          src: `/common/icons/crypto-coins/${asset.toLowerCase()}.svg`,
          width: 32,
          height: 32,
          alt: '',
        }),
        el(
          'span',
          {},
          el('strong', {}, symbol),
          el('small', {}, market.description ?? market.turnover_usd ?? ''),
        ),
        el('span', { class: 'price' }, price, change),
      ),
    ),
    show({ close, open }: Ticker) {
      // A frame without a close leaves the row as it is. An open of 50 and a close of 49 give -2
      // percent; a missing or zero open gives 0.
      if (close !== undefined) showPrice(close, open ? ((close - open) / open) * 100 : 0);
    },
  };
}
