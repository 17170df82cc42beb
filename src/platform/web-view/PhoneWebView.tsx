/*
 * Wraps the phone's web view library in the same props and handle that the browser variant has.
 * Props are translated into the library's names, and its native events are cut down to the small
 * reports of the contract. The handle works on whichever native view is mounted at the time. When
 * the system ends the process that draws the page, either the caller is told or the view is
 * replaced by a new one.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';
import type { WebViewProps } from './contract';

/** A page that ends its process again so soon would do so for ever. */
const RECOVERY_MS = 10_000;

/**
 * The wrappers for onMessage and renderError are passed only if the caller gave the callback. The
 * library goes by their presence: a wrapper that is always there would turn on messaging for every
 * page.
 */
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
  const { viewNumber, revive } = useRevival();
  // A caller with its own handler takes over entirely, and then no new view is made here.
  const rendererGone = onRendererGone ?? revive;
  useImperativeHandle(
    ref,
    () => ({
      // The ref is read at each call, so the handle, which is made only once, also reaches a view
      // that has replaced an earlier one.
      injectJavaScript: (script) => view.current?.injectJavaScript(script),
      // The origin is compared inside the page, at the moment the script runs, so a page that has
      // since moved to another origin gets nothing. JSON.stringify quotes both texts, which keeps
      // quotes and line breaks in them from ending the script.
      postMessage: (text, origin) =>
        view.current?.injectJavaScript(
          `if (location.origin === ${JSON.stringify(origin)}) window.postMessage(${JSON.stringify(text)}, '*');\ntrue;`,
        ),
      // Navigates from within the page, so the address prop and the mounted view stay as they are.
      open: (address) =>
        view.current?.injectJavaScript(`window.location.href=${JSON.stringify(address)};\ntrue;`),
      goBack: () => view.current?.goBack(),
      // The second optional call covers platforms whose view lacks this method.
      clearHistory: () => view.current?.clearHistory?.(),
    }),
    [],
  );

  return (
    <PhoneWebView<object>
      key={viewNumber}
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
      onRenderProcessGone={({ nativeEvent }) => rendererGone({ didCrash: nativeEvent.didCrash })}
      onContentProcessDidTerminate={() => rendererGone({ didCrash: false })}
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

/** Puts a new view in the place of one that stays blank, because the system has ended its process. */
function useRevival() {
  const [viewNumber, setViewNumber] = useState(0);
  // Minus infinity makes the first loss count as long after the previous one, so it always brings
  // a new view.
  const lostAt = useRef(Number.NEGATIVE_INFINITY);
  // A higher number changes the view's key, so React drops the dead view and mounts one that loads
  // the address. After a first loss, 0 becomes 1. A second one 4 seconds later is within 10,000 ms
  // and changes nothing. The time is noted in both cases, so a third loss 9 seconds after the
  // second is ignored too.
  function revive() {
    if (Date.now() - lostAt.current > RECOVERY_MS) setViewNumber(viewNumber + 1);
    lostAt.current = Date.now();
  }
  return { viewNumber, revive };
}

/** The library compares what stands before the first single slash, which of a blob is "blob:https:". */
const asOrigin = (pattern: string) => pattern.replace(/^(blob:\w+:)\/\/$/, '$1');

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
