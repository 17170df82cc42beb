/*
 * Holds what the rows and cells of one horizontal table share, so that it need not pass through
 * the props of each row. This matters most for the cells, which are built once and can learn of a
 * change only through context.
 */
import { createContext, useContext } from 'react';
import type { OptionsChainDisplayRow } from '@/calculations/options-chain/optionsChain';
import type { TableType } from '../chainTables';
import type { SideName } from '../rows/StrikeContext';

/**
 * The T-shape is left out, so SIDES needs no entry for it and the compiler rejects it here.
 */
export type HorizontalTableType = Exclude<TableType, 't-shape'>;

/** From top to bottom. */
export const SIDES: Readonly<Record<HorizontalTableType, readonly SideName[]>> = {
  all: ['call', 'put'],
  calls: ['call'],
  puts: ['put'],
};

interface HorizontalTable {
  tableType: HorizontalTableType;
  underlying: string;
  favoritesIds: readonly number[];
  toggleFavorite: (side: SideName, strike: OptionsChainDisplayRow) => void;
}

/** What rows and cells need to know beside their strike. */
export const HorizontalTableContext = createContext<HorizontalTable>({
  tableType: 'all',
  underlying: '',
  favoritesIds: [],
  // Without a provider a toggle has no effect, and the table counts as one of both sides with no
  // favorites.
  toggleFavorite: () => {},
});

export const useHorizontalTable = () => useContext(HorizontalTableContext);
