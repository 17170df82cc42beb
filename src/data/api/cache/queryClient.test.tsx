/*
 * Checks that a failed query is not sent again at once by a component that mounts when the failure
 * arrives.
 */
import { render } from '@testing-library/react-native';
import { useAssetsQuery } from '../balances/useAssetsQuery';
import { ApiProviders, refusal, scriptedServer } from '../testing/scriptedServer';

function Reader() {
  useAssetsQuery();
  return null;
}

/** Stands for every part that shows something else while an answer is awaited. */
const Place = () => (useAssetsQuery().isLoading ? null : <Reader />);

it('does not ask without a pause where a reader comes and goes with the answer that fails', async () => {
  const server = scriptedServer({ 'GET /v2/assets': refusal('unavailable', 503) });
  render(<Place />, { wrapper: ApiProviders });
  // Far shorter than the pause of 5000 ms, so a second request within it means that mounting
  // `Reader` asked anew.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(server.requestsTo('GET /v2/assets')).toHaveLength(1);
});
