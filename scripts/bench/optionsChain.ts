import type { OptionsChainRow } from '../../src/calculations/records';
import { keepChainRows } from '../../src/data/api/options-chain/keepChainRows';
import {
  type OptionsChainView,
  optionsChainViews,
} from '../../src/data/api/options-chain/optionsChainViews';
import { timeOf, typical } from './timing';

export const name = 'options chain of 200 strikes, from text to rows, against JSON.parse';
/** At most so many times as long */
export const goal = 2;

const STRIKES = 200;
const ROWS_ON_SCREEN = 13;
const WARM_UP_ROUNDS = 100;
const ROUNDS = 200;

/** How many times longer than parsing it takes to turn a reply into the rows of a table. */
export function run(): number {
  const parsing: number[] = [];
  const shaping: number[] = [];
  for (let round = 0; round < WARM_UP_ROUNDS + ROUNDS; round++) {
    // The first one to read a text pays for it, so each gets its own. Prices are new in every poll.
    const [parsed, shaped] = [reply(2 * round), reply(2 * round + 1)];
    const parseTime = timeOf(() => JSON.parse(parsed));
    const shapeTime = timeOf(() => showRowsOf(shaped));
    if (round < WARM_UP_ROUNDS) continue;
    parsing.push(parseTime);
    shaping.push(shapeTime);
  }
  return typical(shaping) / typical(parsing);
}

let onShow: OptionsChainView | undefined;

/** A poll as the table meets it: compared with the rows on show, and read where the screen is. */
function showRowsOf(text: string) {
  const chain: OptionsChainRow[] = JSON.parse(text).result[0].chain;
  const view = optionsChainViews(chain, { openPositions: POSITIONS })['horizontal-calls'];
  onShow = onShow ? keepChainRows(onShow, view) : view;
  return onShow.combinedData.slice(0, ROWS_ON_SCREEN).map(({ formattedData }) => formattedData);
}

const POSITIONS = [
  { product_id: 1020, product_symbol: 'C-BTC-80000-300126', size: 25 },
  { product_id: 2150, product_symbol: 'P-BTC-145000-300126', size: -1200 },
];

function reply(round: number): string {
  const random = randomNumbers(round + 1);
  const chain = Array.from({ length: STRIKES }, (_, index) => {
    // The server promises no order.
    const strike = 70_000 + ((index * 77) % STRIKES) * 500;
    return {
      strike_price: String(strike),
      call: side('C', 'call_options', 1000 + index, strike, random),
      put: side('P', 'put_options', 2000 + index, strike, random),
    };
  });
  return JSON.stringify({ success: true, result: [{ chain }] });
}

function side(
  code: string,
  contractType: string,
  productId: number,
  strike: number,
  random: () => number,
) {
  const decimal = (max: number, digits: number) => (random() * max).toFixed(digits);
  const signed = (max: number, digits: number) => ((random() - 0.5) * max).toFixed(digits);
  return {
    product_id: productId,
    symbol: `${code}-BTC-${strike}-300126`,
    contract_type: contractType,
    product_trading_status: 'operational',
    contract_value: '0.001',
    spot_price: '95990.5',
    mark_price: decimal(30_000, 1),
    quotes: {
      best_bid: decimal(30_000, 1),
      best_ask: decimal(30_000, 1),
      bid_size: decimal(5000, 0),
      ask_size: decimal(5000, 0),
      bid_iv: decimal(90, 1),
      ask_iv: decimal(90, 1),
      mark_iv: decimal(90, 1),
    },
    greeks: {
      delta: signed(2, 4),
      gamma: decimal(0.0001, 7),
      vega: decimal(100, 3),
      theta: signed(300, 3),
    },
    oi_value_usd: decimal(9_000_000, 2),
    oi_percent_change: decimal(100, 0),
    oi_change_usd_6h: signed(500_000, 2),
    turnover_usd: decimal(5_000_000, 2),
    ltp_change_24h: signed(40, 2),
  };
}

/** The same numbers for the same seed. */
function randomNumbers(seed: number): () => number {
  let state = seed;
  return () => {
    state = (Math.imul(state, 1_103_515_245) + 12_345) & 0x7fffffff;
    return state / 0x80000000;
  };
}
