import { useEffect, useImperativeHandle } from 'react';
import type { NavigationReport, WebViewHandle, WebViewProps } from '@/platform/web-view/contract';

/** Stands in for the platform's web view. Tests make its reports, and read what was done to it. */
export const scriptedWebView = {
  props: {} as WebViewProps,
  /** Scripts, by the route or the name of the message inside them, and calls. */
  done: [] as string[],
  lastScript: '',
  /** How many web views there have been. */
  count: 0,

  report(url: string, report: Partial<NavigationReport> = {}) {
    scriptedWebView.props.onNavigation?.({ url, loading: false, canGoBack: false, ...report });
  },
  reset() {
    scriptedWebView.done = [];
    scriptedWebView.count = 0;
  },
};

export function WebView(props: WebViewProps) {
  scriptedWebView.props = props;
  useEffect(() => {
    scriptedWebView.count += 1;
  }, []);
  useImperativeHandle(props.ref, () => handle, []);
  return null;
}

const handle: WebViewHandle = {
  injectJavaScript(script) {
    scriptedWebView.lastScript = script;
    const content = /"route":"(.*?)"/.exec(script) ?? /"name":"(.*?)"/.exec(script);
    scriptedWebView.done.push(content?.[1] ?? script);
  },
  postMessage: (text) => scriptedWebView.done.push(text),
  open: (address) => scriptedWebView.done.push(`open ${new URL(address).pathname}`),
  goBack: () => scriptedWebView.done.push('back'),
  clearHistory: () => scriptedWebView.done.push('clear'),
};
