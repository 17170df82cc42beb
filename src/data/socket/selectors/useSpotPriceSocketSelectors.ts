import { useSpotPriceStore } from '../spot-price/spotPriceStore';

/** For screens that need many prices: every write of a spot price draws the caller again. */
export function useSpotPriceSocketSelectors() {
  const spotPriceMap = useSpotPriceStore((state) => state.spotPrice);
  return {
    spotPriceMap,
    getSpotPriceFromSocketBySymbol: (symbol: string): string | undefined => spotPriceMap[symbol],
  };
}
