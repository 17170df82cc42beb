/*
 * Tells what a spot order gives, what it gets and how much of the given coin is available. A price
 * turns the size into an amount of the quoting asset, the side decides which of the two amounts is
 * given, and the given coin picks the balance. There is no margin, leverage or position here, so
 * the shared contract summary is not used.
 */
import { useTranslation } from 'react-i18next';
import { decimalMultiplication, toFixed } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { calculateSpotImpactPrice } from '@/calculations/orders/spotImpactPrice';
import { ORDER_TYPE, SIDE } from '@/config/constants/trading';
import { useBalancesSelectors } from '@/data/api/balances/useBalancesSelectors';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import type { ConfirmationInfo } from './confirmationInfo';
import { useBookToFill } from './useBookToFill';
import { useTradedContract } from './useTradedContract';

/** What changes hands. A spot order's size is always an amount of the underlying asset. */
export function useConfirmationInfoSpot(order: OrderPayload): ConfirmationInfo {
  const { t } = useTranslation();
  const { productId, quoting, underlying } = useTradedContract();
  const markPrice = useMarkPrice(productId, (prices) => numberOf(prices?.mark_price));
  // Read for limit orders too, because a hook has to run on each render; only the market branch
  // below uses it.
  const orderBook = useBookToFill(order.side);
  // Spot orders are paid from the coins' own wallets, which the short list leaves out.
  const { getAvailableBalanceBySymbol } = useBalancesSelectors({ vanillaSettlingAsset: 'USDT' });

  // A market order takes the impact price from the book, or the mark price when the book yields
  // none. Other orders count at their own limit price.
  const price =
    order.order_type === ORDER_TYPE.MARKET
      ? calculateSpotImpactPrice(false, orderBook, order.size) || markPrice
      : numberOf(order.limit_price);
  const coins = { ...underlying, amount: numberOf(order.size) };
  const money = { ...quoting, amount: decimalMultiplication(price, order.size) };
  // Buying 0.5 at a price of 60000 gets 0.5 of the underlying and gives 30000 of the quoting
  // asset; selling swaps the two.
  const [got, given] = order.side === SIDE.BUY ? [coins, money] : [money, coins];
  const balance = numberOf(getAvailableBalanceBySymbol(given.symbol));

  return {
    confirmationSummary: [
      {
        id: 'youWillGet',
        label: `${got.symbol} ${t('trade:youWillGet')}`,
        value: amountText(got.amount, got),
      },
      {
        id: 'youWillGive',
        label: `${given.symbol} ${t('trade:youWillGive')}`,
        value: amountText(given.amount, given),
      },
      {
        id: 'availableBalance',
        label: t('trade:availableBalance'),
        value: `${amountText(balance, given)} ${given.symbol}`,
      },
    ],
    priceBandHint: '',
  };
}

/**
 * The precision comes from the coin that the amount belongs to, so the two sides of one order can
 * show different decimals.
 */
const amountText = (amount: Numeric, { precision }: { precision: number }) =>
  toFixed(amount, precision);
