/*
 * Runs the check in a web view laid over its surroundings, or hands over to the unchecked widget
 * when there is no site key. Commands go into the page as injected script, and the page answers
 * with JSON messages that `receive` turns into state or calls of the handlers. The view takes
 * touches only while `hasPuzzle` is set.
 */
import { useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { backButton } from '@/platform/back-button';
import type { RecaptchaWidgetProps } from './contract';
import { recaptchaPage } from './page';
import { UncheckedWidget } from './UncheckedWidget';

export function RecaptchaWidget(props: RecaptchaWidgetProps) {
  return props.siteKey ? <CheckingWidget {...props} /> : <UncheckedWidget {...props} />;
}

/** A page of its own, seen and touched only while it shows a puzzle. */
function CheckingWidget(props: RecaptchaWidgetProps) {
  const { ref, siteKey, baseUrl, size, style, loadingComponent } = props;
  const webView = useRef<WebView<object>>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [hasPuzzle, setHasPuzzle] = useState(false);
  const [viewNumber, setViewNumber] = useState(0);
  // The same object is kept from render to render, so that a change of state does not hand the web
  // view a new page while a check is running.
  const source = useMemo(
    () => ({ html: recaptchaPage(siteKey, size), baseUrl }),
    [siteKey, size, baseUrl],
  );

  const run = (call: 'start()' | 'stop()') => webView.current?.injectJavaScript(`${call}; true;`);
  function close() {
    run('stop()');
    setHasPuzzle(false);
  }
  useImperativeHandle(ref, () => ({ open: () => run('start()'), close }));

  // The back button is subscribed to once per puzzle. Through this ref it reaches the handlers of
  // the latest render, not those of the render that showed the puzzle.
  const putAway = useRef(() => {});
  putAway.current = () => {
    close();
    // `stop()` clears the page's `isWanted`, so the page sends no `close` for this, and it has to
    // be told here.
    props.onClose();
  };
  useEffect(() => {
    if (!hasPuzzle) return;
    return backButton.subscribe(() => {
      putAway.current();
      return true;
    });
  }, [hasPuzzle]);

  function receive({ kind, value }: { kind?: unknown; value?: unknown }) {
    switch (kind) {
      case 'load':
        return setIsLoading(false);
      case 'shown':
        return setHasPuzzle(true);
      case 'hidden':
        return setHasPuzzle(false);
      case 'verify':
        return typeof value === 'string' ? props.onVerify(value) : undefined;
      case 'expire':
        return props.onExpire();
      case 'error':
        return props.onError(value);
      case 'close':
        return props.onClose();
    }
  }

  /** Users leave for their messages in the middle of a login, and the system may want the memory. */
  function rendererGone() {
    setHasPuzzle(false);
    setIsLoading(true);
    // The new key, such as 1 after 0, makes React mount a fresh web view. Its page does not take
    // up the lost check, so the error below tells the caller to stop waiting.
    setViewNumber(viewNumber + 1);
    props.onError('The check was ended by the system.');
  }

  return (
    <View
      pointerEvents={hasPuzzle ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, !hasPuzzle && styles.unseen]}
    >
      <WebView<object>
        key={viewNumber}
        ref={webView}
        source={source}
        originWhitelist={['*']}
        // Frames of the puzzle may load; the page itself leads nowhere.
        onShouldStartLoadWithRequest={({ isTopFrame, url }) =>
          isTopFrame === false || url === 'about:blank' || isSamePage(url, baseUrl)
        }
        onMessage={({ nativeEvent }) => receive(messageIn(nativeEvent.data))}
        onError={({ nativeEvent }) => props.onError(nativeEvent.description)}
        onRenderProcessGone={rendererGone}
        onContentProcessDidTerminate={rendererGone}
        style={[styles.page, style]}
      />
      {isLoading && loadingComponent}
    </View>
  );
}

/**
 * One closing slash is ignored on either side. Any other difference, such as a longer path, makes
 * it another page.
 */
const isSamePage = (url: string, baseUrl: string) =>
  url.replace(/\/$/, '') === baseUrl.replace(/\/$/, '');

/**
 * The text `null` parses without an error but cannot be taken apart, hence the fallback. An empty
 * object matches no case in `receive`.
 */
function messageIn(text: string): { kind?: unknown; value?: unknown } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  page: { flex: 1, backgroundColor: 'transparent' },
});
