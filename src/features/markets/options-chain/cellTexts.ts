/*
 * Decides how the text in a cell looks: a colour name from column and value, the theme path for
 * that name, and the sign behind a number.
 */
import type { Numeric } from '@/calculations/numeric';
import { isNaNum } from '@/config/values/valueTests';
import type { ThemeColorPath } from '@/design-system/theme/colorTree';

const TEXT_COLORS = {
  primary: 'main.text.primary',
  secondary: 'main.text.secondary',
  positive: 'positive.text.primary',
  negative: 'negative.text.primary',
} as const satisfies Record<string, ThemeColorPath>;

/**
 * `Object.hasOwn` keeps inherited names such as "toString" from counting as colours; unknown names
 * become primary.
 */
export const getCellTextColor = (name: string): ThemeColorPath =>
  Object.hasOwn(TEXT_COLORS, name)
    ? TEXT_COLORS[name as keyof typeof TEXT_COLORS]
    : TEXT_COLORS.primary;

/** Bids are green and asks red; a change takes the colour of its direction. */
export function generatePrimaryTextColor(
  columnKey: string,
  value?: Numeric,
): 'primary' | 'positive' | 'negative' {
  if (columnKey === 'bidIV') return 'positive';
  if (columnKey === 'askIV') return 'negative';
  if (columnKey !== '24HChange' || isNaNum(value)) return 'primary';
  // Zero counts as positive: only values below 0, such as -0.4, turn negative.
  return Number(value) < 0 ? 'negative' : 'positive';
}

/**
 * Empty values are tested one by one because 0 is a real value: it gives "0%", while null gives a
 * bare "-".
 */
export const signPostfix = (value: Numeric | null | undefined, suffix = '%'): string =>
  value === undefined || value === null || value === '' || value === '-' ? '-' : value + suffix;
