import { Suspense, useEffect } from 'react';
import { ensureValidNumber } from '@/calculations/format/numberMath';
import { MARGIN_MODE, PLACE_ORDER_TYPE, SIDE } from '@/config/constants/trading';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useLeverageQuery } from '@/data/api/account/useLeverageQuery';
import { useProductSymbolPrecisionCurrencySelector } from '@/data/api/balances/useProductSymbolPrecisionCurrencySelector';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { loadedLater } from '@/design-system/rendering/loadedLater';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { ConfirmPlaceOrder } from './confirmation/ConfirmPlaceOrder';
import { usePlaceOrderContext, usePlaceOrderStore } from './form-store/PlaceOrderContext';
import { useMarginComparison } from './margin/useMarginComparison';
import { LowBalancePrompt } from './order-form/LowBalancePrompt';
import { PlaceOrderButton } from './order-form/PlaceOrderButton';
import { useQuantityHandler } from './quantity/useQuantityHandler';

const SlippageWarning = loadedLater(
  async () => (await import('./confirmation/SlippageWarning')).SlippageWarning,
);

interface PlaceOrderStepsProps {
  isPlacingOrder: boolean;
  /** Opens the confirmation; once it is open, sends the order. */
  onNextStep: () => void;
}

/** From the finished form to the exchange: what speaks against the order, its button, its confirmation. */
export function PlaceOrderSteps({ isPlacingOrder, onNextStep }: PlaceOrderStepsProps) {
  const form = usePlaceOrderStore();
  const navigation = useAppNavigation();
  const { isAuthenticated } = useAuthToken();
  const { activeMarginMode } = useCombinedProfileSelector();
  const contractType = useTradeStore((trade) => trade.contractType);
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const { underlyingAssetSymbol = '' } = useProductSymbolPrecisionCurrencySelector(productId);

  const isConfirming = usePlaceOrderContext((state) => state.showOrderConfirmPopup);
  const placeOrderType = usePlaceOrderContext((state) => state.placeOrderType);
  const side = usePlaceOrderContext((state) => state.side);
  const size = usePlaceOrderContext((state) => state.size);
  const isMarket = placeOrderType === PLACE_ORDER_TYPE.MARKET;

  const { isLowBalance, margin } = useMarginComparison(productId);
  const { repriceAmount } = useQuantityHandler();
  const { refetch: refetchLeverage } = useLeverageQuery(productId, true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the record is new on every render.
  useEffect(() => form.getState().setMargin(margin), [form, margin?.value, margin?.asset]);

  function onPlaceOrderPress() {
    if (!isAuthenticated) navigation.navigate(MAIN_STACK.LOGIN);
    else if (!isLowBalance) onNextStep();
    else {
      // The message stands in the form, behind a confirmation that may have been opened with more money.
      form.getState().toggleShowOrderConfirmPopup(false);
      // The order may cost less than the form knows: at the price of now, or with a leverage raised on
      // another device.
      repriceAmount();
      void refetchLeverage();
    }
  }

  /** A second tap, with the confirmation on its way up, must not confirm what nobody has read. */
  function reviewOrder() {
    if (!form.getState().showOrderConfirmPopup) onPlaceOrderPress();
  }

  return (
    <>
      {isAuthenticated && isLowBalance && <LowBalancePrompt />}
      <Suspense>
        {isAuthenticated && isMarket && ensureValidNumber(size) > 0 && (
          <SlippageWarning side={side} size={size} type="trade" />
        )}
      </Suspense>
      <PlaceOrderButton
        contractType={contractType}
        isBuyMode={side === SIDE.BUY}
        isLoading={isPlacingOrder}
        margin={activeMarginMode === MARGIN_MODE.PORTFOLIO ? null : margin}
        onPlaceOrderPress={reviewOrder}
        productId={productId}
        showMarginValue={isMarket || placeOrderType === PLACE_ORDER_TYPE.LIMIT}
        underlyingAssetSymbol={underlyingAssetSymbol}
      />
      {isConfirming && (
        <ConfirmPlaceOrder isPlacingOrder={isPlacingOrder} onConfirmOrder={onPlaceOrderPress} />
      )}
    </>
  );
}
