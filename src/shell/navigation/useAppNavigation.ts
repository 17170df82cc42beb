import {
  CommonActions,
  type NavigationAction,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useMemo } from 'react';
import { MAIN_STACK } from '@/config/names/routeNames';

/** The page changes behind the native screen first, so that the former one is not seen. */
const WEB_VIEW_DELAY_MS = 100;
let webViewTimer: ReturnType<typeof setTimeout> | undefined;

export interface AppNavigation {
  /**
   * Returns to the screen when it is open, closing what lies over it, and opens it otherwise. Reaches
   * the main tabs from everywhere. A name that no navigator has changes nothing.
   */
  navigate(screen: string, params?: object): void;
  /** Opens the screen anew, over all others. */
  push(screen: string, params?: object): void;
  /**
   * The same, but only from the screen in front: an answer can come after somebody has gone on to another
   * one, and a second tap before the first one's screen.
   */
  pushNext(screen: string, params?: object): void;
  /** Brings the web application to the front in a moment, unless the user has gone elsewhere by then. */
  showWebView(isWanted?: () => boolean): void;
  goBack(): void;
  /** Back to the main tabs. */
  popToTop(): void;
  /** Whether the calling screen is the one in front. */
  isFocused(): boolean;
}

/** The way between screens. The object stays the same as long as the calling screen does. */
export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation();
  return useMemo(() => {
    const go = (action: NavigationAction) => {
      clearTimeout(webViewTimer);
      navigation.dispatch(action);
    };
    const navigate = (name: string, params?: object) =>
      go(CommonActions.navigate(name, params, { pop: true }));
    const push = (name: string, params?: object) => go(StackActions.push(name, params));
    return {
      navigate,
      push,
      pushNext(name, params) {
        if (navigation.isFocused()) push(name, params);
      },
      showWebView(isWanted = () => true) {
        clearTimeout(webViewTimer);
        webViewTimer = setTimeout(() => {
          if (isWanted()) navigate(MAIN_STACK.WEBVIEW, {});
        }, WEB_VIEW_DELAY_MS);
      },
      goBack: () => navigation.goBack(),
      popToTop: () => navigation.dispatch(StackActions.popToTop()),
      isFocused: () => navigation.isFocused(),
    };
  }, [navigation]);
}
