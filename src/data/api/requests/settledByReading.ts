import { isEqual } from 'es-toolkit/predicate/isEqual';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { failureKindOf, NotDoneError } from '../http/failureKind';

/** An exchange that is slow to answer may also be slow to carry out. */
const LOOKS_AFTER_MS = [0, 2000];

/**
 * For writes whose value can be read: when nobody knows how one has ended, what the exchange holds tells.
 * It rejects with a `NotDoneError` when the old value still stands, and with the failure itself when
 * nothing could be read either.
 */
export async function settledByReading<Reply>(
  write: Promise<Reply>,
  read: () => Promise<Reply>,
  isDone: (reply: Reply) => boolean,
): Promise<Reply> {
  try {
    return await write;
  } catch (failure) {
    if (failureKindOf(failure) !== 'unknown') throw failure;
    let seen: Reply | undefined;
    for (const ms of LOOKS_AFTER_MS) {
      await new Promise((resolve) => setTimeout(resolve, ms));
      seen = await read().catch(() => undefined);
      if (seen !== undefined && isDone(seen)) return seen;
    }
    throw seen === undefined ? failure : new NotDoneError(failure);
  }
}

/**
 * Whether a record holds each field of a change, and of the records within it, which the exchange merges.
 * A list counts as a whole: a shorter one is another.
 */
export const holdsChange = (record: unknown, change: object): boolean =>
  isPlainObject(record) &&
  Object.entries(change).every(([field, value]) =>
    isPlainObject(value) ? holdsChange(record[field], value) : isEqual(record[field], value),
  );
