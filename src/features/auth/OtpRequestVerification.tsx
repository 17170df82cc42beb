/*
 * Checks the code sent to the phone and then shows the address that belongs to it. Two mutations
 * drive the screen, one that sends the code again and one that verifies it, and both use the phone
 * from the route. The body is chosen from their results: the address, a final error, or the code
 * fields with a message. The frame with header and recaptcha stays the same around all of them.
 */
import { useRoute } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { noop } from '@/calculations/values/waiting';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { trackMixPanelEvent } from '@/config/reporting/analytics';
import {
  type RegisteredPhone,
  useSendForgotEmailOtpMutation,
  useVerifyForgotEmailOtp,
} from '@/data/api/sign-in/forgottenEmail';
import { Button } from '@/design-system/buttons/Button';
import { VerificationFields } from '@/design-system/code-entry/VerificationFields';
import { Header } from '@/design-system/header/Header';
import { usePictureChange } from '@/design-system/screen/doubleTaps';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { AuthScreen } from './AuthScreen';
import { EmailRetrievingError } from './forgotten-email/EmailRetrievingError';
import {
  getOtpVerificationErrorMessage,
  getResendOtpErrorMessage,
} from './forgotten-email/forgottenEmailTexts';
import { ShowEmailContent } from './forgotten-email/ShowEmailContent';
import { useAttempt } from './useAttempt';
import { type RecaptchaHandle, useFreshRecaptchaToken } from './useFreshRecaptchaToken';

const CODE_LENGTH = 6;

/** Takes the code from the phone, and tells the forgotten address. */
export function OtpRequestVerification() {
  const { t } = useTranslation();
  // The cast checks nothing at run time: whoever opens this screen must pass both phone fields, as
  // they are spread into each request.
  const phone = useRoute().params as RegisteredPhone;
  const recaptchaRef = useRef<RecaptchaHandle>(null);
  const [otp, setOtp] = useState('');
  const resend = useSendForgotEmailOtpMutation();
  const verification = useVerifyForgotEmailOtp();
  // Resending and verifying share one `run`, so `isRunning` marks the code fields and the button
  // as busy for either.
  const { run, isRunning } = useAttempt();
  const { navigate } = useAppNavigation();
  const getFreshRecaptchaToken = useFreshRecaptchaToken(recaptchaRef);

  // `noop` swallows the rejection, but `resend.error` still holds it for the message. The
  // verification is reset only after a successful resend, so an earlier refusal stays when no new
  // code was sent.
  const handleResendOTP = () =>
    run(async () => {
      resend.reset();
      const token = await getFreshRecaptchaToken({ email: '', source: 'forgotEmail' });
      if (!token) return;
      // What was said of the former code is not true of the next. A failure the screen shows by itself.
      await resend
        .mutateAsync({ ...phone, recaptcha_response: token })
        .then(verification.reset, noop);
    });

  const handleVerifyOtp = () =>
    run(async () => {
      // A failed resend no longer matters once a code is tried, and its message would otherwise
      // remain.
      resend.reset();
      try {
        await verification.mutateAsync({ ...phone, otp });
        trackMixPanelEvent({ eventName: MixPanelEventNames.FORGOT_EMAIL_OTP_VERIFIED });
      } catch {
        // Shown below.
      }
    });

  const { data: found, error: refusal } = verification;
  // Turns true when the answer arrives and the code fields give way.
  usePictureChange(found !== undefined);
  const refused = refusal && getOtpVerificationErrorMessage(refusal, t);
  const notSent = resend.error && getResendOtpErrorMessage(resend.error, t);
  // A refused code goes before a failed resend; with neither, the cells get an empty string.
  const message = refused?.message ?? notSent?.message ?? '';

  // The order decides: a found address beats any error, and a final error replaces the code
  // fields, so no further code can be entered. Other errors leave the fields in place with the
  // message. Five typed digits keep the button disabled, the sixth enables it.
  function renderBody(): ReactNode {
    if (found?.email) return <ShowEmailContent email={found.email} />;
    if (refused?.showFinalError || notSent?.showFinalError) {
      return <EmailRetrievingError errorMessage={message} />;
    }
    if (found) return null;
    return (
      <>
        <VerificationFields
          cellCount={CODE_LENGTH}
          handleResendOTP={handleResendOTP}
          isBusy={isRunning}
          otpError={message}
          resendBtnText={t('authentication:resendCode')}
          setValue={setOtp}
          showFields
          subTitle={t('authentication:forgotEmail.enterDigitCode', { digit: CODE_LENGTH })}
          title={t('authentication:phoneVerification')}
          value={otp}
        />
        <Button
          block
          disabled={otp.length < CODE_LENGTH}
          loading={isRunning}
          onPress={handleVerifyOtp}
          testID="otp-verification-submit"
          title={t('authentication:submitOtp')}
        />
      </>
    );
  }

  // Cancelling leads to the login once the address is known, and before that back to the form for
  // the number.
  return (
    <AuthScreen
      header={
        <Header
          cancelIconType="arrow"
          onCancel={() => navigate(found?.email ? MAIN_STACK.LOGIN : MAIN_STACK.FORGOT_EMAIL)}
          title={t('authentication:securityVerification')}
        />
      }
      recaptchaRef={recaptchaRef}
    >
      {renderBody()}
    </AuthScreen>
  );
}
