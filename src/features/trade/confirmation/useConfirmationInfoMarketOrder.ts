/*
 * Builds the confirmation rows and the price band hint for a market order on a contract. Such an
 * order is confirmed without a price of its own, so one is estimated from the order book and the
 * mark price. useContractOrderSummary gets that estimate as the assumed fill, while the order's
 * value is taken at the mark price.
 */
import { useTranslation } from 'react-i18next';
import {
  addZeroesUntilCorrectPrecision,
  afterDecimalLengthExponential,
} from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import { calculateEstimatedMarketPrice } from '@/calculations/orders/orderEstimates';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import type { ConfirmationInfo } from './confirmationInfo';
import { useBookToFill } from './useBookToFill';
import { useContractOrderSummary } from './useContractOrderSummary';
import { useEstimatedTradingFee } from './useEstimatedTradingFee';
import { useTradedContract } from './useTradedContract';

export function useConfirmationInfoMarketOrder(order: OrderPayload): ConfirmationInfo {
  const { t } = useTranslation();
  const { notionalType, productId, tickSize } = useTradedContract();
  const markPrice = useMarkPrice(productId, (prices) => numberOf(prices?.mark_price));
  const orderBook = useBookToFill(order.side);
  const { value } = useEstimatedTradingFee(order);

  // An estimate of 0 counts as none: the row then shows a dash, and the position is still
  // estimated with a price of 0.
  const price = numberOf(
    calculateEstimatedMarketPrice({
      orderBook,
      markPrice,
      notionalType,
      orderSize: order.size,
      tickSize,
    }),
  );
  const confirmationSummary = useContractOrderSummary(order, {
    price,
    valuePrice: markPrice,
    label: t('trade:estExecPrice'),
    priceText: price
      ? addZeroesUntilCorrectPrecision(price, afterDecimalLengthExponential(tickSize))
      : '-',
    fee: { value },
  });
  return { confirmationSummary, priceBandHint: t('trade:infoCard.priceConfirmationBandHint') };
}
