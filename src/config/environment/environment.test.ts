/*
 * Loads the configuration modules afresh for different build settings and compares the addresses,
 * flags and constants that come out. The modules read `process.env` and the stored developer
 * options while they load, so a test has to prepare both before it calls `start`. After each test
 * the environment variables and the store are put back, which keeps one case from leaking into the
 * next.
 */
import { keyValueStore } from '../storage/keyValueStorage';

/**
 * `import()` in a type is erased, so naming the modules here does not load them before the
 * settings are in place.
 */
type Configuration = typeof import('./environment') &
  typeof import('./addresses') &
  typeof import('./appConstants');

/**
 * A copy, since a reference would follow later changes to the variables.
 */
const built = { ...process.env };

// Clearing the store matters for the stored developer options: a development build started later
// would pick them up.
afterEach(() => {
  process.env = { ...built };
  keyValueStore.clear();
});

/** The configuration as a client with these build settings reads it at start. */
function start(settings: Record<string, string>): Configuration {
  // Starts from the original variables, so settings of an earlier `start` in the same test do not
  // carry over.
  process.env = { ...built, ...settings };
  let configuration: Configuration | undefined;
  // Gives the `require` calls an empty module registry; with the usual one, a second `start` would
  // get the modules of the first. An error thrown during loading passes through to the caller.
  jest.isolateModules(() => {
    configuration = {
      ...require('./environment'),
      ...require('./addresses'),
      ...require('./appConstants'),
    };
  });
  // Narrows the type as well: the compiler does not follow the assignment inside the callback.
  if (!configuration) throw new Error('The configuration was not read.');
  return configuration;
}

it('runs the zeta web application on the servers of India production', () => {
  const configuration = start({
    EXPO_PUBLIC_ENV: 'ind_zeta',
    EXPO_PUBLIC_IND_ZETA_WEB: 'https://zeta.test/',
    EXPO_PUBLIC_IND_PRODUCTION_API: 'https://api.test',
    EXPO_PUBLIC_IND_PRODUCTION_SOCKET: 'wss://socket.test',
  });
  const { API_URL, baseUrl, ENV, socketUrl, WEB_VIEW_URL, webAppBaseUrl } = configuration;
  // The slash at the end of the setting is gone, otherwise two would stand before "app".
  expect(WEB_VIEW_URL).toBe('https://zeta.test/app/home?table_tab=futures');
  expect(webAppBaseUrl(ENV)).toBe('https://zeta.test');
  expect([API_URL, baseUrl(ENV), socketUrl(ENV)]).toEqual([
    'https://api.test',
    'https://api.test',
    'wss://socket.test',
  ]);
});

it('has no second socket for the sigma devnet, so that the main one carries its channels', () => {
  // Tests for the key itself, as an empty string under it would not count as missing for `??`.
  expect(start({ EXPO_PUBLIC_ENV: 'ind_sigma_devnet' }).SOCKET_V2_URLS).not.toHaveProperty(
    'ind_sigma_devnet',
  );
});

it('follows the exchange that the environment belongs to', () => {
  const sites = {
    EXPO_PUBLIC_IND_DEVNET_WEB: 'https://devnet.test',
    EXPO_PUBLIC_GLOBAL_SITE: 'https://global.test',
  };
  const india = start({ ...sites, EXPO_PUBLIC_ENV: 'ind_devnet' });
  expect(india.VANILLA_SETTLING_ASSET).toBe('USD');
  expect(india.WEB_LINKS.DISABLE_2FA).toBe('https://devnet.test/app/disable2fa');

  // Same sites, other result: "production" belongs to the production class, so the link leaves
  // `APP_URL` for the global site.
  const global = start({ ...sites, EXPO_PUBLIC_ENV: 'production' });
  expect(global.VANILLA_SETTLING_ASSET).toBe('USDT');
  expect(global.DEFAULT_THEME).toBe('dark');
  expect(global.WEB_LINKS.DISABLE_2FA).toBe('https://global.test/app/disable2fa');
});

it('refuses a misspelt environment instead of starting on the real exchange', () => {
  // The error arises while the module loads, and its message quotes the name.
  expect(() => start({ EXPO_PUBLIC_ENV: 'ind_devnt' })).toThrow('ind_devnt');
});

// "production" is a known environment but not a selectable one, and the comparison is
// case-sensitive.
it.each([
  ['ind_testnet', true],
  ['production', false],
  ['IND_TESTNET', false],
  ['', false],
])('offers "%s" for selection: %s', (name, expected) => {
  const { getAvailableEnvironments, isValidEnv } = start({});
  expect(isValidEnv(name)).toBe(expected);
  expect(getAvailableEnvironments().some(({ value }) => value === name)).toBe(expected);
});

describe('on the sandbox', () => {
  const addresses = (configuration: Configuration) => {
    const { API_URL, APP_URL, ENV, SOCKET_URLS, SOCKET_V2_URLS } = configuration;
    const { STATIC_PAGES_URL, STATIC_URL, webAppBaseUrl } = configuration;
    return {
      same: new Set([API_URL, APP_URL, STATIC_PAGES_URL, STATIC_URL, webAppBaseUrl(ENV)]),
      sockets: [SOCKET_URLS[ENV], SOCKET_V2_URLS[ENV]],
    };
  };

  it('takes every address of the selected environment from the setting', () => {
    const configuration = start({
      EXPO_PUBLIC_ENV: 'ind_testnet',
      EXPO_PUBLIC_SANDBOX: 'http://10.0.2.2:8080/',
      EXPO_PUBLIC_IND_DEVNET_API: 'https://api.test',
    });
    expect(addresses(configuration)).toEqual({
      same: new Set(['http://10.0.2.2:8080']),
      sockets: ['ws://10.0.2.2:8080/socket', 'ws://10.0.2.2:8080/socket-v2'],
    });
    // The sandbox replaces the selected environment; the others keep their own servers.
    expect(configuration.baseUrl('ind_devnet')).toBe('https://api.test');
  });

  it('takes them from the page itself', () => {
    // Has to exist before `start`, and be configurable so that it can be deleted afterwards.
    Object.defineProperty(globalThis, 'location', {
      value: { origin: 'https://trade.test' },
      configurable: true,
    });
    expect(addresses(start({ EXPO_PUBLIC_SANDBOX: 'self' }))).toEqual({
      same: new Set(['https://trade.test']),
      sockets: ['wss://trade.test/socket', 'wss://trade.test/socket-v2'],
    });
    Reflect.deleteProperty(globalThis, 'location');
  });
});

describe('with stored developer options', () => {
  const OPTIONS = {
    ENABLE_NETWORK_LOGGER: true,
    ENV: 'ind_devnet',
    SHOW_QUERY_DEVTOOLS: true,
    WEBVIEW_URL: 'https://mine.test/app/home?table_tab=futures',
  };

  // "beta" is known but not selectable, which discards the whole record, loggers included. The
  // stored `null` parses without error and fails when `ENV` is read from it; the `catch` then
  // yields no options.
  it.each([
    ['a development build takes them', 'false', OPTIONS, 'ind_devnet', OPTIONS.WEBVIEW_URL],
    ['a production build never does', 'true', OPTIONS, 'ind_production', undefined],
    [
      'an unknown environment drops them',
      'false',
      { ...OPTIONS, ENV: 'beta' },
      'ind_production',
      undefined,
    ],
    ['a damaged record drops them', 'false', null, 'ind_production', undefined],
  ])('%s', (_name, isProduction, stored, environment, startAddress) => {
    keyValueStore.set('vantu/developer-options', JSON.stringify(stored));
    const { ENABLE_NETWORK_LOGGER, ENV, SHOW_QUERY_INSPECTOR, WEB_VIEW_URL, WEB_VIEW_URLS } = start(
      {
        EXPO_PUBLIC_PRODUCTION_BUILD: isProduction,
      },
    );
    expect(ENV).toBe(environment);
    expect(WEB_VIEW_URL).toBe(startAddress ?? WEB_VIEW_URLS.ind_production);
    // `SHOW_QUERY_DEVTOOLS` in the record comes out as `SHOW_QUERY_INSPECTOR`.
    expect([ENABLE_NETWORK_LOGGER, SHOW_QUERY_INSPECTOR]).toEqual(
      startAddress ? [true, true] : [false, false],
    );
  });
});
