import { spotSymbolCreator } from '@/calculations/products/productSymbols';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useSpotPriceSocketSelectors } from './useSpotPriceSocketSelectors';

/** Looks up the live price of an asset in the settling currency; absent until it has arrived. */
export function useSpotPriceFromSocketBySymbol() {
  const { getSpotPriceFromSocketBySymbol } = useSpotPriceSocketSelectors();
  return (assetSymbol: string) =>
    getSpotPriceFromSocketBySymbol(spotSymbolCreator(assetSymbol, VANILLA_SETTLING_ASSET));
}
