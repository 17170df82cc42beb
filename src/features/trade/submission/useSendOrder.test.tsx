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
  ['reads the account after an order that was taken', {}, false, true],
  ['reads the account after an order without an answer', noConnection(), false, true],
  [
    'reads the account after an order over which the exchange failed',
    refusal('internal_server_error', 500),
    false,
    true,
  ],
  ['reads nothing after a refused order', refusal('market_disrupted'), false, false],
  ['leaves the news to a live feed at first', {}, true, false],
])('%s', async (_name, answer, isFeedLive, isRead) => {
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

it('reads the account when a live feed says nothing about an order', async () => {
  const server = scriptedServer({
    'GET /v2/positions/margined': { result: [] },
    'POST /v2/orders': {},
  });
  logIn();
  usePrivateChannelsStore.setState({ positions: [HELD] });
  useSocketAuthStore.getState().setIsSocketAuthenticated();
  const { result } = renderHook(() => useSendOrder(27), { wrapper });
  await act(() => result.current.sendOrder(SALE));
  expect(server.requestsTo('GET /v2/positions/margined')).toHaveLength(0);
  await waitFor(() => expect(usePrivateChannelsStore.getState().positions).toEqual([]), {
    timeout: 10_000,
  });
});
