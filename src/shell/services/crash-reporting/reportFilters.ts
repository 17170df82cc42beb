import type { OutgoingEvent } from '@/platform/crash-reporting/contract';

/** Bad connections and a busy server: nothing that a change of the client could mend. */
const IGNORED_TEXTS = [
  /ResizeObserver loop limit exceeded/i,
  /Network Error/i,
  /internal_server_error/i,
  /Failed to fetch/i,
  /No internet connection/i,
  /The Internet connection appears to be offline/i,
  /ERR_INTERNET_DISCONNECTED/i,
  /ERR_NETWORK_CHANGED/i,
  /ERR_NETWORK_TIMEOUT/i,
  /ERR_NAME_NOT_RESOLVED/i,
  /ERR_CONNECTION_TIMED_OUT/i,
  /ERR_CONNECTION_REFUSED/i,
  /ERR_CONNECTION_RESET/i,
];

/** Health checks, endless event streams and sockets would distort the times of the rest. */
const UNTRACED_REQUESTS = [/\/health\/?$/i, /\/(stream|events|sse)\b/i, /^wss?:/i];

const LONGEST_TRANSACTION_MS = 120_000;
/** The name of a navigation whose screen never became known. */
const UNKNOWN_SCREEN = 'Route Change';

/** Whether an error stays on the device. `originalException` is the value that was reported. */
export function ignoreSentryEvent(
  event: OutgoingEvent,
  { originalException: reported }: { originalException?: unknown } = {},
): boolean {
  const text = event.message || event.exception?.values?.[0]?.value || '';
  if (IGNORED_TEXTS.some((ignored) => ignored.test(text))) return true;
  // A refused request that nobody caught, for example.
  return typeof reported === 'object' && reported !== null && !(reported instanceof Error);
}

export const isRequestTraced = (url: string) =>
  !UNTRACED_REQUESTS.some((untraced) => untraced.test(url));

export const isTransactionSent = (name: string, durationMs: number) =>
  durationMs <= LONGEST_TRANSACTION_MS && name !== UNKNOWN_SCREEN;
