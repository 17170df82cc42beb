/** As much of Jest as tests of plain functions use, for an engine that Jest itself cannot run in. */

type Work = () => unknown;

/**
 * `it` keeps references to these arrays and reads them when the test runs, so a hook registered
 * below a test in the same block still applies to it.
 */
interface Block {
  name: string;
  before: Work[];
  after: Work[];
}

const tests: { name: string; run: () => Promise<void> }[] = [];
/** The blocks around what is being defined, outermost first. */
let blocks: readonly Block[] = [];

export function describe(name: string, define: Work) {
  const around = blocks;
  // A new array takes the place of the old one instead of growing it, because tests already
  // defined hold on to theirs. `define` must register everything synchronously: the outer blocks
  // are back as soon as it returns.
  blocks = [...around, { name, before: [], after: [] }];
  define();
  blocks = around;
}
/**
 * A hook belongs to the innermost open block. `tests.mjs` wraps each test file in a `describe`, so
 * a hook at the top of a file covers that file alone.
 */
export const beforeEach = (work: Work) => blocks.at(-1)?.before.push(work);
export const afterEach = (work: Work) => blocks.at(-1)?.after.push(work);

export function it(name: string, work: Work) {
  const around = blocks;
  tests.push({
    name: [...around.map((block) => block.name), name].join(' › '),
    async run() {
      // Hooks run one after another, those of the outermost block first. If one fails, the test's
      // own work is skipped.
      for (const hook of around.flatMap(({ before }) => before)) await hook();
      try {
        await work();
      } finally {
        for (const hook of around.flatMap(({ after }) => after)) await hook();
      }
    },
  });
}
// An array row is spread into arguments, anything else is passed as one: `it.each([[1, 2],
// 3])('adds', work)` defines "adds · 1 · 2" and "adds · 3". An argument that is itself an array
// needs a second pair of brackets.
it.each = (rows: readonly unknown[]) => (name: string, work: (...values: unknown[]) => unknown) => {
  for (const row of rows) {
    const values = Array.isArray(row) ? row : [row];
    it([name, ...values.map(show)].join(' · '), () => work(...values));
  }
};
export const test = it;

/** Present on phones, but not in the release of the engine that runs here. */
const ABSENT_HERE = /Property '(Intl|URL)' doesn't exist/;

/** Runs what has been defined and prints the last line that the caller reads. */
export async function runTests() {
  let [failed, left] = [0, 0];
  for (const { name, run } of tests) {
    try {
      await run();
    } catch (error) {
      const message = error instanceof Error ? error.message : show(error);
      // Such a test counts neither as passed nor as failed, so it does not make the run fail.
      if (ABSENT_HERE.test(message)) {
        left++;
      } else {
        failed++;
        console.log(`✗ ${name}\n    ${message}`);
      }
    }
  }
  // `tests.mjs` searches the output for " 0 failed". The space before the number keeps "10 failed"
  // from matching, so both places must change together.
  console.log(
    `${tests.length - failed - left} passed, ${failed} failed, ${left} not possible here`,
  );
}

const NativeDate = Date;
let now: number | undefined;
class FixedDate extends NativeDate {
  constructor(...parts: unknown[]) {
    // Only a call without arguments gets the set time; `new Date(0)` and the like work as usual.
    super(...((parts.length ? parts : [FixedDate.now()]) as []));
  }
  /**
   * With `??`, a set time of 0 still counts as set. The clock stands still until `setSystemTime`
   * moves it.
   */
  static override now = () => now ?? NativeDate.now();
}

export const jest = {
  // Replaces `Date` alone. The timers of `surroundings.js` compare against `Date.now()`, so a
  // delay above 0 that starts now stays pending while the clock stands.
  useFakeTimers(options: { now?: Date | number } = {}) {
    now = new NativeDate(options.now ?? NativeDate.now()).getTime();
    Object.assign(globalThis, { Date: FixedDate });
  },
  setSystemTime(time: Date | number) {
    now = new NativeDate(time).getTime();
  },
  useRealTimers() {
    now = undefined;
    Object.assign(globalThis, { Date: NativeDate });
  },
};

/**
 * A symbol as key keeps rules apart from plain expected objects, whatever fields those have.
 */
const ANY = Symbol('matches by a rule');
const rule = (matches: (value: unknown) => boolean) => ({ [ANY]: matches });

export const expect = Object.assign((actual: unknown) => matchersOf(actual, false), {
  stringContaining: (part: string) => rule((value) => String(value).includes(part)),
  // Order and further elements don't matter, and one element may satisfy several equal items.
  arrayContaining: (items: readonly unknown[]) =>
    rule((value) => items.every((item) => (value as unknown[]).some((one) => isEqual(one, item)))),
});

function matchersOf(actual: unknown, isNegated: boolean) {
  const check = (isMet: boolean, wanted: unknown) => {
    // Throws when the outcome is the unwanted one: a met check under `not`, or an unmet one
    // without it.
    if (isMet === isNegated) {
      throw new Error(`got ${show(actual)}, expected ${isNegated ? 'not ' : ''}${show(wanted)}`);
    }
  };
  const number = actual as number;
  return {
    // Has to be a getter: built eagerly, each set of matchers would create its negation without
    // end.
    get not(): object {
      return matchersOf(actual, !isNegated);
    },
    toBe: (wanted: unknown) => check(Object.is(actual, wanted), wanted),
    // Two digits allow a difference below 0.005, so 1.004 is close to 1 and 1.006 is not. The
    // first comparison serves equal infinities, whose difference is NaN.
    toBeCloseTo: (wanted: number, digits = 2) =>
      check(number === wanted || Math.abs(number - wanted) < 10 ** -digits / 2, wanted),
    toBeDefined: () => check(actual !== undefined, 'a value'),
    toBeGreaterThan: (wanted: number) => check(number > wanted, `> ${wanted}`),
    toBeGreaterThanOrEqual: (wanted: number) => check(number >= wanted, `>= ${wanted}`),
    toBeLessThan: (wanted: number) => check(number < wanted, `< ${wanted}`),
    toBeLessThanOrEqual: (wanted: number) => check(number <= wanted, `<= ${wanted}`),
    toBeNull: () => check(actual === null, null),
    toBeUndefined: () => check(actual === undefined, undefined),
    toContain: (wanted: unknown) => check((actual as unknown[]).includes(wanted), wanted),
    toEqual: (wanted: unknown) => check(isEqual(actual, wanted), wanted),
    toHaveLength: (wanted: number) => check((actual as unknown[]).length === wanted, wanted),
    toHaveProperty: (name: string) => check(name in (actual as object), name),
    toMatch: (wanted: RegExp | string) =>
      check(Boolean(String(actual).match(wanted)), String(wanted)),
    toMatchObject: (wanted: object) => check(isEqual(actual, wanted, true), wanted),
    toThrow: () => check(throws(actual as Work), 'an error'),
  };
}

function throws(work: Work) {
  try {
    work();
    return false;
  } catch {
    return true;
  }
}

/** A missing field counts like an undefined one. With `isPart` objects may hold more than wanted. */
function isEqual(actual: unknown, wanted: unknown, isPart = false): boolean {
  // Rules are recognised on the wanted side only, at any depth, and come before the other
  // comparisons.
  const matches = (wanted as { [ANY]?: (value: unknown) => boolean } | undefined)?.[ANY];
  if (matches) return matches(actual);
  if (Object.is(actual, wanted)) return true;
  if (typeof actual !== 'object' || typeof wanted !== 'object' || !actual || !wanted) return false;
  // Dates and maps keep their content outside enumerable fields, so comparing fields would find
  // any two of them equal.
  if (wanted instanceof NativeDate) return Number(actual) === Number(wanted);
  // Compared as lists of pairs, so the order of insertion counts.
  if (wanted instanceof Map) return isEqual([...(actual as Map<unknown, unknown>)], [...wanted]);
  if (Array.isArray(actual) !== Array.isArray(wanted)) return false;
  // Holds for `isPart` too: objects may have more fields than wanted, arrays no more elements.
  if (Array.isArray(wanted) && (actual as unknown[]).length !== wanted.length) return false;

  // Taking the fields of both sides lets an extra one in `actual` fail, unless its value is
  // undefined.
  const fields = isPart ? Object.keys(wanted) : Object.keys({ ...actual, ...wanted });
  const [left, right] = [actual as Record<string, unknown>, wanted as Record<string, unknown>];
  return fields.every((name) => isEqual(left[name], right[name], isPart));
}

function show(value: unknown): string {
  if (typeof value === 'function') return 'a function';
  try {
    // `JSON.stringify` returns undefined for undefined itself, and throws on cycles and bigints;
    // `String` steps in for both.
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value);
  }
}
