const { existsSync } = require('node:fs');
const { join } = require('node:path');

const projectDir = join(__dirname, '..');
const own = join(projectDir, '.env');
const sample = join(projectDir, '.env.sample');

/**
 * Puts the build settings into the process environment, where the bundler picks them up.
 * What the environment already holds wins over the file. Without an own `.env` the sample serves,
 * except for an app that goes to users: its hosts and referral code would be those of the sample.
 */
function loadBuildSettings() {
  const hasOwn = existsSync(own);
  if (!hasOwn && isPhoneRelease(process.argv)) {
    throw new Error(
      'A release needs settings of its own: copy .env.sample to .env and fill it in.',
    );
  }
  process.loadEnvFile(hasOwn ? own : sample);
}

/**
 * Gradle and Xcode bundle the script of an app with this command, `--dev false` for a release. So does
 * the benchmark, whose bundles go nowhere.
 */
const isPhoneRelease = (args) =>
  args.includes('export:embed') &&
  args[args.indexOf('--dev') + 1] === 'false' &&
  !process.env.IS_BENCHMARK;

/** The same on every machine. Tests must never reach the analytics project that the sample names. */
function loadTestSettings() {
  process.env.EXPO_PUBLIC_MIXPANEL_TOKEN = '';
  process.loadEnvFile(sample);
}

module.exports = { loadBuildSettings, loadTestSettings };
