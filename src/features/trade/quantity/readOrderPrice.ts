import { numberOf } from '@/calculations/numeric';
import { isOptions, isSpot } from '@/calculations/products/instruments';
import { ORDER_TYPE, SIDE } from '@/config/constants/trading';
import { isNaNum } from '@/config/values/valueTests';
import { getSpotPriceByContractCurrency } from '@/data/socket/account/priceGetters';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { useSpotPriceStore } from '@/data/socket/spot-price/spotPriceStore';
import type { PlaceOrderFields } from '../form-store/placeOrderStore';
import type { ProductCurrencies } from './quantityUnits';

/** The price at which an amount of one currency counts in the other; 0 while there is none. */
export function readOrderPrice(
  productId: number,
  { contractType, contractUnitCurrency }: ProductCurrencies,
  { limit_price, order_type, side }: PlaceOrderFields,
): number {
  if (isOptions(contractType)) {
    const { spotPrice } = useSpotPriceStore.getState();
    return numberOf(getSpotPriceByContractCurrency(spotPrice, contractUnitCurrency));
  }
  // A market order keeps the price that was typed before, out of sight. It would buy more or less than
  // what is asked for now.
  if (!isNaNum(limit_price) && order_type !== ORDER_TYPE.MARKET) return Number(limit_price);
  const prices = useMarkPriceStore.getState().getMarkPriceObjectById(productId);
  // Spot is paid in full: at the mark price, all the money in a wallet would ask for more than it can pay.
  const offer = side === SIDE.BUY ? prices?.best_ask : prices?.best_bid;
  return (isSpot(contractType) && numberOf(offer)) || numberOf(prices?.mark_price);
}
