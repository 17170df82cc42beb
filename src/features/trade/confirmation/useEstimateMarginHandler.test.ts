/*
 * Checks that the margin estimate is asked for again when a request ends without a usable answer.
 * The scripted server fails first and is then given a margin, which the hook has to fetch by
 * itself.
 */
import { waitFor } from '@testing-library/react-native';
import {
  logIn,
  noConnection,
  renderWithApi,
  scriptedServer,
} from '@/data/api/testing/scriptedServer';
import { useEstimateMarginHandler } from './useEstimateMarginHandler';

const ESTIMATE = 'POST /v2/orders/estimate_margin';
const TERMS = {
  orderPayload: {
    order_type: 'market_order',
    product_id: 27,
    reduce_only: 'false',
    side: 'buy',
    size: 100,
  },
  settlingMinPrecision: 2,
  underlyingAssetSymbol: 'BTC',
} as const;

it.each([
  ['a lost answer', noConnection()],
  ['a gateway that lets nobody through', () => new Response('Slow down', { status: 429 })],
])('asks again after %s', async (_name, failure) => {
  // The profile has to be in portfolio mode, or the hook would ask for nothing.
  const server = scriptedServer({
    'GET /v2/profile': { result: { id: 4711, margin_mode: 'portfolio' } },
    [ESTIMATE]: failure,
  });
  logIn();
  const { result } = renderWithApi(useEstimateMarginHandler, TERMS);
  // The first request must have gone out before the answer changes; otherwise it could succeed at
  // once and no retry would be tested.
  await waitFor(() => expect(server.requestsTo(ESTIMATE)).toHaveLength(1));
  server.answer(ESTIMATE, { result: { additional_required_margin: '212.4' } });
  // The retry comes after a delay, so this waits longer than the library's default of one second.
  await waitFor(() => expect(result.current).toBe('212.4'), { timeout: 10_000 });
  expect(server.requestsTo(ESTIMATE)).toHaveLength(2);
});
