import { coverHistory, stepBackUnderCover } from '@/platform/back-button/browserHistory';
import type { WebViewHandle, WebViewProps } from './contract';

type Listeners = Pick<
  WebViewProps,
  | 'scriptBeforeContent'
  | 'scriptAfterLoad'
  | 'onNavigation'
  | 'onProgress'
  | 'onLoadEnd'
  | 'onLoadError'
  | 'onServerError'
  | 'onMessage'
> & { onLoadStart?: () => void };

/** What a page in a frame finds at its parent window, in place of a phone's injected objects. */
interface HostedPageOffer {
  scripts: string;
  postMessage(text: string): void;
}

declare global {
  /**
   * A page on the client's own origin takes this in its first script tag, before any other content:
   * it runs `scripts` and offers `postMessage` as its messaging object. The sandbox's site does so.
   */
  var __hostedPage: HostedPageOffer | undefined;
}

const pages = new Set<FramedPage>();

// Several frames can be open. The one that asks is the one that has just begun to load.
Object.defineProperty(globalThis, '__hostedPage', {
  configurable: true,
  get: () => [...pages].find((page) => page.isStarting())?.offer(),
});

/** Follows the page in a frame, and works on it, as a phone's web view does. */
export class FramedPage implements WebViewHandle {
  listeners: Listeners = {};
  /** The address of a page that cannot be read, being on another origin. */
  outsideAddress: string | undefined;

  private frame: HTMLIFrameElement | undefined;
  /** Where the next page lies, as far as somebody has said. */
  private expected = '';
  private started: Document | undefined;
  private hasShownPage = false;
  /** The history entry before which all others are forgotten. */
  private firstEntryKey: string | undefined;
  /** How many steps back there are from a page whose history cannot be read. */
  private outsideSteps = 0;

  attach(frame: HTMLIFrameElement) {
    const received = ({ data, origin, source }: MessageEvent) => {
      if (typeof data !== 'string') return;
      const isFromOurFrame = source === frame.contentWindow;
      this.listeners.onMessage?.({ text: data, pageAddress: origin, isFromOurFrame });
    };
    this.frame = frame;
    pages.add(this);
    window.addEventListener('message', received);
    return () => {
      pages.delete(this);
      window.removeEventListener('message', received);
    };
  }

  asked(address: string) {
    this.expected = new URL(address, location.href).href;
  }

  isStarting() {
    const page = this.readable()?.document;
    return page?.readyState === 'loading' && page !== this.started;
  }

  offer(): HostedPageOffer {
    this.start();
    return {
      scripts: this.listeners.scriptBeforeContent ?? '',
      postMessage: (text) =>
        this.listeners.onMessage?.({
          text: String(text),
          pageAddress: this.readable()?.location.href ?? '',
          isFromOurFrame: true,
        }),
    };
  }

  loaded() {
    const page = this.readable();
    if (page) {
      this.outsideAddress = undefined;
      this.outsideSteps = 0;
      if (page.document !== this.started) {
        this.start();
        this.run(this.listeners.scriptBeforeContent);
      }
      this.run(this.listeners.scriptAfterLoad);
      const status = statusOf(page);
      if (status >= 400) this.listeners.onServerError?.({ address: page.location.href, status });
    } else if (new URL(this.expected).origin === location.origin || !navigator.onLine) {
      // A page of the own origin that cannot be read is the browser's notice of a failure.
      this.listeners.onLoadError?.({ code: -1, description: 'The page could not be reached.' });
    } else {
      if (this.hasShownPage) this.outsideSteps += 1;
      this.outsideAddress = this.expected;
    }
    if (this.hasShownPage) coverHistory();
    this.hasShownPage = true;
    this.listeners.onProgress?.(1);
    this.listeners.onLoadEnd?.({ loading: false });
    this.report(false);
  }

  /** As on phones the caller does not wait for the page. Scripts keep their order. */
  injectJavaScript(script: string) {
    setTimeout(() => this.run(script));
  }

  private run(script: string | undefined) {
    const page = this.readable()?.document;
    // A page whose first byte has not arrived has no place for a script yet.
    if (!page?.documentElement || !script) return;
    const element = page.createElement('script');
    element.textContent = script;
    page.documentElement.append(element);
    element.remove();
  }

  postMessage(text: string, origin: string) {
    this.frame?.contentWindow?.postMessage(text, origin);
  }

  open(address: string) {
    this.asked(address);
    // Also pages of others let the window around them do this.
    if (this.frame?.contentWindow) this.frame.contentWindow.location.href = this.expected;
  }

  goBack() {
    const page = this.readable();
    // A step of the frame alone. That of the window would also count the steps of other frames.
    if (page) page.navigation.back().finished?.catch(() => {});
    else if (this.outsideSteps > 0) {
      // The page that loads now will count itself once more.
      this.outsideSteps -= 2;
      stepBackUnderCover();
    }
  }

  clearHistory() {
    this.firstEntryKey = this.readable()?.navigation.currentEntry?.key;
    this.outsideSteps = 0;
  }

  private start() {
    const page = this.readable();
    if (!page) return;
    this.started = page.document;
    this.listeners.onLoadStart?.();
    this.listeners.onProgress?.(0.5);
    this.report(true);
    page.navigation.addEventListener('navigate', ({ destination }) => {
      this.expected = destination.url;
    });
    // Also when the page itself writes its history, and when the user goes back in it.
    page.navigation.addEventListener('currententrychange', ({ navigationType }) => {
      if (navigationType !== 'replace') coverHistory();
      this.report(false);
    });
    page.addEventListener('keydown', passBackKey);
  }

  private report(loading: boolean) {
    const page = this.readable();
    this.listeners.onNavigation?.({
      url: page?.location.href ?? this.expected,
      loading,
      canGoBack: page ? this.hasEarlierEntry(page.navigation) : this.outsideSteps > 0,
    });
  }

  private hasEarlierEntry(history: Navigation) {
    const first = history.entries().findIndex(({ key }) => key === this.firstEntryKey);
    return (history.currentEntry?.index ?? 0) > Math.max(first, 0);
  }

  /** The frame's window, while it shows a page of the client's own origin. */
  private readable(): Window | undefined {
    try {
      const page = this.frame?.contentWindow;
      // A frame shows a blank page until the first answer.
      return page && page.location.href !== 'about:blank' ? page : undefined;
    } catch {
      return undefined;
    }
  }
}

/** 0 where the browser does not tell. */
function statusOf({ performance }: Window): number {
  const [load] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return load?.responseStatus ?? 0;
}

/** A frame keeps the keys to itself. The one that stands for the back button is for the client. */
function passBackKey({ key }: KeyboardEvent) {
  if (key === 'Escape') window.dispatchEvent(new KeyboardEvent('keydown', { key }));
}
