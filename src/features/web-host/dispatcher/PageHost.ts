import type { MainWebViewRef } from '@/shell/bridge/mainWebView';
import type { PageContent } from '@/shell/bridge/pageScripts/lookAtPage';

/** What the handlers of messages know of the screen with the web application. */
export interface PageHost {
  webView: MainWebViewRef;
  /** Returns to a screen that is open, and opens it otherwise. */
  navigate(screen: string, params?: object): void;
  isFocused(): boolean;
  onAppLoaded(): void;
  onPageSeen(content: PageContent): void;
  onHistoryChange(change: { url?: string }): void;
  /** Of the older screens around the page. */
  setColorScheme(scheme: 'dark' | 'light'): void;
  /** Read balances, positions and orders anew, but only while the live feed is down. */
  refreshAfterOrder(): void;
  refreshAfterLogin(): void;
  smsCodes: {
    generateAppHashCodeForOTP(): void;
    listenToOTPSMS(): void;
    removeSMSListener(): void;
  };
  /** What is due once until the next logout, with the number of logouts before it was done. */
  done: Partial<Record<'introduction' | 'pushRegistration' | 'riskLogin', number>>;
}
