type Falsy = undefined | null | false | 0 | '';

export const isUndefined = (value: unknown): value is undefined => value === undefined;
export const isNil = (value: unknown): value is null | undefined => value == null;
export const isNullOrUndefined = isNil;
export const isBoolean = (value: unknown): value is boolean => typeof value === 'boolean';
export const isNumber = (value: unknown): value is number => typeof value === 'number';
export const isString = (value: unknown): value is string => typeof value === 'string';
export const isObject = (value: unknown): value is object =>
  typeof value === 'object' && value !== null;
export const isFunction = (value: unknown): value is (...args: never[]) => unknown =>
  typeof value === 'function';

/** True for everything that is neither a number nor a text that reads as one. Infinity is a number. */
export function isNaNum(value: unknown): boolean {
  if (typeof value === 'number') return Number.isNaN(value);
  if (typeof value !== 'string') return true;
  const number = Number(value);
  return Number.isNaN(number) || (number === 0 && value.trim() === '');
}

/**
 * True for every falsy value (0 included) and for a plain record or a list without entries.
 * Class instances such as maps and dates are never empty.
 */
export function isEmpty(value: unknown): value is Falsy {
  if (!value) return true;
  if (typeof value !== 'object') return false;
  if (Array.isArray(value)) return value.length === 0;
  return isPlainRecord(value) && Object.keys(value).length === 0;
}

/** Like `isEmpty`, but any object without own keys counts, unless it can be listened to. */
export function isFalsy(value: unknown): value is Falsy {
  if (!value) return true;
  if (typeof value !== 'object') return false;
  try {
    return Object.keys(value).length === 0 && !('addEventListener' in value);
  } catch {
    return true;
  }
}

export const isTruthy = (value: unknown): boolean => !isFalsy(value);

/** Also recognises records made by another frame, whose `Object` is not ours. */
function isPlainRecord(value: object): boolean {
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}
