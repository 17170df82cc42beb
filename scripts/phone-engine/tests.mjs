// Runs the tests of plain functions in the phones' engine: node scripts/phone-engine/tests.mjs [part of a path]
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { projectDir } from '../setup/projectDir.mjs';
import { runInPhoneEngine } from './runInPhoneEngine.mjs';

const ROOMS = ['src/calculations', 'src/config'];
/** Tests that draw, replace modules or read files need Jest itself. */
const NEEDS_JEST =
  /from '(@testing-library|node:|react)|jest\.(doMock|fn|isolateModules|mock|spyOn)/;

const part = process.argv[2] ?? '';
const files = ROOMS.flatMap((room) =>
  readdirSync(join(projectDir, room), { recursive: true }).map((file) => join(room, file)),
).filter(
  (file) =>
    file.endsWith('.test.ts') &&
    file.includes(part) &&
    !NEEDS_JEST.test(readFileSync(join(projectDir, file), 'utf8')),
);

const { status, output } = await runInPhoneEngine(
  'tests',
  `import './scripts/jest/environment';
  import * as jestGlobals from './scripts/phone-engine/jestGlobals';
  Object.assign(globalThis, jestGlobals);
  ${files
    .map((file) => file.replaceAll('\\', '/'))
    .map((file) => `describe('${file}', () => void require('./${file}'));`)
    .join('\n')}
  jestGlobals.runTests();`,
);
console.log(output.trim());
process.exit(status === 0 && output.includes(' 0 failed') ? 0 : 1);
