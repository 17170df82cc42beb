// npm run bench: the client's speed, as ratios measured in one run.
import { spawnSync } from 'node:child_process';
import { installDependencies } from './setup/dependencies.mjs';
import { projectDir } from './setup/projectDir.mjs';

installDependencies();
const { status } = spawnSync(process.execPath, ['--import', 'tsx', 'scripts/bench/run.ts'], {
  cwd: projectDir,
  stdio: 'inherit',
});
process.exit(status ?? 1);
