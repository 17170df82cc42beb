import type { Numeric } from '@/calculations/numeric';
import type { SpotIndex } from '@/calculations/records';
import { useProductsRedactedQuery } from '../products/useProductsRedactedQuery';
import { useProductsSelector } from '../products/useProductsSelector';
import { useTickerSpotPriceBySymbolFn } from '../tickers/tickerSelectors';
import { useSpotIndicesQuery } from './useSpotIndicesQuery';

const NO_INDICES: readonly SpotIndex[] = [];

/** Spot indices, priced by the tickers of their products and not by the live index channel. */
export function useSpotIndexSelectors() {
  const { data, isLoading } = useSpotIndicesQuery();
  const { getProductBySpotIndexId, futuresProducts } = useProductsSelector();
  const getSpotPriceOfProduct = useTickerSpotPriceBySymbolFn();
  // Draws again once the catalogue arrives or changes.
  useProductsRedactedQuery({ enabled: false });

  const indices = data?.result ?? NO_INDICES;

  function priceOf(indexId: number): Numeric | undefined {
    const product = getProductBySpotIndexId(indexId);
    const price = product && getSpotPriceOfProduct(product.symbol);
    if (price) return price;
    // A contract that was listed a moment ago has no ticker yet.
    const future = futuresProducts.find(({ spot_index_id }) => spot_index_id === indexId);
    return (future && getSpotPriceOfProduct(future.symbol)) || undefined;
  }

  return {
    getSpotPriceBySpotSymbol(symbol: string) {
      const index = indices.find((known) => known.symbol === symbol);
      return index && priceOf(index.id);
    },
    getSpotSymbolById: (id: number | undefined) => indices.find((index) => index.id === id)?.symbol,
    isLoading,
  };
}
