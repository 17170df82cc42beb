import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useDebounceFn } from '@/calculations/hooks/useDebounceFn';
import { useLatest } from '@/calculations/hooks/useLatest';
import { useThrottleFn } from '@/calculations/hooks/useThrottleFn';
import { ColorScheme } from '@/config/environment/designNames';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { useRefreshAccountBalanceAPIs } from '@/data/socket/account/useRefreshAccountBalanceAPIs';
import { useEvent } from '@/design-system/screen/EventProvider';
import { useColorScheme } from '@/design-system/theme/shellColorScheme';
import type { PageMessageEvent } from '@/platform/web-view/contract';
import { type MainWebViewRef, sendToPage } from '@/shell/bridge/mainWebView';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useIsDegradedMode } from '@/shell/status/degraded-mode/useIsDegradedMode';
import { DARK_PAGE_THEME } from './appearanceMessages';
import { dispatchPageMessage } from './dispatchPageMessage';
import type { PageHost } from './PageHost';
import { useSmsCodes } from './useSmsCodes';

interface Options {
  handleHistoryChange: PageHost['onHistoryChange'];
  onAppLoadedMessage: PageHost['onAppLoaded'];
  onPageSeen: PageHost['onPageSeen'];
  webViewRef: MainWebViewRef;
}

/**
 * The handler of everything that the hosted page posts; it stays the same between drawings. Mounted
 * once, with the main web view, it also keeps the page told of what changes here.
 */
export function useWebViewMessage(options: Options) {
  const { handleHistoryChange, onAppLoadedMessage, onPageSeen, webViewRef } = options;
  const navigation = useNavigation();
  const { navigate } = useAppNavigation();
  const { setColorScheme } = useColorScheme();
  const done = useRef<PageHost['done']>({});
  const refreshes = useAccountRefreshes();
  const smsCodes = useSmsCodes(webViewRef);
  useThemeSync(webViewRef);
  useEventRelays(webViewRef);

  const host = useLatest<PageHost>({
    webView: webViewRef,
    navigate,
    isFocused: () => navigation.isFocused(),
    onAppLoaded: onAppLoadedMessage,
    onPageSeen,
    onHistoryChange: handleHistoryChange,
    setColorScheme,
    ...refreshes,
    smsCodes,
    done: done.current,
  });
  return useCallback((event: PageMessageEvent) => dispatchPageMessage(event, host.current), [host]);
}

/** While the live feed is down, the page's news are the only sign that something has changed. */
function useAccountRefreshes() {
  const isDegraded = useIsDegradedMode();
  const { refreshAPIs } = useRefreshAccountBalanceAPIs();
  const refresh = () => refreshAPIs();
  const { run: refreshOnceQuiet } = useDebounceFn(refresh, 500);
  const { run: refreshNowAndThen } = useThrottleFn(refresh, 2000);
  return {
    refreshAfterOrder: () => isDegraded && refreshOnceQuiet(),
    refreshAfterLogin: () => isDegraded && refreshNowAndThen(),
  };
}

/** The page follows the theme: once it can, on each return to it and on a change. */
function useThemeSync(webView: MainWebViewRef) {
  const [theme] = useLocalStorage<string>(STORAGE_KEYS.THEME, ColorScheme.IND_DARK);
  const isFocused = useIsFocused();
  const isPageReady = useWebViewStore((state) => state.isPageReady);
  const send = useLatest(() => {
    const name = theme === ColorScheme.IND_DARK ? DARK_PAGE_THEME : 'indian_light';
    sendToPage(SEND_MESSAGE_TYPE.NATIVE_THEME_SET, { theme: name }, webView);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the theme is what it sends
  useEffect(() => send.current(), [theme, send]);
  useEffect(() => {
    if (isFocused) send.current();
  }, [isFocused, send]);
  useEffect(() => {
    if (isPageReady) send.current();
  }, [isPageReady, send]);
}

/** What native screens change, and the page shows too. */
function useEventRelays(webView: MainWebViewRef) {
  const events = useEvent();
  useEffect(() => {
    const onProfile = (changes: Readonly<Record<string, unknown>>) =>
      sendToPage(SEND_MESSAGE_TYPE.USER_PROFILE_UPDATE, changes, webView);
    const onClearCache = () => sendToPage(SEND_MESSAGE_TYPE.CLEAR_CACHE, {}, webView);
    events.on(EVENT_NAMES.USER_PROFILE_UPDATE, onProfile);
    events.on(EVENT_NAMES.CLEAR_CACHE, onClearCache);
    return () => {
      events.off(EVENT_NAMES.USER_PROFILE_UPDATE, onProfile);
      events.off(EVENT_NAMES.CLEAR_CACHE, onClearCache);
    };
  }, [events, webView]);
}
