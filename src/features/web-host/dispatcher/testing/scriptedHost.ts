import { WEB_VIEW_URL } from '@/config/environment/environment';
import type { PageHost } from '../PageHost';

/** A screen with the web application that only notes what messages make it do. */
export function scriptedHost(note: (call: string, ...args: unknown[]) => void): PageHost {
  const noting =
    (call: string) =>
    (...args: unknown[]) =>
      note(call, ...args);
  return {
    webView: {
      current: { injectJavaScript: noting('inject'), clearHistory: noting('clearHistory') },
    },
    navigate: noting('navigate'),
    isFocused: () => true,
    onAppLoaded: noting('onAppLoaded'),
    onPageSeen: noting('onPageSeen'),
    onHistoryChange: noting('onHistoryChange'),
    setColorScheme: noting('setColorScheme'),
    refreshAfterOrder: noting('refreshAfterOrder'),
    refreshAfterLogin: noting('refreshAfterLogin'),
    smsCodes: {
      generateAppHashCodeForOTP: noting('generateAppHashCodeForOTP'),
      listenToOTPSMS: noting('listenToOTPSMS'),
      removeSMSListener: noting('removeSMSListener'),
    },
    done: {},
  };
}

/** A message as the page at the address posts it, by default the web application. */
export const posted = (messageType: unknown, payload?: unknown, pageAddress = WEB_VIEW_URL) => ({
  text: JSON.stringify({ messageType, payload }),
  pageAddress,
  isFromOurFrame: true,
});
