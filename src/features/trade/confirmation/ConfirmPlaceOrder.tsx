interface ConfirmPlaceOrderProps {
  onConfirmOrder: () => void;
  isPlacingOrder?: boolean;
}
/** Under construction. */
export function ConfirmPlaceOrder(_: ConfirmPlaceOrderProps) {
  return null;
}
