/** Under construction. */
export function OrderBookSection() {
  return null;
}
