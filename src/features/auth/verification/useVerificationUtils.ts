import { useCallback, useState } from 'react';
import { AuthVerificationType } from '@/config/constants/compliance';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { LOGIN_ERRORS, SIGNUP_ERRORS } from '@/config/constants/serverErrors';
import { PLATFORM } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { tFunc } from '@/config/texts/i18n';
import { serverErrorOf } from '@/data/api/http/ApiError';
import { failureKindOf } from '@/data/api/http/failureKind';
import {
  useEmailVerification,
  useMfaVerification,
  useOtpVerification,
} from '@/data/api/sign-in/login';
import type { LoginResult } from '@/data/api/sign-in/loginResult';
import { useSignupEmailVerification } from '@/data/api/sign-in/signUp';
import { useAuthErrorMessage } from '../authErrorTexts';
import { useInvalid2faReturn } from '../code-entry/useInvalid2faReturn';
import { useResendOtp } from '../code-entry/useResendOtp';
import { checkRefCodeValidForSendingAttributionData, getReferralCode } from '../referralCode';
import { showFailure } from '../showFailure';
import { useAttempt } from '../useAttempt';
import { useAuthMixPanelTracking } from '../useAuthMixPanelTracking';
import { useCompleteSignIn } from '../useCompleteSignIn';
import { type RecaptchaRef, useFreshRecaptchaToken } from '../useFreshRecaptchaToken';
import { useLeaveAfterSignIn } from '../useLeaveAfterSignIn';
import { useLostAnswer } from '../useLostAnswer';
import { useReplaceScreen } from '../useReplaceScreen';
import type { VerificationParams } from './verificationParams';

const NO_ERRORS = { otp: '', authenticator: '' };
type CodeField = keyof typeof NO_ERRORS;

interface Options {
  params: VerificationParams;
  isPhoneAuth: boolean;
  recaptchaRef: RecaptchaRef;
}

/** The codes of the second step, and what becomes of them. */
export function useVerificationUtils({ params, isPhoneAuth, recaptchaRef }: Options) {
  const { cm_used, email = '', flow = 'login', pre_2fa_token: stepToken = '' } = params;
  const authType =
    params.verificationType === AuthVerificationType.PHONE ? 'phone' : (params.type ?? 'email');

  const [emailOtp, setEmailOtp] = useState('');
  const [phoneOtp, setPhoneOtp] = useState('');
  const [mfa, setMfa] = useState('');
  const [error, setError] = useState(NO_ERRORS);
  const [isOtpExhaustedError, setIsOtpExhausted] = useState(false);
  const [sendsAttribution] = useState(() =>
    checkRefCodeValidForSendingAttributionData(getReferralCode()),
  );
  const handleError = useCallback(
    (field: CodeField, text: string) => setError((current) => ({ ...current, [field]: text })),
    [],
  );

  /** Codes are sent, asked for and sent the other way one at a time. */
  const { run, isRunning } = useAttempt();
  const emailLogin = useEmailVerification();
  const phoneLogin = useOtpVerification();
  const mfaLogin = useMfaVerification();
  const signUpCheck = useSignupEmailVerification();
  const { handleVerificationErrorMessage } = useAuthErrorMessage();
  const { trackLoginFailed, trackSignupFailed } = useAuthMixPanelTracking();
  const trackPhoneVerified = useTrackMixPanelEvent(MixPanelEventNames.MOBILE_OTP_VERIFIED);
  const getFreshRecaptchaToken = useFreshRecaptchaToken(recaptchaRef);
  const handleInvalid2fa = useInvalid2faReturn(email);
  const completeSignIn = useCompleteSignIn();
  const leaveAfterSignIn = useLeaveAfterSignIn();
  const replace = useReplaceScreen();
  const leadToLogin = useLostAnswer();
  const handleResendOTP = useResendOtp({
    email,
    flow,
    handleError,
    isPhoneAuth,
    pre2fa: stepToken,
    recaptchaRef,
    run,
  });

  const getRecaptchaToken = useCallback(
    () => getFreshRecaptchaToken({ email, source: 'verification', report: {} }),
    [email, getFreshRecaptchaToken],
  );

  function onVerificationSuccess(
    { result: user }: { result: LoginResult },
    successType: 'login' | 'signup',
  ) {
    const isFinished = completeSignIn('secondStep', {
      user,
      successType,
      pageName: flow === 'login' ? 'Sign-in' : 'Sign-up',
      properties: { email: user.email ?? '', is_credential_manager: cm_used, type: authType },
      sendsAttribution,
      openSecondStep: (step) =>
        replace(MAIN_STACK.SECURITY, { ...params, ...step, flow: 'login', isCodeMissing: false }),
    });
    if (!isFinished) return;
    setIsOtpExhausted(false);
    leaveAfterSignIn({ returnsToPage: true, end: 'top' });
  }

  function showCodeFailure(failure: unknown, mutationKey: string) {
    const { code } = serverErrorOf(failure);
    if (code === LOGIN_ERRORS.LOGIN_BLOCKED || code === SIGNUP_ERRORS.VERIFY_EMAIL_BLOCKED) {
      setIsOtpExhausted(true);
    }
    const describe: typeof handleVerificationErrorMessage = (refused, setFieldError) =>
      handleVerificationErrorMessage(refused, setFieldError, isPhoneAuth ? 'phone' : 'email');
    showFailure(failure, mutationKey, describe, handleError);
  }

  function showLoginFailure(failure: unknown, mutationKey: string) {
    if (serverErrorOf(failure).code === LOGIN_ERRORS.INVALID_PRE2FA) handleInvalid2fa(failure);
    else showCodeFailure(failure, mutationKey);
  }

  function trackCodeFailure(failure: unknown) {
    const { code = '', message = '' } = serverErrorOf(failure);
    trackLoginFailed({
      email,
      error_code: code,
      error_message: message,
      is_credential_manager: cm_used,
      type: authType,
    });
  }

  const logInWithAuthenticator = () =>
    mfaLogin
      .mutateAsync({
        email_otp: phoneOtp || emailOtp,
        mfa_code: mfa,
        pre_2fa_token: stepToken,
      })
      .then(
        (reply) => onVerificationSuccess(reply, 'login'),
        (failure) => showLoginFailure(failure, MUTATION_KEYS.MFA_VERIFY),
      );

  async function logInWithCode() {
    const token = await getRecaptchaToken();
    if (!token) return;
    const code = emailOtp || phoneOtp;
    const step = { pre_2fa_token: stepToken, recaptcha_response: token };
    const [request, mutationKey] = params.isPhoneOtpRequired
      ? [phoneLogin.mutateAsync({ ...step, phone_otp: code }), MUTATION_KEYS.OTP_VERIFY]
      : [emailLogin.mutateAsync({ ...step, email_otp: code }), MUTATION_KEYS.EMAIL_VERIFY];
    await request.then(
      (reply) => {
        if (authType === 'phone') trackPhoneVerified();
        onVerificationSuccess(reply, 'login');
      },
      (failure) => {
        trackCodeFailure(failure);
        showLoginFailure(failure, mutationKey);
      },
    );
  }

  async function verifyNewAddress() {
    const token = await getRecaptchaToken();
    if (!token) return;
    await signUpCheck
      .mutateAsync({
        device_id: params.deviceId ?? '',
        device_os_type: PLATFORM,
        email,
        otp: emailOtp,
        recaptcha_response: token,
      })
      .then(
        (reply) => onVerificationSuccess(reply, 'signup'),
        (failure) => {
          if (failureKindOf(failure) === 'unknown') {
            leadToLogin(failure, tFunc('errors:unansweredVerification'));
          } else showCodeFailure(failure, MUTATION_KEYS.SIGNUP_VERIFY);
          const { code = '', message = '' } = serverErrorOf(failure);
          trackSignupFailed({
            email,
            error_code: code,
            error_message: message,
            is_credential_manager: cm_used,
            source: 'signup',
            type: authType,
          });
        },
      );
  }

  async function handleSubmit(isWithAuthenticator: boolean) {
    if (stepToken) await run(isWithAuthenticator ? logInWithAuthenticator : logInWithCode);
  }
  const handleRegistrationSubmit = () => run(verifyNewAddress);

  return {
    emailOtp,
    setEmailOtp,
    phoneOtp,
    setPhoneOtp,
    mfa,
    setMfa,
    error,
    setError,
    handleError,
    handleResendOTP,
    handleSubmit,
    handleRegistrationSubmit,
    getRecaptchaToken,
    run,
    isRunning,
    isOtpExhaustedError,
  };
}
