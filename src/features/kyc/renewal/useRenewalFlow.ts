import { useEffect, useRef, useState } from 'react';
import { KYC_VENDORS, REKYC_FLOWS } from '@/config/constants/compliance';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { WEB_LINKS } from '@/config/environment/appConstants';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { useRekycFlow } from '@/data/api/account/kycQueries';
import { failureKindOf } from '@/data/api/http/failureKind';
import { useTrackingInfo } from '@/data/api/profile/useTrackingInfo';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

const { FACE_AUTH, FULL_KYC } = REKYC_FLOWS;

/**
 * Whether the user renews the identity here. The profile's hint shows the form at once; the exchange
 * has the last word, and whatever it leaves open is settled on its page. A lost answer is waited for: the
 * page would ask for all documents where a selfie may do.
 */
export function useRenewalFlow() {
  const hint = useTrackingInfo()?.rekyc_flow;
  const flow = useRekycFlow();
  const { customNavigate } = useCustomNavigation();
  const [isFaceAuth, setIsFaceAuth] = useState(false);
  const isHandedOver = useRef(false);

  const { data: answer, error, isSuccess } = flow;
  const isRefused = error !== null && failureKindOf(error) === 'refused';
  useEffect(() => {
    const isOnPage = hint === FULL_KYC || isRefused || (isSuccess && answer !== FACE_AUTH);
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
  }, [hint, answer, isRefused, isSuccess, customNavigate]);

  const isFormShown = isFaceAuth && answer !== FULL_KYC && (hint === FACE_AUTH || !flow.isLoading);
  const isCutOff = flow.errorUpdateCount > 0 && !isRefused;
  return { isFormShown, isCutOff };
}
