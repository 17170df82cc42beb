import { MixPanelEventNames } from '@/config/constants/eventNames';
import { openAppSettings } from '@/config/device/appSettings';
import { isIOS } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { shellLog } from '@/config/reporting/log';
import { SEND_MESSAGE_TYPE } from '@/config/shell/bridgeMessages';
import { tFunc } from '@/config/texts/i18n';
import { showSystemAlert } from '@/platform/system-alert';
import { sendToPage } from '@/shell/bridge/mainWebView';
import { requestIdfyPermission } from '@/shell/device/cameraPermission';
import { launchHypervergeSdkKYC } from '@/shell/services/kyc-launcher/launchHypervergeSdkKYC';
import type { PageHost } from './PageHost';
import type { PayloadOf } from './pageMessages';

/** The page gets the vendor's record as it is, whenever the user is done. */
export function launchIdentityCheck(
  workflow: PayloadOf<'LAUNCH_HYPERVERGE_SDK_KYC'> | undefined,
  { webView }: PageHost,
) {
  try {
    if (!workflow) throw new Error('The message lacks what the check needs');
    if (!webView.current) return;
    launchHypervergeSdkKYC({
      ...workflow,
      resultHandler: (result) =>
        sendToPage(SEND_MESSAGE_TYPE.HYPERVERGE_KYC_RESULT_MESSAGE_NAME, result, webView),
    });
  } catch (error) {
    shellLog.error('Hyperverge error: ', error);
    trackEventOfUser(MixPanelEventNames.HYPERVERGE_LOAD_FAIL);
  }
}

/** The vendor's page uses the camera. */
export async function openIdentityPage(url: string, { navigate }: PageHost) {
  if (await requestIdfyPermission()) return navigate(MAIN_STACK.IDFY_KYC_WEBVIEW, { url });
  const platform = isIOS ? 'ios' : 'android';
  showSystemAlert(
    'Permission Required',
    tFunc(`common:idVerificationPermission.${platform}.suggestion`),
    [
      { text: tFunc('common:confirmation.notNow'), style: 'cancel' },
      { text: tFunc('common:confirmation.settings'), onPress: openAppSettings },
    ],
  );
}
