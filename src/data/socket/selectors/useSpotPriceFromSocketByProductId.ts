import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useSpotIndicesQuery } from '@/data/api/settings/useSpotIndicesQuery';
import { useSpotPriceSocketSelectors } from './useSpotPriceSocketSelectors';

/** Looks up the live price of a product's underlying; absent until it has arrived. */
export function useSpotPriceFromSocketByProductId() {
  const { getSpotIndexId } = useProductsSelector();
  const { data } = useSpotIndicesQuery();
  const { getSpotPriceFromSocketBySymbol } = useSpotPriceSocketSelectors();

  return (productId: number) => {
    const indexId = getSpotIndexId(productId);
    const index = data?.result?.find(({ id }) => id === indexId);
    return index && getSpotPriceFromSocketBySymbol(index.symbol);
  };
}
