import type { Numeric } from '@/calculations/numeric';
import type { Product, SpotIndex } from '@/calculations/records';
import { useProductsRedactedQuery } from '../products/useProductsRedactedQuery';
import { useProductsSelector } from '../products/useProductsSelector';
import { useTickerSpotPriceBySymbolFn } from '../tickers/tickerSelectors';
import { useSpotIndicesQuery } from './useSpotIndicesQuery';

type SpotPrice = Numeric | null | undefined;

const NO_INDICES: readonly SpotIndex[] = [];

/** Spot indices, priced by the tickers of their products and not by the live index channel. */
export function useSpotIndexSelectors() {
  const { data, isLoading } = useSpotIndicesQuery();
  const { getProductBySpotIndexId } = useProductsSelector();
  const getSpotPriceOfProduct = useTickerSpotPriceBySymbolFn();
  // Draws again once the catalogue arrives or changes.
  useProductsRedactedQuery({ enabled: false });

  const indices = data?.result ?? NO_INDICES;
  const spotPrices = createSpotPriceMap(indices, getProductBySpotIndexId, getSpotPriceOfProduct);

  return {
    getSpotPriceBySpotSymbol: (symbol: string) => spotPrices.get(symbol),
    getSpotSymbolById: (id: number | undefined) => indices.find((index) => index.id === id)?.symbol,
    isLoading,
  };
}

function createSpotPriceMap(
  indices: readonly SpotIndex[],
  getProductBySpotIndexId: (id: number) => Product | undefined,
  getSpotPriceOfProduct: (symbol: string) => SpotPrice,
): ReadonlyMap<string, Numeric> {
  const prices = new Map<string, Numeric>();
  for (const { id, symbol } of indices) {
    const product = getProductBySpotIndexId(id);
    const price = product && getSpotPriceOfProduct(product.symbol);
    if (price) prices.set(symbol, price);
  }
  return prices;
}
