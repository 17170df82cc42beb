import { create } from 'zustand';
import type { Position } from '@/calculations/records';
import { createSymbolStore, useSymbolValue } from '../connection/symbolStore';
import { getOpenPositionSymbols } from './accountLists';

/** Each open position on its own, by product id. */
export const openPositions = createSymbolStore<number, Position>();

/** What `select` takes from the position on one product. Changes of others do not wake the caller. */
export const useOpenPosition = <Selected>(
  productId: number,
  select: (position: Position | undefined) => Selected,
) => useSymbolValue(openPositions, productId, select);

const heldSymbols = create<readonly string[]>(() => []);

/** The contracts that the user holds: the same list until one is opened or closed. */
export const useHeldSymbols = () => heldSymbols();

/** Brings the single positions in line with the list, and wakes only who watches one that differs. */
export function positionsChanged(positions: readonly Position[], before: readonly Position[]) {
  const changes = new Map<number, Position | undefined>();
  for (const position of positions) {
    const { product_id } = position;
    if (openPositions.get(product_id) !== position) changes.set(product_id, position);
  }
  // Most changes are those of prices, which open and close nothing.
  const isSameRow = ({ product_id }: Position, row: number) =>
    before[row]?.product_id === product_id;
  if (positions.length !== before.length || !positions.every(isSameRow)) {
    const held = new Set(positions.map(({ product_id }) => product_id));
    for (const { product_id } of before) {
      if (!held.has(product_id)) changes.set(product_id, undefined);
    }
    heldSymbols.setState(getOpenPositionSymbols(positions), true);
  }
  openPositions.write(changes);
}
