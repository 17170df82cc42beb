import * as Sentry from '@sentry/react-native';
import { SentryTracker } from '@/config/reporting/crashReports';
import { crashReporting } from '@/platform/crash-reporting';
import type { NavigationContainerRef } from '@/platform/crash-reporting/contract';
import { initSentry } from './initSentry';
import { setPreviousScreen, setWebViewDestination } from './screenTrail';

// The phones' version and the vendor's own package run here; only the way to its server is cut.
jest.mock('@/platform/crash-reporting', () =>
  jest.requireActual('@/platform/crash-reporting/index.native'),
);
jest.mock('@/config/environment/environment', () => ({
  ...jest.requireActual('@/config/environment/environment'),
  SENTRY_DSN: `https://${'0123456789abcdef'.repeat(2)}@o123456.ingest.example/1234567890123456`,
}));
// A timer of a minute, for a measurement that is off anyway.
jest.mock('@sentry/react-native/dist/js/tracing/timeToDisplayFallback', () => ({
  addTimeToInitialDisplayFallback() {},
  getTimeToInitialDisplayFallback: async () => undefined,
}));

const sent: string[] = [];

/** What has reached the vendor since the last look. */
async function reports() {
  await Sentry.flush();
  return sent.splice(0).join('\n');
}

beforeAll(() => {
  // The package leaves timers behind that must not keep the test process.
  const start = globalThis.setTimeout;
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation((...timer: Parameters<typeof start>) => start(...timer).unref());
  // Every transaction is sampled.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  globalThis.fetch = async (_url, init) => {
    sent.push(Buffer.from(init?.body as string).toString());
    return new Response('{}');
  };
  initSentry();
});

it('lets no login, cookie or query reach the service', async () => {
  const address = 'https://exchange.example/v2/users?access_token=SECRET#token=SECRET';
  const headers = { AUTHORIZATION: 'SECRET', cookie: 'a=SECRET', Accept: 'application/json' };
  Sentry.addBreadcrumb({ type: 'http', category: 'xhr', data: { url: address, headers } });
  Sentry.addBreadcrumb({ category: 'navigation', data: { to: '/app/login?token=SECRET' } });
  // As the package describes a request that the server failed to answer.
  Sentry.captureEvent({
    message: 'HTTP Client Error with status code: 500',
    request: { url: address, headers, cookies: { a: 'SECRET' }, query_string: 'token=SECRET' },
    contexts: { response: { status_code: 500, headers: { 'Set-Cookie': 'a=SECRET' } } },
  });
  SentryTracker.error('Login Failed', new Error(`refused {"token":"SECRET"} at ${address}`));
  Sentry.startSpan({ name: 'GET /v2/users?token=SECRET', forceTransaction: true }, () =>
    Sentry.startSpan(
      { name: address, attributes: { 'http.url': address, 'http.query': '?SECRET' } },
      () => {},
    ),
  );

  const text = await reports();
  expect(text).not.toContain('SECRET');
  expect(text).toContain('"headers":{"Accept":"application/json"}');
  expect(text).toContain('"type":"transaction"');
  expect(text).toContain('refused');
  // That is for crashes alone.
  expect(text).not.toContain('Exception Handler - Native');
});

it('names the opening of a screen after the way there', async () => {
  let screen = 'Home';
  const listeners: Record<string, () => void> = {};
  const container = {
    addListener: (event: string, listener: () => void) => {
      const earlier = listeners[event];
      listeners[event] = () => {
        earlier?.();
        listener();
      };
    },
    getCurrentRoute: () => ({ name: screen, key: screen }),
  };
  crashReporting.followNavigation({ current: container } as NavigationContainerRef);

  listeners.__unsafe_action__?.();
  setWebViewDestination('TRADE');
  screen = 'WEBVIEW';
  listeners.state?.();
  setPreviousScreen('Home');
  await Promise.resolve();
  Sentry.getActiveSpan()?.end();

  expect(await reports()).toContain('"transaction":"Home->WEBVIEW->TRADE"');
});
