// npm start: from a fresh checkout to the running client.
import { spawn } from 'node:child_process';
import { installDependencies } from './setup/dependencies.mjs';
import { browserClientDir, exportBrowserClient } from './setup/exportClient.mjs';
import { projectDir } from './setup/projectDir.mjs';

installDependencies();
exportBrowserClient();

const port = process.env.PORT ?? '8080';
const sandbox = spawn(
  process.execPath,
  ['--import', 'tsx', 'sandbox/main.ts', '--port', port, '--client', browserClientDir],
  { cwd: projectDir, stdio: 'inherit' },
);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => sandbox.kill(signal));
sandbox.on('exit', (code) => process.exit(code ?? 0));
