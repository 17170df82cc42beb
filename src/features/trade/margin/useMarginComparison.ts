import { ensureValidNumber } from '@/calculations/format/numberMath';
import { isCrossMarginMode } from '@/calculations/orders/marginModes';
import { useSelectedProductBalance } from '@/data/api/balances/useSelectedProductBalance';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useMultiCollateralSocketSelectors } from '@/data/socket/selectors/useMultiCollateralSocketSelectors';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { useCalculateMargin } from './useCalculateMargin';

/** Whether the user can pay for the order in the form. An order that only closes a position is free. */
export function useMarginComparison(productId: number) {
  const side = usePlaceOrderContext((form) => form.side);
  const isReduceOnly = usePlaceOrderContext((form) => form.reduce_only);
  const productBalance = useSelectedProductBalance(productId, side);
  const margin = useCalculateMargin(productId);
  const { activeMarginMode } = useCombinedProfileSelector();
  const { multiCollateralData } = useMultiCollateralSocketSelectors();

  const available = isCrossMarginMode(activeMarginMode)
    ? margin?.label === 'Premium'
      ? multiCollateralData.available_margin_long_options
      : multiCollateralData.available_margin_usdt
    : productBalance.productBalance;
  const isLowBalance =
    margin !== null &&
    !isReduceOnly &&
    !productBalance.isLoading &&
    ensureValidNumber(available) < ensureValidNumber(margin.rawValue);

  return { isLowBalance, margin, productBalance };
}
