/*
 * Builds the confirmation rows and the price band hint for a limit order on a contract. It works
 * out only what depends on the limit price, which is the price itself, its text and the fee.
 * useContractOrderSummary turns these into the rows.
 */
import { useTranslation } from 'react-i18next';
import { afterDecimalLengthExponential, cropAfterDecimals } from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import { SIDE } from '@/config/constants/trading';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import type { ConfirmationInfo } from './confirmationInfo';
import { useContractOrderSummary } from './useContractOrderSummary';
import { useEstimatedTradingFee } from './useEstimatedTradingFee';
import { useTradedContract } from './useTradedContract';

export function useConfirmationInfoLimitOrder(order: OrderPayload): ConfirmationInfo {
  const { t } = useTranslation();
  const { productId, settling, tickSize } = useTradedContract();
  const markPrice = useMarkPrice(productId, (prices) => numberOf(prices?.mark_price));
  const fee = useEstimatedTradingFee(order);

  const price = numberOf(order.limit_price);
  // The larger count of decimals wins, so a fine tick is not cut off: precision 2 with a tick size
  // of 0.0005 keeps 4.
  const decimals = Math.max(settling.precision, afterDecimalLengthExponential(tickSize));
  // A limit price of 0 falls back to the mark price for the order's value only; the assumed fill
  // price stays 0.
  const confirmationSummary = useContractOrderSummary(order, {
    price,
    valuePrice: price || markPrice,
    label: t('trade:limitPrice'),
    priceText: cropAfterDecimals(price, decimals),
    fee,
  });
  const hint = order.side === SIDE.BUY ? 'priceBandHintBuy' : 'priceBandHintSell';
  return { confirmationSummary, priceBandHint: t(`trade:infoCard.${hint}`) };
}
