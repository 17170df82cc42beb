/** Under construction. */
export function LeverageSelector() {
  return null;
}
