const { existsSync } = require('node:fs');
const { join } = require('node:path');

const projectDir = join(__dirname, '..');
const own = join(projectDir, '.env');
const sample = join(projectDir, '.env.sample');

/**
 * Puts the build settings into the process environment, where the bundler picks them up.
 * What the environment already holds wins over the file. Without an own `.env` the sample serves.
 */
function loadBuildSettings() {
  process.loadEnvFile(existsSync(own) ? own : sample);
}

/** The same on every machine. Tests must never reach the analytics project that the sample names. */
function loadTestSettings() {
  process.env.EXPO_PUBLIC_MIXPANEL_TOKEN = '';
  process.loadEnvFile(sample);
}

module.exports = { loadBuildSettings, loadTestSettings };
