/** How many rows the screen moves on before others are drawn. */
export const STEP = 4;
/** Drawn above and below the screen, so that a quick finger finds rows there. */
const SPARE_STEPS = 2;

/** Which rows to draw when the upper edge of the screen has passed `step` times `STEP` of them. */
export function rowsNearScreen(step: number, rowCount: number, rowsOnScreen: number) {
  // The list may have become shorter since the screen was scrolled.
  const firstStep = Math.min(step - SPARE_STEPS, Math.floor(rowCount / STEP) - SPARE_STEPS);
  const end = (step + 1 + SPARE_STEPS) * STEP + rowsOnScreen;
  return { first: Math.max(0, firstStep) * STEP, end: Math.min(end, rowCount) };
}
