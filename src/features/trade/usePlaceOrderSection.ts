import { useEffect } from 'react';
import { useDidUpdateEffect } from '@/calculations/hooks/useDidUpdateEffect';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { SIDE, type Side } from '@/config/constants/trading';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { presentLogin } from '@/data/api/session/presentLogin';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { usePlaceOrderStore } from './form-store/PlaceOrderContext';
import { useMarginComparison } from './margin/useMarginComparison';
import { usePlaceOrder } from './submission/usePlaceOrder';

/** What the presses of the section do, and what it keeps in step with the form. */
export function usePlaceOrderSection(productId: number) {
  const form = usePlaceOrderStore();
  const navigation = useAppNavigation();
  const { isAuthenticated } = useAuthToken();
  const symbol = useTradeStore((trade) => trade.symbol);
  const { isLowBalance, margin, productBalance } = useMarginComparison(productId);
  const { errors, handlePlaceOrder, handleResetError, isLoading } = usePlaceOrder(productId);
  const trackBuy = useTrackMixPanelEvent(MixPanelEventNames.BUY_BUTTON_CLICKED);
  const trackSell = useTrackMixPanelEvent(MixPanelEventNames.SELL_BUTTON_CLICKED);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the record is new on every render.
  useEffect(() => form.getState().setMargin(margin), [form, margin?.rawValue, margin?.asset]);

  useDidUpdateEffect(() => {
    afterDrawing(() => form.getState().resetState());
  }, [symbol]);

  // The next user must not confirm what the last one has put together.
  const login = presentLogin();
  useDidUpdateEffect(() => form.getState().toggleShowOrderConfirmPopup(false), [login]);

  function handleBuySellToggle(side: Side) {
    afterDrawing(() => {
      if (form.getState().side !== side) form.getState().toggleBuySide();
    });
    (side === SIDE.BUY ? trackBuy : trackSell)();
  }

  /** The first press opens the confirmation, the one there sends the order. */
  function onPlaceOrderPress() {
    if (!isAuthenticated) return navigation.navigate(MAIN_STACK.LOGIN);
    if (!isLowBalance) handlePlaceOrder();
  }

  /** A second tap, with the confirmation on its way up, must not confirm what nobody has read. */
  function reviewOrder() {
    if (!form.getState().showOrderConfirmPopup) onPlaceOrderPress();
  }

  return {
    errors,
    handleBuySellToggle,
    handleResetError,
    isLowBalance,
    isPlacingOrder: isLoading,
    margin,
    onPlaceOrderPress,
    productBalance,
    reviewOrder,
  };
}

/** The control shows a press before the form, which takes longer, follows it. */
const afterDrawing = (task: () => void) => setTimeout(task, 0);
