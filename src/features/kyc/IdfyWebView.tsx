/*
 * Runs the vendor's document check in a web view of its own and turns its end into a route of the
 * web application. The address comes from the route parameters and passes through vendorPageOf
 * before it is loaded. Reaching a return address counts as submitted, while the header buttons and
 * the back button count as cancelled; both ways go through leave, which reports the outcome in the
 * query of the verification route. Meanwhile the main web view is parked at the loader.
 */
import { useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { sandboxOrigin } from '@/config/environment/servers';
import { routes } from '@/config/web-app/routes';
import { markProfilesStale } from '@/data/api/profile/markProfilesStale';
import { useLeaveWithLogin } from '@/features/auth/useLeaveWithLogin';
import { KeyboardScrollView } from '@/platform/keyboard';
import { WebView } from '@/platform/web-view';
import type { NavigationReport } from '@/platform/web-view/contract';
import { navigatePage, useWebView } from '@/shell/bridge/mainWebView';
import { originWhitelist } from '@/shell/bridge/pageScripts/injectedScripts';
import { useBackHandler } from '@/shell/navigation/useBackHandler';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { WebViewHeader } from '@/shell/navigation/web-view-header/WebViewHeader';
import { isReturnAddress, vendorPageOf } from './vendorPage';

/**
 * Kept outside the component so that the header gets the same object at each render.
 */
const HEADER = { title: 'Kyc Verification', visible: true };
/** The way back may lead over a page without encryption. */
const ADDRESSES = [...originWhitelist, 'http://*'];

/** The page on which the vendor checks documents. Its end leads back to the web application. */
export function IdfyWebView() {
  useLeaveWithLogin();
  const params = useRoute().params as { url?: unknown } | undefined;
  // Route parameters are not checked by the type system, hence the unknown. Plain http is accepted
  // only where a sandbox origin is configured. If no address results, the screen shows its header
  // without a web view, and the user can still go back.
  const address = vendorPageOf(params?.url, { allowsHttp: Boolean(sandboxOrigin) });
  const mainWebView = useWebView();
  const queryClient = useQueryClient();
  const { customNavigate } = useCustomNavigation();

  // The page behind would otherwise still offer what is being done here.
  useEffect(() => navigatePage('/loader', mainWebView), [mainWebView]);

  // The outcome travels as idfy_status, so the two names are a contract with the page that reads
  // them and cannot be renamed here alone.
  const leave = useCallback(
    (outcome: 'docs_submitted' | 'user_cancelled') =>
      customNavigate({
        route: `${routes.account.identityVerification}?idfy_status=${outcome}`,
      }),
    [customNavigate],
  );
  // Header back, header close and the back button share this one, so they all report
  // user_cancelled.
  const goBackToPage = useCallback(() => leave('user_cancelled'), [leave]);
  useBackHandler(
    useCallback(() => {
      goBackToPage();
      return false;
    }, [goBackToPage]),
  );

  // Reports come for more than the start of a load. Only one that is still loading and points to a
  // return address ends the check; without the first test the finished load of that address would
  // leave a second time.
  function handleOnLoadStart({ loading, url }: NavigationReport) {
    if (!loading || !isReturnAddress(url)) return;
    leave('docs_submitted');
    // The cached profiles date from before the check, so they are marked stale for the new status
    // to be fetched.
    markProfilesStale(queryClient);
  }

  return (
    <View style={styles.idfyStyles}>
      <WebViewHeader
        handleBackPress={goBackToPage}
        handleClose={goBackToPage}
        header={HEADER}
        testID="idfy"
      />
      {address && (
        <KeyboardScrollView isPage contentContainerStyle={styles.page}>
          <WebView
            address={address}
            allowedAddresses={ADDRESSES}
            isForCamera
            onNavigation={handleOnLoadStart}
            testID="idfy-web-view"
          />
        </KeyboardScrollView>
      )}
    </View>
  );
}
IdfyWebView.displayName = 'IdfyWebView';

const styles = StyleSheet.create(({ legacy }) => ({
  idfyStyles: { backgroundColor: legacy.colors.componentBackground, flex: 1 },
  page: { flexGrow: 1 },
}));
