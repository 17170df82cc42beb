import { useMemo } from 'react';
import { isCallOrPutOption } from '@/calculations/products/instruments';
import type { Side } from '@/config/constants/trading';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { getReversedSideOrderBook } from '@/data/socket/account/orderBookSides';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { usePublicMarketStore } from '../publicMarketStore';
import { getOrderBookSide } from './getOrderBookSide';

/** The levels that an order of this side fills against, best price first. */
export function useBookToFill(side: Side) {
  const productId = useTradeStore((state) => state.productId);
  const contractType = useTradeStore((state) => state.contractType);
  const { buyLevels, sellLevels } = usePublicMarketStore();

  return useMemo(() => {
    const hideDepth = isCallOrPutOption(contractType);
    // Not the price steps that the user chose for the display: they would shift the price.
    const tickSize = productsSelector.getTickSize(productId);
    const options = { side, hideDepth, tickSize, depth: tickSize };
    const levels = getReversedSideOrderBook(sellLevels, buyLevels, options);
    return getOrderBookSide(levels, hideDepth, side) ?? [];
  }, [buyLevels, sellLevels, productId, contractType, side]);
}
