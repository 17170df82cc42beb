import { NavigationRouteContext } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { productsListed } from '@/data/api/products/productCatalogue';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { useSelectedContract } from './useSelectedContract';

const CALL = { productId: 212, contractType: 'call_options', symbol: 'C-BTC-96000-300126' };

const open = (params?: object) =>
  renderHook(useSelectedContract, {
    wrapper: ({ children }: PropsWithChildren) => (
      <NavigationRouteContext value={{ key: 'Trade', name: 'Trade', params }}>
        {children}
      </NavigationRouteContext>
    ),
  });

const selected = () => {
  const { contractCurrency, contractType, productId, symbol } = useTradeStore.getState();
  return { contractCurrency, contractType, productId, symbol };
};

it('works without a contract until the catalogue is there', () => {
  open();
  expect(selected()).toEqual({
    contractCurrency: 'USD',
    contractType: 'perpetual_futures',
    productId: 0,
    symbol: '',
  });
});

it.each([
  ['what the route names', CALL, { ...CALL, contractCurrency: undefined }],
  ['the default without a route', undefined, { productId: 27 }],
  ['the default for the id 0', { ...CALL, productId: 0 }, { productId: 27 }],
  ['the default for an id that is none', { ...CALL, productId: '1/../2' }, { productId: 27 }],
])('selects %s, and closes what lay over the contract before', (_name, params, expected) => {
  productsListed([
    { id: 27, symbol: 'BTCUSD', contract_type: 'perpetual_futures', contract_unit_currency: 'BTC' },
  ]);
  useTradeStore.getState().toggleTradeSelection();
  const { result } = open(params);
  expect(selected()).toMatchObject(expected);
  expect(result.current).toBe(expected.productId);
  expect(useTradeStore.getState().isShowTradeSelection).toBe(false);
});
