/*
 * Follows the account card through a login, a broken feed and a change of user. The REST answers
 * come from `scriptedServer`, while login state of the socket, mark price and positions are
 * written straight into their stores. The steps build on one another, so their order matters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { useBalancesQuery } from '@/data/api/balances/useBalancesQuery';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { ApiProviders, logIn, refusal, scriptedServer } from '@/data/api/testing/scriptedServer';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useSocketAuthStore } from '@/data/socket/authentication/socketAuthStore';
import { useMarkPriceStore } from '@/data/socket/mark-price/markPriceStore';
import { WebViewProvider } from '@/shell/bridge/mainWebView';
import { HomeHeroSection } from './HomeHeroSection';

const USD = { id: 1, symbol: 'USD' };
/**
 * With a `contract_value` of 0.001, a size of 1 and an entry at 100000, the mark price of 110000
 * gives 0.001 * 10000 = 10, the `$10.00` expected below.
 */
const bitcoin = {
  id: 27,
  symbol: 'BTCUSD',
  contract_type: 'perpetual_futures',
  notional_type: 'vanilla',
  contract_value: '0.001',
  tick_size: '0.5',
  settling_asset_id: USD.id,
};
// 10 up at the price of the feed, 7 by the server's last word.
const position = {
  product_id: 27,
  product_symbol: 'BTCUSD',
  size: 1,
  entry_price: '100000',
  unrealized_pnl: '7',
};

/**
 * Asks for products and balances itself, since the section is rendered without the rest of the
 * home screen.
 */
function Home() {
  useProductsRedactedQuery();
  useBalancesQuery({ enabled: true });
  return <HomeHeroSection />;
}

it('keeps the account on show while the feed is interrupted, but not for the next user', async () => {
  const server = scriptedServer({
    'GET /v2/profile': { result: { id: 4711, is_kyc_done: true, deposit_info: [{}] } },
    'GET /v2/assets': { result: [USD] },
    'GET /v2/products/redacted': { result: [bitcoin] },
    'GET /v2/wallet/balances': { result: [{ asset_id: 1, asset_symbol: 'USD', balance: '1' }] },
  });
  logIn({ id: 4711 });
  render(
    <ApiProviders>
      <WebViewProvider>
        <NavigationContainer>
          <Home />
        </NavigationContainer>
      </WebViewProvider>
    </ApiProviders>,
  );
  expect(screen.getByTestId('account-placeholder')).toBeTruthy();

  const { setPositions, setIsPositionSnapshotReceived } = usePrivateChannelsStore.getState();
  act(() => {
    useSocketAuthStore.getState().setIsSocketAuthenticated();
    useMarkPriceStore.getState().setMarkPrice({
      product_id: 27,
      mark_price: 110_000,
      best_ask: undefined,
      best_bid: undefined,
    });
    setPositions({ action: 'snapshot', result: [position] });
  });
  await waitFor(() => expect(screen.getByText('$10.00')).toBeTruthy());
  // Nobody has told of orders yet.
  expect(screen.getByText('1 / -')).toBeTruthy();

  // Without a snapshot `isComplete` turns false, so only the user remembered in `shown` keeps the
  // card up.
  act(() => {
    useSocketAuthStore.getState().resetSocketAuth();
    setIsPositionSnapshotReceived(false);
  });
  expect(screen.getByText('$10.00')).toBeTruthy();

  // The refused balances and the snapshot flag, still down, keep the account of 4712 incomplete,
  // while `shown` holds 4711. The placeholder has to come back.
  server.answer('GET /v2/wallet/balances', refusal('unavailable'));
  logIn({ id: 4712 });
  await waitFor(() => expect(screen.getByTestId('account-placeholder')).toBeTruthy());
});
