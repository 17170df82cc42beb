interface ReduceOnlyProps {
  checked: boolean;
  show: boolean;
  toggleReduceOnly: () => void;
}
/** Under construction. */
export function ReduceOnly(_: ReduceOnlyProps) {
  return null;
}
