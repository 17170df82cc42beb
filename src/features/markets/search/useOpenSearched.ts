import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { isFutures, isOptions, isSpot } from '@/calculations/products/instruments';
import { getProductUrlByContractType } from '@/calculations/products/productUrl';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

interface OpenSearch {
  /** What is typed. */
  query: string;
  saveLastSearch: (symbol: string) => void;
  /** Closes the search. */
  onCancel: () => void;
}

export type OpenSearched = (symbol: string, productId?: number, isRecent?: boolean) => unknown;

/** Opens a found contract in the web application, in place of the search. */
export function useOpenSearched({ query, saveLastSearch, onCancel }: OpenSearch): OpenSearched {
  const { isAuthenticated } = useAuthToken();
  const { customNavigate } = useCustomNavigation();
  const { isFocused } = useAppNavigation();
  const { refetch: fetchCatalogue } = useProductsRedactedQuery({ enabled: false });
  const track = useTrackMixPanelEvent(MixPanelEventNames.SEARCH_RESULT_CLICKED);

  /** The last press, unless the user has typed since. */
  const wanted = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each letter counts
  useEffect(() => {
    wanted.current = undefined;
  }, [query]);

  /** The catalogue may still be on its way, or older than the contract. */
  async function findInNewCatalogue(symbol: string) {
    await fetchCatalogue({ cancelRefetch: false });
    return wanted.current === symbol && isFocused() ? productNamed(symbol) : undefined;
  }

  return useLatestCallback(async (symbol, productId, isRecent = false) => {
    if (isAuthenticated && !isRecent) saveLastSearch(symbol);
    track({ contract_name: symbol, product_id: productId });
    Keyboard.dismiss();

    wanted.current = symbol;
    const product = productNamed(symbol) ?? (await findInNewCatalogue(symbol));
    const { contract_type: contractType, contract_unit_currency: currency } = product ?? {};
    if (!contractType || !currency || !hasTradePage(contractType)) return;
    const route = getProductUrlByContractType(contractType, currency, symbol);
    onCancel();
    // The screen below sends the page away when it comes to the front.
    setTimeout(() => customNavigate({ route }), 0);
  });
}

const productNamed = (symbol: string) =>
  productsSelector.getProductById(productsSelector.getProductIdBySymbol(symbol));

const hasTradePage = (type: string) => isFutures(type) || isOptions(type) || isSpot(type);
