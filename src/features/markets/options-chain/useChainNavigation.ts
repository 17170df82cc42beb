/*
 * Gives the chain tables one function that turns a contract into a page address, navigates there
 * and reports the opening. It stays the same between renders as long as the navigation and
 * tracking functions do.
 */
import { useCallback } from 'react';
import { getProductUrlByContractType } from '@/calculations/products/productUrl';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { sendToPage } from '@/shell/bridge/mainWebView';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

/** Opens a contract in the web application, on request with its chart in front. */
export function useChainNavigation() {
  const { customNavigate } = useCustomNavigation();
  const trackOpened = useTrackMixPanelEvent(MixPanelEventNames.PRODUCT_ROW_CLICKED);

  return useCallback(
    (contractType: string, underlying?: string, symbol?: string, openChart = false) => {
      // A side without a contract has no symbol: nothing opens and nothing is tracked.
      if (!underlying || !symbol) return;
      const page = getProductUrlByContractType(contractType, underlying, symbol);
      customNavigate({ route: openChart ? `${page}?chart_orderbook_tab=chart` : page });
      // The web page gets a message of its own for the chart, sent after the navigation has been
      // asked for.
      if (openChart) sendToPage('NAVIGATE', { route: '/chart', type: 'NAVIGATE' });
      trackOpened({ product_name: symbol, product_type: contractType, source: 'markets' });
    },
    [customNavigate, trackOpened],
  );
}
