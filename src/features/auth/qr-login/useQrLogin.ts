import { useNavigation } from '@react-navigation/native';
import { useReducer, useRef } from 'react';
import { useIsMounted } from '@/calculations/hooks/useIsMounted';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import { MixPanelEventNames, SENTRY_EVENTS } from '@/config/constants/eventNames';
import { UNANSWERED } from '@/config/constants/serverErrors';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { trackMixPanelEvent } from '@/config/reporting/analytics';
import { SentryTracker } from '@/config/reporting/crashReports';
import { hasNetwork } from '@/data/api/cache/onlineFlag';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { authTokenMap } from '@/data/api/session/authTokenMap';
import { dataFetcher, QR_LOGIN_ENDPOINTS } from './dataFetcher';
import {
  INITIAL_STATE,
  type QrTokenDetails,
  qrLoginReducer,
  setScannerScreen,
  setScannerValue,
  setTokenDetails,
  setTokenError,
  setTokenStatus,
} from './qrLoginState';

/** Until the same code may be looked up again. */
const HELD_MS = 2000;
const HELD_AFTER_ERROR_MS = 5000;
const CLOSING_DELAY_MS = 2000;
/** Phones would wait for a lost answer without end. */
const TIME_LIMIT_MS = 10_000;

/** Lets another device in: looks up the code that it shows, and approves its login. */
export function useQrLogin() {
  const [data, dispatch] = useReducer(qrLoginReducer, INITIAL_STATE);
  const navigation = useNavigation();
  const [, setIsUsed] = useLocalStorage(STORAGE_KEYS.QR_LOGIN_USED, false);
  /** The state is a drawing behind the camera and the finger. */
  const isBusy = useRef(false);
  const isApproved = useRef(false);

  const isOpen = useIsMounted();

  const release = useRef<ReturnType<typeof setTimeout>>(undefined);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useUnmount(() => {
    clearTimeout(release.current);
    clearTimeout(closing.current);
  });

  async function fetchTokenDetails(token: string) {
    if (isBusy.current) return;
    isBusy.current = true;
    dispatch(setTokenStatus('FETCHING'));
    dispatch(setScannerValue(token));
    const { error, result } = await dataFetcher<QrTokenDetails>(
      QR_LOGIN_ENDPOINTS.GET_TOKEN_DETAILS,
      { headers: authorization(), params: { token }, signal: endOfWaiting() },
    );
    if (!isOpen()) return;
    isBusy.current = false;
    dispatch(setTokenStatus('STANDBY'));
    clearTimeout(release.current);
    release.current = setTimeout(
      () => dispatch(setScannerValue('')),
      error ? HELD_AFTER_ERROR_MS : HELD_MS,
    );

    if (error) {
      reportFailure('SCAN_TO_LOGIN_TOKEN_GENERATE_FAILED', error);
      dispatch(setTokenError(true, error.code));
    } else if (result?.status === 'NEW') {
      dispatch(setTokenDetails(result));
      dispatch(setScannerScreen('AUTHORIZER'));
    }
  }

  async function authorizeSession(token: string) {
    if (isBusy.current || isApproved.current) return;
    isBusy.current = true;
    trackMixPanelEvent({
      eventName: MixPanelEventNames.SCAN_TO_LOGIN_QR_CODE_SCANNED,
      params: { action: 'Approve' },
    });
    dispatch(setTokenStatus('APPROVING'));
    const canLeave = hasNetwork();
    const { error, failureKind } = await dataFetcher(QR_LOGIN_ENDPOINTS.APPROVE_TOKEN, {
      body: { token },
      headers: authorization(),
      method: 'POST',
      signal: endOfWaiting(),
    });
    if (!error) setIsUsed(true);
    if (!isOpen()) return;
    isBusy.current = false;
    dispatch(setTokenStatus('STANDBY'));

    if (error) {
      const mayBeDone = canLeave && failureKind === 'unknown';
      dispatch(setTokenError(true, mayBeDone ? UNANSWERED : error.code));
      dispatch(setScannerScreen('SCANNER'));
      reportFailure('SCAN_TO_LOGIN_QR_FAILED', error.code || error);
      return;
    }
    isApproved.current = true;
    dispatch(setScannerScreen('AUTHORIZED'));
    navigation.setOptions({ headerShown: false });
    closing.current = setTimeout(() => navigation.goBack(), CLOSING_DELAY_MS);
  }

  return {
    data,
    fetchTokenDetails,
    authorizeSession,
    setTokenError: (hasError: boolean, message?: string) =>
      dispatch(setTokenError(hasError, message)),
  };
}

/** The main account's, whichever account the user has switched to. */
function authorization(): Record<string, string> {
  const mainAccountToken = authTokenMap.get(STORAGE_KEYS.MAIN_ACCOUNT_AUTH);
  const Authorization = mainAccountToken || authTokenMap.get(STORAGE_KEYS.AUTH);
  return Authorization ? { Authorization } : {};
}

function endOfWaiting(): AbortSignal {
  const limit = new AbortController();
  setTimeout(() => limit.abort(), TIME_LIMIT_MS);
  return limit.signal;
}

function reportFailure(
  event: 'SCAN_TO_LOGIN_TOKEN_GENERATE_FAILED' | 'SCAN_TO_LOGIN_QR_FAILED',
  failure: unknown,
) {
  const error = JSON.stringify(failure);
  SentryTracker.error(SENTRY_EVENTS[event], new Error(error));
  trackMixPanelEvent({ eventName: MixPanelEventNames[event], params: { error } });
}
