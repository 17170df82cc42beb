import { hashKey, type MutationKey, type MutationMeta, type QueryKey } from '@tanstack/react-query';
import { debounce } from 'es-toolkit/function/debounce';
import { API_ERRORS, OFFLINE, UNANSWERED } from '@/config/constants/serverErrors';
import { isDevMode } from '@/config/environment/appConstants';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { log } from '@/config/reporting/log';
import { withoutSecrets } from '@/config/reporting/withoutSecrets';
import { useSettingsSlice } from '../device/appStatusStore';
import { ApiError, serverErrorCodeOf, statusOf } from '../http/ApiError';
import { failureKindOf } from '../http/failureKind';
import { ports } from '../ports';
import { isGivenUp } from '../requests/whileWanted';
import { hadExpiredAtStart } from '../session/authTokenMap';
import { clearUserData } from './clearUserData';

declare module '@tanstack/react-query' {
  interface Register {
    /** The caller has words of its own for a write that was not done. A second card would only repeat them. */
    mutationMeta: { isNotDoneTold?: boolean };
  }
}

/** The notice "session expired" goes by a code of its own. */
const SESSION_EXPIRED = 'unauth-query';
const MOST_LOGGED_CHARACTERS = 100;

/** Queries judge a dead login by the status alone. */
export function handleQueryFailure(failure: unknown, queryKey: QueryKey) {
  const status = statusOf(failure);
  const code = serverErrorCodeOf(failure);
  const body = failure instanceof ApiError ? failure.error : undefined;

  log.error('API Query Error:', {
    query: queryKey,
    status,
    errorMessage: typeof body === 'string' ? shorten(body) : withoutSecrets(body),
    errorcode: code,
  });
  if (isDevMode && status !== 401) {
    tellDeveloper(`API FAILED: ${queryKey[0] ?? 'unknown'}, Status - ${status}`);
  }

  if (status === 401 && hadPresentToken(failure)) {
    endLogin();
    log.error('Global Query Error: queryCache', {
      error: withoutSecrets(failure),
      errorcode: code,
    });
  }
  const isDegraded = useSettingsSlice.getState().appStatus === 'degraded_mode';
  if (code !== API_ERRORS.SERVER_ERROR || isDegraded) return;
  const query = hashKey(queryKey);
  if (failuresTold.has(query)) return;
  failuresTold.add(query);
  ports.toast.handleErrorToast(code);
}

/** Queries that keep failing try again by themselves, every 15 seconds: one notice is enough. */
const failuresTold = new Set<string>();

export const handleQuerySuccess = (queryKey: QueryKey) => failuresTold.delete(hashKey(queryKey));

/** The user has asked for a refresh, and is told again when it fails. */
export const tellFailuresAgain = () => failuresTold.clear();

/** Mutations judge a dead login by the server's code alone. */
export function handleMutationFailure(
  failure: unknown,
  mutationKey: MutationKey | undefined,
  meta: MutationMeta = {},
) {
  if (isGivenUp(failure)) return;
  const key = mutationKey?.toString();
  const status = statusOf(failure);
  const code = serverErrorCodeOf(failure);

  if (isDevMode && status === 502) tellServerIsDown(status);
  log.error('Global Mutation Error:', `[${key}]: ${code}, ${status}`);

  if (code === API_ERRORS.UNAUTHORIZED && hadPresentToken(failure)) {
    endLogin();
    return;
  }
  // Its sheet asks again by itself.
  if (key === MUTATION_KEYS.ESTIMATE_ORDER_MARGIN && failureKindOf(failure) !== 'refused') return;
  if (meta.isNotDoneTold && failureKindOf(failure) === 'turned away') return;
  ports.toast.handleErrorToast(toldCodeOf(failure, key), key);
}

/** Whoever logs in a second time does no harm, and the others only read: no answer is a failure there. */
const REPEATABLE_MUTATIONS = new Set<string | undefined>([
  MUTATION_KEYS.LOGIN,
  MUTATION_KEYS.OTP_VERIFY,
  MUTATION_KEYS.EMAIL_VERIFY,
  MUTATION_KEYS.MFA_VERIFY,
  MUTATION_KEYS.OAUTH_REGISTER,
  MUTATION_KEYS.IP_DETAILS,
  MUTATION_KEYS.GOOGLE_USER_INFO,
]);

/** The code under which the toast kit has the words for a failed mutation. */
export function toldCodeOf(failure: unknown, mutationKey: string | undefined) {
  if (failure instanceof ApiError && failure.wasOffline) return OFFLINE;
  const isOpen = failureKindOf(failure) === 'unknown' && !REPEATABLE_MUTATIONS.has(mutationKey);
  return isOpen ? UNANSWERED : serverErrorCodeOf(failure);
}

export function handleMutationSuccess(mutationKey: MutationKey | undefined) {
  const key = mutationKey?.toString();
  if (key === MUTATION_KEYS.LOGOUT) log.error('Global Mutation Success:', `[${key}]: ${key}`);
}

function endLogin() {
  if (!hadExpiredAtStart()) ports.toast.handleErrorToast(SESSION_EXPIRED);
  clearUserData();
}

const hadPresentToken = (failure: unknown) =>
  failure instanceof ApiError && failure.hadPresentToken;

const tellDeveloper = (title: string) =>
  ports.toast.error({ title, durationMs: 2000, position: 'bottom' });

/** One toast for a burst of failures, after its last. */
const tellServerIsDown = debounce(
  (status: number) => tellDeveloper(`SERVER DOWN: Status - ${status}`),
  10_000,
);

function shorten(text: string) {
  if (text.length <= MOST_LOGGED_CHARACTERS) return text;
  return `${text.slice(0, MOST_LOGGED_CHARACTERS - 3)}...`;
}
