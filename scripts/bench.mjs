// npm run bench: the client's speed, as ratios measured in one run.
import { spawnSync } from 'node:child_process';
import { installChromium } from './setup/chromium.mjs';
import { installDependencies } from './setup/dependencies.mjs';
import { projectDir } from './setup/projectDir.mjs';

installDependencies();
installChromium();
const { status } = spawnSync(process.execPath, ['--import', 'tsx', 'scripts/bench/run.ts'], {
  cwd: projectDir,
  stdio: 'inherit',
});
process.exit(status ?? 1);
