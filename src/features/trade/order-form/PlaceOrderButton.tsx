import type { OrderMarginInfo } from '../form-store/placeOrderStore';

interface PlaceOrderButtonProps {
  contractType: string | undefined;
  isBuyMode: boolean;
  isLoading: boolean;
  margin: OrderMarginInfo | null;
  onPlaceOrderPress: () => void;
  productId: number;
  showMarginValue: boolean;
  underlyingAssetSymbol: string;
}
/** Under construction. */
export function PlaceOrderButton(_: PlaceOrderButtonProps) {
  return null;
}
