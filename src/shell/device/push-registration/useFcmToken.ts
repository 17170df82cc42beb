import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { API_URL } from '@/config/environment/environment';
import { sandboxOrigin } from '@/config/environment/servers';
import { isIOS } from '@/config/layout/platformValues';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { SentryTracker } from '@/config/reporting/crashReports';
import { shellLog } from '@/config/reporting/log';
import { SHELL_STORAGE_KEYS } from '@/config/shell/storageKeys';
import { retrieveLocalData, storeLocalData } from '@/config/storage/asyncStorage';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { answerKindOf, isNoAnswer } from '@/data/api/http/failureKind';
import { countLogouts } from '@/data/api/session/loginTurn';
import { deviceInfo } from '@/platform/device-info';
import { pushMessages } from '@/platform/push-messages';
import { setMoengagePushToken } from '@/shell/services/engagement/engagement';
import { renewPushAddress } from '@/shell/services/push/pushAddress';

const LONGEST_TOKEN_AGE_MS = 50 * 24 * 60 * 60 * 1000;
const NOTHING_TO_REGISTER = 'Device Id or FCM Token is empty';
const RETRY_MS = 60_000;

/** The local exchange takes any token, so that logins can be tried without a push service. */
const readToken = async () =>
  (await pushMessages.readToken()) || (sandboxOrigin && 'sandbox-device');

/**
 * Lets the exchange reach this device for the user. Failures are reported, never thrown. A request that was
 * lost is made again: the address of the last login is void, and nobody else would warn of a liquidation.
 */
export async function saveFCMTokenToServer(
  userId: string,
  authorization: string,
  token?: string,
  isRepeated = false,
) {
  const logouts = countLogouts();
  try {
    await renewPushAddress();
    const pushToken = token ?? (await readToken());
    const deviceId = useDeviceDetailsStore.getState().uid || (await deviceInfo.readUniqueId());
    if (!deviceId || !pushToken) {
      trackEventOfUser(SENTRY_EVENTS.FCM_TOKEN_FAIL, {
        error: NOTHING_TO_REGISTER,
        isFCMTokenEmpty: String(!pushToken),
      });
      return reportFailure('saveFCMTokenToServer', NOTHING_TO_REGISTER);
    }
    // It may be the address that took the place of this user's.
    if (countLogouts() !== logouts) return;
    if (!isIOS) setMoengagePushToken(pushToken);

    shellLog.info('saveFCMTokenToServer called');
    const refusal = await register({ device_id: deviceId, fcm_token: pushToken }, authorization);
    if (refusal) return reportFailure('saveFCMTokenToServer data', refusal);
    if (countLogouts() !== logouts) return;

    await storeLocalData(SHELL_STORAGE_KEYS.FCM_TOKEN_CREATED_AT, new Date().toISOString());
    await storeLocalData(SHELL_STORAGE_KEYS.USER_ID, userId);
  } catch (error) {
    const message = error instanceof Error ? error.message : String(error);
    // A phone without the push service would report it every minute.
    if (!isRepeated) reportFailure('saveFCMTokenToServer', message);
    setTimeout(() => {
      if (countLogouts() === logouts) void saveFCMTokenToServer(userId, authorization, token, true);
    }, RETRY_MS);
  }
}

/** What the exchange answered, if it refused. Any other trouble fails, like a request that was lost. */
async function register(device: Record<string, string>, authorization: string) {
  const response = await fetch(`${API_URL}/v2/users/register_fcm`, {
    method: 'POST',
    headers: {
      Accept: 'application/json',
      Authorization: authorization,
      'Content-Type': 'application/json',
    },
    body: JSON.stringify(device),
  });
  const text = await response.text();
  const body = jsonIn(text);
  if (response.ok && !isNoAnswer(body ?? text)) return undefined;

  const { status } = response;
  const code = body?.error?.code;
  const report = JSON.stringify({ status, code }, null, 2);
  if (!response.ok && answerKindOf(status, code) === 'refused') return report;
  throw new Error(report);
}

function jsonIn(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function reportFailure(place: string, message: string) {
  shellLog.error(place, message);
  trackEventOfUser(SENTRY_EVENTS.FCM_TOKEN_FAIL, { error: message });
  SentryTracker.error(SENTRY_EVENTS.FCM_TOKEN_FAIL, new Error(message));
}

/** False when this device was never registered. */
export async function isFCMTokenExpired(): Promise<boolean> {
  const createdAt = await retrieveLocalData<string>(SHELL_STORAGE_KEYS.FCM_TOKEN_CREATED_AT);
  return Date.parse(String(createdAt)) + LONGEST_TOKEN_AGE_MS < Date.now();
}

/** Replaces the device's push token and registers the new one. */
export async function refreshFCMToken(userId: string, authorization: string) {
  try {
    await renewPushAddress();
    await pushMessages.deleteToken();
    await saveFCMTokenToServer(userId, authorization);
    shellLog.info('refreshFcmToken');
  } catch (error) {
    shellLog.error('refreshFcmToken', error);
  }
}

export const useFcmToken = () => ({ isFCMTokenExpired, refreshFCMToken, saveFCMTokenToServer });
