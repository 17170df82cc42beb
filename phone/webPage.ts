import { JSDOM, VirtualConsole } from 'jsdom';
import { WebSocket } from 'ws';

interface WebPage {
  log(kind: 'page', text: string): void;
  url: string;
  html?: string;
  scriptBefore: string;
  /** Takes the events of the web view: a type and its details. */
  tell(type: string, json: string): void;
}

/** Pictures and fonts come after the page has begun to work. */
const REST_OF_LOAD_MS = 300;

/** What a web view shows, run by jsdom: the page's scripts, those that the client injects, and messages. */
export function openWebPage({ log, url, html, scriptBefore, tell }: WebPage) {
  const report = (type: string, details = {}) =>
    tell(type, JSON.stringify({ url, title: '', loading: false, canGoBack: false, ...details }));
  let isLoading = true;
  const settings = {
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
        fetch: (address: string, init: RequestInit) => wholeAnswer(new URL(address, url), init),
        WebSocket: QuietSocket,
        IntersectionObserver: class {
          observe() {}
          disconnect() {}
        },
      });
      Object.assign(window.document, { fonts: { load: async () => [] } });
      reportAddresses(window, (address) =>
        report('topLoadingStart', { url: address, loading: isLoading }),
      );
      window.eval(scriptBefore);
    },
  } as const;

  log('page', `Opened at ${url}`);
  report('topLoadingStart', { loading: true });
  const opening = html
    ? Promise.resolve(new JSDOM(html, { ...settings, url }))
    : JSDOM.fromURL(url, settings);
  opening.then(
    async () => {
      await new Promise((done) => setTimeout(done, REST_OF_LOAD_MS));
      isLoading = false;
      report('topLoadingFinish');
    },
    (error: Error) => report('topLoadingError', { code: -6, description: error.message }),
  );
  return {
    run: (script: string) =>
      opening
        .then(({ window }) => window.eval(script))
        .catch((error: Error) => log('page', `Injected script: ${error.message}`)),
    close() {
      opening.then(
        ({ window }) => window.close(),
        () => {},
      );
    },
  };
}

/** Android calls it a start of a load when a page changes its address by itself. */
function reportAddresses({ history, location }: JSDOM['window'], report: (url: string) => void) {
  for (const change of ['pushState', 'replaceState'] as const) {
    const write = history[change].bind(history);
    history[change] = (...entry) => {
      write(...entry);
      report(location.href);
    };
  }
}

/** The one that jsdom brings ends the process when a connection is cut off twice. */
class QuietSocket extends WebSocket {
  constructor(address: string) {
    super(address);
    this.on('error', () => {});
  }
}

/** A page that is cut off in the middle of an answer waits for ever: its own faults are not looked for here. */
async function wholeAnswer(address: URL, init: RequestInit): Promise<Response> {
  try {
    const answer = await fetch(address, init);
    const body = await answer.arrayBuffer();
    const { headers, status } = answer;
    return new Response(status === 204 ? null : body, { headers, status });
  } catch {
    return new Promise(() => {});
  }
}
