import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { projectDir } from '../setup/projectDir.mjs';

const NOT_IN_A_RELEASE = /\.test\.|\.d\.ts$|\/(testing|gallery)\//;

type Target = 'web' | 'android';

/**
 * Builds a client that imports every package of ours at its start and shows one text: what any
 * client on these packages costs, and so what ours is measured against. In browsers it holds the
 * hosted page too, and waits until that has loaded.
 */
export function buildEmptyClient(target: Target, outputFile: string) {
  const entry = join(projectDir, 'build', 'empty-client', `${target}.ts`);
  mkdirSync(dirname(entry), { recursive: true });
  writeFileSync(
    entry,
    [...importedPackages(target)].map((name) => `import '${name}';\n`).join('') + START[target],
  );
  bundle(target, entry, outputFile);
}

export function bundle(target: Target, entry: string, outputFile: string) {
  mkdirSync(dirname(outputFile), { recursive: true });
  execFileSync(
    process.execPath,
    [
      ...[join(projectDir, 'node_modules/expo/bin/cli'), 'export:embed', '--platform', target],
      ...['--entry-file', entry, '--bundle-output', outputFile, '--dev', 'false'],
      ...['--minify', 'true', '--bytecode', String(target === 'android')],
    ],
    {
      cwd: projectDir,
      stdio: ['ignore', 'ignore', 'inherit'],
      env: {
        ...process.env,
        IS_BENCHMARK: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        CI: '1',
      },
    },
  );
}

const START: Readonly<Record<Target, string>> = {
  android: `
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

registerRootComponent(() => createElement(Text, { testID: 'ready' }, 'Ready'));
`,
  web: `
import { registerRootComponent } from 'expo';
import { createElement, useState } from 'react';
import { Text, View } from 'react-native';

function Client() {
  const [isReady, setIsReady] = useState(false);
  const onLoad = () => setIsReady(true);
  return createElement(
    View,
    { style: { flex: 1 } },
    createElement('iframe', { src: '/app/home?table_tab=futures', style: { flex: 1 }, onLoad }),
    isReady && createElement(Text, { testID: 'ready' }, 'Ready'),
  );
}

registerRootComponent(Client);
`,
};

function importedPackages(target: Target): Set<string> {
  const packages = new Set<string>();
  for (const file of sourcesOf(join(projectDir, 'src'), target)) {
    const imports = readFileSync(file, 'utf8').matchAll(
      /^(?:import|export)\s(?!type\b)[^;]*?from '([^']+)'|^import '([^']+)'|\bimport\('([^']+)'\)/gm,
    );
    for (const [, from, effect, later] of imports) {
      const name = from ?? effect ?? later ?? '';
      if (!/^(\.|@\/)/.test(name)) packages.add(name);
    }
  }
  return packages;
}

/** The files that a build for the target takes: a platform's own version goes before the common one. */
function sourcesOf(folder: string, target: Target): string[] {
  const entries = readdirSync(folder, { withFileTypes: true });
  const names = entries.filter((entry) => entry.isFile()).map((entry) => entry.name);
  const own = target === 'web' ? [] : ['.android.', '.native.'];
  const files = names.filter((name) => {
    if (!/\.tsx?$/.test(name) || NOT_IN_A_RELEASE.test(join(folder, name))) return false;
    const variant = name.match(/\.(android|ios|native|web)\./)?.[0];
    if (variant) return own.includes(variant);
    const stem = name.slice(0, name.indexOf('.'));
    return !own.some((suffix) => names.some((other) => other.startsWith(stem + suffix)));
  });
  return [
    ...files.map((name) => join(folder, name)),
    ...entries
      .filter((entry) => entry.isDirectory())
      .flatMap((entry) => sourcesOf(join(folder, entry.name), target)),
  ];
}
