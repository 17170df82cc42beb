/**
 * What screen readers hear of a sheet itself: nothing. As one element it would hide those inside it, and
 * its engine names it a slider.
 */
export const SILENT = {
  accessible: false,
  accessibilityLabel: null,
  accessibilityRole: null,
} as const;
