/*
 * Runs the client's background services as one component that draws nothing of its own. Hooks with
 * lasting work are wrapped in small components that return null, so a state change inside one of
 * them redraws that unit and not its siblings. Units share data through stores: the web view store
 * tells when the hosted page has loaded, the device store holds the app state. The queries for a
 * logged-in user come and go with the login, while the rest stay mounted. Being memoised and
 * without props, the whole group is not redrawn when its parent is.
 */
import { memo, useEffect } from 'react';
import { isDevMode } from '@/config/environment/appConstants';
import { useMixpanelUserIdentify } from '@/config/reporting/analytics';
import { isProductionEnv, SHELL_ENV } from '@/config/shell/constants';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { useAppState } from '@/data/api/device/useAppState';
import { useSetDeviceDetails } from '@/data/api/device/useSetDeviceDetails';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useUserDetails } from '@/data/api/session/useUserDetails';
import { SocketHandlers } from '@/data/socket/hub/SocketHandlers';
import { crashLogs } from '@/platform/crash-logs';
import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { useIosAppTrackingTransparencyRequest } from '@/shell/device/useIosAppTrackingTransparencyRequest';
import { useNotifyNetwork } from '@/shell/device/useNotifyNetwork';
import { InitializeAppsflyer } from '@/shell/services/attribution/InitializeAppsflyer';
import { useMoengageInit } from '@/shell/services/engagement/engagement';
import { useNotificationPermission } from '@/shell/services/push/useNotificationPermission';
import { FirebaseRemoteConfig } from '@/shell/services/remote-config/FirebaseRemoteConfig';
import { useMaintanceScreenData } from '@/shell/status/maintenance/useMaintanceScreenData';
import { useStandstillWatch } from '@/shell/status/standstill/useStandstill';
import { AppAuthenticatedQueries, AppInitialQueries } from './AppQueries';

/** The units that keep the client going, under maintenance too. They start in this order. */
export const AppInitializers = memo(function AppInitializers() {
  // Effects of children run first, so these start after all units.
  useInitCrashlytics();
  useAppState();
  useMoengageInit();
  useNotificationPermission();

  return (
    <>
      <FirebaseRemoteConfig />
      <DeviceDetailsInitializer />
      <IosAppTrackingInitializer />
      <CrashlyticsEnvLogger />
      <AppStateTracker />
      <NotifyNetworkDownInitializer />
      <SocketHandlers />
      <MixpanelUserIdentify />
      <UserDetails />
      <AppInitialQueries />
      <AppAuthenticatedQueriesWrapper />
      <InitializeAppsflyer />
      <MaintanceScreenData />
    </>
  );
});

function DeviceDetailsInitializer() {
  useSetDeviceDetails();
  return null;
}

function IosAppTrackingInitializer() {
  // Hands the loading flag on at each change, so the hook can tell a page that is still loading
  // from one that is there.
  useIosAppTrackingTransparencyRequest(useWebViewStore((state) => state.isWebViewLoading));
  return null;
}

function NotifyNetworkDownInitializer() {
  useNotifyNetwork();
  useStandstillWatch();
  return null;
}

/** Tells the crash log which exchange the user sees, once the web application is there. */
function CrashlyticsEnvLogger() {
  const isWebViewLoading = useWebViewStore((state) => state.isWebViewLoading);
  useEffect(() => {
    // Returns early while the page loads. If the flag turns true again for a reload, the next
    // change to false logs and sets the attribute once more.
    if (isWebViewLoading) return;
    crashLogs.log('India Web View Loaded');
    crashLogs.setAttribute('environment', SHELL_ENV).catch(() => {});
  }, [isWebViewLoading]);
  return null;
}

function AppStateTracker() {
  const appState = useDeviceDetailsStore((state) => state.appState);
  useEffect(() => {
    // An app state that is not yet known leaves no entry. After that each change is logged once,
    // since the effect depends on the value alone.
    if (appState) crashLogs.log(appState);
  }, [appState]);
  return null;
}

function MixpanelUserIdentify() {
  useMixpanelUserIdentify();
  return null;
}

function UserDetails() {
  useUserDetails();
  return null;
}

function MaintanceScreenData() {
  useMaintanceScreenData();
  return null;
}

function AppAuthenticatedQueriesWrapper() {
  // Logging in mounts the queries and the token refresher; logging out unmounts them, which runs
  // the cleanup of their effects.
  return useAuthToken().isAuthenticated ? <AppAuthenticatedQueries /> : null;
}

/** Development builds leave the setting of the installed app alone. */
function useInitCrashlytics() {
  useEffect(() => {
    // Outside development the setting is written at each start: true in production, false in the
    // other environments. A rejected call is dropped, so it cannot surface as an unhandled
    // rejection.
    if (!isDevMode) crashLogs.setCollectionEnabled(isProductionEnv).catch(() => {});
  }, []);
}
