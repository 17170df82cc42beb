import { onlineManager } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { KYC_VENDORS, REKYC_FLOWS } from '@/config/constants/compliance';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { WEB_LINKS } from '@/config/environment/appConstants';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { useRekycFlow } from '@/data/api/account/kycQueries';
import { statusOf } from '@/data/api/http/ApiError';
import { useTrackingInfo } from '@/data/api/profile/useTrackingInfo';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

const { FACE_AUTH, FULL_KYC } = REKYC_FLOWS;

/**
 * Whether the user renews the identity here. The profile's hint shows the form at once; the exchange
 * has the last word, and whatever it leaves open is settled on its page. Who is offline waits for the
 * answer: the page would ask for all documents where a selfie may do.
 */
export function useRenewalFlow() {
  const hint = useTrackingInfo()?.rekyc_flow;
  const flow = useRekycFlow();
  const { customNavigate } = useCustomNavigation();
  const [isFaceAuth, setIsFaceAuth] = useState(false);
  const [isCutOff, setIsCutOff] = useState(false);
  const isHandedOver = useRef(false);

  const { data: answer, error, isSuccess } = flow;
  useEffect(() => {
    const isLost = error !== null && statusOf(error) === undefined && !onlineManager.isOnline();
    setIsCutOff(isLost);
    const hasFailed = error !== null && !isLost;
    const isOnPage = hint === FULL_KYC || hasFailed || (isSuccess && answer !== FACE_AUTH);
    if (isOnPage) {
      if (!isHandedOver.current) customNavigate({ route: WEB_LINKS.IDENTITY_VERIFY });
      isHandedOver.current = true;
    } else if (hint === FACE_AUTH || isSuccess) {
      setIsFaceAuth(true);
      trackEventOfUser(MixPanelEventNames.INITIATE_KYC_CLICKED, {
        is_rekyc: true,
        mode: FACE_AUTH,
        vendor: KYC_VENDORS.HYPERVERGE,
      });
    }
  }, [hint, answer, error, isSuccess, customNavigate]);

  const isFormShown = isFaceAuth && answer !== FULL_KYC && (hint === FACE_AUTH || !flow.isLoading);
  return { isFormShown, isCutOff };
}
