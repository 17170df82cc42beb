import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import type { WebViewProps } from './contract';

export function WebView({
  ref,
  address,
  scriptBeforeContent,
  scriptAfterLoad,
  allowedAddresses,
  isForCamera = false,
  isInspectable = false,
  renderLoading,
  renderError,
  onNavigation,
  onProgress,
  onLoadEnd,
  onLoadError,
  onServerError,
  onRendererGone,
  onMessage,
  style,
  testID,
}: WebViewProps) {
  const view = useRef<PhoneWebView<object>>(null);
  useImperativeHandle(
    ref,
    () => ({
      injectJavaScript: (script) => view.current?.injectJavaScript(script),
      postMessage: (text, origin) =>
        view.current?.injectJavaScript(
          `if (location.origin === ${JSON.stringify(origin)}) window.postMessage(${JSON.stringify(text)}, '*');\ntrue;`,
        ),
      open: (address) =>
        view.current?.injectJavaScript(`window.location.href=${JSON.stringify(address)};\ntrue;`),
      goBack: () => view.current?.goBack(),
      clearHistory: () => view.current?.clearHistory?.(),
    }),
    [],
  );

  return (
    <PhoneWebView<object>
      ref={view}
      source={{ uri: address }}
      originWhitelist={allowedAddresses.map(asOrigin)}
      injectedJavaScriptBeforeContentLoaded={scriptBeforeContent}
      injectedJavaScript={scriptAfterLoad}
      webviewDebuggingEnabled={isInspectable}
      allowsInlineMediaPlayback={isForCamera}
      javaScriptCanOpenWindowsAutomatically={isForCamera}
      cacheEnabled
      textZoom={100}
      androidLayerType="hardware"
      startInLoadingState={renderLoading !== undefined}
      renderLoading={renderLoading}
      renderError={
        renderError && ((_domain, code, description) => renderError({ code, description }))
      }
      onNavigationStateChange={({ url, loading, canGoBack }) =>
        onNavigation?.({ url, loading, canGoBack })
      }
      onLoadProgress={({ nativeEvent }) => onProgress?.(nativeEvent.progress)}
      onLoadEnd={({ nativeEvent }) => onLoadEnd?.({ loading: nativeEvent.loading })}
      onError={({ nativeEvent: { code, description } }) => onLoadError?.({ code, description })}
      onHttpError={({ nativeEvent: { url, statusCode } }) =>
        onServerError?.({ address: url, status: statusCode })
      }
      // Android tells why the process ended, iOS only that it did.
      onRenderProcessGone={({ nativeEvent }) =>
        onRendererGone?.({ didCrash: nativeEvent.didCrash })
      }
      onContentProcessDidTerminate={() => onRendererGone?.({ didCrash: false })}
      onMessage={
        onMessage &&
        (({ nativeEvent }) =>
          onMessage({
            text: nativeEvent.data,
            pageAddress: nativeEvent.url,
            isFromOurFrame: true,
          }))
      }
      style={[styles.page, style]}
      testID={testID}
    />
  );
}

/** The library compares what stands before the first single slash, which of a blob is "blob:https:". */
const asOrigin = (pattern: string) => pattern.replace(/^(blob:\w+:)\/\/$/, '$1');

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
