import { useLayoutEffect } from 'react';
import { ContractType } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { useTradeRouteParams } from './useTradeRouteParams';

const NO_PRODUCT = {
  contract_type: ContractType.PERPETUAL_FUTURES,
  contract_unit_currency: VANILLA_SETTLING_ASSET,
  id: 0,
  symbol: '',
};

/**
 * Selects the contract that the route names, else the default one, and returns its id. Every piece of
 * the screen reads the contract from the trade store, so it stands there before the first frame.
 */
export function useSelectedContract() {
  const params = useTradeRouteParams();
  const product = useProductsSelector().defaultProduct ?? NO_PRODUCT;
  const { contract_type, contract_unit_currency, id, symbol } = product;
  useLayoutEffect(() => {
    const { contractCurrency, contractType, productId } = params;
    useTradeStore.getState().setInitialDetails(
      productId
        ? { contractCurrency, contractType, productId, symbol: params.symbol }
        : {
            contractCurrency: contract_unit_currency,
            contractType: contract_type ?? ContractType.PERPETUAL_FUTURES,
            productId: id,
            symbol,
          },
    );
  }, [params, contract_type, contract_unit_currency, id, symbol]);
  return params.productId ?? id;
}
