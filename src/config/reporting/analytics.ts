import { useCallback, useEffect, useSyncExternalStore } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { startProductAnalytics } from '@/platform/product-analytics';
import { isDevMode } from '../environment/appConstants';
import { ENABLE_LOCAL_MIXPANEL_LOGS, MIX_PANEL_ID } from '../environment/environment';
import { sandboxOrigin } from '../environment/servers';
import { isIOS } from '../layout/platformValues';
import { STORAGE_KEYS } from '../names/storageKeys';
import { configPorts } from '../ports';
import { getItemFromStorage } from '../storage/keyValueStorage';
import { log } from './log';

type EventProperties = Record<string, unknown>;

const BASE_PROPERTIES: EventProperties = {
  isReactNative: true,
  is_mobile_app: true,
  platform: 'android',
  source: 'Vantu Exchange India App',
};

// What happens on the local exchange must not reach the project's figures.
const analytics = startProductAnalytics(sandboxOrigin ? '' : MIX_PANEL_ID);
registerSource();

/** Goes with every event. */
function registerSource() {
  analytics.registerSuperProperties({
    Source: `Native Mobile App: ${isIOS ? 'IOS' : 'ANDROID'}`,
  });
}

/** Sends one event, but none from development builds. Never fails the caller. */
export function trackMixPanelEvent({
  eventName,
  params = {},
}: {
  eventName: string;
  params?: EventProperties;
}) {
  try {
    const properties = { ...BASE_PROPERTIES, ...params };
    if (ENABLE_LOCAL_MIXPANEL_LOGS) {
      log.info(JSON.stringify({ eventName, message: properties }, null, 4));
    }
    if (!isDevMode) analytics.track(eventName, properties);
  } catch (error) {
    if (error instanceof Error) {
      log.error('trackMixPanelEvent', { key: eventName, message: error.message });
    }
  }
}

export function identifyMixpanelUser(id: number | string) {
  return analytics.identify(String(id));
}

/** Forgets the user. The source is forgotten with it, and later events need it again. */
export function resetMixPanel() {
  analytics.reset();
  registerSource();
}

export function flushMixPanel() {
  analytics.flush();
}

/** Tracks the event together with what is known of user and device. */
export function trackEventOfUser(eventName: string, params: EventProperties = {}) {
  const event = { eventName, params: withCommonProperties(params) };
  runAfterInteractions(() => trackMixPanelEvent(event));
}

/** The same, for components. */
export function useTrackMixPanelEvent(eventName: string) {
  return useCallback(
    (params?: EventProperties) => trackEventOfUser(eventName, params),
    [eventName],
  );
}

function withCommonProperties(params: EventProperties): EventProperties {
  const { carrier = '', device = '', networkMode = '' } = configPorts.getMobileInfo();
  const isLoggedIn = Boolean(getItemFromStorage<unknown>(STORAGE_KEYS.AUTH, null));
  const { country = '', email = '', id = '' } = configPorts.getUserDetails();

  return {
    carrier,
    device,
    networkMode,
    platform: 'android',
    ...params,
    isLoggedIn,
    ...(isLoggedIn && { country, emailId: email, userId: id }),
  };
}

/** Tells the analytics service who the user is, whenever that changes. */
export function useMixpanelUserIdentify() {
  const userId = useSyncExternalStore(
    configPorts.subscribeToUser,
    () => configPorts.getUserDetails().id,
  );

  useEffect(() => {
    if (userId) identifyMixpanelUser(userId).catch(() => {});
  }, [userId]);
}
