import { generateOnMessageFunction } from '@app/config/web-app/pageScript';
import { createContext, type ReactNode, type RefObject, useContext } from 'react';

/** What native code can do with the web view that shows the exchange's web application. */
export interface MainWebView {
  injectJavaScript(script: string): void;
  /** Not on every platform. */
  clearHistory?(): void;
  goBack?(): void;
}

export type MainWebViewRef = RefObject<MainWebView | null>;

/** Empty until the web view is there, and again once it is gone. */
const mainWebView: MainWebViewRef = { current: null };

const WebViewContext = createContext<MainWebViewRef>({ current: null });

export function WebViewProvider({ children }: { children: ReactNode }) {
  return <WebViewContext value={mainWebView}>{children}</WebViewContext>;
}

export const useWebView = () => useContext(WebViewContext);

/** Raises a message in the web application. Without a web view it is lost, never kept. */
export function sendToPage(name: string, data: unknown, webView = mainWebView) {
  webView.current?.injectJavaScript(generateOnMessageFunction(name, data));
}

/** Leads the web application to one of its pages, given as a path such as "/account/positions". */
export function navigatePage(route: string, webView = mainWebView) {
  sendToPage('NAVIGATE', { route, type: 'NAVIGATE' }, webView);
}
