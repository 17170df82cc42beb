import { once } from 'es-toolkit/function/once';
import { pick } from 'es-toolkit/object/pick';
import { numberOf } from '@/calculations/numeric';
import {
  generateSpotRowWithOptions,
  getSpotInsertIndex,
  getSpotPriceFromOptions,
  type OptionsChainDisplayRow,
  sortByStrikePrice,
  withCells,
} from '@/calculations/options-chain/optionsChain';
import type { OptionsChainRow, OptionsChainSide, Position, Quotes } from '@/calculations/records';

export const TShapeViewFilter = {
  ALL: 'all',
  CALLS: 'calls',
  GREEKS: 'greeks',
  OI_VOL: 'oi_vol',
  PRICE: 'price',
  PUTS: 'puts',
} as const;

/** A chain as one table draws it. */
export interface OptionsChainView {
  /** The strikes in the chosen order, with the row that marks the spot price among them */
  combinedData: OptionsChainDisplayRow[];
  /** False when the chain has no strikes */
  isDataExisting: boolean;
  spotInsertIndex: number;
  /** 0 while it is unknown */
  spotPrice: number;
  /** The spot price lies beyond the last strike in the chosen order */
  spotPriceGreaterThanLastStrike: boolean;
}

/** Every table there is, so that changing between them waits for nothing. */
export type OptionsChainViews = Record<
  | 'horizontal-all'
  | 'horizontal-calls'
  | 'horizontal-puts'
  | 'tshape-greeks'
  | 'tshape-oi-vol'
  | 'tshape-price',
  OptionsChainView
>;

export interface ChainLayout {
  isTShapeTable?: boolean;
  isAscending?: boolean;
  /** Shown in the cells of the horizontal tables */
  openPositions?: readonly Position[];
}

/** Sorts the chain in place. */
export function optionsChainViews(
  chain: OptionsChainRow[],
  { isTShapeTable = false, isAscending = true, openPositions }: ChainLayout,
): OptionsChainViews {
  const strikes = sortByStrikePrice(isAscending, chain);
  const spotPrice = getSpotPriceFromOptions(strikes);
  const spotInsertIndex = getSpotInsertIndex(strikes, spotPrice);
  const lastStrike = numberOf(strikes.at(-1)?.strike_price);
  const isDataExisting = strikes.length > 0;
  const spotPriceGreaterThanLastStrike =
    isDataExisting && (isAscending ? spotPrice > lastStrike : spotPrice < lastStrike);

  const withoutSpotRow = isTShapeTable && spotPriceGreaterThanLastStrike;
  const tShape = once(() =>
    generateSpotRowWithOptions(strikes, spotInsertIndex, withoutSpotRow, null, true),
  );
  const horizontal = once(() =>
    generateSpotRowWithOptions(strikes, spotInsertIndex, false, openPositions),
  );
  const view = (rows: () => OptionsChainDisplayRow[]) =>
    once(
      (): OptionsChainView => ({
        combinedData: rows(),
        isDataExisting,
        spotInsertIndex,
        spotPrice,
        spotPriceGreaterThanLastStrike,
      }),
    );

  return madeWhenRead({
    'horizontal-all': view(horizontal),
    'horizontal-calls': view(() => filterHorizontalCalls(horizontal())),
    'horizontal-puts': view(() => filterHorizontalPuts(horizontal())),
    'tshape-greeks': view(() => filterTShapeGreeks(tShape())),
    'tshape-oi-vol': view(() => filterTShapeOIVol(tShape())),
    'tshape-price': view(() => filterTShapePrice(tShape())),
  });
}

/** A table on show needs one or two of its views, and the cells of the others cost the most. */
function madeWhenRead(makers: Record<keyof OptionsChainViews, () => OptionsChainView>) {
  const views = {} as OptionsChainViews;
  for (const [name, get] of Object.entries(makers)) {
    Object.defineProperty(views, name, { enumerable: true, get });
  }
  return views;
}

type Rows = readonly OptionsChainDisplayRow[];

export const filterHorizontalCalls = (rows: Rows) =>
  mapStrikes(rows, (row) => {
    const { strike_price, call } = row;
    return withCells({ strike_price, call }, () => row.formattedData);
  });

export const filterHorizontalPuts = (rows: Rows) =>
  mapStrikes(rows, (row) => {
    const { strike_price, put } = row;
    return withCells({ strike_price, put }, () => row.formattedData);
  });

export const filterTShapePrice = (rows: Rows) =>
  mapSides(rows, (side) => ({
    ...pick(side, PRICE_FIELDS),
    ...(side.quotes && { quotes: pick(side.quotes, QUOTE_FIELDS) }),
  }));

export const filterTShapeOIVol = (rows: Rows) => mapSides(rows, (side) => pick(side, OI_FIELDS));

export const filterTShapeGreeks = (rows: Rows) =>
  mapSides(rows, (side) => pick(side, GREEKS_FIELDS));

type SideFields = (keyof OptionsChainSide)[];
const CONTRACT_FIELDS: SideFields = [
  'contract_type',
  'product_id',
  'product_trading_status',
  'symbol',
];
const PRICE_FIELDS: SideFields = [...CONTRACT_FIELDS, 'mark_price', 'oi_percent_change'];
const QUOTE_FIELDS: (keyof Quotes)[] = ['best_ask', 'best_bid', 'mark_iv'];
const GREEKS_FIELDS: SideFields = [...CONTRACT_FIELDS, 'greeks'];
const OI_FIELDS: SideFields = [
  ...CONTRACT_FIELDS,
  'ltp_change_24h',
  'oi_percent_change',
  'oi_value_usd',
  'turnover_usd',
];

/** Leaves the spot row as it is. */
const mapStrikes = (
  rows: Rows,
  change: (row: OptionsChainDisplayRow) => OptionsChainDisplayRow,
): OptionsChainDisplayRow[] => rows.map((row) => (row.isSpotRow ? row : change(row)));

const mapSides = (rows: Rows, reduce: (side: OptionsChainSide) => OptionsChainSide) =>
  mapStrikes(rows, (row) => ({
    ...row,
    ...(row.call && { call: reduce(row.call) }),
    ...(row.put && { put: reduce(row.put) }),
  }));
