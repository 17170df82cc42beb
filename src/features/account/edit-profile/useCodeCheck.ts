import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { MixPanelEventNames, SENTRY_EVENTS } from '@/config/constants/eventNames';
import { trackMixPanelEvent } from '@/config/reporting/analytics';
import { SentryTracker } from '@/config/reporting/crashReports';
import { serverErrorCodeOf } from '@/data/api/http/ApiError';
import { hasProbablyArrived } from '@/data/api/http/failureKind';
import {
  type FaceCheck,
  useUpdateProfileRequestMutation,
  useVerifyProfileUpdateMutation,
} from '@/data/api/profile/contactWrites';
import { markProfilesStale } from '@/data/api/profile/markProfilesStale';
import { isGivenUp } from '@/data/api/requests/whileWanted';
import { launchFaceCheck } from '@/features/kyc/launchFaceCheck';
import { useOneAtATime } from '@/features/kyc/useOneAtATime';
import { API_FIELD_MAPPING, FIELD_MAPPING_FOR_TRACKING } from './contactFields';
import {
  HYPERVERGE_KYC_RESULT_STATUS,
  PROFILE_UPDATE_TIME_THRESHOLD,
  Screens,
  type StepProps,
} from './flow';
import { generateRequestOtpErrorMessage, generateValidateOtpErrorMessage } from './refusalTexts';

/** The code that was sent, to a phone too, and that of the authenticator. */
export const OtpTypes = { EMAIL: 'EMAIL', MFA: 'MFA' } as const;
export type OtpTypes = (typeof OtpTypes)[keyof typeof OtpTypes];

const NOTHING = { EMAIL: '', MFA: '' };

/** The exchange has no selfie to compare with, so there is no check of the face to wait for. */
const BYPASS_HYPERVERGE_FLOW_ERROR_CODES = [
  's3_error',
  'failed_to_enrol_data_from_hyperverge',
  'hyperverge_account_enrol_failed',
];

/** The codes for the new value, and the face check that follows them. */
export function useCodeCheck({ field, flow, setFlow }: StepProps<'otp'>) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const [codes, setCodes] = useState(NOTHING);
  const [errors, setErrors] = useState(NOTHING);
  const [isFaceCheckOpen, setIsFaceCheckOpen] = useState(false);
  const { mutate: requestCode } = useUpdateProfileRequestMutation();
  const { isPending, mutate: verify } = useVerifyProfileUpdateMutation();
  const oneAtATime = useOneAtATime();
  const { input, preMfaToken } = flow.nextScreenData;

  /** The first token stays good. */
  function resend() {
    setErrors(NOTHING);
    requestCode(
      { attribute: API_FIELD_MAPPING[field], new_value: input },
      {
        onError(failure) {
          if (isGivenUp(failure)) return;
          setErrors((all) => ({ ...all, EMAIL: generateRequestOtpErrorMessage(failure, t) }));
          SentryTracker.error(SENTRY_EVENTS.UPDATE_PROFILE_ATTRIBUTE_FAILED, failure);
        },
      },
    );
  }

  // An answer for somebody who has left the screen is not handed over.
  const submit = () =>
    oneAtATime((onAnswer) =>
      verify(
        { mfa_code: codes.MFA, otp: codes.EMAIL, pre_2fa_token: preMfaToken },
        {
          onSuccess: ({ result }) => checkFace(result ?? {}),
          onError: showRefusal,
          onSettled: onAnswer,
        },
      ),
    );

  function showRefusal(failure: unknown) {
    if (isGivenUp(failure)) return;
    const errorCode = serverErrorCodeOf(failure) ?? '';
    if (BYPASS_HYPERVERGE_FLOW_ERROR_CODES.includes(errorCode)) {
      return showStatus(HYPERVERGE_KYC_RESULT_STATUS.BYPASS_HYPERVERGE_FLOW, errorCode);
    }
    // The token passes only once. Without a new one, every further code would be refused.
    if (hasProbablyArrived(failure)) return askAgain(t('errors:confirmOnceMore'));
    if (errorCode === 'invalid_pre_2fa_token') {
      return askAgain(generateValidateOtpErrorMessage(failure, t));
    }
    const type = errorCode === 'invalid_mfa_code' ? OtpTypes.MFA : OtpTypes.EMAIL;
    // Its field is missing for whoever has set the authenticator up elsewhere since the profile came.
    if (type === OtpTypes.MFA) markProfilesStale(queryClient);
    setErrors({ ...NOTHING, [type]: generateValidateOtpErrorMessage(failure, t) });
    SentryTracker.error(SENTRY_EVENTS.VALIDATE_PROFILE_ATTRIBUTE_FAILED, failure);
  }

  /** Back to the value, whose confirmation brings a new code and a new token. */
  const askAgain = (notice: string) =>
    setFlow({ screen: Screens.INPUT, nextScreenData: { input, notice } });

  function checkFace(check: FaceCheck) {
    setIsFaceCheckOpen(true);
    trackMixPanelEvent({
      eventName: MixPanelEventNames.PROFILE_EDIT_FACEAUTH_INITIATED,
      params: { type: FIELD_MAPPING_FOR_TRACKING[field] },
    });
    launchFaceCheck(check, ({ status }) => {
      showStatus(status);
      if (status === HYPERVERGE_KYC_RESULT_STATUS.AUTO_APPROVED) refreshProfileLater();
    });
  }

  /** The exchange changes the value wherever the user goes in the meantime. */
  const refreshProfileLater = () =>
    setTimeout(() => markProfilesStale(queryClient), PROFILE_UPDATE_TIME_THRESHOLD * 1000);

  /** Only those who still wait for it see it. */
  const showStatus = (status: string, errorCode?: string) =>
    setFlow((now) =>
      now === flow
        ? { screen: Screens.STATUS, nextScreenData: { faceAuthResult: { status, errorCode } } }
        : now,
    );

  return {
    codes,
    errors,
    isBusy: isPending || isFaceCheckOpen,
    enter: (type: OtpTypes) => (code: string) => setCodes((all) => ({ ...all, [type]: code })),
    resend,
    submit,
  };
}
