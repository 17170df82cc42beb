import { cropAfterDecimals, decimalMultiplication, roundByNumberValue } from '../format/precision';
import { type Numeric, numberOf } from '../numeric';
import type { OptionsChainSide, Position } from '../records';
import { getBidOrAskQuantity, optionsDisplayValueFormatter } from './optionTexts';

/** What one column shows of one strike. */
export interface OptionsColumnCell {
  key: string;
  title: string;
  /** Layout points, not scaled */
  width: number;
  strike_price: Numeric;
  call: OptionsCellSide;
  put: OptionsCellSide;
}

export interface OptionsCellSide {
  primaryValue: string;
  secondaryValue: string;
  productId: number | undefined;
  tradingStatus: string | undefined;
}

type Side = OptionsChainSide | null | undefined;
type SideText = (side: Side, position: Position | undefined, letter: 'C' | 'P') => string;

interface Column {
  key: string;
  title: string;
  width: number;
  primary: SideText;
  secondary?: SideText;
}

const text = optionsDisplayValueFormatter;

/** The columns of the horizontal table. */
export const OPTION_COLUMNS: readonly Column[] = [
  {
    key: 'type',
    title: 'Type',
    width: 72,
    primary: (_side, _position, letter) => letter,
    secondary: (side) => String(side?.oi_percent_change ?? '0'),
  },
  {
    key: 'oi',
    title: 'OI',
    width: 68,
    primary: (side) => text(side?.oi_value_usd, 'oi', true, true),
  },
  {
    key: 'markIV',
    title: 'Mark',
    width: 70,
    primary: (side) => text(side?.mark_price, 'mark_price'),
    secondary: (side) => text(side?.quotes?.mark_iv, 'mark_iv'),
  },
  {
    key: 'bidIV',
    title: 'Bid',
    width: 65,
    primary: (side) => text(side?.quotes?.best_bid, 'quotes.best_bid'),
    secondary: (side) => text(side?.quotes?.bid_iv, 'quotes.bid_iv', false),
  },
  {
    key: 'askIV',
    title: 'Ask',
    width: 65,
    primary: (side) => text(side?.quotes?.best_ask, 'quotes.best_ask'),
    secondary: (side) => text(side?.quotes?.ask_iv, 'quotes.ask_iv', false),
  },
  {
    key: 'bidQty',
    title: 'Bid Qty.',
    width: 65,
    primary: (side) => getBidOrAskQuantity(side?.quotes?.bid_size, side?.contract_value),
  },
  {
    key: 'askQty',
    title: 'Ask Qty.',
    width: 65,
    primary: (side) => getBidOrAskQuantity(side?.quotes?.ask_size, side?.contract_value),
  },
  {
    key: 'pos',
    title: 'POS',
    width: 65,
    primary: (side, position) => getPositionSizeText(position, side?.contract_value),
    secondary: (_side, position) => getBuyOrSellType(position?.size),
  },
  {
    key: '24HChange',
    title: '24h Chg.',
    width: 65,
    primary: (side) => (side?.ltp_change_24h ? changeText(side.ltp_change_24h) : '-'),
  },
  {
    key: '24HVolume',
    title: '24h Vol.',
    width: 65,
    primary: (side) => text(side?.turnover_usd ?? '$0.00', 'turnover', false, true),
  },
  {
    key: 'oi6HChange',
    title: '6h OI Chg.',
    width: 80,
    primary: (side) => text(side?.oi_change_usd_6h, 'oi_change_usd_6h', false, true),
  },
  {
    key: 'delta',
    title: 'Delta',
    width: 80,
    primary: (side) => text(side?.greeks?.delta, 'greeks.delta', false),
  },
  {
    key: 'gamma',
    title: 'Gamma',
    width: 100,
    primary: (side) => text(side?.greeks?.gamma, 'greeks.gamma', false),
  },
  {
    key: 'vega',
    title: 'Vega',
    width: 70,
    primary: (side) => text(side?.greeks?.vega, 'greeks.vega', false),
  },
  {
    key: 'theta',
    title: 'Theta',
    width: 80,
    primary: (side) => text(side?.greeks?.theta, 'greeks.theta', false),
  },
  { key: 'watchlist', title: 'Watchlist', width: 65, primary: () => '' },
];

/** The cells of one strike, in the order of the columns. */
export function optionsDataObjectCreator(
  call: Side,
  put: Side,
  strikePrice: Numeric,
  positions?: readonly Position[] | null,
): OptionsColumnCell[] {
  const callPosition = positionOf(call, positions);
  const putPosition = positionOf(put, positions);
  return OPTION_COLUMNS.map((column) => ({
    key: column.key,
    title: column.title,
    width: column.width,
    strike_price: strikePrice,
    call: cellSide(column, 'C', call, callPosition),
    put: cellSide(column, 'P', put, putPosition),
  }));
}

const positionOf = (side: Side, positions?: readonly Position[] | null) =>
  side?.product_id === undefined
    ? undefined
    : positions?.find(({ product_id }) => product_id === side.product_id);

const cellSide = (
  column: Column,
  letter: 'C' | 'P',
  side: Side,
  position: Position | undefined,
): OptionsCellSide => ({
  primaryValue: column.primary(side, position, letter),
  secondaryValue: column.secondary?.(side, position, letter) ?? '',
  productId: side?.product_id,
  tradingStatus: side?.product_trading_status,
});

const changeText = (change: Numeric) => String(roundByNumberValue(change) ?? '-');

/** The size of a position in the underlying; empty without a position. */
export const getPositionSizeText = (
  position?: Pick<Position, 'size'> | null,
  contractValue?: Numeric,
): string => (position ? String(calculateSize(position.size, contractValue ?? 0)) : '');

/** Contracts in the underlying, without their direction. */
export const calculateSize = (size: Numeric, contractValue: Numeric, decimals = 4): number =>
  Number(
    cropAfterDecimals(decimalMultiplication(Math.abs(numberOf(size)), contractValue), decimals),
  );

/** "B" for a long position, "S" for a short one. */
export function getBuyOrSellType(size?: Numeric | null): 'B' | 'S' | '' {
  const contracts = numberOf(size);
  if (contracts === 0) return '';
  return contracts > 0 ? 'B' : 'S';
}
