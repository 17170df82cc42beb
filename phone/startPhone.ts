import { execFileSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import vm from 'node:vm';
import { buildSync } from 'esbuild';
import { type Sandbox, startSandbox } from '../sandbox/startSandbox';
import { phoneScript } from '../scripts/setup/exportClient.mjs';
import { projectDir } from '../scripts/setup/projectDir.mjs';
import type { Any, Fields, Work } from './any';
import { createHost, type Disk, emptyDisk } from './host';
import type { installNativeHalf } from './inside';
import type { ApiLevel, Facts } from './inside/phone';
import { readNativeTable } from './nativeTable';
import { createWorklets } from './worklets';

const PATIENCE_MS = 8000;
const CLOSING_MS = 100;
/** Nobody's next press comes sooner. */
const BETWEEN_PRESSES_MS = 100;

/** Names of build settings whose values a phone may replace; see `buildSettings.ts`. */
type Settings = Record<string, string>;

export interface PhoneOptions {
  /** What earlier starts left on it. */
  disk?: Disk;
  /** The keystore does not answer, as before the first unlocking of a phone. */
  isLocked?: boolean;
  /** Which Android it runs; a recent one unless told. */
  apiLevel?: ApiLevel;
  /** A screen that nothing leads to, in the words with which a browser's address asks for it: `trade=` */
  askedScreen?: string;
  hasScreenReader?: boolean;
  /** A camera cut-out makes the upper edge that the client must keep free higher. */
  hasCutOut?: boolean;
  /** As if the build had Firebase's files. */
  hasFirebase?: boolean;
  /**
   * Keys of vendors by their build settings. With them the exchange takes the place of the production
   * servers, because no vendor is told what happens on a local exchange.
   */
  vendorKeys?: Settings;
  /** Without one the phone has an exchange of its own. */
  exchange?: Sandbox;
  /** The system wakes the app without opening its window. */
  isOpened?: boolean;
}

export const startExchange = () =>
  startSandbox({ port: 0, outsidePort: 0, clientDir: '', seed: 1 });

/**
 * The client's Android script, with all its libraries, on an imitated phone. Every step waits for what
 * it names. Failures of the script are collected, and `end` throws them.
 */
export async function startPhone({
  disk = emptyDisk(),
  isOpened = true,
  ...rest
}: PhoneOptions = {}) {
  const { askedScreen } = rest;
  const file = phoneScript('android', { hasAskedScreens: askedScreen !== undefined });
  const builtScript = readFileSync(file, 'utf8');
  const exchange = rest.exchange ?? (await startExchange());
  const host = createHost(disk, rest.isLocked ?? false);
  const engine = vm.createContext({});
  for (const name of ABSENT) vm.runInContext(`delete globalThis.${name}`, engine);
  if (askedScreen !== undefined) engine.location = { search: `?${askedScreen}` };

  const install: typeof installNativeHalf = vm.runInContext(nativeHalfScript(), engine);
  const facts = factsOf({ ...rest, isOpened });
  const phone = install(host, JSON.stringify(facts), (main: Any, guardedOnMain: Work) =>
    createWorklets(host, main, guardedOnMain, flagsOf('react-native-worklets')),
  );
  const onRejection = (error: Any) => {
    // A request of a hosted page that was cut off: the client's own end in its native half.
    if (error?.code === 'ECONNRESET' || error?.message === 'fetch failed') return;
    phone.onUnhandledRejection(error);
    host.fail(`Nobody caught: ${error?.stack ?? error}`);
  };
  process.on('unhandledRejection', onRejection);

  const settings = rest.vendorKeys
    ? { ...productionAt(exchange.origin), ...rest.vendorKeys }
    : { sandbox: exchange.origin };
  vm.runInContext(withSettings(builtScript, settings), engine, { filename: file });
  phone.scriptHasRun();
  if (isOpened) phone.openWindow();

  function failure(step: string) {
    const problems = host.failures.length ? `\n\n${host.failures.join('\n\n')}` : '';
    return new Error(`${step}${problems}\n\nOn the screen:\n${phone.tree()}`);
  }
  async function until(isMet: () => boolean, step: string) {
    for (const end = host.now() + PATIENCE_MS; host.now() < end; await wait(20)) {
      if (isMet()) return;
    }
    throw failure(step);
  }
  const see = (name: string) => until(() => phone.has(name), `"${name}" did not appear`);

  /** Waits for one of `lines` that begins so and has this text in it. */
  async function line(start: string, text = '') {
    const find = () => host.lines.find((entry) => entry.startsWith(start) && entry.includes(text));
    await until(() => find() !== undefined, `Nothing was noted as "${start}…${text}"`);
    return find() as string;
  }

  return {
    exchange,
    disk,
    network: host.network,
    until,
    see,
    async press(name: string) {
      await see(name);
      phone.press(name);
      await wait(BETWEEN_PRESSES_MS);
    },
    /** The second half of a double tap on whatever the last press was on: now this is there. */
    async pressAgain(name: string) {
      await see(name);
      phone.press(name, true);
      await wait(BETWEEN_PRESSES_MS);
    },
    async type(name: string, text: string) {
      await see(name);
      phone.type(name, text);
    },
    /** An event of a native view, as in `topScroll`. */
    async event(name: string, type: string, details: object = {}) {
      await see(name);
      phone.event(name, type, JSON.stringify(details));
    },
    gone: (name: string) => until(() => !phone.has(name), `"${name}" did not go`),
    /** A modal window has the press for itself. */
    back: () =>
      phone.event('ModalHostView', 'topRequestClose', '{}') ||
      phone.emit('hardwareBackPress', 'null'),
    openWindow: phone.openWindow,
    closeWindow: phone.closeWindow,
    /** The user turns to another app. */
    leave: () => phone.setInFront(false),
    comeBack: () => phone.setInFront(true),
    startTask: (name: string, details: object) => phone.startTask(name, JSON.stringify(details)),
    /** An event of a native module, as in `RNCNetInfo`'s `netInfo.networkStatusDidChange`. */
    emit: (name: string, details: unknown) => phone.emit(name, JSON.stringify(details ?? null)),
    /** What a native method answers from now on, as in `RNGoogleSignin.signIn`. */
    answer(method: string, value: unknown) {
      host.answers[method] = value;
    },
    line,
    /** Waits for a call of a native method, with this text in its arguments, and gives them all as text. */
    called: (method: string, text?: string) => line(`call ${method}(`, text),
    propsOf: (name: string): Fields => JSON.parse(phone.propsOf(name)),
    tree: phone.tree,
    lines: host.lines,
    /** Ends the app. Throws what went wrong in it, seen or unseen. */
    async end() {
      host.switchOff();
      // Requests of pages end first, or they would tell of an exchange that cuts them off.
      await wait(CLOSING_MS);
      if (!rest.exchange) await exchange.close();
      process.off('unhandledRejection', onRejection);
      if (host.failures.length > 0) throw failure('The client failed');
    },
  };
}

const wait = (ms: number) => new Promise((done) => setTimeout(done, ms));

/** In Node's engine, but not in the phones'. */
const ABSENT = [
  ...['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'console'],
  ...['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Locale', 'Segmenter'].map(
    (name) => `Intl.${name}`,
  ),
];

function factsOf(options: PhoneOptions): Facts {
  const { apiLevel, hasCutOut, hasFirebase, hasScreenReader, isOpened } = options;
  const expoConfig = remembered('expoConfig', () => {
    const args = [join(projectDir, 'node_modules/expo/bin/cli'), 'config', '--json'];
    const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' };
    const options = { cwd: projectDir, encoding: 'utf8', env } as const;
    return JSON.parse(execFileSync(process.execPath, [...args, '--type', 'public'], options));
  });
  if (hasFirebase) expoConfig.extra.hasFirebase = true;
  return {
    table: remembered('nativeTable', readNativeTable),
    apiLevel: apiLevel ?? 35,
    width: 412,
    height: 915,
    scale: 2.625,
    insets: { top: hasCutOut ? 52 : 24, right: 0, bottom: 16, left: 0 },
    hasScreenReader: hasScreenReader ?? false,
    isOpened: isOpened ?? true,
    flags: featureFlags(),
    animationFlags: flagsOf('react-native-reanimated'),
    expoConfig,
  };
}

/** Takes a second or two to find out, and stays the same until other packages are installed or read. */
function remembered<Value>(name: string, find: () => Value): Value {
  const lock = readFileSync(join(projectDir, 'package-lock.json'), 'utf8');
  const config = readFileSync(join(projectDir, 'app.config.ts'), 'utf8');
  const reader = readFileSync(join(projectDir, 'phone/nativeTable.ts'), 'utf8');
  const file = join(projectDir, 'build/phone', `${name}.json`);
  const stamp = createHash('sha1').update(lock).update(config).update(reader).digest('hex');
  if (existsSync(file)) {
    const known = JSON.parse(readFileSync(file, 'utf8'));
    if (known.stamp === stamp) return known.value;
  }
  const value = find();
  mkdirSync(dirname(file), { recursive: true });
  // Several phones may start at once.
  writeFileSync(`${file}.${process.pid}`, JSON.stringify({ stamp, value }));
  renameSync(`${file}.${process.pid}`, file);
  return value;
}

const flagsOf = (library: string): Fields => {
  const file = join('node_modules', library, 'src/featureFlags/staticFlags.json');
  return JSON.parse(readFileSync(join(projectDir, file), 'utf8'));
};

/** As the C++ of a release sets them. */
function featureFlags(): Fields {
  const folder = 'node_modules/react-native/ReactCommon/react/featureflags';
  const text = ['Defaults', 'OverridesOSSStable']
    .map((name) => `${folder}/ReactNativeFeatureFlags${name}.h`)
    .map((file) => readFileSync(join(projectDir, file), 'utf8'))
    .join('\n');
  const flags = text.matchAll(/\b(?:bool|double) (\w+)\(\) override\s*\{\s*return ([^;]+);/g);
  return Object.fromEntries([...flags].map(([, name, value]) => [name, JSON.parse(value ?? '')]));
}

function nativeHalfScript(): string {
  const { outputFiles } = buildSync({
    entryPoints: [join(projectDir, 'phone/inside/index.ts')],
    bundle: true,
    write: false,
    globalName: 'inside',
    target: 'es2022',
  });
  return `${outputFiles[0]?.text}\ninside.installNativeHalf`;
}

const productionAt = (origin: string): Settings => ({
  api: origin,
  socket: `${origin.replace('http', 'ws')}/socket`,
  socketV2: `${origin.replace('http', 'ws')}/socket-v2`,
  staticFiles: origin,
  staticPages: origin,
  web: origin,
});

/**
 * Puts other build settings in the place of those that the bundler wrote into the script, and lets its
 * module loader tell of modules that fail.
 */
function withSettings(script: string, settings: Settings): string {
  let text = script;
  function replace(what: string, place: RegExp, next: (...parts: string[]) => string) {
    if (!place.test(text)) throw new Error(`The script has no ${what}`);
    text = text.replace(place, next);
  }
  replace(
    'module loader that keeps failures to itself',
    /module\.hasError = true;\s*module\.error = (\w+);/,
    (all, error) => `${all} __moduleFailed(${error});`,
  );
  for (const [name, value] of Object.entries(settings)) {
    const place = new RegExp(`(\\n\\s+${name}: (?:\\{\\s+production: )?(?:text|site)\\()"[^"]*"`);
    replace(`setting ${name}`, place, (_all, before) => before + JSON.stringify(value));
  }
  return text;
}
