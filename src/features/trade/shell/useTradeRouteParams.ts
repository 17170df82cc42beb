import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';

/** What the routes "Trade" and "OptionsTrade" take. Without a product the default one is shown. */
export interface TradeRouteParams {
  productId?: number;
  contractType?: string;
  /** The contract's unit. */
  contractCurrency?: string;
  symbol?: string;
}

/** The parameters of the trade screen around the caller. Ids become parts of addresses, so only true ones count. */
export function useTradeRouteParams(): TradeRouteParams {
  const params = useRoute().params as TradeRouteParams | undefined;
  return useMemo(() => {
    const { productId, ...rest } = params ?? {};
    const isId = Number.isSafeInteger(productId) && Number(productId) > 0;
    return isId ? { ...rest, productId } : rest;
  }, [params]);
}
