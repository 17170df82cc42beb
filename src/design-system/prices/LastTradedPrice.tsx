import { getLastTradeColor } from '@/calculations/order-book/recentTrades';
import { typedMemo } from '../rendering/typedMemo';
import { LegacyText } from '../text/LegacyText';

/** Holds the place of the last traded price. Live prices come from `LastTradedPriceFromSocket`. */
export const LastTradedPrice = typedMemo(function LastTradedPrice() {
  return (
    <LegacyText color={getLastTradeColor(0, 0, 'up')} variant="b2SemiBoldBold">
      0
    </LegacyText>
  );
});
