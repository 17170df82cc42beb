import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import {
  ApiProviders,
  logIn,
  noConnection,
  refusal,
  scriptedServer,
} from '@/data/api/testing/scriptedServer';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useSocketAuthStore } from '@/data/socket/authentication/socketAuthStore';
import { toastCards } from '@/design-system/toasts/useToast';
import { PlaceOrderProvider } from '../form-store/PlaceOrderContext';
import { useSendOrder } from './useSendOrder';

const SALE = {
  order_type: 'market_order',
  product_id: 27,
  reduce_only: 'false',
  side: 'sell',
  size: 50,
} as const;
const HELD = { product_id: 27, product_symbol: 'BTCUSD', size: 50 };

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApiProviders>
    <PlaceOrderProvider>{children}</PlaceOrderProvider>
  </ApiProviders>
);

afterEach(toastCards.dismiss);

it.each([
  ['an order that was taken', {}, false, true],
  ['an order without an answer', noConnection(), false, true],
  ['an order that failed at the exchange', refusal('internal_server_error', 500), false, true],
  ['a refused order', refusal('market_disrupted'), false, false],
  ['an order that the live feed tells of', {}, true, false],
])('reads the account after %s: %#', async (_name, answer, isFeedLive, isRead) => {
  const server = scriptedServer({
    'GET /v2/positions/margined': { result: [] },
    'POST /v2/orders': answer,
  });
  logIn();
  usePrivateChannelsStore.setState({ positions: [HELD] });
  const { resetSocketAuth, setIsSocketAuthenticated } = useSocketAuthStore.getState();
  if (isFeedLive) setIsSocketAuthenticated();
  else resetSocketAuth();

  const { result } = renderHook(() => useSendOrder(27), { wrapper });
  await act(() => result.current.sendOrder(SALE));
  if (isRead) {
    await waitFor(() => expect(usePrivateChannelsStore.getState().positions).toEqual([]));
  }
  expect(server.requestsTo('GET /v2/positions/margined')).toHaveLength(isRead ? 1 : 0);
  expect(server.requestsTo('GET /v2/wallet/balances')).toHaveLength(isRead ? 1 : 0);
});
