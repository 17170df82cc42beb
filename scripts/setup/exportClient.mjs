import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { parseEnv } from 'node:util';
import buildSettings from '../buildSettings.cjs';
import { projectDir } from './projectDir.mjs';

/** Where the browser build lies; the sandbox serves it from here. */
export const browserClientDir = join(projectDir, 'dist', 'browser');

/** Settings that name a customer of an outside service. */
const VENDOR_KEY =
  /^EXPO_PUBLIC_(SENTRY|MIXPANEL|APPSFLYER|MOENGAGE|HYPERVERGE|BUREAU|CHATWOOT_TOKEN)/;

/** Builds the browser client as a release build that talks to the sandbox on its own origin, unless nothing has changed. */
export function exportBrowserClient() {
  if (isBuilt(browserClientDir)) return;
  // A page carries no keys. Without them the services are told nothing: recorders take their place.
  const names = Object.keys(parseEnv(readFileSync(join(projectDir, '.env.sample'), 'utf8')));
  const noKeys = names.filter((name) => VENDOR_KEY.test(name)).map((name) => [name, '']);
  exportClient(['web'], browserClientDir, {
    ...Object.fromEntries(noKeys),
    EXPO_PUBLIC_SANDBOX: 'self',
  });
  stamp(browserClientDir);
}

/** Where the scripts of the phone apps lie. */
export const phoneScriptsDir = join(projectDir, 'dist', 'phones');
/** Releases come without the screens that only an address asks for. The imitated phone shows them too. */
const askedScreensDir = join(phoneScriptsDir, 'asked-screens');

/** Builds the scripts of both phone apps, unless nothing has changed since. */
export function exportPhoneScripts() {
  if (isBuilt(phoneScriptsDir)) return;
  rmSync(phoneScriptsDir, { recursive: true, force: true });
  // Their engine wants bytecode, and the imitated phone the script as it is.
  const flags = ['--no-bytecode', '--no-minify', '--source-maps'];
  exportClient(['android', 'ios'], phoneScriptsDir, {}, flags);
  exportClient(['android'], askedScreensDir, { WITH_ASKED_SCREENS: 'true' }, flags);
  stamp(phoneScriptsDir);
}

export function phoneScript(platform, { hasAskedScreens = false } = {}) {
  const dir = hasAskedScreens ? askedScreensDir : phoneScriptsDir;
  const folder = join(dir, '_expo', 'static', 'js', platform);
  return join(folder, readdirSync(folder).find((name) => name.endsWith('.js')) ?? 'missing');
}

const stampFile = (dir) => join(dir, '.built-from');
const stamp = (dir) => writeFileSync(stampFile(dir), fingerprint());

/** Whether a build is there and none of its sources has changed since. */
export const isBuilt = (dir) =>
  existsSync(stampFile(dir)) && readFileSync(stampFile(dir), 'utf8') === fingerprint();

/** Of everything that a build depends on. */
function fingerprint() {
  buildSettings.loadBuildSettings();
  const hash = createHash('sha1');
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  hash.update(JSON.stringify(settings.sort()));
  const files = ['index.ts', 'app.config.ts', 'babel.config.js', 'metro.config.js'];
  const sources = ['public', 'src'].flatMap((folder) =>
    readdirSync(join(projectDir, folder), { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map((entry) => relative(projectDir, join(entry.path, entry.name))),
  );
  for (const file of [...files, 'package-lock.json', ...sources.sort()]) {
    hash.update(file).update(readFileSync(join(projectDir, file)));
  }
  return hash.digest('hex');
}

function exportClient(platforms, outputDir, settings = {}, flags = []) {
  // Settings given here and in the environment hold over those of the settings file, for this build alone.
  const former = Object.keys(settings).map((name) => [name, process.env[name]]);
  Object.assign(process.env, settings);
  buildSettings.loadBuildSettings();
  const env = { ...process.env };
  for (const [name, value] of former) {
    if (value === undefined) delete process.env[name];
    else process.env[name] = value;
  }
  console.log(`Building the client for ${platforms.join(' and ')} …`);
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [
      join(projectDir, 'node_modules', 'expo', 'bin', 'cli'),
      'export',
      ...platforms.flatMap((platform) => ['--platform', platform]),
      '--output-dir',
      outputDir,
      ...flags,
    ],
    {
      cwd: projectDir,
      encoding: 'utf8',
      // Without these the tool asks questions and calls its maker's servers.
      env: { ...env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
    },
  );
  if (status === 0) return;
  console.error(stdout, stderr);
  throw new Error(`The build for ${platforms.join(' and ')} failed.`);
}
