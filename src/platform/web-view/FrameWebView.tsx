/*
 * Shows an address in an iframe and leaves following and steering it to one FramedPage object,
 * which also serves as the handle for the parent. Reports from that object pass through listeners
 * that update the loading, error and outside address states here before they reach the caller's
 * own callbacks. Those states decide which overlays and which link are drawn with the frame.
 */
import { type CSSProperties, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { LoadError, WebViewProps } from './contract';
import { FramedPage } from './FramedPage';

/** In a browser a frame shows the page. Only pages on the client's own origin can be scripted. */
export function WebView(props: WebViewProps) {
  const { ref, address, renderLoading, renderError, style, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  // Made once and kept across renders, since it holds the history and load state of the frame.
  const [page] = useState(() => new FramedPage());
  const [isLoading, setIsLoading] = useState(true);
  const [error, setError] = useState<LoadError>();
  const [outsideAddress, setOutsideAddress] = useState<string>();

  // Runs after every render, without a dependency list, so the page object calls the latest
  // callbacks. The entries after the spread replace the caller's and pass the report on.
  useLayoutEffect(() => {
    page.listeners = {
      ...props,
      // A new load takes away the error view of the previous one.
      onLoadStart: () => setError(undefined),
      onLoadEnd(report) {
        setIsLoading(false);
        // Copied into state because a change to the page object's own field draws nothing anew.
        setOutsideAddress(page.outsideAddress);
        props.onLoadEnd?.(report);
      },
      onLoadError(reported) {
        setError(reported);
        props.onLoadError?.(reported);
      },
    };
  });
  useLayoutEffect(() => (frame.current ? page.attach(frame.current) : undefined), [page]);
  // The page object needs the address before the frame's load event, when it parses it to tell an
  // outside page from a failed one.
  useLayoutEffect(() => {
    if (frame.current) page.asked(address);
  }, [page, address]);
  useImperativeHandle(ref, () => page, [page]);

  return (
    <View style={[styles.view, style]} testID={testID}>
      <iframe
        ref={frame}
        src={address}
        title="Page"
        allow="camera; clipboard-write; fullscreen"
        style={FRAME}
        onLoad={() => page.loaded()}
      />
      {outsideAddress && !props.isBuiltIn && (
        // Many sites refuse to be shown in a frame, which nobody outside of it can notice.
        <a href={outsideAddress} target="_blank" rel="noopener noreferrer" style={WAY_OUT}>
          <Text style={styles.wayOut}>Open in new tab</Text>
        </a>
      )}
      {isLoading && renderLoading?.()}
      {error && renderError?.(error)}
    </View>
  );
}

const FRAME: CSSProperties = { flex: 1, width: '100%', border: 0 };
const WAY_OUT: CSSProperties = {
  padding: 12,
  background: '#1b1e24',
  textAlign: 'center',
  textDecoration: 'none',
};
const styles = StyleSheet.create({
  view: { flex: 1 },
  wayOut: { color: '#ffffff', fontFamily: 'Aileron-SemiBold', fontSize: 14 },
});
