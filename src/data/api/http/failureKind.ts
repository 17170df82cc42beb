import { ApiError, serverErrorCodeOf } from './ApiError';

/**
 * What a failed request means:
 * - "refused": the exchange has said no, and why.
 * - "turned away": nothing was done, and the user may try again.
 * - "unknown": nobody can tell. A write may have been carried out, so it is looked for before anybody is
 *   told to try again.
 */
export type FailureKind = 'refused' | 'turned away' | 'unknown';

const FIRST_SERVER_FAULT = 500;
const UNAUTHORIZED = 401;
const FORBIDDEN = 403;
/** Too slow in coming, and too many requests: a gateway's words, also when the exchange says them. */
const TURNED_AWAY = [408, 429];

/** Every failure is judged here, and only here. */
export function failureKindOf(failure: unknown): FailureKind {
  if (failure instanceof NotDoneError) return 'turned away';
  if (!(failure instanceof ApiError)) return 'unknown';
  return answerKindOf(failure.status, serverErrorCodeOf(failure));
}

/** The same for an answer that came past the shared client. Without a status there was none. */
export function answerKindOf(status: number | undefined, code: string | undefined): FailureKind {
  if (status === undefined) return 'unknown';
  if (TURNED_AWAY.includes(status) || (status === FORBIDDEN && !code)) return 'turned away';
  // An ended login is told by its status alone.
  const hasReason = code !== undefined || status === UNAUTHORIZED || status < 300;
  return hasReason && status < FIRST_SERVER_FAULT ? 'refused' : 'unknown';
}

/**
 * Whether the exchange has the request, as far as anybody can tell: it was slow, or failed over it. Not
 * so without a network, nor where another's page answered.
 */
export const hasProbablyArrived = (failure: unknown) =>
  failure instanceof ApiError &&
  failureKindOf(failure) === 'unknown' &&
  (failure.isLate || (failure.status ?? 0) >= FIRST_SERVER_FAULT);

/**
 * With a good status too, a page is that of some hotel's network, and broken JSON an answer that was cut off: taken
 * for success, they would tell of codes sent and passwords changed. Any other text, such as "OK", is an answer.
 */
export const isNoAnswer = (body: unknown) => typeof body === 'string' && /^\s*[<{[]/.test(body);

/** A write without an answer that was looked for at the exchange, and isn't there. */
export class NotDoneError extends ApiError {
  constructor(failure: unknown) {
    const { error, status } = failure instanceof ApiError ? failure : {};
    super(error, status);
  }
}
