import { createContext, type ReactNode, type RefObject, useContext } from 'react';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { generateOnMessageFunction } from '@/config/web-app/pageScript';
import { webAppOrigin, webAppPathOf } from './webAppOrigin';
import { webViewObjects } from './webViewObjects';
import { useWebViewStore } from './webViewStore';

/** What native code can do with the web view that shows the exchange's web application. */
export interface MainWebView {
  injectJavaScript(script: string): void;
  /** Not on every platform, as the rest. */
  clearHistory?(): void;
  goBack?(): void;
  open?(address: string): void;
}

export type MainWebViewRef = RefObject<MainWebView | null>;

/** Empty until the web view is there, and again once it is gone. */
const mainWebView: MainWebViewRef = { current: null };

const WebViewContext = createContext<MainWebViewRef>({ current: null });

export function WebViewProvider({ children }: { children: ReactNode }) {
  return <WebViewContext value={mainWebView}>{children}</WebViewContext>;
}

export const useWebView = () => useContext(WebViewContext);

/** What tells of the user, for the web application alone. */
const PERSONAL_MESSAGES: ReadonlySet<string> = new Set([
  SEND_MESSAGE_TYPE.AUTH_TOKEN,
  SEND_MESSAGE_TYPE.DELETED_ACCOUNT_EXISTS,
  SEND_MESSAGE_TYPE.HYPERVERGE_KYC_RESULT_MESSAGE_NAME,
  SEND_MESSAGE_TYPE.MOBILE_DEVICE_ID,
  SEND_MESSAGE_TYPE.MOBILE_OTP_RECEIVED,
  SEND_MESSAGE_TYPE.OAUTH_SIGNIN_RESPONSE,
  SEND_MESSAGE_TYPE.USER_PROFILE_UPDATE,
]);

/**
 * Raises a message in the web application. Without a web view it is lost, never kept; so is a
 * personal one while the web view shows a page of somebody else.
 */
export function sendToPage(name: string, data: unknown, webView = mainWebView) {
  if (PERSONAL_MESSAGES.has(name) && !useWebViewStore.getState().isOnWebApplication) return;
  webView.current?.injectJavaScript(generateOnMessageFunction(name, data, webAppOrigin));
}

/** Leads the web application to one of its pages, given as a path such as "/account/positions". */
export function navigatePage(route: string, webView = mainWebView) {
  const { address } = useWebViewStore.getState();
  const view = webView.current;
  const page = `${webAppOrigin}/app${route}`;
  webViewObjects.setAwaitedPage(page === address ? '' : page);
  // A page that a link has led to hears nothing, and would stand there for ever.
  if (view?.open && address && webAppPathOf(address) === undefined) view.open(page);
  else sendToPage('NAVIGATE', { route, type: 'NAVIGATE' }, webView);
}
