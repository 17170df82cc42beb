/*
 * Connects the toasts when the module loads, then defines the root component, which nests the
 * app's providers around the navigator and is wrapped for crash reporting. The order matters,
 * because a component can only use the contexts of providers above it. The hosts for the top layer
 * and for toasts stand beside the web view and keyboard providers, so they get neither context,
 * and they come after the navigator, so that what they draw lies over it. The safe area starts
 * from metrics measured at launch, which spares the first render a wait for them.
 */
import { I18nextProvider } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { i18n } from '@/config/texts/i18n';
import { QueryCacheProviderWrapper } from '@/data/api/cache/QueryCacheProvider';
import { EnvironmentProviderWrapper } from '@/data/api/environment/EnvironmentProvider';
import { TopLayerHost } from '@/design-system/dialogs/TopLayer';
import { EventProvider } from '@/design-system/screen/EventProvider';
import { StatusBarWrapper } from '@/design-system/screen/StatusBarWrapper';
import { connectToasts } from '@/design-system/toasts/connectToasts';
import { ToastHost } from '@/design-system/toasts/ToastHost';
import { RestingSpot } from '@/features/web-host/RestingSpot';
import { WebPageEdge } from '@/features/web-host/WebPageEdge';
import { KeyboardProvider } from '@/platform/keyboard';
import { WebViewProvider } from '@/shell/bridge/mainWebView';
import { CrashReportBoundary } from '@/shell/services/crash-reporting/CrashReportBoundary';
import { withCrashReporting } from '@/shell/services/crash-reporting/withCrashReporting';
import { AppNavigator } from './AppNavigator';

// Toasts are views, so they join when the views load.
connectToasts();

/** Everything that the screens find around them. */
export const App = withCrashReporting(() => (
  <CrashReportBoundary>
    <StatusBarWrapper>
      <WebPageEdge />
      <I18nextProvider i18n={i18n}>
        <EnvironmentProviderWrapper>
          <QueryCacheProviderWrapper>
            <SafeAreaProvider initialMetrics={initialWindowMetrics}>
              <GestureHandlerRootView style={styles.fill}>
                <EventProvider>
                  <WebViewProvider>
                    <KeyboardProvider>
                      <AppNavigator />
                    </KeyboardProvider>
                  </WebViewProvider>
                  <TopLayerHost />
                  <ToastHost />
                </EventProvider>
              </GestureHandlerRootView>
            </SafeAreaProvider>
          </QueryCacheProviderWrapper>
        </EnvironmentProviderWrapper>
      </I18nextProvider>
      <RestingSpot />
    </StatusBarWrapper>
  </CrashReportBoundary>
));

/**
 * Gestures work only inside the gesture root, which without this would not stretch over the whole
 * screen.
 */
const styles = StyleSheet.create({ fill: { flex: 1, flexGrow: 1 } });
