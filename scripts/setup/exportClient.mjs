import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import buildSettings from '../buildSettings.cjs';
import { projectDir } from './projectDir.mjs';

/** Where the browser build lies; the sandbox serves it from here. */
export const browserClientDir = join(projectDir, 'dist', 'browser');

/** Settings that name a customer of an outside service. */
const VENDOR_KEY =
  /^EXPO_PUBLIC_(SENTRY|MIXPANEL|APPSFLYER|MOENGAGE|HYPERVERGE|BUREAU|CHATWOOT_TOKEN)/;

/** Builds the browser client as a release build that talks to the sandbox on its own origin. */
export function exportBrowserClient() {
  // A page carries no keys. Without them the services are told nothing: recorders take their place.
  const names = Object.keys(parseEnv(readFileSync(join(projectDir, '.env.sample'), 'utf8')));
  const noKeys = names.filter((name) => VENDOR_KEY.test(name)).map((name) => [name, '']);
  exportClient(['web'], browserClientDir, {
    ...Object.fromEntries(noKeys),
    EXPO_PUBLIC_SANDBOX: 'self',
  });
}

/** Builds the scripts of the phone apps, compiled to bytecode as the app stores get them. */
export function exportPhoneClients() {
  exportClient(['android', 'ios'], join(projectDir, 'dist', 'phones'));
}

function exportClient(platforms, outputDir, settings = {}) {
  // Settings given here and in the environment hold over those of the settings file.
  Object.assign(process.env, settings);
  buildSettings.loadBuildSettings();
  console.log(`Building the client for ${platforms.join(' and ')} …`);
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [
      join(projectDir, 'node_modules', 'expo', 'bin', 'cli'),
      'export',
      ...platforms.flatMap((platform) => ['--platform', platform]),
      '--output-dir',
      outputDir,
    ],
    {
      cwd: projectDir,
      encoding: 'utf8',
      // Without these the tool asks questions and calls its maker's servers.
      env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
    },
  );
  if (status === 0) return;
  console.error(stdout, stderr);
  throw new Error(`The build for ${platforms.join(' and ')} failed.`);
}
