import { ENABLED_WALLETS } from '@/config/values/enabledWallets';
import { type Numeric, numberOf } from '../numeric';
import { getWorstPriceInBook, sumProductOfPriceAndSizeInBook } from '../order-book/orderBook';
import { spotSymbolCreator } from '../products/productSymbols';
import { averageFillPrice, type BookSide } from './bookFill';

/** The average price of a spot order, whose amount counts in the quoting currency or the underlying. */
export const calculateSpotImpactPrice = (
  isAmountInQuote: boolean,
  book: BookSide,
  amount: Numeric | null | undefined,
): number =>
  isAmountInQuote
    ? calculateSpotEstimatedMarketPriceByQuoteSize(book, amount)
    : calculateSpotEstimatedMarketPriceByUnderlyingSize(book, amount);

export function calculateSpotEstimatedMarketPriceByQuoteSize(
  book: BookSide,
  quoteAmount: Numeric | null | undefined,
): number {
  const budget = numberOf(quoteAmount);
  let spent = 0;
  let bought = 0;
  for (const level of book ?? []) {
    const price = numberOf(level.price);
    const spend = Math.min(price * numberOf(level.size), budget - spent);
    if (spend > 0) {
      bought += spend / price;
      spent += spend;
    }
  }
  return bought === 0 ? 0 : spent / bought;
}

export const calculateSpotEstimatedMarketPriceByUnderlyingSize = (
  book: BookSide,
  underlyingSize: Numeric | null | undefined,
): number => averageFillPrice(book, numberOf(underlyingSize));

/** The average price for a whole balance in the quoting currency. */
export const calculateWeightedAveragePriceUsingQuoteSize = (
  quoteBalance: Numeric | null | undefined,
  book: BookSide,
): number => calculateSpotEstimatedMarketPriceByQuoteSize(book, quoteBalance);

/** The average price for a whole balance in the underlying. */
export const calculateWeightedAveragePriceUsingUnderlyingSize = (
  underlyingBalance: Numeric | null | undefined,
  book: BookSide,
): number => calculateSpotEstimatedMarketPriceByUnderlyingSize(book, underlyingBalance);

/** How much of the underlying an amount buys at a price; 0 without a price. */
export function calculateSpotUnderlyingSize(
  price: Numeric | null | undefined,
  quoteAmount: Numeric | null | undefined,
): number {
  const atPrice = numberOf(price);
  return atPrice === 0 ? 0 : numberOf(quoteAmount) / atPrice;
}

/**
 * How much of the underlying an amount buys in all: what the book covers at the given average
 * price, the excess at the book's worst price.
 */
export function calculateTotalSpotUnderlyingNotional(
  price: Numeric | null | undefined,
  book: BookSide,
  quoteAmount: Numeric | null | undefined,
): number {
  if (!book?.length) return 0;
  const amount = numberOf(quoteAmount);
  const depth = sumProductOfPriceAndSizeInBook(book);
  const covered = calculateSpotUnderlyingSize(price, Math.min(amount, depth));
  if (amount <= depth) return covered;
  return covered + calculateSpotUnderlyingSize(getWorstPriceInBook(book)?.price, amount - depth);
}

/** The spot indices of every listed asset against a quote currency. */
export const enabledWalletSpotSymbols = (quoteSymbol: string): string[] =>
  ENABLED_WALLETS.filter((asset) => asset !== quoteSymbol).map((asset) =>
    spotSymbolCreator(asset, quoteSymbol),
  );
