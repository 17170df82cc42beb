import { useUserStore } from '@app/api/session/userStore';
import { isLoginRoute, isSignupRoute } from '@app/config/web-app/routes';
import { useNavigation } from '@react-navigation/native';
import { useWebViewStore } from '@shell/bridge/webViewStore';
import { useCustomNavigation } from '@shell/navigation/useCustomNavigation';
import { useEffect } from 'react';

/** How long the page that a link asked for stays noted. */
const LINK_KEPT_MS = 1000;

/** Opens the page that a link asked for, once the web application has loaded. */
export function useLinkedPage(appUrl: string | null | undefined) {
  const navigation = useNavigation();
  const { customNavigate } = useCustomNavigation();
  const isWebViewLoading = useWebViewStore((state) => state.isWebViewLoading);

  useEffect(() => {
    if (!appUrl || isWebViewLoading) return;
    const isLoggedIn = useUserStore.getState().user.id !== undefined;
    if (isLoggedIn && (isLoginRoute(appUrl) || isSignupRoute(appUrl))) return;
    customNavigate({ route: appUrl });
    const timer = setTimeout(() => navigation.setParams({ appUrl: null } as object), LINK_KEPT_MS);
    return () => clearTimeout(timer);
  }, [appUrl, isWebViewLoading, customNavigate, navigation]);
}
