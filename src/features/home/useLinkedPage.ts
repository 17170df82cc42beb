import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { isNeedlessLogin } from '@/shell/navigation/deepLinks';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

/** How long the page that a link asked for stays noted. */
const LINK_KEPT_MS = 1000;

/** Opens the page that a link asked for, once the web application has loaded. */
export function useLinkedPage(appUrl: string | null | undefined) {
  const navigation = useNavigation();
  const { customNavigate } = useCustomNavigation();
  // Stays the same, so that a link is opened only once.
  const openPage = useMemoizedFn(customNavigate);
  const isWebViewLoading = useWebViewStore((state) => state.isWebViewLoading);

  useEffect(() => {
    if (!appUrl || isWebViewLoading || isNeedlessLogin(appUrl)) return;
    openPage({ route: appUrl });
    const timer = setTimeout(() => navigation.setParams({ appUrl: null } as object), LINK_KEPT_MS);
    return () => clearTimeout(timer);
  }, [appUrl, isWebViewLoading, openPage, navigation]);
}
