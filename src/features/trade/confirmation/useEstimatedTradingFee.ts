/*
 * Estimates the trading fee of an options order and formats it for the confirmation. A fee on the
 * notional is limited to a share of the premium, then reduced by a discount and by fee credit. If
 * a zero fee offer applies, its result is shown with the former fee struck out; otherwise a note
 * tells what the credit pays.
 */
import { useTranslation } from 'react-i18next';
import { addZeroesUntilCorrectPrecision, cropAfterDecimals } from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import { discountCalculator } from '@/calculations/orders/fees';
import { DEFAULT_PRECISION, ORDER_TYPE } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useBalancesSelectors } from '@/data/api/balances/useBalancesSelectors';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useTradePreferencesQuery } from '@/data/api/profile/useTradePreferencesQuery';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import { useSpotPriceFromSocketByProductId } from '@/data/socket/selectors/useSpotPriceFromSocketByProductId';
import { useZeroFeeOffer } from '../account-terms/useZeroFeeOffer';
import type { ConfirmationRow } from './confirmationInfo';
import { useTradedContract } from './useTradedContract';

/** Of the premium. */
const MOST_FEE = 0.1;
/** Of the fee. */
const MOST_PAID_BY_CREDIT = 0.25;

/** The fee of an options order, which is charged on the notional. */
export function useEstimatedTradingFee(
  order: OrderPayload,
): Pick<ConfirmationRow, 'value' | 'strikedValue' | 'bottomText'> {
  const { t } = useTranslation();
  const { contractValue, productId, settling } = useTradedContract();
  const product = useProductsSelector().getProductById(productId);
  const markPrice = useMarkPrice(productId, (prices) => numberOf(prices?.mark_price));
  const spotPrice = numberOf(useSpotPriceFromSocketByProductId()(productId));
  const discountFactor = useTradePreferencesQuery().data?.result?.vip_discount_factor;
  const credit = useBalancesSelectors().getTradingFeeCreditBySymbol(VANILLA_SETTLING_ASSET);
  const reducedByOffer = useZeroFeeOffer(product, order.side);

  const isMarketOrder = order.order_type === ORDER_TYPE.MARKET;
  // Only a post-only order is sure to be a maker. A plain limit order can fill at once, so it is
  // estimated at the taker rate.
  const isMaker = !isMarketOrder && order.post_only === 'true';
  const units = numberOf(contractValue) * Math.abs(numberOf(order.size));
  // With a contract value of 0.001 and size 100 there are 0.1 units. At a limit price of 500 the
  // premium is 50 and the fee at most 5. A market order has no limit price, so the mark price
  // stands in.
  const mostFee = MOST_FEE * units * (isMarketOrder ? markPrice : numberOf(order.limit_price));
  const rate = numberOf(isMaker ? product?.maker_commission_rate : product?.taker_commission_rate);
  // Charged on the spot price, not on the premium: 0.1 units at 60000 and a rate of 0.0003 cost
  // 1.8.
  const fullFee = rate * units * spotPrice;

  // The discount applies only to a fee below the limit; one that reaches it is set to the limit
  // without a discount.
  const feeBeforeCredit = fullFee < mostFee ? discountCalculator(discountFactor, fullFee) : mostFee;
  // Of a fee of 4, a credit of 10 pays 1 and leaves 3, while a credit of 0.4 leaves 3.6. The lower
  // bound of 0 keeps a negative fee or credit from adding to the fee.
  const paidByCredit = Math.max(0, Math.min(MOST_PAID_BY_CREDIT * feeBeforeCredit, credit));
  const fee = feeBeforeCredit - paidByCredit;

  const crop = (amount: number) => cropAfterDecimals(amount, settling.minPrecision);
  // The offer works on what is left after credit. A fee of 0 is not struck out, and this branch
  // returns no note on the credit.
  if (reducedByOffer) {
    return {
      value: `${crop(reducedByOffer(fee))} ${settling.symbol}`,
      strikedValue: fee === 0 ? undefined : `${crop(fee)} ${settling.symbol}`,
    };
  }
  const offsetValue = cropAfterDecimals(paidByCredit, DEFAULT_PRECISION);
  return {
    value: `${addZeroesUntilCorrectPrecision(crop(fee), settling.minPrecision)} ${settling.symbol}`,
    bottomText:
      paidByCredit > 0 ? t('trade:partialTradingFeeDeduction', { offsetValue }) : undefined,
  };
}
