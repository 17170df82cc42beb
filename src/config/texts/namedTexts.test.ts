/*
 * Scans the source files for quoted text keys and checks that the catalogue can answer each one,
 * so a mistyped or deleted key fails here instead of showing its path to users.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { i18n } from './i18n';
import { resources } from './resources';

const SOURCE_DIR = join(__dirname, '..', '..');
/**
 * Matches a whole quoted key that starts with an English namespace, such as 'common:close'.
 * Excluding `$` skips template strings with inserted parts, whose final key is unknown here.
 */
const NAMED_TEXT = new RegExp(
  `['"\`]((?:${Object.keys(resources.en).join('|')}):[^'"\`\\s$]+)['"\`]`,
  'g',
);

it('has a text for each key that the code names', () => {
  const named = readdirSync(SOURCE_DIR, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .flatMap((file) => {
      const keys = readFileSync(join(SOURCE_DIR, file), 'utf8').matchAll(NAMED_TEXT);
      return Array.from(keys, ([, key]) => ({ file, key: String(key) }));
    });
  // Guards against a scan that matches nothing, which would let the next check pass on an empty
  // list.
  expect(named.length).toBeGreaterThan(100);
  expect(named.filter(({ key }) => !hasText(key))).toEqual([]);
});

/** Some texts have only forms for one and for many. */
const hasText = (key: string) =>
  [{}, { count: 1 }].some((count) => i18n.t(key, { ...count, defaultValue: '' }) !== '');
