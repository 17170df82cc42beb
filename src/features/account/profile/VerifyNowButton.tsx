/*
 * Offers the next step of identity verification and draws nothing when none is due. The status
 * comes from one hook; a small state beside it holds the last settled answer, which decides
 * whether the button shows. A press leads either to a screen of the app or to the verification
 * site.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useUnistyles } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { Button } from '@/design-system/buttons/Button';
import { ArrowForwardIcon } from '@/design-system/icons/ArrowForwardIcon';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { accountStyles } from '../accountStyles';
import { trackVerification } from './trackVerification';

/** For users whose verification has a next step. */
export function VerifyNowButton() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const status = useKycStatus();
  const iconColor = useUnistyles().theme.colors.main.text.onBg;
  // Stands after the other hooks on purpose: a return above any of them would change the number of
  // hooks between renders, which React forbids.
  if (!useIsVerificationDue(status)) return null;

  function verify() {
    // A refresh stays inside the app and returns before the tracking call, so only the way to the
    // site is counted.
    if (status.isKycRefreshRequired) return navigate(MAIN_STACK.REKYC_DETAILS_VERIFICATION);
    trackVerification();
    status.openIdentityVerifySite();
  }

  return (
    <Button
      block
      icon={<ArrowForwardIcon color={iconColor} />}
      invertIcon
      onPress={verify}
      style={accountStyles.button}
      testID="verify-now"
      title={t('homeAndAccount:verifyNow')}
    />
  );
}

/** Keeps its answer while the profile loads, so that the button does not come and go. */
function useIsVerificationDue(status: ReturnType<typeof useKycStatus>): boolean {
  const [isDue, setIsDue] = useState(false);
  const isSettled = status.isProfileKnown && !status.isFetching;
  const isDueNow = status.isKycUpgradeRequired || status.showGetVerifiedButton;
  // Setting state while rendering makes React render again at once; the comparison ends this after
  // one extra pass.
  if (isSettled && isDue !== isDueNow) setIsDue(isDueNow);
  return isDue;
}
