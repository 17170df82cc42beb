import { isSpot } from '@/calculations/products/instruments';
import { ORDER_TYPE } from '@/config/constants/trading';
import { useLeverageQuery } from '@/data/api/account/useLeverageQuery';
import { useSelectedProductBalance } from '@/data/api/balances/useSelectedProductBalance';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { getSpotPriceByContractCurrency } from '@/data/socket/account/priceGetters';
import { useSpotPriceStore } from '@/data/socket/spot-price/spotPriceStore';
import { usePlaceOrderContext, usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import { getMaxOrderSize } from './maxOrderSize';

/**
 * Calculates the largest order that the user can place, in contracts. It is asked for when a size is
 * entered, so that moving prices and positions draw nothing.
 */
export function useCalculateMaxQuantity(productId: number): () => number {
  const form = usePlaceOrderStore();
  const side = usePlaceOrderContext((state) => state.side);
  const product = useProductsSelector().getProductById(productId);
  const { productBalance } = useSelectedProductBalance(productId, side);
  const { data } = useLeverageQuery(productId, !product || isSpot(product.contract_type));

  return () => {
    const { limit_price, order_type } = form.getState();
    return getMaxOrderSize(product, {
      balance: productBalance,
      leverage: data?.result?.leverage,
      // A market order keeps the price that was typed before, out of sight.
      limitPrice: order_type === ORDER_TYPE.MARKET ? undefined : limit_price,
      position: positionOf(productId),
      side,
      spotPrice: getSpotPriceByContractCurrency(
        useSpotPriceStore.getState().spotPrice,
        product?.contract_unit_currency,
      ),
    });
  };
}

const positionOf = (productId: number) =>
  usePrivateChannelsStore
    .getState()
    .positions.filter((position) => position.product_id === productId)
    .reduce((sum, { size }) => sum + size, 0);
