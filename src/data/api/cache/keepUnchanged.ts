import { isObject } from '@/config/values/valueTests';

/**
 * Puts every part of `previous` that did not change in the place of its equal in `next`, so that only
 * what changed looks new to who draws it. Works in place: `next` must come fresh from a reply.
 */
export function keepUnchanged<Value>(previous: unknown, next: Value): Value {
  if (previous === next || !isObject(previous) || !isObject(next)) return next;
  if (Array.isArray(next)) {
    return Array.isArray(previous) && keepElements(previous, next) ? (previous as Value) : next;
  }
  if (Array.isArray(previous)) return next;
  return keepFields(previous as Fields, next as Fields) ? (previous as Value) : next;
}

function keepElements(previous: readonly unknown[], next: unknown[]): boolean {
  let isSame = previous.length === next.length;
  for (let index = 0; index < next.length; index++) {
    const before = previous[index];
    const kept = keepUnchanged(before, next[index]);
    if (kept === before) next[index] = kept;
    else isSame = false;
  }
  return isSame;
}

type Fields = Record<string, unknown>;

function keepFields(previous: Readonly<Fields>, next: Fields): boolean {
  let isSame = true;
  for (const field in next) {
    const before = previous[field];
    const kept = keepUnchanged(before, next[field]);
    if (kept === before) next[field] = kept;
    else isSame = false;
  }
  if (!isSame) return false;
  for (const field in previous) {
    if (!(field in next)) return false;
  }
  return true;
}
