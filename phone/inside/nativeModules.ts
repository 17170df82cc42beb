import type { Any, Work } from '../any';
import type { Method } from '../nativeTable';
import { isOfOtherKind, type NativeHalf, shortly } from './phone';

export type Answers = Record<string, Record<string, Work>>;

const EMPTY: Record<string, Any> = {
  string: '',
  number: 0,
  boolean: false,
  event: { remove() {} },
  void: undefined,
};
function emptyOf(kind: string) {
  if (kind === 'array') return [];
  if (kind === 'object') return {};
  return kind in EMPTY ? EMPTY[kind] : null;
}

/** The system or another app asks the user. This one lies behind it until they have answered. */
const ASKS_USER = new Set([
  'PermissionsAndroid.requestPermission',
  'RNGoogleSignin.signIn',
  'RNShare.open',
  'RNShare.shareSingle',
]);
const USER_ANSWERS_MS = 50;

/** How the script reaches native modules. What `answers` lacks gives an empty value of the kind in its spec. */
export function installNativeModules(half: NativeHalf, answers: Answers) {
  const { host, later } = half;
  const { modules: specs } = half.facts.table;
  const modules: Record<string, object | null> = {};

  function makeMethod(moduleName: string, name: string, { returns, takes }: Method): Work {
    const path = `${moduleName}.${name}`;
    const answer = answers[moduleName]?.[name];
    const isOtherThread =
      !moduleName.endsWith('Cxx') && (returns === 'void' || returns === 'promise');
    return (...args) => {
      if (takes) checkArguments(path, takes, args);
      if (!moduleName.endsWith('Cxx')) host.log('call', `${path}(${shortly(args)})`);
      // Java calls back from a thread of its own, never before the method has returned.
      const passed = args.map((arg) =>
        isOtherThread && typeof arg === 'function'
          ? (...results: Any[]) => void later(() => arg(...results))
          : arg,
      );
      const given = host.answerFor(path);
      const result = given ? JSON.parse(given) : answer ? answer(...passed) : emptyOf(returns);
      if (returns !== 'promise') return result;
      if (!ASKS_USER.has(path)) return new Promise((done) => later(() => done(result)));
      half.setInFront(false);
      return new Promise((done) =>
        later(() => {
          half.setInFront(true);
          done(result);
        }, USER_ANSWERS_MS),
      );
    };
  }

  function makeModule(name: string) {
    const methods = specs[name];
    if (!methods) return null;
    const made = Object.entries(methods).map(([method, spec]) => [
      method,
      makeMethod(name, method, spec),
    ]);
    return Object.fromEntries(made);
  }

  const byName = {
    get(_target: object, name: string) {
      if (!(name in modules)) modules[name] = makeModule(name);
      return modules[name];
    },
  };
  Object.defineProperty(globalThis, 'nativeModuleProxy', { value: new Proxy({}, byName) });
}

/** The real ones refuse a wrong number or kind of arguments as well. */
function checkArguments(path: string, takes: string[], args: Any[]) {
  if (args.length !== takes.length) {
    throw new Error(`${path} was called with ${args.length} arguments, not ${takes.length}`);
  }
  for (const [index, kind] of takes.entries()) {
    const value = args[index];
    const isAbsent = value === null || value === undefined;
    // Objects may be absent in Java, though its specs seldom say so.
    const isWrong = isAbsent
      ? /^(number|boolean)$/.test(kind)
      : isOfOtherKind(value, kind.replace(/\?+$/, ''));
    if (isWrong) {
      throw new Error(`${path} expects a ${kind} as argument ${index}, not ${shortly(value)}`);
    }
  }
}
