/*
 * Runs lists of actions through the reducer from the starting state, then checks whether that
 * counts as a change and which web address would be stored. The expected addresses take it that
 * the tests start in production.
 */
import { APP_URLS, DEFAULT_TAB_URL } from '@/config/environment/environment';
import {
  type DeveloperMenuAction,
  developerMenuReducer,
  INITIAL_STATE,
  isChanged,
  optionsOf,
} from './developerMenuState';

const address = (url: string): DeveloperMenuAction => ({ type: 'SET_WEBVIEW_URL', url });
const testnet: DeveloperMenuAction = { type: 'SET_ENV', env: 'ind_testnet' };

it.each<[string, DeveloperMenuAction[], boolean, string]>([
  ['nothing', [], false, APP_URLS.ind_production],
  ['another environment', [testnet], true, APP_URLS.ind_testnet],
  ['an own address', [testnet, address('https://try.example')], true, 'https://try.example'],
  ['an emptied address', [address('')], false, APP_URLS.ind_production],
  ['an address that would run a script', [address('javascript:1')], true, APP_URLS.ind_production],
])('choosing %s', (_name, actions, expectedChange, webAddress) => {
  // The script address shows that the two results are separate: it counts as a change, yet the
  // environment's address is stored.
  const state = actions.reduce(developerMenuReducer, INITIAL_STATE);
  expect(isChanged(state)).toBe(expectedChange);
  expect(optionsOf(state).webviewUrl).toBe(webAddress + DEFAULT_TAB_URL);
});
