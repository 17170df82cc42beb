/*
 * Defines the columns of the options table and turns them into TableColumn objects, with scaled
 * widths and a hide flag worked out from the user's settings.
 */
import { scaleSize } from '@/config/layout/scaleSize';

export interface TableColumn {
  key: string;
  title: string;
  /** Where the values lie in the record of a call or put. */
  accessor: string;
  /**
   * Empty for columns without a second value.
   */
  secondaryAccessor: string;
  width: number;
  /**
   * OptionsTable filters these out before it draws or adds up widths.
   */
  hide: boolean;
}

type ColumnRow = readonly [
  key: string,
  title: string,
  accessor: string,
  secondaryAccessor: string,
  width: number,
];

const ALWAYS_SHOWN: ReadonlySet<string> = new Set([
  'type',
  'oi',
  'bidIV',
  'markIV',
  'askIV',
  '24HChange',
]);

/**
 * This order is the order on screen. TableCell does not read the accessors of "type" and "pos",
 * and "24HChange" is computed from open and close. Before scaling, the six fixed columns take 405
 * and all fifteen 1135.
 */
const COLUMNS: readonly ColumnRow[] = [
  ['type', 'Type', 'type', '', 72],
  ['oi', 'OI', 'oi_value_usd', 'oi_percent_change', 68],
  ['bidIV', 'Bid / IV', 'quotes.best_bid', 'quotes.bid_iv', 65],
  ['markIV', 'Mark / IV', 'mark_price', 'quotes.mark_iv', 70],
  ['askIV', 'Ask / IV', 'quotes.best_ask', 'quotes.ask_iv', 65],
  ['bidQty', 'Bid Qty.', 'quotes.bid_size', '', 65],
  ['askQty', 'Ask Qty.', 'quotes.ask_size', '', 65],
  ['pos', 'POS', 'pos', '', 65],
  ['24HChange', '24h Chg.', 'none', '', 65],
  ['24HVolume', '24h Vol.', 'turnover', '', 65],
  ['oi6HChange', '6H OI Chg.', 'oi_change_usd_6h', '', 70],
  ['delta', 'Delta', 'greeks.delta', '', 100],
  ['gamma', 'Gamma', 'greeks.gamma', '', 100],
  ['vega', 'Vega', 'greeks.vega', '', 100],
  ['theta', 'Theta', 'greeks.theta', '', 100],
];

/** `isColumnHidden` answers true for columns that are shown. */
export const columnsConfig = (
  isColumnHidden: (key: string) => boolean | undefined,
): TableColumn[] =>
  COLUMNS.map(([key, title, accessor, secondaryAccessor, width]) => ({
    key,
    title,
    accessor,
    secondaryAccessor,
    width: scaleSize(width),
    hide: !ALWAYS_SHOWN.has(key) && !isColumnHidden(key),
  }));
