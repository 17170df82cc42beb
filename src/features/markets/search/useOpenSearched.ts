import { Keyboard } from 'react-native';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { isFutures, isOptions, isSpot } from '@/calculations/products/instruments';
import { getProductUrlByContractType } from '@/calculations/products/productUrl';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

export interface SearchEnd {
  saveLastSearch: (symbol: string) => void;
  /** Closes the search. */
  onCancel: () => void;
}

/** Opens a found contract in the web application, in place of the search. */
export function useOpenSearched({ saveLastSearch, onCancel }: SearchEnd) {
  const { isAuthenticated } = useAuthToken();
  const { customNavigate } = useCustomNavigation();
  const track = useTrackMixPanelEvent(MixPanelEventNames.SEARCH_RESULT_CLICKED);

  return useLatestCallback(
    (
      productId: number | undefined,
      symbol: string,
      contractType: string | undefined,
      isRecent = false,
    ) => {
      if (isAuthenticated && !isRecent) saveLastSearch(symbol);
      track({ contract_name: symbol, product_id: productId });
      Keyboard.dismiss();

      const currency = productsSelector.getContractCurrencyById(productId);
      if (!contractType || !currency || !hasTradePage(contractType)) return;
      const route = getProductUrlByContractType(contractType, currency, symbol);
      onCancel();
      // The screen below sends the page away when it comes to the front.
      setTimeout(() => customNavigate({ route }), 0);
    },
  );
}

const hasTradePage = (type: string) => isFutures(type) || isOptions(type) || isSpot(type);
