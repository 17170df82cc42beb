import type { OrderFieldErrors } from '../submission/orderFieldErrors';

interface PlaceOrderFormProps {
  errors: OrderFieldErrors;
  handleResetError: (field: string) => void;
}
/** Under construction. */
export function PlaceOrderForm(_: PlaceOrderFormProps) {
  return null;
}
