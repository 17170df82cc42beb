import { spawnSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { transformAsync } from '@babel/core';
import { build } from 'esbuild';
import buildSettings from '../buildSettings.cjs';
import { projectDir } from '../setup/projectDir.mjs';
import { programOf } from './programOf.mjs';

/**
 * Runs a module in the engine of phones, which interprets what Node.js and browsers compile. The
 * release that runs here is older than that of the client: it knows no classes and no blocks, and
 * lacks `Intl` and `URL`.
 */
export async function runInPhoneEngine(name, source) {
  const script = join(projectDir, 'build', 'phone-engine', `${name}.js`);
  mkdirSync(dirname(script), { recursive: true });
  writeFileSync(script, await oneScriptOf(source));
  const { status, stdout, stderr } = spawnSync(
    programOf('hermes-engine-cli', 'hermes'),
    ['-O', '-w', script],
    {
      encoding: 'utf8',
      maxBuffer: 1e8,
    },
  );
  return { status, output: `${stdout ?? ''}${stderr ?? ''}` };
}

function testSettings() {
  buildSettings.loadTestSettings();
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return Object.fromEntries(settings);
}

async function oneScriptOf(source) {
  const { outputFiles } = await build({
    stdin: { contents: source, loader: 'ts', resolveDir: projectDir },
    banner: { js: `globalThis.process = { env: ${JSON.stringify(testSettings())} };` },
    bundle: true,
    write: false,
    platform: 'browser',
    mainFields: ['module', 'main'],
    // The browser's version of libraries and platform services: the phones' needs its native half.
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
    target: 'es2016',
    // The engine has these itself; classes and blocks are left to the next step.
    supported: {
      class: true,
      'const-and-let': true,
      'exponent-operator': true,
      'nullish-coalescing': true,
      'object-rest-spread': true,
      'optional-chain': true,
    },
    tsconfig: join(projectDir, 'tsconfig.json'),
    inject: [join(projectDir, 'scripts', 'phone-engine', 'surroundings.js')],
    define: { 'process.env.NODE_ENV': '"production"', __DEV__: 'false', global: 'globalThis' },
    logLevel: 'error',
  });
  const { code } = await transformAsync(outputFiles[0].text, {
    babelrc: false,
    configFile: false,
    compact: false,
    plugins: ['@babel/plugin-transform-classes', '@babel/plugin-transform-block-scoping'],
  });
  return code;
}
