import { DATE_FORMATS } from '@/config/constants/dates';
import { type DateInput, dateFormat, getDiff, toUTC } from '../dates/dateTime';
import { numberOf } from '../numeric';
import { isNotionalInverse, isOptions } from './instruments';

/** The index that prices an asset in a quote currency; Bitcoin's has a name of its own. */
export const spotSymbolCreator = (assetSymbol: string, quoteSymbol: string): string =>
  assetSymbol === 'BTC' ? `.QVXBT${quoteSymbol}` : `.QV${assetSymbol}${quoteSymbol}`;

/** An option's symbol without its expiry. */
export const shortenOptionSymbol = (symbol: string): string => symbol.replace(/-[^-]*$/, '');

/** The first two parts of an option's symbol, and the rest; nothing for shorter symbols. */
export function splitSymbolAndExpiry(symbol: string): [string, string] | undefined {
  const parts = symbol.split('-');
  if (parts.length < 4) return undefined;
  return [parts.slice(0, 2).join('-'), parts.slice(2).join('-')];
}

/** Options expire at noon UTC of the day that ends their symbol as DDMMYY. */
export function getSettlementTimeFromSymbol(symbol: string): string {
  const expiry = symbol.slice(symbol.lastIndexOf('-') + 1);
  const [day, month, year] = [0, 2, 4].map((start) => Number(expiry.slice(start, start + 2)));
  const date = new Date(Date.UTC(2000 + Number(year), Number(month) - 1, day, 12));
  return Number.isNaN(date.getTime())
    ? 'Invalid Date'
    : `${date.toISOString().slice(0, 'YYYY-MM-DD'.length)}T12:00:00Z`;
}

/**
 * Seconds from the start (now, when none is given) until settlement; negative afterwards, and 0
 * without a settlement time.
 */
export const settleTimeInSeconds = (settlementTime?: DateInput, startTime?: DateInput): number =>
  settlementTime
    ? numberOf(getDiff(toUTC(settlementTime), toUTC(startTime || undefined), 'milliseconds')) / 1000
    : 0;

export const getFuturesDescription = ({
  desc,
  contractCurrency,
  isQuanto,
}: {
  desc?: string | null;
  contractCurrency?: string | null;
  isQuanto?: boolean;
}): string => desc || `${contractCurrency ?? ''} ${isQuanto ? 'Quanto ' : ''}Perpetual`;

export const getOptionCombosDescription = (settlementTime: DateInput): string =>
  `Exp: ${dateFormat(settlementTime, DATE_FORMATS.FORMAT_2)}`;

/** Decimals in which amounts of an asset are shown. */
export const assetPrecision = (asset: {
  symbol?: string;
  minimum_precision?: number;
  precision?: number;
}): number | undefined => (asset.symbol === 'BTC' ? asset.precision : asset.minimum_precision);

/** Decimals in which amounts of a contract are shown. */
export function getProductDefaultPrecision(product: {
  contractType?: string;
  notionalType?: string;
  underlyingAssetSymbol?: string;
  quotingAssetMinPrecision?: number;
  underlyingAssetPrecision?: number;
  underlyingAssetMinPrecision?: number;
  settlingAssetMinPrecision?: number;
}): number | undefined {
  if (isOptions(product.contractType)) return product.settlingAssetMinPrecision;
  if (!isNotionalInverse(product.notionalType)) return product.quotingAssetMinPrecision;
  return product.underlyingAssetSymbol === 'ETH'
    ? product.underlyingAssetMinPrecision
    : product.underlyingAssetPrecision;
}
