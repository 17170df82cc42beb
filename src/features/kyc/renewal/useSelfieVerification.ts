/*
 * Checks the declaration, sends it, starts the face check and decides where the outcome leads.
 * submit stops with a toast at the first missing answer; a complete declaration goes out with the
 * enrol request, whose success launches the check. The check reports to showResult, which replaces
 * the screen after an approval, a decline or an error with a code, and otherwise stays where it
 * is. A failed request leads to the failure screen or to a toast.
 */
import type { TFunction } from 'i18next';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { REKYC_FACE_AUTH_ENROLL_ERRORS } from '@/config/constants/serverErrors';
import { MAIN_STACK } from '@/config/names/routeNames';
import { serverErrorCodeOf } from '@/data/api/http/ApiError';
import { failureKindOf } from '@/data/api/http/failureKind';
import { useReKycFaceAuthEnroll } from '@/data/api/profile/kycWrites';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { useToast } from '@/design-system/toasts/useToast';
import { useReplaceScreen } from '@/features/auth/useReplaceScreen';
import type { KycSdkResult } from '@/platform/kyc-sdk/contract';
import { launchFaceCheck } from '../launchFaceCheck';
import { useOneAtATime } from '../useOneAtATime';
import { type FailureParams, trackFaceAuthFailure, trackOfVendor } from './failures';
import type { Declaration } from './useDetailsFormData';

const MISSING_ANSWER_MS = 5000;
const SHORT_MS = 2000;

interface SelfieVerification {
  t: TFunction;
  formData: Declaration;
  shouldShowAlert: boolean;
}

export function useSelfieVerification({ t, formData, shouldShowAlert }: SelfieVerification) {
  const toast = useToast();
  const replace = useReplaceScreen();
  const { isPending, mutate: enrol } = useReKycFaceAuthEnroll();
  const oneAtATime = useOneAtATime();
  const text = (name: string, values?: object) =>
    t(`homeAndAccount:reKycFlow.${name}`, { ...values });
  const showError = (title: string, durationMs: number) =>
    toast.error(title, undefined, durationMs, true);

  function showFailure(params: FailureParams) {
    replace(MAIN_STACK.REKYC_SELFIE_VERIFICATION_FAILED, params);
  }

  function submit() {
    const { annualIncome, isPoliticallyExposed, occupation } = formData;
    // The first gap wins: with neither answer given this is 'Occupation', with the income alone
    // missing 'Annual Income', and with both given false.
    const field = (!occupation && 'Occupation') || (!annualIncome && 'Annual Income');
    // A missing income has already set the field, so the second test is there for the compiler,
    // which knows annualIncome as a string from here on.
    if (field || !annualIncome) {
      return showError(text('pleaseSelectFields', { field }), MISSING_ANSWER_MS);
    }
    // Compared with null because false is a valid "no", which a test for truthiness would turn
    // away.
    if (isPoliticallyExposed === null) {
      return showError(text('pleaseAnswerPoliticallyExposed'), SHORT_MS);
    }
    const declaration = { income: annualIncome, occupation, pep_flag: isPoliticallyExposed };
    // onAnswer is passed as onSettled, so it is called after a success and a failure alike, and
    // the early returns in onError cannot skip it.
    oneAtATime((onAnswer) =>
      enrol(declaration, {
        onSuccess(check) {
          launchFaceCheck(check ?? {}, showResult);
          trackOfVendor(MixPanelEventNames.REKYC_FACE_AUTH_INITIATED);
        },
        onError(failure) {
          if (isGivenUp(failure)) return;
          // Tested before the kind of failure is looked at for a toast, since a failure with a
          // listed code may be of another kind than 'refused' and still belongs on the failure
          // screen.
          if (hasReason(failure)) return showFailure({ flag: 'try_full_verification' });
          // An outcome that is not known gets a text of its own, other kinds the general one.
          // Either way the user stays on the screen with the answers kept.
          const isOpen = failureKindOf(failure) === 'unknown';
          const notice = t(isOpen ? 'errors:confirmOnceMore' : 'errors:generalErrorMessageAlt');
          toast.error(t('errors:error'), notice, MISSING_ANSWER_MS);
        },
        onSettled: onAnswer,
      }),
    );
  }

  function showResult(result: KycSdkResult) {
    // The default matters just for an error with a code but no message, as the text is sent on in
    // that case alone.
    const { errorMessage = 'Unknown SDK error', status } = result;
    if (status === 'auto_approved') {
      replace(MAIN_STACK.REKYC_SUCCESSFUL);
      trackOfVendor(MixPanelEventNames.REKYC_FACE_AUTH_SUCCESS);
      return;
    }
    // Without a code the vendor's screens have not even opened, and the user may try again.
    const hasBroken = status === 'error' && 'errorCode' in result;
    const isDeclined = status === 'auto_declined';
    if (hasBroken) showFailure({ flag: 'try_full_verification' });
    // showResult belongs to the render in which submit was pressed, so this is the declaration
    // that was enrolled, even if the form has changed since.
    if (isDeclined) showFailure({ flag: 'selfie_failed', ...formData });
    if (shouldShowAlert && (hasBroken || isDeclined)) {
      showError(text('selfieVerificationUnsuccessful'), SHORT_MS);
    }
    // Every outcome but an approval is reported, including those that leave the screen as it is.
    // An error without a code sends just its status, as spreading false adds nothing.
    trackFaceAuthFailure({ status: status ?? '', ...(hasBroken && { error: errorMessage }) });
  }

  return { isEnrolling: isPending, submit };
}

/**
 * The type admits undefined, so a failure without a server code can be looked up without a check
 * of its own.
 */
const REASONS = new Set<string | undefined>(Object.values(REKYC_FACE_AUTH_ENROLL_ERRORS));

/** A vendor in trouble is one as well, though it may come as a fault of the server. */
const hasReason = (failure: unknown) =>
  failureKindOf(failure) === 'refused' || REASONS.has(serverErrorCodeOf(failure));
