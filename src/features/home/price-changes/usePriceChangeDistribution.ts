import { useEffect, useState } from 'react';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useAssetsQuery } from '@/data/api/balances/useAssetsQuery';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { useTickerStore } from '@/data/api/tickers/tickerStore';
import { type MarketBreadth, marketBreadth } from './marketBreadth';

/** Prices come many times a second, and a coin seldom changes sides. */
const COUNT_EVERY_MS = 1000;

/** How many coins rose, fell or stayed; absent until contracts and prices are known. */
export function usePriceChangeDistribution() {
  const products = useProductsRedactedQuery({ enabled: false });
  const assets = useAssetsQuery().data?.result;
  const [breadth, setBreadth] = useState<MarketBreadth>();
  const listed = products.data;

  useEffect(() => {
    let counted: string | undefined;
    function count() {
      const { tickerMessageBySymbol: tickers } = useTickerStore.getState();
      if (!listed?.futuresProducts.length || !assets || tickers.size === 0) return;
      const next = marketBreadth({
        products: listed.futuresProducts,
        settlingAssetId: assets.find(({ symbol }) => symbol === VANILLA_SETTLING_ASSET)?.id,
        tickerOf: (symbol) => tickers.get(symbol),
      });
      // Compared here: until it next draws, React keeps each call, and with it a whole map of prices.
      const result = JSON.stringify(next);
      if (result === counted) return;
      counted = result;
      setBreadth(next);
    }
    let timer: ReturnType<typeof setTimeout> | undefined;
    function countSoon() {
      timer ??= setTimeout(() => {
        timer = undefined;
        count();
      }, COUNT_EVERY_MS);
    }
    count();
    const unsubscribe = useTickerStore.subscribe(countSoon);
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [listed, assets]);

  return { breadth, hasFailed: products.isError };
}
