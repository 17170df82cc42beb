import type { NavigationState } from '@react-navigation/native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useWebViewStore } from './webViewStore';

/** Where to go after a login that the web application, or a way to one of its pages, asked for. */
export interface AuthRedirectParams {
  /** A page of the web application; holds over `path`. */
  customRoute: string;
  /** A native screen to show first. */
  nativeScreenPostLogin: string;
  path: string;
}

const NO_REDIRECT: AuthRedirectParams = { customRoute: '', nativeScreenPostLogin: '', path: '' };

/**
 * How the user came to where they are, for whoever must lead them back: the back button, messages
 * of the page, the end of a login. Plain memory: a change draws nothing, readers look when they act.
 */
export const webViewObjects = {
  /** The user came to the web application from a native screen other than home. */
  isFromNonHomeScreen: false,
  /** The native screen to return to, also after a login. */
  screen: MAIN_STACK.HOME as string,
  /** Return by the navigation snapshot instead of to `screen`. */
  needNavigationReset: false,
  snapShot: undefined as NavigationState | undefined,
  /** A native screen asked for the login and wants to be reopened after it. */
  isAuthFromNative: false,
  /** The web application asked for the login and wants the user back after it. */
  isAuthFromWebview: false,
  authRedirectParams: NO_REDIRECT,
  /** A login or sign-up opened over a native screen, so the web view must not come to the front. */
  isAlreadyExited: false,
  /** The page has taken its own bars away. Kept in the store, because views are drawn by it. */
  get isFullScreen() {
    return useWebViewStore.getState().isFullScreen;
  },
  /** The page that took the place of the waiting one, to which nobody wants to go back. */
  firstPage: '',
  /** The address of the page that native code has asked for, until the web application moves. */
  awaitedPage: '',

  setIsFromNonHomeScreen(flag: boolean, screen: string, needNavigationReset = false) {
    webViewObjects.isFromNonHomeScreen = flag;
    webViewObjects.screen = screen;
    webViewObjects.needNavigationReset = needNavigationReset;
  },
  setIsAuthFromNative(flag: boolean, screen: string) {
    webViewObjects.isAuthFromNative = flag;
    webViewObjects.screen = screen;
  },
  setIsAuthFromWebview(flag: boolean, params: Partial<AuthRedirectParams> = {}) {
    webViewObjects.isAuthFromWebview = flag;
    webViewObjects.authRedirectParams = { ...NO_REDIRECT, ...params };
  },
  setIsAlreadyExited(flag: boolean) {
    webViewObjects.isAlreadyExited = flag;
  },
  setIsFullScreen(flag: boolean) {
    useWebViewStore.setState({ isFullScreen: flag });
  },
  setFirstPage(address: string) {
    webViewObjects.firstPage = address;
  },
  setAwaitedPage(address: string) {
    webViewObjects.awaitedPage = address;
  },
  setSnapShot(state: NavigationState | undefined) {
    webViewObjects.snapShot = state;
  },
};

/** What the user is to see in the main web view, however slow the page is to follow. */
export const wantedPage = () => webViewObjects.awaitedPage || useWebViewStore.getState().uri;

/** Called at the end of each web view: the next one knows nothing of it. */
export function expectNewWebView() {
  useWebViewStore.setState(useWebViewStore.getInitialState());
  webViewObjects.setFirstPage('');
  webViewObjects.setAwaitedPage('');
}
