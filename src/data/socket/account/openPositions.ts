import type { Position } from '@/calculations/records';
import { createSymbolStore, useSymbolValue } from '../connection/symbolStore';

/** Each open position on its own, by product id. */
export const openPositions = createSymbolStore<number, Position>();

/** What `select` takes from the position on one product. Changes of others do not wake the caller. */
export const useOpenPosition = <Selected>(
  productId: number,
  select: (position: Position | undefined) => Selected,
) => useSymbolValue(openPositions, productId, select);

/** Brings the single positions in line with the list, and wakes only who watches one that differs. */
export function positionsChanged(positions: readonly Position[], before: readonly Position[]) {
  const closed = new Set(before.map(({ product_id }) => product_id));
  const changes: [productId: number, position: Position | undefined][] = [];
  for (const position of positions) {
    const { product_id } = position;
    closed.delete(product_id);
    if (openPositions.get(product_id) !== position) changes.push([product_id, position]);
  }
  for (const productId of closed) changes.push([productId, undefined]);
  openPositions.write(changes);
}
