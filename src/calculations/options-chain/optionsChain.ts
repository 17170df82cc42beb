import { type Numeric, numberOf } from '../numeric';
import type { OptionsChainRow, Position } from '../records';
import { type OptionsColumnCell, optionsDataObjectCreator } from './optionCells';

/** A row as the chain views draw it. */
export type OptionsChainDisplayRow<Row extends OptionsChainRow = OptionsChainRow> = Row & {
  /** One cell for each column of the horizontal table; empty where a view draws none. */
  formattedData: OptionsColumnCell[];
  /** The row that marks where the spot price lies among the strikes. */
  isSpotRow: boolean;
};

/** Sorts in place. */
export function sortByStrikePrice<Row extends { strike_price: Numeric }>(
  isAscending: boolean,
  rows?: Row[] | null,
): Row[] {
  if (!rows) return [];
  const direction = isAscending ? 1 : -1;
  const sorted = rows
    .map((row) => ({ row, strike: numberOf(row.strike_price) }))
    .sort((a, b) => (a.strike - b.strike) * direction);
  for (const [index, { row }] of sorted.entries()) rows[index] = row;
  return rows;
}

/** The first spot price that a call carries, else the first of a put, else 0. */
export function getSpotPriceFromOptions(rows?: readonly OptionsChainRow[] | null): number {
  const row =
    rows?.find(({ call }) => call?.spot_price) ?? rows?.find(({ put }) => put?.spot_price);
  return numberOf(row?.call?.spot_price || row?.put?.spot_price);
}

/** Where the spot row goes among sorted rows. A strike equal to the spot price stays above it. */
export function getSpotInsertIndex(
  rows: readonly { strike_price: Numeric }[] | null | undefined,
  spotPrice: number,
): number {
  if (!rows) return 0;
  const isAscending = numberOf(rows[0]?.strike_price) <= numberOf(rows.at(-1)?.strike_price);
  const index = rows.findIndex(({ strike_price }) =>
    isAscending ? numberOf(strike_price) > spotPrice : numberOf(strike_price) < spotPrice,
  );
  return index === -1 ? rows.length : index;
}

/** The rows of a view: copies of the sorted rows with their cells, and the spot row among them. */
export function generateSpotRowWithOptions<Row extends OptionsChainRow>(
  rows: readonly Row[] | null | undefined,
  spotInsertIndex: number,
  withoutSpotRow = false,
  positions?: readonly Position[] | null,
  withoutCells = false,
): (OptionsChainDisplayRow<Row> | OptionsChainDisplayRow)[] {
  if (!rows) return [];
  const displayRows: (OptionsChainDisplayRow<Row> | OptionsChainDisplayRow)[] = rows.map((row) =>
    withCells(row, () =>
      withoutCells ? [] : optionsDataObjectCreator(row.call, row.put, row.strike_price, positions),
    ),
  );
  if (!withoutSpotRow) displayRows.splice(spotInsertIndex, 0, spotRow());
  return displayRows;
}

/**
 * The cells are made when they are first read: a chain has hundreds of strikes, a screen a dozen. So
 * copy such a row field by field, because a spread would read them.
 */
export function withCells<Row extends OptionsChainRow>(
  row: Row,
  makeCells: () => OptionsColumnCell[],
): OptionsChainDisplayRow<Row> {
  let cells: OptionsColumnCell[] | undefined;
  const display = {
    get formattedData() {
      cells ??= makeCells();
      return cells;
    },
    isSpotRow: false,
  };
  return Object.assign(display, row);
}

const spotRow = (): OptionsChainDisplayRow => ({
  call: {},
  put: {},
  strike_price: 0,
  formattedData: [],
  isSpotRow: true,
});
