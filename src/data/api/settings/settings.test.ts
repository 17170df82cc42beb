import { waitFor } from '@testing-library/react-native';
import { useProductsRedactedQuery } from '../products/useProductsRedactedQuery';
import {
  logIn,
  noConnection,
  refusal,
  renderWithApi,
  scriptedServer,
} from '../testing/scriptedServer';
import { useTickerQuery } from '../tickers/useTickerQuery';
import { useSettingsQuery } from './useSettingsQuery';
import { settingsDetails, useSettingsSelectors } from './useSettingsSelectors';
import { useSpotIndexSelectors } from './useSpotIndexSelectors';

const STATIC_COPY = 'GET /india-data/settings/prod.json';
const DURING_MAINTENANCE = {
  result: { app_status: 'maintenance', fiat_to_usd: { asset_to_fiat_value: '88.5' } },
};

const render = () =>
  renderWithApi(() => ({ ...useSettingsSelectors(), query: useSettingsQuery() })).result;

it.each([
  ['the exchange answers with a failure', refusal('internal_server_error', 500)],
  ['the exchange does not answer', noConnection()],
  ['something else answers in its place', () => new Response('<html>Please log in</html>')],
])('takes the settings from the static copy when %s', async (_name, answer) => {
  const server = scriptedServer({
    'GET /v2/settings': answer,
    [STATIC_COPY]: DURING_MAINTENANCE,
  });
  logIn();
  const result = render();
  await waitFor(() => expect(result.current.appStatus).toBe('maintenance'));
  expect(result.current.assetToFiatValue).toBe('88.5');
  expect(result.current.query.isError).toBe(false);
  expect(settingsDetails.get('settings')?.assetToFiatValue).toBe('88.5');

  const [request] = server.requestsTo(STATIC_COPY);
  expect(request?.headers).not.toHaveProperty('authorization');
  expect(request?.headers).toHaveProperty('x-app-version');
});

it('falls back to fixed values when nobody answers', async () => {
  scriptedServer({
    'GET /v2/settings': refusal('internal_server_error', 500),
    [STATIC_COPY]: refusal('gone', 410),
  });
  const result = render();
  await waitFor(() => expect(result.current.query.error?.status).toBe(410));
  expect(result.current).toMatchObject({
    assetToFiatValue: 85,
    enabledPortfolios: {},
    maintenanceDetails: { maintenanceStartTime: undefined },
  });
});

it('prices a spot index by the ticker of its last product that has one', async () => {
  const future = { contract_type: 'futures', spot_index_id: 51 };
  scriptedServer({
    'GET /v2/spot_indices': {
      result: [
        { id: 51, symbol: '.QVXBTUSD' },
        { id: 52, symbol: '.QVETHUSD' },
        { id: 53, symbol: '.QVSOLUSD' },
      ],
    },
    'GET /v2/products/redacted': {
      result: [
        { id: 1, symbol: 'BTC_MAR', ...future },
        { id: 2, symbol: 'BTC_JUN', ...future },
        { id: 3, symbol: 'ETH_MAR', ...future, spot_index_id: 52 },
        { id: 4, symbol: 'SOL_MAR', ...future, spot_index_id: 53 },
        { id: 5, symbol: 'SOL_CALL_LISTED_JUST_NOW', spot_index_id: 53 },
      ],
    },
    'GET /v2/tickers': {
      result: [
        { symbol: 'BTC_MAR', product_id: 1, spot_price: '96000' },
        { symbol: 'BTC_JUN', product_id: 2, spot_price: '96001' },
        { symbol: 'ETH_MAR', product_id: 3 },
        { symbol: 'SOL_MAR', product_id: 4, spot_price: '187' },
      ],
    },
  });
  const { result } = renderWithApi(() => {
    useProductsRedactedQuery();
    useTickerQuery();
    return useSpotIndexSelectors();
  });
  await waitFor(() => expect(result.current.getSpotPriceBySpotSymbol('.QVXBTUSD')).toBe('96001'));
  expect(result.current.getSpotPriceBySpotSymbol('.QVETHUSD')).toBeUndefined();
  expect(result.current.getSpotPriceBySpotSymbol('.QVSOLUSD')).toBe('187');
  expect(result.current.getSpotSymbolById(52)).toBe('.QVETHUSD');
});
