import { useDidUpdateEffect } from '@/calculations/hooks/useDidUpdateEffect';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { SIDE, type Side } from '@/config/constants/trading';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { presentLogin } from '@/data/api/session/presentLogin';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { usePlaceOrderStore } from './form-store/PlaceOrderContext';

/** Empties the form for another contract, and turns it to the side that the user chooses. */
export function useFormUpkeep() {
  const form = usePlaceOrderStore();
  const trackBuy = useTrackMixPanelEvent(MixPanelEventNames.BUY_BUTTON_CLICKED);
  const trackSell = useTrackMixPanelEvent(MixPanelEventNames.SELL_BUTTON_CLICKED);

  const symbol = useTradeStore((trade) => trade.symbol);
  useDidUpdateEffect(() => afterDrawing(() => form.getState().resetState()), [symbol]);

  // The next user must not confirm what the last one has put together.
  const login = presentLogin();
  useDidUpdateEffect(() => form.getState().toggleShowOrderConfirmPopup(false), [login]);

  function chooseSide(side: Side) {
    afterDrawing(() => {
      if (form.getState().side !== side) form.getState().toggleBuySide();
    });
    (side === SIDE.BUY ? trackBuy : trackSell)();
  }

  return { chooseSide };
}

/** The control shows a press before the form, which takes longer, follows it. */
function afterDrawing(task: () => void) {
  setTimeout(task, 0);
}
