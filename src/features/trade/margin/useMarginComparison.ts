import { ensureValidNumber } from '@/calculations/format/numberMath';
import { isCrossMarginMode, isPortfolioMarginMode } from '@/calculations/orders/marginModes';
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

  const isCross = isCrossMarginMode(activeMarginMode);
  const { available_margin_long_options, available_margin_usdt } = multiCollateralData;
  const shared =
    margin?.label === 'Premium' ? available_margin_long_options : available_margin_usdt;
  const available = isCross ? shared : productBalance.productBalance;

  // The live feed may not have told yet what all positions share.
  const isUnknown = productBalance.isLoading || (isCross && shared === undefined);
  const isLowBalance =
    margin !== null &&
    !isReduceOnly &&
    // There an order that covers others may need nothing: only the exchange can tell.
    !isPortfolioMarginMode(activeMarginMode) &&
    !isUnknown &&
    ensureValidNumber(available) < ensureValidNumber(margin.rawValue);

  return { isLowBalance, margin, productBalance };
}
