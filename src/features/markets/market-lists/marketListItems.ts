import { dateFormat } from '@/calculations/dates/dateTime';
import { roundByNumberValue } from '@/calculations/format/precision';
import { isMissing, type Numeric } from '@/calculations/numeric';
import { isMoveOption, isOptions } from '@/calculations/products/instruments';
import {
  getSettlementTimeFromSymbol,
  shortenOptionSymbol,
  splitSymbolAndExpiry,
} from '@/calculations/products/productSymbols';
import { DATE_FORMATS } from '@/config/constants/dates';
import { TradingStatus } from '@/config/constants/trading';
import type { RedactedTicker } from '@/data/api/tickers/useProductsRedactedTickerQuery';

const UNKNOWN = '-';

/** A contract as the lists of the markets screen show it. */
export interface MarketListItem {
  productId: number;
  /** By which the exchange calls the contract, unlike `symbol`. */
  rawSymbol: string;
  symbol: string;
  description: string;
  contractType: string;
  underlyingSymbol?: string;
  tradingStatus?: string;
  isNewProduct: boolean;
  leverage?: Numeric;
  price: string;
  volume: Numeric;
  /** In percent; null when it is not known. */
  dailyPriceChange: string | null;
}

/** With what tells options apart, for lists of all kinds of contracts. */
export interface AnyMarketListItem extends MarketListItem {
  /** The day an option settles; empty for other contracts. */
  expiry: string;
  oi: Numeric;
  rawPrice?: Numeric;
}

export const tickerRedactedDataFormatter = (tickers: readonly RedactedTicker[]) =>
  tickers.map(listItemOf);

export const tickerAllProductsDataFormatter = (
  tickers: readonly RedactedTicker[],
): AnyMarketListItem[] =>
  tickers.map((ticker) => ({
    ...listItemOf(ticker),
    expiry: isOptions(ticker.contract_type)
      ? dateFormat(getSettlementTimeFromSymbol(ticker.symbol), DATE_FORMATS.FORMAT_2)
      : '',
    oi: ticker.oi_value_usd ?? UNKNOWN,
    rawPrice: ticker.close ?? undefined,
  }));

function listItemOf(ticker: RedactedTicker): MarketListItem {
  const { close, ltp_change_24h: change } = ticker;
  return {
    productId: Number(ticker.product_id),
    rawSymbol: ticker.symbol,
    symbol: getSymbolFromSymbolAndExpiry(ticker),
    description: getProductDescription(ticker),
    contractType: ticker.contract_type,
    underlyingSymbol: ticker.underlying_asset_symbol,
    tradingStatus: ticker.product_trading_status,
    isNewProduct: isNewProduct(ticker),
    leverage: ticker.leverage ?? undefined,
    price: isMissing(close) ? UNKNOWN : String(close),
    volume: ticker.turnover_usd ?? UNKNOWN,
    // The number 0 stands for "not known"; a real zero comes as text.
    dailyPriceChange: change ? String(roundByNumberValue(change) ?? UNKNOWN) : null,
  };
}

function getSymbolFromSymbolAndExpiry({ contract_type: type, symbol }: RedactedTicker) {
  if (isMoveOption(type)) return splitSymbolAndExpiry(symbol)?.[0] ?? symbol;
  return isOptions(type) ? shortenOptionSymbol(symbol) : symbol;
}

function getProductDescription({ contract_type: type, symbol, description }: RedactedTicker) {
  if (isMoveOption(type)) return splitSymbolAndExpiry(symbol)?.[1] ?? symbol;
  return description ?? '';
}

export const isNewProduct = ({ tags }: Pick<RedactedTicker, 'tags'>) =>
  tags?.some((tag) => tag.toLowerCase().includes('new')) ?? false;

/** Contracts that can be traded as usual first; otherwise the order stays. Sorts in place. */
export const tickerSorter = <Item extends MarketListItem>(items: Item[]): Item[] =>
  items.sort((a, b) => Number(isDisrupted(a)) - Number(isDisrupted(b)));

const isDisrupted = ({ tradingStatus }: MarketListItem) =>
  tradingStatus !== TradingStatus.OPERATIONAL;
