import { isObject } from '@app/config/values/valueTests';

/**
 * Puts every part of `previous` that did not change in the place of its equal in `next`, so that only
 * what changed looks new to who draws it. Works in place: `next` must come fresh from a reply.
 */
export function keepUnchanged<Value>(previous: unknown, next: Value): Value {
  if (previous === next || !isObject(previous) || !isObject(next)) return next;
  if (Array.isArray(previous) !== Array.isArray(next)) return next;

  const before = previous as Record<string, unknown>;
  const after = next as Record<string, unknown>;
  const fields = Object.keys(after);
  let isSame = fields.length === Object.keys(before).length;
  for (const field of fields) {
    const kept = keepUnchanged(before[field], after[field]);
    after[field] = kept;
    if (kept !== before[field] || (kept === undefined && !(field in before))) isSame = false;
  }
  return isSame ? (previous as Value) : next;
}
