/*
 * Runs the start-up steps in a fixed order: first the connections between parts, then the
 * services, and the root component last. The steps are called one after the other and nothing is
 * awaited, so one that throws keeps those after it from running.
 */
import { registerRootComponent } from 'expo';
import { enableMapSet } from 'immer';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { SOCKET_URLS } from '@/config/environment/addresses';
import { ENV, INTERNET_REACHABILITY_URL } from '@/config/environment/environment';
import { connectConfig } from '@/data/api/connectConfig';
import { initAuthTokenMap } from '@/data/api/session/authTokenMap';
import { WebSocketManager } from '@/data/socket/connection/WebSocketManager';
import { verifiedNetInfoListenerManager } from '@/data/socket/network/verifiedNetInfoListenerManager';
import { bootSplash } from '@/platform/boot-splash';
import { turnFontScalingOff } from '@/platform/font-scaling';
import { networkState } from '@/platform/network-state';
import { handleScriptErrors } from '@/platform/script-errors';
import { connectNavigation } from '@/shell/navigation/connectNavigation';
import { initSentry } from '@/shell/services/crash-reporting/initSentry';
import { startTimeToHomeSpan } from '@/shell/services/crash-reporting/timeToHome';
import { initializeHyperKycManager } from '@/shell/services/kyc-launcher/HyperKycManager';
import { connectSignOut } from '@/shell/services/logout/connectSignOut';
import { startPushIntake } from '@/shell/services/push/pushIntake';
import { startNetworkLog } from './developer-tools/startNetworkLog';
import { HeadlessCheck } from './HeadlessCheck';
import { reportScriptError } from './lastResort';

/**
 * Starts the client: once for each process, also when the system starts it without a view. Every step
 * ends before the next begins, and many rely on those before them.
 */
export function start() {
  // Early rooms call later ones through these.
  connectConfig();
  connectNavigation();
  connectSignOut();
  // The splash screen stays up until the navigation container is ready, when trackScreens hides it
  // with a fade.
  bootSplash.keep();

  startPushIntake();

  initNetInfo();
  initSentry();
  startTimeToHomeSpan();
  initializeHyperKycManager();
  enableFreeze(true);
  // Immer throws when it has to draft a Map or Set without this, so it precedes any such update.
  enableMapSet();
  initAuthTokenMap();
  enableScreens(true);
  verifiedNetInfoListenerManager.setOptions({
    debounceMs: 500,
    verificationTimeoutMs: 5000,
    verificationUrl: INTERNET_REACHABILITY_URL,
  });
  // The manager gets its address before its listeners are set up.
  WebSocketManager.init({ webSocketUrl: SOCKET_URLS[ENV] });
  WebSocketManager.initializeListeners();

  // Comes after initSentry because the handler sends its reports there.
  handleScriptErrors(reportScriptError);
  // Does nothing unless this is a development build with the logger enabled. It replaces the
  // global request functions, so it has to precede the requests it should list.
  startNetworkLog();
  turnFontScalingOff();
  // Comes last because rendering may begin from here on, and components expect everything above to
  // be in place.
  registerRootComponent(HeadlessCheck);
}

function initNetInfo() {
  networkState.configure({
    address: INTERNET_REACHABILITY_URL,
    timeoutMs: 3000,
    expectedStatus: 200,
  });
}
