import { isEmpty } from '@/config/values/valueTests';
import type { Numeric } from '../numeric';
import { getSettlementTimeFromSymbol } from '../products/productSymbols';
import { sortBy } from '../values/lists';
import { getToAndFromStrikePriceFromSymbol } from './optionSymbols';

/** An option or a spread, as far as the filters read it. */
interface OptionRow {
  symbol: string;
  underlying_asset_symbol?: string;
  /** A spread's second word names its kind: "BTC Call Spread". */
  description?: string;
}

export const SPREADS_TYPE = {
  ALL: 'All',
  CALL_SPREAD: 'call_spread',
  PUT_SPREAD: 'put_spread',
} as const;

/** Stands for every expiry. */
export const allExpiry = 'All';

export const optionsFilterPredicate = (row: OptionRow, asset: string): boolean =>
  row.underlying_asset_symbol === asset;

export const optionsFilteredData = <Row extends OptionRow>(rows: readonly Row[], asset: string) =>
  rows.filter((row) => optionsFilterPredicate(row, asset));

export const filteredBtcCombos = <Row extends OptionRow>(rows: readonly Row[]) =>
  optionsFilteredData(rows, 'BTC');

/** Whether both strikes of a spread lie within the bounds. Zero is no bound, and the two may be swapped. */
export function strikeFilterPredicate(row: OptionRow, from?: Numeric, to?: Numeric): boolean {
  if (isEmpty(from) && isEmpty(to)) return true;
  const bounds = [
    isEmpty(from) ? Number.NEGATIVE_INFINITY : Number(from),
    isEmpty(to) ? Number.POSITIVE_INFINITY : Number(to),
  ];
  return getToAndFromStrikePriceFromSymbol(row.symbol).every(
    (strike) => strike >= Math.min(...bounds) && strike <= Math.max(...bounds),
  );
}

export function spreadsTypeFilterPredicate(row: OptionRow, type: string): boolean {
  if (type === SPREADS_TYPE.ALL) return true;
  const [, second, third] = row.description?.toLowerCase().split(' ') ?? [];
  const kind = second || third;
  return kind !== undefined && `${kind}_spread` === type;
}

/** The spreads of a kind between two strikes, the next to expire first. */
export const filteredAndSortedCombos = <Row extends OptionRow>({
  optionsCombos,
  spreadsType,
  selectedFromStrike,
  selectedToStrike,
}: {
  optionsCombos: readonly Row[];
  spreadsType: string;
  selectedFromStrike?: Numeric;
  selectedToStrike?: Numeric;
}): Row[] =>
  sortBy(
    optionsCombos.filter(
      (row) =>
        spreadsTypeFilterPredicate(row, spreadsType) &&
        strikeFilterPredicate(row, selectedFromStrike, selectedToStrike),
    ),
    ({ symbol }) => getSettlementTimeFromSymbol(symbol),
  );
