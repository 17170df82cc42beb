/*
 * Runs the injected scripts in a bare virtual machine context instead of a browser, and checks
 * what they post to the client and what they leave to the page. Each test opens a page of its own
 * through openPage, acts on it by script, click or back button, then reads what was recorded.
 */
import { createContext, runInContext } from 'node:vm';
import { injectedJavaScript } from './injectedScripts';

interface Click {
  nodeName: string;
  target?: string;
  href?: string;
  alt?: string;
  classList?: string;
}

/** A page with as much of a browser as the scripts touch. */
function openPage({ stored = {} as Record<string, string>, isHeard = true } = {}) {
  const posted: unknown[] = [];
  const pushed: unknown[][] = [];
  const listeners: Record<string, () => void> = {};
  const page: Record<string, unknown> & { location?: unknown } = {
    URL,
    history: {
      pushState: (...entry: unknown[]) => pushed.push(entry),
      replaceState: () => 'replaced',
    },
    localStorage: { getItem: (key: string) => stored[key] ?? null },
    document: { location: { pathname: '/app/trade' } },
    addEventListener: (name: string, listener: () => void) => {
      listeners[name] = listener;
    },
    ...(isHeard && {
      ReactNativeWebView: { postMessage: (text: string) => posted.push(JSON.parse(text)) },
    }),
  };
  // Scripts write to window.x and read plain x, so both names must lead to the one object that
  // becomes the global of the context.
  page.window = page;
  createContext(page);
  const run = (script: string) => runInContext(script, page);
  run(injectedJavaScript);

  return {
    page,
    posted,
    pushed,
    run,
    goBack: () => listeners.popstate?.(),
    click({ alt, ...element }: Click) {
      const preventDefault = jest.fn();
      const target = { hasAttribute: () => alt !== undefined, getAttribute: () => alt, ...element };
      const { onclick } = page.document as { onclick(event: object): unknown };
      const result = onclick({ target, preventDefault });
      return { result, isPrevented: preventDefault.mock.calls.length > 0, opened: page.location };
    },
  };
}

const moved = (url?: string) => ({ messageType: 'HISTORY_CHANGE', payload: { url } });

it('reports each address that the page gives itself, and changes nothing for the page', () => {
  const { posted, pushed, run, goBack } = openPage();
  // The stub returns the new length of its list, so 1 shows that the wrapper hands the result of
  // the original through.
  expect(run(`history.pushState({ a: 1 }, 'title', '/app/chart')`)).toBe(1);
  // Without an address url is undefined, and JSON.stringify drops it: the payload arrives as {}.
  expect(run(`history.replaceState({}, '')`)).toBe('replaced');
  goBack();
  expect(pushed).toEqual([[{ a: 1 }, 'title', '/app/chart']]);
  expect(posted).toEqual([
    moved('/app/chart'),
    { messageType: 'HISTORY_CHANGE', payload: {} },
    moved('/app/trade'),
  ]);
});

it('leaves pages working that nobody listens to', () => {
  const { run, pushed } = openPage({ isHeard: false });
  run(`history.pushState({}, '', '/a'); notifyShare('x')`);
  expect(pushed).toHaveLength(1);
});

const opensWindow = 'https://other.test/a';
// A result of true leaves the click to the page: "download" is no address at all, and the one
// beginning with "javascript:" parses but is neither http nor https.
it.each<[string, Click, string | undefined, unknown]>([
  [
    'a link to a new window',
    { nodeName: 'A', target: '_blank', href: opensWindow },
    opensWindow,
    false,
  ],
  ['a plain link', { nodeName: 'A', target: '', href: opensWindow }, undefined, undefined],
  ['a picture of a page', { nodeName: 'IMG', alt: opensWindow }, opensWindow, false],
  ['a picture with a text', { nodeName: 'IMG', alt: 'download' }, undefined, true],
  ['a picture with a script', { nodeName: 'IMG', alt: 'javascript:"http"' }, undefined, true],
  ['a picture without a text', { nodeName: 'IMG' }, undefined, undefined],
])('on a click on %s', (_name, element, opened, result) => {
  const { click, posted } = openPage();
  expect(click(element)).toEqual({ result, isPrevented: opened !== undefined, opened });
  expect(posted).toEqual(opened ? [moved(opened)] : []);
});

// Three clicks, one report: the first has a second class, and the last comes after the permission
// was set to true.
it('reports a share only while nothing may be saved, and only for the very class', () => {
  const { click, posted, run } = openPage();
  click({ nodeName: 'svg', classList: 'share-icons large' });
  click({ nodeName: 'svg', classList: 'share-icons' });
  run('window.isPermissionGranted=true;');
  click({ nodeName: 'svg', classList: 'share-icons' });
  expect(posted).toEqual([{ messageType: 'SHARE', payload: { message: 'printing share ....' } }]);
});

// For a visitor JSON.parse(null) gives null, and reading user from it throws; for "{" the parsing
// itself throws. Both end in the catch of the script.
it.each([
  ['a stored user', { 'persist:root': JSON.stringify({ user: '{"id":7}' }) }, 1],
  ['a visitor', {}, 0],
  ['broken storage', { 'persist:root': '{' }, 0],
])('tells of %s and lets later scripts run', (_name, stored, reports) => {
  const { posted, run } = openPage({ stored });
  expect(posted).toHaveLength(reports);
  // The value of a script is that of its last statement, so true means that nothing before it
  // threw.
  expect(run(`${injectedJavaScript}\n\nwindow.isAnalyticsFromMarketsTab=true;`)).toBe(true);
});
