import { JSDOM, VirtualConsole } from 'jsdom';
import type { Network } from './network';

interface WebPage {
  log(kind: 'page', text: string): void;
  network: Network;
  /** What pages have stored, by their origin. */
  stored: Record<string, Record<string, string>>;
  url: string;
  html?: string;
  scriptBefore: string;
  /** Takes the events of the web view: a type and its details. */
  tell(type: string, json: string): void;
}

/** Pictures and fonts come after the page has begun to work. */
const REST_OF_LOAD_MS = 300;

/** What a web view shows, run by jsdom: the page's scripts, those that the client injects, and messages. */
export function openWebPage(options: WebPage) {
  const { log, network, stored, url, html, scriptBefore, tell } = options;
  const closing = new AbortController();
  let isLoading = true;
  /** How many there are to the first page that the history still knows. */
  let stepsBack = 0;
  function report(type: string, details = {}) {
    const state = { url, title: '', loading: isLoading, canGoBack: stepsBack > 0 };
    if (!closing.signal.aborted) tell(type, JSON.stringify({ ...state, ...details }));
  }

  const settings = {
    url,
    runScripts: 'dangerously',
    pretendToBeVisual: true,
    virtualConsole: new VirtualConsole().on('jsdomError', (error) =>
      log('page', error.stack ?? error.message),
    ),
    beforeParse(window: JSDOM['window']) {
      Object.assign(window, {
        ReactNativeWebView: {
          postMessage(text: string) {
            log('page', text);
            report('topMessage', { data: text });
          },
        },
        // The one of jsdom does not tell where a message comes from.
        postMessage(data: unknown) {
          const { origin } = window.location;
          const message = new window.MessageEvent('message', { data, origin });
          window.setTimeout(() => window.dispatchEvent(message));
        },
        fetch: (address: string, request: RequestInit) =>
          wholeAnswer(network.fetch(new URL(address, url).href, request), closing.signal),
        WebSocket: class extends network.Socket {
          constructor(address: string) {
            super(address);
            closing.signal.addEventListener('abort', () => {
              this.removeAllListeners()
                .on('error', () => {})
                .terminate();
            });
          }
        },
        IntersectionObserver: class {
          observe() {}
          disconnect() {}
        },
        scrollTo() {},
      });
      Object.assign(window.AbortSignal, { timeout: AbortSignal.timeout });
      Object.assign(window.document, { fonts: { load: async () => [] } });
      const { origin } = window.location;
      stored[origin] ??= {};
      Object.defineProperty(window, 'localStorage', { value: storageOf(stored[origin]) });
      followHistory(window, (isNewEntry) => {
        if (isNewEntry) stepsBack += 1;
        report('topLoadingStart', { url: window.location.href });
      });
      window.eval(scriptBefore);
    },
  } as const;

  async function read() {
    const answer = await network.fetch(url);
    const text = await answer.text();
    if (!answer.ok) report('topHttpError', { statusCode: answer.status, description: '' });
    return text;
  }
  async function open() {
    const content = html ?? (await read());
    report('topLoadingStart');
    return new JSDOM(content, settings);
  }

  log('page', `Opened at ${url}`);
  const opening = open();
  opening.then(
    async () => {
      await new Promise((done) => setTimeout(done, REST_OF_LOAD_MS));
      isLoading = false;
      report('topLoadingFinish');
    },
    (error: Error) => {
      isLoading = false;
      report('topLoadingFinish');
      report('topLoadingError', { code: -6, description: error.message });
    },
  );

  return {
    run: (script: string) =>
      opening
        .then(({ window }) => closing.signal.aborted || window.eval(script))
        .catch((error: Error) => log('page', `Injected script: ${error.message}`)),
    goBack() {
      if (stepsBack === 0) return;
      stepsBack -= 1;
      opening.then(({ window }) => window.history.back());
    },
    /** Nobody is told of it. */
    clearHistory() {
      stepsBack = 0;
    },
    close() {
      closing.abort();
      opening.then(
        ({ window }) => window.close(),
        () => {},
      );
    },
  };
}

/** Android calls it a start of a load when a page changes its address by itself. */
function followHistory(window: JSDOM['window'], changed: (isNewEntry: boolean) => void) {
  const { history } = window;
  for (const change of ['pushState', 'replaceState'] as const) {
    const write = history[change].bind(history);
    history[change] = (...entry) => {
      write(...entry);
      changed(change === 'pushState');
    };
  }
  window.addEventListener('popstate', () => changed(false));
}

/** All pages of an origin share it, and find it again at the next start. */
const storageOf = (entries: Record<string, string>) => ({
  getItem: (key: string) => entries[key] ?? null,
  setItem(key: string, value: string) {
    entries[key] = String(value);
  },
  removeItem(key: string) {
    delete entries[key];
  },
});

/** A page that is closed or cut off waits for ever: its own faults are not looked for here. */
async function wholeAnswer(request: Promise<Response>, closing: AbortSignal): Promise<Response> {
  try {
    const answer = await request;
    const body = await answer.arrayBuffer();
    const { headers, status } = answer;
    if (!closing.aborted) return new Response(status === 204 ? null : body, { headers, status });
  } catch {
    // It waits too.
  }
  return new Promise(() => {});
}
