const { existsSync } = require('node:fs');
const { join } = require('node:path');

const projectDir = join(__dirname, '..');

/**
 * Puts the build settings into the process environment, where the bundler picks them up.
 * What the environment already holds wins over the file. Without an own `.env` the sample serves.
 */
function loadBuildSettings({ sample = false } = {}) {
  const own = join(projectDir, '.env');
  const file = !sample && existsSync(own) ? own : join(projectDir, '.env.sample');
  process.loadEnvFile(file);
  return file;
}

module.exports = { loadBuildSettings };
