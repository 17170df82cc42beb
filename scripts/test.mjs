// npm test: everything that must hold before a change lands, the fastest checks first.
import { spawn } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { installChromium } from './setup/chromium.mjs';
import { installDependencies } from './setup/dependencies.mjs';
import { exportBrowserClient, exportPhoneScripts } from './setup/exportClient.mjs';
import { projectDir } from './setup/projectDir.mjs';

const CHECKS = [
  ['style', 'biome', 'check', '.', '--error-on-warnings'],
  [
    'import rules',
    'depcruise',
    '-T',
    'err-long',
    'index.ts',
    'src',
    'sandbox',
    'journeys',
    'phone',
  ],
  ['types in the browser', 'tsc', '-p', 'tsconfig.json'],
  ['types on phones', 'tsc', '-p', 'tsconfig.phone.json'],
  ["calculations in the phones' engine", 'node', 'scripts/phone-engine/tests.mjs'],
];
const BRIEFLY = ['--reporters=<rootDir>/scripts/jest/onlyFaults.cjs', '--reporters=summary'];
const SUITES = [
  { name: 'unit', run: () => runJest('unit', 'jest.config.js', ...BRIEFLY) },
  {
    name: 'journeys in a browser',
    prepare() {
      installChromium();
      exportBrowserClient();
    },
    run: () => runJest('journeys', 'journeys/jest.config.js'),
  },
  { name: 'sessions on an imitated phone', prepare: exportPhoneScripts, run: runPhones },
];

installDependencies();
const build = join(projectDir, 'build');
mkdirSync(build, { recursive: true });

const checked = await Promise.all(CHECKS.map(([name, ...command]) => check(name, command)));
const total = { passed: 0, failed: 0 };
if (checked.every(Boolean)) {
  for (const { name, prepare, run: runSuite } of SUITES) {
    console.log(`\n${name}`);
    prepare?.();
    const { passed, failed } = await runSuite();
    total.passed += passed;
    total.failed += failed;
  }
}

const failedChecks = checked.filter((passed) => !passed).length;
console.log(
  `\nTests: ${total.passed + checked.length - failedChecks} passed, ${total.failed + failedChecks} failed`,
);
process.exit(total.failed + failedChecks === 0 ? 0 : 1);

/** Runs one check quietly; what it says is shown only when it fails. */
async function check(name, command) {
  const { code, output } = await run(command, 'pipe');
  console.log(`${code === 0 ? '✓' : '✗'} ${name}`);
  if (code !== 0) console.log(output);
  return code === 0;
}

async function runJest(name, config, ...flags) {
  const report = join(build, `${name}.json`);
  rmSync(report, { force: true });
  await run(['jest', '--config', config, '--json', `--outputFile=${report}`, ...flags], 'inherit');
  const { numPassedTests, numFailedTests, numFailedTestSuites } = readReport(report);
  // A file that cannot even be loaded has no failed test to its name.
  return { passed: numPassedTests, failed: Math.max(numFailedTests, numFailedTestSuites) };
}

async function runPhones() {
  const folder = join('phone', 'sessions');
  const files = readdirSync(join(projectDir, folder)).map((file) => join(folder, file));
  const flags = ['--enable-source-maps', '--import', 'tsx', '--test', '--test-reporter=spec'];
  const { output } = await run(['node', ...flags, ...files], 'pipe');
  console.log(output);
  const countOf = (result) =>
    Number(output.match(new RegExp(`^ℹ ${result} (\\d+)$`, 'm'))?.[1] ?? 0);
  const passed = countOf('pass');
  // A run that ends without a result has failed.
  return { passed, failed: countOf('fail') + countOf('cancelled') || (passed === 0 ? 1 : 0) };
}

function readReport(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return { numPassedTests: 0, numFailedTests: 0, numFailedTestSuites: 1 };
  }
}

function run([tool, ...args], output) {
  const program = tool === 'node' ? process.execPath : join(projectDir, 'node_modules/.bin', tool);
  return new Promise((resolve) => {
    const child = spawn(program, args, {
      cwd: projectDir,
      stdio: ['ignore', output === 'pipe' ? 'pipe' : 'ignore', output],
      shell: process.platform === 'win32',
    });
    let text = '';
    child.stdout?.on('data', (chunk) => {
      text += chunk;
    });
    child.stderr?.on('data', (chunk) => {
      text += chunk;
    });
    child.on('close', (code) => resolve({ code, output: text }));
  });
}
