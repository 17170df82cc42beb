import { OPTION_COLUMNS } from '@/calculations/options-chain/optionCells';

/** Titles that are written otherwise over the table than in its cells. */
const TITLES: Readonly<Record<string, string>> = { oi6HChange: '6H OI Chg.' };

/** The columns that slide sideways. */
export const optionsColumnsConfig = () =>
  OPTION_COLUMNS.map(({ key, title, width }) => ({ key, title: TITLES[key] ?? title, width }));

export const getTotalScrollWidthOfHorizontalTable = () =>
  OPTION_COLUMNS.reduce((total, { width }) => total + width, 0);
