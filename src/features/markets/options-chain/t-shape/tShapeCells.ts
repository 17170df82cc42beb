import { optionsDisplayValueFormatter as text } from '@/calculations/options-chain/optionTexts';
import type { OptionsChainSide } from '@/calculations/records';
import type { ThemeColorPath } from '@/design-system/theme/colorTree';
import type { ColumnType } from '../chainTables';

type ReadText = (side: OptionsChainSide) => string;

export interface TShapeCellContent {
  titles: readonly [string, string?];
  primary: ReadText;
  primaryColor?: ThemeColorPath;
  /** "change" stands for that of the price in 24 hours. */
  secondary?: ReadText | 'change';
  secondaryColor?: ThemeColorPath;
  /** How far from the upper edge the bar of the open interest lies; none when absent. */
  barTop?: `${number}%`;
}

/** What stands beside the strike and, further out, at the edge of the screen. */
export const T_SHAPE_CELLS: Readonly<
  Record<ColumnType, { inner: TShapeCellContent; outer: TShapeCellContent }>
> = {
  price: {
    outer: {
      titles: ['BID', 'ASK'],
      primary: ({ quotes }) => text(quotes?.best_bid, 'best_bid'),
      primaryColor: 'positive.text.primary',
      secondary: ({ quotes }) => text(quotes?.best_ask, 'best_ask'),
      secondaryColor: 'negative.text.primary',
    },
    inner: {
      titles: ['Mark', 'Price / IV'],
      primary: ({ mark_price }) => text(mark_price, 'mark_price'),
      secondary: ({ quotes }) => text(quotes?.mark_iv, 'mark_iv', false),
      barTop: '21%',
    },
  },
  'oi-vol': {
    outer: {
      titles: ['24h Vol', '24h Chg.'],
      primary: ({ turnover_usd }) => text(turnover_usd ?? '$0.00', 'turnover', false, true),
      secondary: 'change',
    },
    inner: {
      titles: ['OI'],
      primary: ({ oi_value_usd }) => text(oi_value_usd, 'oi', true, true),
      barTop: '34%',
    },
  },
  greeks: {
    outer: {
      titles: ['Theta', 'Vega'],
      primary: ({ greeks }) => text(greeks?.theta, 'theta', false),
      secondary: ({ greeks }) => text(greeks?.vega, 'vega', false),
    },
    inner: {
      titles: ['Delta', 'Gamma'],
      primary: ({ greeks }) => text(greeks?.delta, 'delta', false),
      secondary: ({ greeks }) => text(greeks?.gamma, 'gamma', false),
    },
  },
};

/** The values of a side with their titles, for those who hear them. */
export const spokenCells = (columnType: ColumnType, side: OptionsChainSide = {}) =>
  [T_SHAPE_CELLS[columnType].outer, T_SHAPE_CELLS[columnType].inner].flatMap(
    ({ titles: [first, second], primary, secondary }) => [
      `${first} ${primary(side)}`,
      ...(typeof secondary === 'function' ? [`${second} ${secondary(side)}`] : []),
    ],
  );
