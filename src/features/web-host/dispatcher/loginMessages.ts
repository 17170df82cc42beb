import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { BUREAU_CONFIG } from '@/config/environment/environment';
import { MAIN_STACK } from '@/config/names/routeNames';
import type { SessionUser } from '@/config/names/sessionUser';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { identifyMixpanelUser } from '@/config/reporting/analytics';
import { SentryTracker, setSentryUser } from '@/config/reporting/crashReports';
import { log, shellLog } from '@/config/reporting/log';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { SHELL_STORAGE_KEYS } from '@/config/shell/storageKeys';
import { storeLocalData } from '@/config/storage/asyncStorage';
import { getItemFromStorage, keyValueStore } from '@/config/storage/keyValueStorage';
import { queryClient } from '@/data/api/cache/queryClient';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import type { Reply } from '@/data/api/requests/reply';
import { authTokenMap } from '@/data/api/session/authTokenMap';
import { heldTokensEnded, isEndedToken, isReplacedToken } from '@/data/api/session/endedTokens';
import { pageKnowsLogin, tellPageAgain } from '@/data/api/session/loginNews';
import { countLogouts, loginArrived } from '@/data/api/session/loginTurn';
import { nameInCrashLog } from '@/data/api/session/nameInCrashLog';
import { useUserStore } from '@/data/api/session/userStore';
import {
  endLoginOfOther,
  handleUserDataUpdate,
  resetUserData,
} from '@/data/api/session/useUserDetails';
import { crashLogs } from '@/platform/crash-logs';
import { sendToPage } from '@/shell/bridge/mainWebView';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import {
  isFCMTokenExpired,
  refreshFCMToken,
  saveFCMTokenToServer,
} from '@/shell/device/push-registration/useFcmToken';
import { setCustomerUserIdToAppsFlyer } from '@/shell/services/attribution/attributionEvents';
import { BureauSDKFlows, BureauSdkService } from '@/shell/services/device-risk/BureauSdkService';
import { setUserUniqueIdToMoengage } from '@/shell/services/engagement/engagement';
import { openHome } from './navigationMessages';
import type { PageHost } from './PageHost';
import type { PayloadOf } from './pageMessages';

/** What the page may have changed of a user who was logged in already. */
const QUERIES_OF_USER = [
  CACHE_KEYS.PROFILE,
  CACHE_KEYS.USERS_PROFILE,
  CACHE_KEYS.BANK_ACCOUNT,
  CACHE_KEYS.BALANCES,
  CACHE_KEYS.SUB_ACCOUNT_TOTAL_EQUITY,
];

/** The page wants the user to log in or sign up on a native screen, and to have them back after it. */
export function openNativeLogin(
  screen: typeof MAIN_STACK.LOGIN | typeof MAIN_STACK.SIGN_UP,
  { path, customRoute }: PayloadOf<'LOGIN_CLICKED'>,
  host: PageHost,
) {
  if (webViewObjects.isAuthFromWebview) webViewObjects.setIsAuthFromWebview(false);
  else webViewObjects.setIsAuthFromWebview(true, { customRoute: customRoute ?? '', path });
  if (screen === MAIN_STACK.SIGN_UP) shellLog.info('SIGNUP_CLICKED');

  heldTokensEnded();
  resetUserData();
  const wasFocused = host.isFocused();
  host.navigate(screen);
  if (!wasFocused) webViewObjects.setIsAlreadyExited(true);
}

/** A login made on the page becomes that of the client. A logout or another login in between ends it. */
export async function takeOverLogin(
  { user, navigateToHome }: PayloadOf<'USER_AUTHORIZED'>,
  host: PageHost,
) {
  if (user.id === undefined || user.id === '') return;
  const userId = String(user.id);
  const token = user.token ?? '';
  if (isOver(token, userId)) {
    if (isReplacedToken(token, userId)) refetchUser();
    return;
  }
  const isCurrent = followLogin(userId, token);
  // At once: the end of its load would tell it to log out again.
  pageKnowsLogin();

  await introduceDevice(userId);
  if (!isCurrent()) return;
  if (navigateToHome && isDue('riskLogin', host)) {
    BureauSdkService.submit({ flow: BureauSDKFlows.LOGIN, userId }).catch(() => {});
  }

  if (!isSamePerson(user)) endLoginOfOther(user);
  setSentryUser(userId, user.email);
  handleUserDataUpdate(withKnownExpiry(user));
  showLogin(navigateToHome && !isRenewal(token), host);

  // Both at once: nobody can log out in between.
  await Promise.all([
    storeLocalData(SHELL_STORAGE_KEYS.USER_ID, userId),
    storeLocalData(SHELL_STORAGE_KEYS.AUTH_TOKEN, token),
  ]);
  if (!isCurrent()) return;
  await registerForPush(userId, token, host, isCurrent);
  if (!isCurrent()) return;
  introduceUser(userId, token, host, isCurrent);
  host.refreshAfterLogin();

  crashLogs.log('User Authenticated.');
  await nameInCrashLog(user);
}

/** The page repeats what it has heard of a renewed login. Nobody has logged in, and the user may be trading. */
const isRenewal = (token: string) =>
  queryClient.getQueryData<Reply<SessionUser>>([CACHE_KEYS.TOKEN_REFRESH])?.result?.token === token;

/** Of a token that was renewed here the page may keep the text alone, beside the expiry of the one before. */
function withKnownExpiry(user: SessionUser): SessionUser {
  if (user.token !== authTokenMap.get(STORAGE_KEYS.AUTH)) return user;
  const expiry = Number(getItemFromStorage<unknown>(STORAGE_KEYS.AUTH_TOKEN_EXPIRY, ''));
  return expiry > Number(user.expires_at ?? 0) ? { ...user, expires_at: expiry } : user;
}

/** Whoever enters a sub-account, or leaves it, stays who they are. After a start only tokens tell of it. */
function isSamePerson(user: SessionUser): boolean {
  const emailOf = ({ email, main_account: main }: SessionUser) => main?.email ?? email;
  const email = emailOf(user);
  if (email && email === emailOf(useUserStore.getState().user)) return true;
  const knownTokens = [...authTokenMap.values()];
  return [user.token, user.main_account?.token].some(
    (token) => token && knownTokens.includes(token),
  );
}

/**
 * At the start of each load the page tells whom it has stored. After a start of the client that shows whether the
 * phone has lost its login and the page has not: the page would go on trading. Or the page still has a token that
 * was renewed here, and would soon be logged out.
 */
export function compareLogins({ user }: PayloadOf<'USER_DETAILS'>) {
  if (!user.token || user.id === undefined) return;
  if (user.token === authTokenMap.get(STORAGE_KEYS.AUTH)) return pageKnowsLogin();
  // Later the page may have a login that it is just about to report.
  const isFirstLoad = useWebViewStore.getState().loads === 0;
  // The next start may find the phone's login again.
  if (!isFirstLoad || keyValueStore.isPassing) return;
  const userId = String(user.id);
  const isOther = userId !== getItemFromStorage(STORAGE_KEYS.LOGIN_USER_ID, '');
  if (isOther || isReplacedToken(user.token, userId)) tellPageAgain();
}

/** Follows each login or sign-up on the page. */
export async function finishLogin(
  { user_id, token = '' }: PayloadOf<'LOGIN_NOTIFICATION_SUCCESS'>,
  host: PageHost,
) {
  if (isOver(token, String(user_id))) return;
  const isCurrent = followLogin(user_id, token);
  await storeLocalData(SHELL_STORAGE_KEYS.AUTH_TOKEN, token);
  if (!isCurrent()) return;
  await registerForPush(String(user_id), token, host, isCurrent);
  if (!isCurrent()) return;
  const deviceId = useDeviceDetailsStore.getState().uid;
  sendToPage(SEND_MESSAGE_TYPE.MOBILE_DEVICE_ID, { deviceId }, host.webView);
}

/**
 * Pages report the login that they have stored, also one that has ended on native screens or at the exchange
 * since, or was renewed here. Such a page hears who is logged in instead.
 */
function isOver(token: string, userId: string): boolean {
  if (!isEndedToken(token) && !isReplacedToken(token, userId)) return token === '';
  tellPageAgain();
  return true;
}

/** Tells from now on whether the reported login still holds. */
function followLogin(userId: number | string, token: string): () => boolean {
  const isNewest = loginArrived(userId);
  return () => isNewest() && !isEndedToken(token);
}

/** Starts the device-risk service with its first user. A login goes on without it. */
async function introduceDevice(userId: string) {
  if (BureauSdkService.isInitialized()) return;
  const { CREDENTIAL_ID: credentialId, ENVIRONMENT: env } = BUREAU_CONFIG;
  try {
    await BureauSdkService.initialize({ credentialId, env });
  } catch (error) {
    const name = SENTRY_EVENTS.BUREAU_SDK_INITIALIZATION_FAILED;
    SentryTracker.error(name, error, { name });
    log.error('Bureau SDK initialization failed');
  }
  try {
    await BureauSdkService.submit({ flow: BureauSDKFlows.APP_INITIALIZATION, userId });
  } catch (error) {
    const name = SENTRY_EVENTS.BUREAU_SDK_SUBMIT_FAILED;
    SentryTracker.error(name, error, { name });
    log.error('Bureau SDK submit failed');
  }
}

function refetchUser() {
  for (const key of QUERIES_OF_USER) void queryClient.refetchQueries({ queryKey: [key] });
}

function showLogin(navigateToHome: boolean, host: PageHost) {
  const { isAuthFromNative, isAuthFromWebview } = webViewObjects;
  if (!navigateToHome) refetchUser();
  else if (!isAuthFromNative && !isAuthFromWebview) {
    openHome(host);
  }
  if (isAuthFromNative) webViewObjects.setIsAuthFromNative(false, '');
}

/** Once for each login, and whenever the token has grown old. */
async function registerForPush(
  userId: string,
  token: string,
  host: PageHost,
  isCurrent: () => boolean,
) {
  // Read first: a registration would make the old token look new.
  const isExpired = await isFCMTokenExpired();
  if (!isCurrent() || !token) return;
  if (!isDue('pushRegistration', host) && !isExpired) return;
  if (isExpired) await refreshFCMToken(userId, token);
  else await saveFCMTokenToServer(userId, token);
}

/** Once for each login. Apart from the push registration, which the page's next message may make first. */
function introduceUser(userId: string, token: string, host: PageHost, isCurrent: () => boolean) {
  if (!token || !isDue('introduction', host)) return;
  setUserUniqueIdToMoengage(userId);
  void setCustomerUserIdToAppsFlyer(userId);
  // There are no frames while the client is in the background.
  requestAnimationFrame(() => {
    if (isCurrent()) identifyMixpanelUser(userId).catch(() => {});
  });
}

/** True the first time that it is asked after each logout, wherever the user has logged out. */
function isDue(step: keyof PageHost['done'], { done }: PageHost): boolean {
  const logouts = countLogouts();
  if (done[step] === logouts) return false;
  done[step] = logouts;
  return true;
}
