import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isDevMode } from '@/config/environment/appConstants';
import { KeyboardScrollView } from '@/platform/keyboard';
import { WebView } from '@/platform/web-view';
import { injectedJavaScript, originWhitelist } from '@/shell/bridge/pageScripts/injectedScripts';
import { BackHandler } from './BackHandler';
import { ErrorOnLoad } from './loading/ErrorOnLoad';
import { SplashScreenProgress } from './loading/SplashScreenProgress';
import { WebNavigationLoaderHandler } from './loading/WebNavigationLoaderHandler';
import { SendAuthTokenToWebViewHandler } from './SendAuthTokenToWebViewHandler';
import { useVantuWebView } from './useVantuWebView';
import { WebViewHeaderWrapper } from './WebViewHeaderWrapper';
import { WebviewPushRedirection } from './WebviewPushRedirection';

/** The exchange's web application. It stays loaded behind the native screens for the whole run. */
export function VantuWebView() {
  const { webView, page, isLoading, canGoBack, goBack, handlers } = useVantuWebView();

  return (
    <View style={styles.screen}>
      {/* Loads that failed say nothing of what the next web view has heard. */}
      <SendAuthTokenToWebViewHandler key={page.view} />
      <WebviewPushRedirection onRedirect={page.retry} />
      {isLoading && <SplashScreenProgress />}
      <WebViewHeaderWrapper handleBackPress={goBack} handleClose={page.reload} />
      {!isLoading && (
        <>
          <BackHandler webViewRef={webView} webViewCanGoBack={canGoBack} />
          <WebNavigationLoaderHandler />
        </>
      )}
      <KeyboardScrollView isPage contentContainerStyle={styles.page}>
        <WebView
          key={page.view}
          address={page.address}
          scriptBeforeContent={injectedJavaScript}
          allowedAddresses={originWhitelist}
          isInspectable={isDevMode}
          renderError={(error) => <ErrorOnLoad {...error} />}
          testID="main-web-view"
          {...handlers}
        />
        {page.failure && <ErrorOnLoad {...page.failure} />}
      </KeyboardScrollView>
    </View>
  );
}

const styles = StyleSheet.create(({ colors: { main } }) => ({
  screen: { flex: 1, backgroundColor: main.bg.surface },
  page: { flexGrow: 1 },
}));
