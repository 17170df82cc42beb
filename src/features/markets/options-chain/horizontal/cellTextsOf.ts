/*
 * Finds a column's texts by key, relying on `formattedData` having the order of `OPTION_COLUMNS`.
 */
import { OPTION_COLUMNS, type OptionsCellSide } from '@/calculations/options-chain/optionCells';
import type { OptionsChainDisplayRow } from '@/calculations/options-chain/optionsChain';
import type { SideName } from '../rows/StrikeContext';

/**
 * Built once. An unknown key becomes index -1, which yields undefined.
 */
const INDEXES = new Map(OPTION_COLUMNS.map(({ key }, index) => [key, index]));

/** What a column says of one side of a strike. */
export const cellTextsOf = (
  { formattedData }: OptionsChainDisplayRow,
  columnKey: string,
  side: SideName,
): OptionsCellSide | undefined => formattedData[INDEXES.get(columnKey) ?? -1]?.[side];
