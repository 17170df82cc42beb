import * as prices from '../account/priceGetters';
import { useMarkPriceStore } from '../mark-price/markPriceStore';

/** For screens that need many prices: every write of a mark price draws the caller again. */
export function useMarkPriceSocketSelectors() {
  const markPriceMap = useMarkPriceStore((state) => state.markPrice);
  return {
    markPriceMap,
    /** 0 while it is unknown. */
    getMarkPriceByProductId: (id: number) => prices.getMarkPriceByProductId(markPriceMap, id),
    getMarkPriceObjectFromSocketByProductId: (id: number) =>
      prices.getMarkPriceObjectFromSocketByProductId(markPriceMap, id),
  };
}
