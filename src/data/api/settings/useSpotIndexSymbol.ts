import { useProductsSelector } from '../products/useProductsSelector';
import { useSpotIndicesQuery } from './useSpotIndicesQuery';

/** The index that a product follows; absent until the list of indices is there. */
export function useSpotIndexSymbol(productId: number): string | undefined {
  const indexId = useProductsSelector().getSpotIndexId(productId);
  return useSpotIndicesQuery().data?.result?.find(({ id }) => id === indexId)?.symbol;
}
