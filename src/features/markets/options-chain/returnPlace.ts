import type { Numeric } from '@/calculations/numeric';

/** Where in a table a contract was opened. */
export interface ReturnPlace {
  /** Table and chain. */
  table: string;
  strike: Numeric;
  /** From the upper edge of the list to the row. */
  distance: number;
  /** How far the columns had been slid. */
  slide?: number;
}

let place: ReturnPlace | undefined;

/** Android takes the markets screen down behind the contract's page, and the table with it. */
export function notePlace(left: ReturnPlace) {
  place = left;
}

export const takePlace = (table: string) => (place?.table === table ? place : undefined);

export function forgetPlace() {
  place = undefined;
}
