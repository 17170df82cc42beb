import { numberOf } from '../numeric';
import { isNotionalInverse } from '../products/instruments';
import type { BookLevel } from '../records';

/** The side of an order book that an order fills against, best price first. */
export type BookSide = readonly Partial<BookLevel>[] | null | undefined;

interface Fill {
  price: number;
  size: number;
}

/** What an order of a size takes from the book, which may hold less than it wants. */
function fillBySize(book: BookSide, size: number): Fill[] {
  const fills: Fill[] = [];
  let missing = size;
  for (const level of book ?? []) {
    if (missing <= 0) break;
    const taken = Math.min(numberOf(level.size), missing);
    if (taken > 0) fills.push({ price: numberOf(level.price), size: taken });
    missing -= taken;
  }
  return fills;
}

/** The average price at which an order of a size fills; 0 when nothing does. */
export function averageFillPrice(
  book: BookSide,
  size: number,
  notionalType?: string | null,
): number {
  const fills = fillBySize(book, size);
  const filled = fills.reduce((sum, fill) => sum + fill.size, 0);
  if (isNotionalInverse(notionalType)) {
    const weight = fills.reduce((sum, { price, size }) => sum + size / price, 0);
    return weight === 0 ? 0 : filled / weight;
  }
  // Dividing the size first lets a single level give exactly its own price.
  return fills.reduce((sum, { price, size }) => sum + price * (size / filled), 0);
}
