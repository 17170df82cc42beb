interface AvailableMarginProps {
  assetSymbol: string;
  balance: string;
  isBalancesLoading: boolean;
}
/** Under construction. */
export function AvailableMargin(_: AvailableMarginProps) {
  return null;
}
