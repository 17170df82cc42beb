/*
 * Checks which trade page a contract type leads to.
 */
import { getProductUrlByContractType } from './productUrl';

it.each([
  ['perpetual_futures', '/app/futures/trade/BTC/X'],
  ['call_options', '/app/options/trade/BTC/X'],
  ['options_combos', '/app/options/trade/BTC/X'],
  ['move_options', '/app/move_options/trade/BTC/X'],
  ['spot', '/app/spot/trade/BTC/X'],
])('%s opens %s', (contractType, path) => {
  // Compares the path alone, so the host configured in the routes does not matter.
  expect(new URL(getProductUrlByContractType(contractType, 'BTC', 'X')).pathname).toBe(path);
});
