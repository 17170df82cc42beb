/*
 * Gives a function that has the one-time code sent again for a login, a sign-up or a password
 * reset. It fetches a fresh reCAPTCHA token, picks the request by flow and then reports the
 * result, all inside the screen's `run`. Failures go to one of three places: under the code field,
 * into a toast, or into the return to the first login step.
 */
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { LOGIN_ERRORS } from '@/config/constants/serverErrors';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { tFunc } from '@/config/texts/i18n';
import { serverErrorCodeOf } from '@/data/api/http/ApiError';
import { failureKindOf } from '@/data/api/http/failureKind';
import {
  useResendEmailVerification,
  useSendVerificationCodeOnPhone,
} from '@/data/api/sign-in/login';
import { useForgotPassword } from '@/data/api/sign-in/passwords';
import { useRegisterEmailCodeResend } from '@/data/api/sign-in/signUp';
import { toastCards } from '@/design-system/toasts/useToast';
import { useAuthErrorMessage } from '../authErrorTexts';
import type { Attempt } from '../useAttempt';
import { type RecaptchaRef, useFreshRecaptchaToken } from '../useFreshRecaptchaToken';
import { useInvalid2faReturn } from './useInvalid2faReturn';

const SUCCESS_TOAST_MS = 5000;

const PAGE_NAMES = {
  login: 'Sign-in',
  register: 'Sign-up',
  'password-reset': 'Forgot Password',
} as const;

interface ResendOptions {
  email: string;
  recaptchaRef: RecaptchaRef;
  flow: keyof typeof PAGE_NAMES;
  /** Names the unfinished login; a sign-up has none. */
  pre2fa?: string;
  handleError: (field: 'otp', text: string) => void;
  isPhoneAuth?: boolean;
  /** Of the screen, which does one thing at a time. */
  run: Attempt['run'];
}

/** Gives what has another one-time code sent. */
export function useResendOtp(options: ResendOptions) {
  const { email, recaptchaRef, flow, pre2fa, handleError, isPhoneAuth, run } = options;
  // All four requests are set up on each render, since hooks may not be called conditionally;
  // `send` uses one of them.
  const resetCode = useForgotPassword();
  const emailCode = useResendEmailVerification();
  const phoneCode = useSendVerificationCodeOnPhone();
  const signUpCode = useRegisterEmailCodeResend();
  const getFreshRecaptchaToken = useFreshRecaptchaToken(recaptchaRef);
  const handleInvalid2fa = useInvalid2faReturn(email);
  const { generalErrorMessage } = useAuthErrorMessage();
  const trackResend = useTrackMixPanelEvent(MixPanelEventNames.LOGIN_EMAIL_OTP_RESEND);

  function send(token: string): Promise<unknown> {
    if (flow === 'password-reset') {
      return resetCode.mutateAsync({ email, recaptcha_response: token });
    }
    // An absent or empty `pre2fa` is taken for a sign-up. This request and the one by phone do not
    // carry the reCAPTCHA token.
    if (!pre2fa) return signUpCode.mutateAsync(email);
    return isPhoneAuth
      ? phoneCode.mutateAsync({ pre2faToken: pre2fa })
      : emailCode.mutateAsync({ pre_2fa_token: pre2fa, recaptcha_response: token });
  }

  function resendCodeSuccessToast() {
    toastCards.success(
      tFunc('notifications:title.success'),
      tFunc('notifications:body.verifyCodeSent'),
      SUCCESS_TOAST_MS,
    );
    trackResend({
      resend_email_time: new Date().toString(),
      type: flow,
      page_name: PAGE_NAMES[flow],
    });
  }

  // A reset shows its failure under the code. A login whose `pre2fa` the server refuses can't go
  // on with it, so the user is led back, and other failures become a toast.
  function showResendFailure(failure: unknown) {
    // The code may come all the same, as the common notice says: no failure must stand under its cells.
    if (failureKindOf(failure) === 'unknown') return;
    if (flow === 'password-reset') handleError('otp', generalErrorMessage(failure));
    else if (pre2fa && serverErrorCodeOf(failure) === LOGIN_ERRORS.INVALID_PRE2FA) {
      handleInvalid2fa(failure);
    } else toastCards.error('Error', generalErrorMessage(failure));
  }

  // The token is fetched inside `run` too, so the wait for it counts as part of the attempt.
  return () =>
    run(async () => {
      const purpose = { email, source: 'verification', report: { flow } };
      const token = await getFreshRecaptchaToken(purpose);
      // Without a token nothing is sent and nothing is reported from here. Both outcomes are
      // passed to one `then`, so an error thrown by the success toast is not shown as a failed
      // resend.
      if (token) await send(token).then(resendCodeSuccessToast, showResendFailure);
    });
}
