/*
 * Joins the store's positions with their products for a component, which renders again when the
 * list changes; positionsCount is taken before any product is looked up.
 */
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { getOpenPositionsWithProductData } from './accountLists';
import { usePrivateChannelsStore } from './positionsAndOrdersStore';

export function usePositionsWithProductData() {
  const positions = usePrivateChannelsStore((state) => state.positions);
  const { getProductById } = useProductsSelector();
  return {
    positionsCount: positions.length,
    positionsWithProductData: getOpenPositionsWithProductData(positions, getProductById),
  };
}
