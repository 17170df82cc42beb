import { useEffect, useRef } from 'react';
import { useThrottleFn } from '@/calculations/hooks/useThrottleFn';
import type { Product } from '@/calculations/records';
import { log } from '@/config/reporting/log';
import { useOptionsExpiryInfoQuery } from '@/data/api/options-chain/useOptionsExpiryInfoQuery';
import { ports } from '@/data/api/ports';
import {
  useProductQueryUpdater,
  useProductsRedactedQuery,
} from '@/data/api/products/useProductsRedactedQuery';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import type { SocketMessage } from '../connection/socketFrames';
import { selectProduct, useTradeStore } from '../trade-screen/tradeStore';
import { useProductUpdatesSubscription } from './useProductUpdatesSubscription';

/** At noon a hundred contracts expire within seconds. */
const GATHER_MS = 5_000;

/** Keeps the catalogue of contracts up to date, and a live one selected. */
export function useProductUpdatesHandler(isAppFocused: boolean) {
  // Asking whether the products are there draws this unit again when they arrive.
  const { refetch: fetchProducts, isSuccess: isCatalogueKnown } = useProductsRedactedQuery();
  const { refetch: fetchExpiries } = useOptionsExpiryInfoQuery(false);
  const { run: refetchLists } = useThrottleFn(() => {
    void fetchProducts();
    void fetchExpiries();
  }, GATHER_MS);
  const updateProduct = useProductQueryUpdater();
  const catalogue = useProductsSelector();
  useFirstSelection(isCatalogueKnown ? catalogue.defaultProduct : undefined);

  function productExpired(expired: Partial<Product> | undefined) {
    const { productId, symbol } = useTradeStore.getState();
    const isSelected = productId !== undefined && productId === expired?.id;
    if (isSelected) {
      ports.toast.info({
        title: 'Product Expired',
        message: `${symbol} has expired. Resetting to default`,
      });
    }
    refetchLists();
    // The contract under an open order form stays, unless it is the one that expired.
    if (isSelected && catalogue.defaultProduct) selectProduct(catalogue.defaultProduct);
  }

  useProductUpdatesSubscription({
    enabled: isAppFocused,
    logs: false,
    logger: log.socket,
    updater(message: SocketMessage) {
      const product = message.product as Product | undefined;
      switch (message.event) {
        case 'add_product':
          refetchLists();
          break;
        case 'expire_product':
          productExpired(product);
          break;
        case 'start_auction':
        case 'finish_auction':
        case 'market_disruption':
          if (product) updateProduct(product);
          break;
      }
    },
  });
}

/** Selects the default contract once it is known, unless a screen has chosen one by then. */
function useFirstSelection(defaultProduct: Product | undefined) {
  const isDone = useRef(false);
  useEffect(() => {
    if (isDone.current || !defaultProduct) return;
    isDone.current = true;
    if (!useTradeStore.getState().productId) selectProduct(defaultProduct);
  }, [defaultProduct]);
}
