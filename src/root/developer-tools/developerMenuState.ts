/*
 * Holds the choices of the developer menu as plain data, apart from any view. Actions pass through
 * the reducer to a new state, which is compared with the starting one to see whether anything
 * differs, and is finally turned into the options to store. Nothing here stores or restarts
 * anything itself.
 */
import {
  APP_URLS,
  DEFAULT_ENV,
  DEFAULT_TAB_URL,
  ENABLE_DESKTOP_DEBUGGER,
  ENABLE_NETWORK_LOGGER,
  ENV,
  SHOW_QUERY_INSPECTOR,
  WEB_VIEW_URL,
  WEB_VIEW_URLS,
} from '@/config/environment/environment';
import type { EnvironmentName } from '@/config/environment/environmentNames';
import type { DeveloperOptions } from '@/shell/device/useDeveloperOptions';

/**
 * The web address is kept here without the default tab's path, which is added again only when the
 * options are made.
 */
export interface DeveloperMenuState {
  env: EnvironmentName;
  networkLogger: boolean;
  devTools: boolean;
  desktopDebugger: boolean;
  /** The web application's base address. */
  webviewUrl: string;
}

/** How the running client was started. */
export const INITIAL_STATE: DeveloperMenuState = {
  env: ENV,
  networkLogger: ENABLE_NETWORK_LOGGER,
  devTools: SHOW_QUERY_INSPECTOR,
  desktopDebugger: ENABLE_DESKTOP_DEBUGGER,
  webviewUrl: WEB_VIEW_URL.replace(DEFAULT_TAB_URL, ''),
};

/** As a release starts. */
export const RESET_STATE: DeveloperMenuState = {
  env: DEFAULT_ENV,
  networkLogger: false,
  devTools: false,
  desktopDebugger: false,
  webviewUrl: APP_URLS[DEFAULT_ENV],
};

/**
 * A reset carries the whole state to take over, so the sender decides whether that is the starting
 * state or a release's.
 */
export type DeveloperMenuAction =
  | { type: 'RESET'; state: DeveloperMenuState }
  | { type: 'SET_ENV'; env: EnvironmentName }
  | { type: 'SET_WEBVIEW_URL'; url: string }
  | { type: 'TOGGLE_NETWORK_LOGGER' | 'TOGGLE_DESKTOP_DEBUGGER' | 'TOGGLE_DEVTOOLS' };

/**
 * Returns a new object for a change and leaves the old one untouched, which matters because the
 * starting state is also what later states are compared with.
 */
export function developerMenuReducer(
  state: DeveloperMenuState,
  action: DeveloperMenuAction,
): DeveloperMenuState {
  switch (action.type) {
    case 'RESET':
      return action.state;
    // The web address stays as it is. If it is still the starting one, it does not count as an own
    // address, and the options take the new environment's.
    case 'SET_ENV':
      return { ...state, env: action.env };
    case 'SET_WEBVIEW_URL':
      return { ...state, webviewUrl: action.url };
    case 'TOGGLE_NETWORK_LOGGER':
      return { ...state, networkLogger: !state.networkLogger };
    case 'TOGGLE_DESKTOP_DEBUGGER':
      return { ...state, desktopDebugger: !state.desktopDebugger };
    case 'TOGGLE_DEVTOOLS':
      return { ...state, devTools: !state.devTools };
    default:
      return state;
  }
}

/**
 * An emptied field counts as no choice, just like an address left as it was at the start.
 */
const hasOwnAddress = ({ webviewUrl }: DeveloperMenuState) =>
  webviewUrl !== '' && webviewUrl !== INITIAL_STATE.webviewUrl;

/**
 * Compares values, not actions: a switch turned on and off again is no change. A new field of the
 * state needs a line here, or changing it goes unnoticed.
 */
export const isChanged = (state: DeveloperMenuState) =>
  state.env !== INITIAL_STATE.env ||
  state.networkLogger !== INITIAL_STATE.networkLogger ||
  state.desktopDebugger !== INITIAL_STATE.desktopDebugger ||
  state.devTools !== INITIAL_STATE.devTools ||
  hasOwnAddress(state);

/** The login token goes to that page, and addresses of other kinds can run scripts. */
const isWebAddress = (address: string) => /^\s*https?:\/\//i.test(address);

/** What to store of the choices. Without an address of its own the client takes the environment's. */
export const optionsOf = (state: DeveloperMenuState): DeveloperOptions => ({
  env: state.env,
  enableNetworkLogger: state.networkLogger,
  showQueryDevTools: state.devTools,
  enableDesktopDebugger: state.desktopDebugger,
  webviewUrl:
    hasOwnAddress(state) && isWebAddress(state.webviewUrl)
      ? state.webviewUrl + DEFAULT_TAB_URL
      : WEB_VIEW_URLS[state.env],
});
