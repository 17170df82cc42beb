/** Under construction. */
export function LowBalancePrompt() {
  return null;
}
