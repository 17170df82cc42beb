import { MAIN_STACK } from '@/config/names/routeNames';

let previousScreen: string | undefined;
let webViewDestination: string | undefined;

/** Notes the screen that the user leaves. */
export function setPreviousScreen(name: string) {
  previousScreen = name;
}

export const getPreviousScreen = () => previousScreen;

/** Notes which page the web view is about to show, such as "TRADE". */
export function setWebViewDestination(name: string) {
  webViewDestination = name;
}

export function getAndClearWebViewDestination() {
  const destination = webViewDestination;
  webViewDestination = undefined;
  return destination;
}

/** Where the user came from and went, such as "Home->Markets" or "Home->WEBVIEW->TRADE". */
export function nameScreenSpan(screen: string): string {
  const path = [screen];
  if (previousScreen && previousScreen !== screen) path.unshift(previousScreen);
  if (screen === MAIN_STACK.WEBVIEW) path.push(getAndClearWebViewDestination() ?? '');
  return path.filter(Boolean).join('->');
}
