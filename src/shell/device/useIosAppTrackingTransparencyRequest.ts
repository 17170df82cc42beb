import { useEffect } from 'react';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { isIOS } from '@/config/layout/platformValues';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { shellLog } from '@/config/reporting/log';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { permissions } from '@/platform/permissions';
import { sendToPage } from '@/shell/bridge/mainWebView';

/** Asks, once the web application has loaded, whether others may follow the user to other apps. */
export function useIosAppTrackingTransparencyRequest(webViewLoading: boolean) {
  const track = useTrackMixPanelEvent(MixPanelEventNames.IOS_TRACKING_CONCENT_DECLINE);
  const setConsent = useDeviceDetailsStore((state) => state.setAppTracingConcent);
  useEffect(() => {
    if (isIOS && !webViewLoading) requestTrackingPermission(track, setConsent).catch(() => {});
  }, [webViewLoading, track, setConsent]);
}

export async function requestTrackingPermission(
  track: () => void,
  setConsent: (answer: 'granted' | null) => void,
) {
  const answer = await permissions.request('ios.permission.APP_TRACKING_TRANSPARENCY');
  if (answer === 'granted') {
    shellLog.info('Authorization for tracking granted.');
    sendToPage(SEND_MESSAGE_TYPE.IOS_TRACKING_CONCENT_ACCEPT, null);
    setConsent('granted');
    return;
  }
  shellLog.info('Authorization for tracking denied.');
  sendToPage(SEND_MESSAGE_TYPE.IOS_TRACKING_CONCENT_DECLINE, null);
  setConsent(null);
  track();
}
