/*
 * Shows one contract's price over the last 12, 24 or 48 hours, with the day's facts above it and
 * the order book and recent trades below. The contract is found first, and only then is the view
 * built. The chart is fed by a history that is read once and by a ticker that keeps reporting.
 * Both leave their values in variables of the view and end in the same redraw, so it does not
 * matter which comes first. The request's signal goes to the parts that keep listening, and its
 * abort also ends full screen.
 */
import { listenToClient, sendToClient } from '../bridge/clientBridge';
import { el, fill, icon, write } from '../dom';
import { type Contract, tradePath, underlyingOf } from '../exchange/contracts';
import { get } from '../exchange/request';
import { decimal, decimalsOf, short } from '../format';
import { contractHeader, type Ticker } from '../parts/contractHeader';
import { footer } from '../parts/footer';
import { orderBook } from '../parts/orderBook';
import { type PricePoint, priceChart } from '../parts/priceChart';
import { recentTrades } from '../parts/recentTrades';
import { segments } from '../parts/segments';
import type { Page, PageRequest } from '../router';
import { loadError } from './loadError';
import { contractAt } from './tradePage';

const HOURS = { '12 h': 12, '24 h': 24, '48 h': 48 };
const HOUR_S = 3600;

export function chartPage({ path, signal }: PageRequest): Page {
  const content = el('main', { class: 'chart-page' });
  contractAt(path).then(
    (contract) => fill(content, chartView(contract, signal)),
    () => fill(content, loadError()),
  );
  return { title: 'Charts', content, tab: 'chart' };
}

function chartView(contract: Contract, signal: AbortSignal): HTMLElement[] {
  const decimals = decimalsOf(contract.tick_size);
  const chart = priceChart(decimals);
  const facts = {
    High: el('dd', {}, '–'),
    Low: el('dd', {}, '–'),
    Turnover: el('dd', {}, '–'),
    'Open interest': el('dd', {}, '–'),
  };
  let hours = 24;
  // Holds the whole 48 hours once they are read. Choosing another span only filters this list
  // again and asks the exchange for nothing.
  let past: PricePoint[] = [];
  // Zero means that no ticker has come yet, and the chart is then drawn without a live point.
  let spot = 0;

  const draw = () => {
    const now = Date.now() / 1000;
    const live = spot ? [{ at: now, price: spot }] : [];
    // With 12 h chosen and a clock at 1,000,000 s, points after 956,800 s are kept. The upper
    // bound drops points at or after the present, so the live one stays last.
    chart.show([...past.filter(({ at }) => at > now - hours * HOUR_S && at < now), ...live]);
  };
  void readHistory(contract).then(
    (points) => {
      past = points;
      draw();
    },
    // The rest of the page is of use without the past.
    () => {},
  );
  const showTicker = (ticker: Ticker) => {
    write(facts.High, decimal(ticker.high ?? Number.NaN, decimals));
    write(facts.Low, decimal(ticker.low ?? Number.NaN, decimals));
    write(facts.Turnover, `$${short(ticker.turnover_usd ?? 0)}`);
    write(facts['Open interest'], `$${short(Number(ticker.oi_value_usd ?? 0))}`);
    book.showPrice(ticker.close ?? Number(ticker.mark_price), '');
    // A missing spot price becomes NaN, which counts as false in the redraw and so leaves out the
    // live point, as zero does.
    spot = Number(ticker.spot_price);
    draw();
  };
  const book = orderBook(contract, signal);
  const tradeLink = (side: 'buy' | 'sell', label: string) =>
    el('a', { class: `main ${side}`, href: `/app${tradePath(contract)}?side=${side}` }, label);
  const card = el(
    'section',
    { class: 'card stack' },
    el(
      'dl',
      { class: 'day' },
      Object.entries(facts).map(([name, value]) => el('div', {}, el('dt', {}, name), value)),
    ),
    el(
      'div',
      { class: 'chart-tools' },
      segments(Object.keys(HOURS) as (keyof typeof HOURS)[], '24 h', (name) => {
        hours = HOURS[name];
        draw();
      }),
      fullScreenButton(signal),
    ),
    chart.element,
    el('div', { class: 'two' }, tradeLink('buy', 'Buy'), tradeLink('sell', 'Sell')),
  );
  return [
    contractHeader(contract, signal, showTicker),
    card,
    el('section', { class: 'card two' }, book.element, recentTrades(contract, signal)),
    footer(),
  ];
}

async function readHistory(contract: Contract): Promise<PricePoint[]> {
  // The exchange is asked in whole seconds, not milliseconds. The span matches the longest choice
  // in HOURS, so a longer choice needs a longer request here too.
  const to = Math.floor(Date.now() / 1000);
  const asset = await underlyingOf(contract);
  const { t, c } = await get<{ t: number[]; c: number[] }>(
    `/v2/chart/history?symbol=${asset}USD&resolution=60&from=${to - 48 * HOUR_S}&to=${to}`,
  );
  // Times and closing prices are two lists matched by place. A price without a time gets 0, which
  // the redraw then drops as too old.
  return c.map((price, index) => ({ at: t[index] ?? 0, price }));
}

/** The client has to know, because it ends the full screen before it leads to another page. */
function fullScreenButton(signal: AbortSignal): HTMLElement {
  // The class on the body is the only record of the state, so it is changed together with the
  // message to the client.
  const set = (isFullScreen: boolean) => {
    document.body.classList.toggle('full-screen', isFullScreen);
    sendToClient('FULL_SCREEN_STATUS', { isFullScreen });
  };
  const isOn = () => document.body.classList.contains('full-screen');
  // Runs when the client asks for it and when the page is left. The check keeps the client from
  // being told of an end when full screen was not on.
  const end = () => {
    if (isOn()) set(false);
  };
  listenToClient(({ name }) => {
    if (name === 'EXIT_FULL_SCREEN') end();
  }, signal);
  signal.addEventListener('abort', end);
  return el(
    'button',
    {
      class: 'plain',
      'aria-label': 'Full screen',
      testId: 'web-full-screen',
      onclick: () => set(!isOn()),
    },
    icon('M4.5 9V4.5H9M15 4.5h4.5V9M19.5 15v4.5H15M9 19.5H4.5V15'),
  );
}
