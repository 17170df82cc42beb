import { useEffect } from 'react';
import { SENTRY_EVENTS } from '@/config/constants/eventNames';
import { isIOS } from '@/config/layout/platformValues';
import { SentryTracker } from '@/config/reporting/crashReports';
import { APPLE_APP_ID, APPSFLYER_KEY, ENABLE_APPSFLYER_DEBUG_LOGS } from '@/config/shell/constants';
import { attribution } from '@/platform/attribution';
import { outsideKey } from '../outsideKey';
import { getAppsFlyerUid, logAppsFlyerEvent } from './attributionEvents';
import { useAppsFlyerActions, useAppsFlyerEvent } from './attributionStore';

/** Starts install attribution, then logs the events that sign-ups place in the store. */
export function InitializeAppsflyer() {
  const actions = useAppsFlyerActions();
  const event = useAppsFlyerEvent();

  useEffect(() => {
    attribution.start({
      key: outsideKey(APPSFLYER_KEY),
      appleAppId: isIOS ? APPLE_APP_ID : undefined,
      isDebug: ENABLE_APPSFLYER_DEBUG_LOGS,
      trackingAnswerSeconds: isIOS ? 10 : 0,
      onConversionData: actions.setInstallConversionData,
    });
    getAppsFlyerUid().then(actions.setAppsFlyerId, (error) =>
      SentryTracker.error(SENTRY_EVENTS.GET_APPSFLYER_UID_FAIL, error),
    );
  }, [actions]);

  useEffect(() => {
    if (!event) return;
    // Taken out first: an event that is placed while this one is under way must not go with it.
    actions.resetAppsFlyerEvent();
    logAppsFlyerEvent(event.eventName, event.eventData).catch((error) =>
      SentryTracker.error(SENTRY_EVENTS.LOG_APPS_FLYER_EVENT_FAIL, error),
    );
  }, [event, actions]);

  return null;
}
