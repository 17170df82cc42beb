/*
 * Installs the npm packages only when `package.json` or the lock file has changed. A hash of both
 * is compared with a stamp from the last installation. The stamp is written last, so a failed
 * attempt is repeated at the next call.
 */
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { projectDir } from './projectDir.mjs';

/**
 * Lies inside `node_modules`, so deleting that folder also leads to a new installation.
 */
const stampFile = join(projectDir, 'node_modules', '.installed-from');

/** Installs the packages of the lock file, unless they are there already. */
export function installDependencies() {
  const wanted = createHash('sha1')
    .update(readFileSync(join(projectDir, 'package.json')))
    .update(readFileSync(join(projectDir, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === wanted) return;

  console.log('Installing packages …');
  if (!npm('ci')) {
    console.log('npm ci refused the lock file on this machine, so npm install takes its place.');
    // `--no-save` leaves the two hashed files as they are, so `wanted` still describes them when
    // it is stamped.
    if (!npm('install', '--no-save')) throw new Error('The packages could not be installed.');
  }
  mkdirSync(join(projectDir, 'node_modules'), { recursive: true });
  writeFileSync(stampFile, wanted);
}

function npm(...args) {
  const { status } = spawnSync('npm', [...args, '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: projectDir,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  // A null status, as when npm could not be started, counts as failure.
  return status === 0;
}
