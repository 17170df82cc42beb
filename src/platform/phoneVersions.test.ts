import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

// The bundler looks for every name ending in .ts before it looks for one ending in .tsx. Beside an
// `index.ts`, an `index.native.tsx` is never found, and phones get the browser's version.
it('lets the bundler find the phone version of each service', () => {
  const hidden = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(native|android|ios)\.tsx$/.test(file))
    .filter((file) => existsSync(join(__dirname, file.replace(/\.\w+\.tsx$/, '.ts'))));
  expect(hidden).toEqual([]);
});
