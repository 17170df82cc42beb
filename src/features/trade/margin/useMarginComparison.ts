import { ensureValidNumber } from '@/calculations/format/numberMath';
import { isCrossMarginMode, isPortfolioMarginMode } from '@/calculations/orders/marginModes';
import { useSelectedProductBalance } from '@/data/api/balances/useSelectedProductBalance';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useMultiCollateralSocketSelectors } from '@/data/socket/selectors/useMultiCollateralSocketSelectors';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { useCalculateMargin } from './useCalculateMargin';

/** Whether the user can pay for the order in the form. One that needs nothing needs no balance either. */
export function useMarginComparison(productId: number) {
  const side = usePlaceOrderContext((form) => form.side);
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
  const needed = ensureValidNumber(margin?.rawValue);
  const isLowBalance =
    needed > 0 &&
    // There an order that covers others may need nothing: only the exchange can tell.
    !isPortfolioMarginMode(activeMarginMode) &&
    !isUnknown &&
    ensureValidNumber(available) < needed;

  return { isLowBalance, margin, productBalance };
}
