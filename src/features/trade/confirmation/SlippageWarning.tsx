/*
 * Estimates the price at which a market order would fill from the order book and warns when
 * slippageCheck finds it too far from the mark price. Mark price, spot price and book are live, so
 * the warning follows the market. The same check serves the form and the confirmation; only the
 * drawing differs by type.
 */
import { useTranslation } from 'react-i18next';
import { roundByNumberValue } from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import { calculateEstimatedMarketPrice } from '@/calculations/orders/orderEstimates';
import { slippageCheck } from '@/calculations/orders/priceChecks';
import { spotSymbolCreator } from '@/calculations/products/productSymbols';
import type { Side } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import { useSpotPrice } from '@/data/socket/spot-price/spotPriceStore';
import { Card } from '@/design-system/cards/Card';
import { gutters } from '@/design-system/layout/gutters';
import { LegacyText } from '@/design-system/text/LegacyText';
import { DoubtfulOrderCard } from './DoubtfulOrderCard';
import { UnVerifiedIcon } from './UnVerifiedIcon';
import { useBookToFill } from './useBookToFill';
import { useTradedContract } from './useTradedContract';

interface SlippageWarningProps {
  /**
   * Also picks the side of the book that the order would fill against.
   */
  side: Side;
  /** In contracts. */
  size: string;
  /** Where it stands: a line under the form, or a card that asks once more. */
  type: 'trade' | 'confirm_order';
}

/** Tells that a market order would fill far from the mark price. Spot orders never do. */
export function SlippageWarning({ side, size, type }: SlippageWarningProps) {
  const { t } = useTranslation();
  const { contractType, contractCurrency, notionalType, productId, tickSize } = useTradedContract();
  const markPrice = useMarkPrice(productId, (prices) => numberOf(prices?.mark_price));
  // An unknown currency becomes an empty string, since the hook has to run on every render.
  const spotPrice = useSpotPrice(spotSymbolCreator(contractCurrency ?? '', VANILLA_SETTLING_ASSET));
  const book = useBookToFill(side);

  // Walks through the same book, size and mark price that the check below receives, so the
  // estimate and the verdict agree.
  const estimatedExecutionPrice = calculateEstimatedMarketPrice({
    orderBook: book,
    markPrice,
    notionalType,
    orderSize: size,
    tickSize,
  });
  const order = { estimatedExecutionPrice, markPrice, contractType, side, spotPrice, book, size };
  if (!slippageCheck(order)) return null;

  // The line under the form gives no figures; only the confirmation names the price and the
  // percentage.
  if (type === 'trade') {
    return (
      <Card backgroundColor="warnBackground" style={gutters.sm1Padding}>
        <Card.Content icon={<UnVerifiedIcon />} shrink>
          <LegacyText color="warning" variant="b3Regular">
            {t('trade:highSlippageMsg')}
          </LegacyText>
        </Card.Content>
      </Card>
    );
  }
  // A mark price of 0 gives 0 instead of a division by zero. The sign is kept: with a mark price
  // of 100, a fill at 103 is about 3 and a fill at 97 about -3.
  const slippage = markPrice && (numberOf(estimatedExecutionPrice) / markPrice - 1) * 100;
  return (
    <DoubtfulOrderCard testID="confirm-order-slippage-warning">
      <LegacyText variant="b3Regular">
        {t('trade:highSlippageMsgConfirmOrder', {
          execution_price: estimatedExecutionPrice,
          slippage_percentage: roundByNumberValue(slippage),
        })}
      </LegacyText>
    </DoubtfulOrderCard>
  );
}
