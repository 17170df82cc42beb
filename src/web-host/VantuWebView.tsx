import { useSettingsSlice } from '@app/api/device/appStatusStore';
import { useLatest } from '@app/calculations/hooks/useLatest';
import { MAIN_STACK } from '@app/config/names/routeNames';
import { testProps } from '@app/design-system/layout/testProps';
import { H2SB, SmR } from '@app/design-system/text/Text';
import { useRoute } from '@react-navigation/native';
import { KeyType, setGlobalStaticStorage } from '@shell/bridge/globalStaticStorage';
import { useWebView } from '@shell/bridge/mainWebView';
import { useWebViewStore } from '@shell/bridge/webViewStore';
import { useAppNavigation } from '@shell/navigation/useAppNavigation';
import { useEffect, useImperativeHandle, useState } from 'react';
import { ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { WebviewPushRedirection } from './WebviewPushRedirection';

/**
 * Stands in for the web view with the exchange's web application until that is built. It counts as
 * loaded at once, and shows what the client sends to it.
 */
export function VantuWebView() {
  const webView = useWebView();
  const [sent, setSent] = useState<readonly string[]>([]);
  useImperativeHandle(
    webView,
    () => ({ injectJavaScript: (script) => setSent((earlier) => [...earlier, messageIn(script)]) }),
    [],
  );
  useFirstLoad();

  return (
    <>
      <WebviewPushRedirection />
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <H2SB>{MAIN_STACK.WEBVIEW}</H2SB>
        {sent.map((message, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows at its end
          <SmR key={index} {...testProps('sent-to-page')}>
            {message}
          </SmR>
        ))}
      </ScrollView>
    </>
  );
}

/** Ends the loading and leads to the home screen, with the page that a link may have asked for. */
function useFirstLoad() {
  const { navigate } = useAppNavigation();
  const { params } = useRoute();
  const latest = useLatest(params as { appUrl?: string } | undefined);

  useEffect(() => {
    // The navigators around this tab are ready once they have been drawn.
    const timer = setTimeout(() => {
      useWebViewStore.getState().actions.setIsWebViewLoading(false);
      if (useSettingsSlice.getState().appStatus === 'degraded_mode') return;
      setGlobalStaticStorage(KeyType.WEBVIEW_LOAD_COMPLETE, Date.now());
      navigate(MAIN_STACK.HOME, { appUrl: latest.current?.appUrl });
    });
    return () => clearTimeout(timer);
  }, [navigate, latest]);
}

/** The envelope inside an injected script, or the script itself. */
const messageIn = (script: string) => /postMessage\((.*), '\*'\)/.exec(script)?.[1] ?? script;

const styles = StyleSheet.create(({ colors: { main }, spacing }) => ({
  screen: { flex: 1, backgroundColor: main.bg.surfaceAlt },
  content: { padding: spacing.lg, gap: spacing.sm },
}));
