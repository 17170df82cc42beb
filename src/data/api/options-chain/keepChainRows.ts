import { isEqual } from 'es-toolkit/predicate/isEqual';
import type { OptionsChainDisplayRow } from '@/calculations/options-chain/optionsChain';
import type { OptionsChainSide, Position } from '@/calculations/records';
import { keepUnchanged } from '../cache/keepUnchanged';
import type { OptionsChainView } from './optionsChainViews';

/**
 * Contracts that the user has held since the start. Only their cells can change while the market
 * stands still; to make those of all strikes costs more than the rest of a reply.
 */
const heldContracts = new Set<number | undefined>();

export function noteHeldContracts(positions: readonly Position[] = []) {
  for (const { product_id } of positions) heldContracts.add(product_id);
}

/** Puts strikes that did not change back in their places in `next`, so that only others are drawn. */
export function keepChainRows(previous: OptionsChainView, next: OptionsChainView) {
  const before = previous.combinedData;
  const rows = next.combinedData.map((row, index) => keepRow(before[index], row));
  const isSame =
    rows.length === before.length &&
    rows.every((row, index) => row === before[index]) &&
    previous.spotPrice === next.spotPrice;
  return isSame ? previous : { ...next, combinedData: rows };
}

function keepRow(before: OptionsChainDisplayRow | undefined, row: OptionsChainDisplayRow) {
  if (before?.strike_price !== row.strike_price || before.isSpotRow !== row.isSpotRow) return row;
  if (row.call) row.call = keepUnchanged(before.call, row.call);
  if (row.put) row.put = keepUnchanged(before.put, row.put);
  const isSame =
    row.call === before.call && row.put === before.put && hasSamePositions(before, row);
  return isSame ? before : row;
}

const hasSamePositions = (before: OptionsChainDisplayRow, row: OptionsChainDisplayRow) =>
  !(isHeld(row.call) || isHeld(row.put)) || isEqual(before.formattedData, row.formattedData);

const isHeld = (side?: OptionsChainSide | null) => heldContracts.has(side?.product_id);
