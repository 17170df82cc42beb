/** Under construction. */
export function TimeInForce() {
  return null;
}
