/*
 * Combines the typed trail amount with the live mark price into one translated sentence that gives
 * the offset and the price at which the stop would trigger now.
 */
import { useTranslation } from 'react-i18next';
import { cropAfterDecimals } from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import { isSpot } from '@/calculations/products/instruments';
import { SIDE, type Side } from '@/config/constants/trading';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { LegacyText } from '@/design-system/text/LegacyText';

interface TrailStopTriggerMessageProps {
  productId: number;
  side: Side;
  trailAmount: string;
}

/** How far a trailing stop keeps from the price, and where it would trigger now. */
export function TrailStopTriggerMessage({
  productId,
  side,
  trailAmount,
}: TrailStopTriggerMessageProps) {
  const { t } = useTranslation();
  const contractType = useTradeStore((state) => state.contractType);
  const markPrice = useMarkPrice(productId, (prices) => numberOf(prices?.mark_price));
  const isSell = side === SIDE.SELL;
  // The sign comes from the side, whatever was typed: a trail of 5 becomes -5 for a sell, so a
  // mark price of 100 shows 95.
  const distance = Math.abs(Number(trailAmount)) * (isSell ? -1 : 1);
  // Spot leaves the mark price out, so the amount is the bare distance; Math.abs then turns the -5
  // of a sell back into 5.
  return (
    <LegacyText variant="b3Regular" testID="trail-stop-trigger-message">
      {t('trade:triggerMessages.trailing', {
        sign: isSell ? '-' : '',
        trailAmount,
        amount: cropAfterDecimals(Math.abs((isSpot(contractType) ? 0 : markPrice) + distance)),
      })}
    </LegacyText>
  );
}
