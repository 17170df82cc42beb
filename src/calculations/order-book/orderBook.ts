import { SIDE } from '@/config/constants/trading';
import { isUsdStableCoin } from '../format/numberFormat';
import {
  afterDecimalLengthExponential,
  roundByTickOrContractSize,
  toFixed,
} from '../format/precision';
import { isMissing, type Numeric, numberOf } from '../numeric';
import { isNotionalInverse, isSpot } from '../products/instruments';
import type { BookLevel } from '../records';

/** A price level as the exchange sends it. */
export interface RawBookLevel {
  limit_price: Numeric;
  size: Numeric;
}

/** What an order eating the book down to one level would pay; null where a product has no such sum. */
export interface OverlayPopoverSums {
  average: number;
  quotingNotionalSum: Numeric | null;
  settlingNotionalSum: Numeric | null;
  underlyingNotionalSum: Numeric | null;
}

/** One row of the displayed book: the levels that fall into one price step. */
export interface ComputedBookLevel extends OverlayPopoverSums {
  price: number;
  size: number;
  /** Cumulative size from the best price through this row. */
  depth: number;
  /** `depth` in percent of the side's total size. */
  depthPercentage: number;
}

interface NotionalTerms {
  contractType?: string;
  notional?: string;
  contractValue?: Numeric;
  settlingSymbol?: string;
  tickSize?: Numeric;
  underlyingMinimumPrecision?: Numeric;
  quotingMinimumPrecision?: Numeric;
  settlingMinimumPrecision?: Numeric;
}

type Levels = { levels: readonly (Partial<BookLevel> | null | undefined)[] };

interface ComputedOrderbookOptions extends NotionalTerms {
  newBook: readonly RawBookLevel[];
  /** The price step that levels are gathered into. */
  selectedPriceClubbingValue?: Numeric;
  side: string;
  /** Only clubbed prices and sizes are wanted. */
  hideDepth?: boolean;
  shouldCalculateOverlayPopover?: boolean;
}

const ROWS_SHOWN = 20;
const SIZE_DECIMALS = 8;

const NO_SUMS: OverlayPopoverSums = {
  average: 0,
  quotingNotionalSum: null,
  settlingNotionalSum: null,
  underlyingNotionalSum: null,
};

const EMPTY_ROW: ComputedBookLevel = {
  price: 0,
  size: 0,
  depth: 0,
  depthPercentage: 0,
  ...NO_SUMS,
};

/**
 * Gathers the levels of one side into price steps: bids down to the step, asks up to it.
 * Rows come sorted by falling price on both sides, but best price first with `hideDepth`.
 */
export function getComputedOrderbookData(options: ComputedOrderbookOptions): ComputedBookLevel[] {
  const { newBook, side, hideDepth, tickSize } = options;
  const step = numberOf(options.selectedPriceClubbingValue);
  const decimals = afterDecimalLengthExponential(tickSize);
  const sizes = new Map<number, number>();
  let total = 0;
  for (const level of newBook) {
    const clubbed = clubPrice(Number(level.limit_price), step, side);
    // Rounding takes the floating-point noise off, so equal steps share one bucket.
    const price = Number((Number.isNaN(clubbed) ? numberOf(tickSize) : clubbed).toFixed(decimals));
    const size = numberOf(level.size);
    const gathered = sizes.get(price);
    sizes.set(price, gathered === undefined ? size : addSizes(gathered, size));
    total += size;
  }

  const isSellSide = side === SIDE.SELL;
  const buckets = [...sizes].sort(([a], [b]) => (isSellSide ? a - b : b - a));
  if (hideDepth) return buckets.map(([price, size]) => ({ ...EMPTY_ROW, price, size }));

  const withSums = options.shouldCalculateOverlayPopover === true && hasNotionalTerms(options);
  const totals = { notional: 0, size: 0, inverse: 0 };
  const rows = buckets.map(([price, size]): ComputedBookLevel => {
    addLevel(totals, price, size);
    return {
      price,
      size,
      depth: totals.size,
      depthPercentage: total === 0 ? 0 : (totals.size / total) * 100,
      ...(withSums ? notionalSums(totals, options) : NO_SUMS),
    };
  });
  return isSellSide ? rows.reverse() : rows;
}

/** Spot sizes are fractions, whose sum may become an order: 0.1 and 0.2 are 0.3. */
const addSizes = (a: number, b: number) => Number((a + b).toFixed(SIZE_DECIMALS));

/** Not a number without a step or for an unknown side. */
function clubPrice(price: number, step: number, side: string): number {
  if (side !== SIDE.BUY && side !== SIDE.SELL) return Number.NaN;
  const steps = price / step;
  const nearest = Math.round(steps);
  // A price on the step divides to 1002.9999… as often as to 1003.
  if (Math.abs(steps - nearest) <= 1e-9 * Math.abs(steps)) return nearest * step;
  return (side === SIDE.BUY ? Math.floor(steps) : Math.ceil(steps)) * step;
}

const isGiven = (value: unknown) => !isMissing(value) && Number(value) !== 0;

const hasNotionalTerms = (terms: NotionalTerms) =>
  [
    terms.contractType,
    terms.contractValue,
    terms.notional,
    terms.settlingSymbol,
    terms.quotingMinimumPrecision,
    terms.settlingMinimumPrecision,
    terms.tickSize,
    terms.underlyingMinimumPrecision,
  ].every(isGiven);

/** Sums over levels: price × size, size, and size ÷ price. */
interface LevelTotals {
  notional: number;
  size: number;
  inverse: number;
}

function addLevel(totals: LevelTotals, price: number, size: number) {
  totals.notional += price * size;
  totals.size += size;
  if (price !== 0) totals.inverse += size / price;
}

function totalsOf({ levels }: Levels): LevelTotals {
  const totals = { notional: 0, size: 0, inverse: 0 };
  for (const level of levels) addLevel(totals, numberOf(level?.price), numberOf(level?.size));
  return totals;
}

function notionalSums(totals: LevelTotals, terms: NotionalTerms): OverlayPopoverSums {
  if (isSpot(terms.contractType)) return spotSums(totals, terms);
  return isNotionalInverse(terms.notional)
    ? inverseSums(totals, terms)
    : vanillaSums(totals, terms);
}

function vanillaSums(totals: LevelTotals, terms: NotionalTerms): OverlayPopoverSums {
  const contractValue = numberOf(terms.contractValue);
  const decimals = isUsdStableCoin(terms.settlingSymbol)
    ? 2
    : numberOf(terms.settlingMinimumPrecision);
  const underlying = fixed(contractValue * totals.size, terms.underlyingMinimumPrecision);
  return {
    average: averagePrice(totals.notional, totals.size, terms.tickSize),
    quotingNotionalSum: null,
    settlingNotionalSum: fixed(contractValue * totals.notional, decimals),
    underlyingNotionalSum: roundByTickOrContractSize(underlying, contractValue),
  };
}

/** Inverse contracts average harmonically: contracts ÷ (contracts ÷ price). */
function inverseSums(totals: LevelTotals, terms: NotionalTerms): OverlayPopoverSums {
  const contractValue = numberOf(terms.contractValue);
  return {
    average: averagePrice(totals.size, totals.inverse, terms.tickSize),
    quotingNotionalSum: roundByTickOrContractSize(totals.size, contractValue),
    settlingNotionalSum: fixed(contractValue * totals.inverse, terms.underlyingMinimumPrecision),
    underlyingNotionalSum: null,
  };
}

function spotSums(totals: LevelTotals, terms: NotionalTerms): OverlayPopoverSums {
  return {
    average: averagePrice(totals.notional, totals.size, terms.tickSize),
    quotingNotionalSum: fixed(totals.notional, terms.quotingMinimumPrecision),
    settlingNotionalSum: null,
    underlyingNotionalSum: fixed(totals.size, terms.underlyingMinimumPrecision),
  };
}

const fixed = (value: number, decimals?: Numeric) => toFixed(value, numberOf(decimals));

const averagePrice = (dividend: number, divisor: number, tickSize?: Numeric) =>
  divisor === 0 ? 0 : Number(roundByTickOrContractSize(dividend / divisor, tickSize, 'ceil'));

export const getOverlayPopoverCalculation = (options: Levels & NotionalTerms) =>
  notionalSums(totalsOf(options), options);

export const getOrderbookVanillaCalculations = (options: Levels & NotionalTerms) =>
  vanillaSums(totalsOf(options), options);

export const getOrderbookInverseCalculations = (options: Levels & NotionalTerms) =>
  inverseSums(totalsOf(options), options);

export const getOrderbookSpotCalculations = (options: Levels & NotionalTerms) =>
  spotSums(totalsOf(options), options);

/** Exactly twenty rows; empty ones fill up, above the asks and below the bids. */
export function getFilledOrderBook({
  data,
  isSellSide,
  isOptionsContract,
}: {
  data: readonly ComputedBookLevel[];
  isSellSide?: boolean;
  isOptionsContract?: boolean;
}): ComputedBookLevel[] {
  const rows =
    isSellSide && isOptionsContract ? data.slice(-ROWS_SHOWN).reverse() : data.slice(0, ROWS_SHOWN);
  const filler = Array.from({ length: ROWS_SHOWN - rows.length }, () => ({ ...EMPTY_ROW }));
  return isSellSide ? [...filler, ...rows] : [...rows, ...filler];
}

/** The last level of a side that lists its best price first. */
export const getWorstPriceInBook = <Level>(levels: readonly Level[]): Level | undefined =>
  levels.at(-1);

/** The levels of one side that have a price. */
export const sanitizeOrderBookData = <Level extends { price?: Numeric | null }>(
  isSellSide: boolean,
  sellLevels: readonly Level[],
  buyLevels: readonly Level[],
): Level[] => (isSellSide ? sellLevels : buyLevels).filter(({ price }) => !isMissing(price));

export const sumSizesInBook = (levels?: readonly Partial<BookLevel>[] | null): number =>
  (levels ?? []).reduce((sum, level) => sum + numberOf(level.size), 0);

export const sumProductOfPriceAndSizeInBook = (
  levels?: readonly Partial<BookLevel>[] | null,
): number =>
  (levels ?? []).reduce((sum, level) => sum + numberOf(level.price) * numberOf(level.size), 0);

/** The side that an order fills against: a buy takes the asks. */
export const pickBookBySide = <Side>(side: string, book: { asks: Side; bids: Side }): Side =>
  side === SIDE.BUY ? book.asks : book.bids;
