import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A text that a page posted. Any page can do that, so look at where it comes from. */
export interface PageMessageEvent {
  text: string;
  /** The address of the page that posted it; on some devices only its origin. */
  pageAddress: string;
  /** False when another frame or window posted it. */
  isFromOurFrame: boolean;
}

export interface NavigationReport {
  url: string;
  loading: boolean;
  canGoBack: boolean;
}

export interface LoadError {
  code: number;
  description: string;
}

/** An answer that is no page, such as 502. */
export interface ServerError {
  address: string;
  status: number;
}

/** What the client can do with a shown page. */
export interface WebViewHandle {
  injectJavaScript(script: string): void;
  /** Also reaches pages that cannot be scripted, but only while the page comes from `origin`. */
  postMessage(text: string, origin: string): void;
  /** Leaves the present page for another one, as a link on it would. */
  open(address: string): void;
  goBack(): void;
  /** Not on iOS. */
  clearHistory(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  address: string;
  /** Runs before the content of each page. */
  scriptBeforeContent?: string;
  /** Runs each time that a page has loaded. */
  scriptAfterLoad?: string;
  /** Patterns of the addresses to show; the system gets the others. A browser shows all. */
  allowedAddresses: readonly string[];
  /**
   * The page takes pictures: it may open windows by itself and shows the camera within its text. On
   * Android only such pages and the web application get the camera at all.
   */
  isForCamera?: boolean;
  /** Part of the client, whoever serves it: browsers then offer no tab of its own for it. */
  isBuiltIn?: boolean;
  /** Developers may look into the page. */
  isInspectable?: boolean;
  /** Drawn over the page until it has loaded. A plain function, so without hooks of its own. */
  renderLoading?: () => ReactElement;
  /** Drawn in place of a page that did not load. Likewise without hooks. */
  renderError?: (error: LoadError) => ReactElement;
  /** At the start and the end of each load, and when a page changes its address by itself. */
  onNavigation?: (report: NavigationReport) => void;
  /** 0 to 1. */
  onProgress?: (fraction: number) => void;
  /** Also after a load that failed. */
  onLoadEnd?: (report: { loading: boolean }) => void;
  onLoadError?: (error: LoadError) => void;
  /** Of the page itself, not of what it loads. Comes before the end of the load. */
  onServerError?: (error: ServerError) => void;
  /**
   * The system ended the process that draws the page, which stays blank from then on. Who does not ask for
   * this report gets the page at `address` again.
   */
  onRendererGone?: (report: { didCrash: boolean }) => void;
  /** Without it pages find no object to post messages with. */
  onMessage?: (event: PageMessageEvent) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
