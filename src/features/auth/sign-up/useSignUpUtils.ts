import { useCallback, useState } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { LOGIN_ERRORS, SIGNUP_ERRORS } from '@/config/constants/serverErrors';
import {
  DEFAULT_COUNTRY,
  DEFAULT_REFERRAL_CODE,
  EXCHANGE_NAME,
} from '@/config/environment/appConstants';
import { PLATFORM } from '@/config/layout/platformValues';
import { MAIN_STACK } from '@/config/names/routeNames';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { registrationSchemaValidation } from '@/config/schemas/accountForms';
import { tFunc } from '@/config/texts/i18n';
import { serverErrorOf } from '@/data/api/http/ApiError';
import { useUserStore } from '@/data/api/session/userStore';
import { useSignUpMutation } from '@/data/api/sign-in/signUp';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useAuthErrorMessage } from '../authErrorTexts';
import { ALL_CONSENTS, type ConsentKey, hasAllConsents } from '../consent/consents';
import { useConsentMixpanelTracking } from '../consent/useConsentMixpanelTracking';
import { DELETED_ACCOUNT_INIT_STATE, deletedAccountOf } from '../deletedAccount';
import { deviceId } from '../deviceId';
import { completeEmail } from '../email-field/emailDomains';
import { getReferralCode } from '../referralCode';
import { showFailure } from '../showFailure';
import { useAttempt } from '../useAttempt';
import { useAuthMixPanelTracking } from '../useAuthMixPanelTracking';
import { type RecaptchaRef, useFreshRecaptchaToken } from '../useFreshRecaptchaToken';
import type { VerificationParams } from '../verification/verificationParams';
import { useReferralCheck } from './useReferralCheck';

const NEW_REGISTRATION = {
  country: DEFAULT_COUNTRY,
  email: '',
  password: '',
  recaptcha: '',
  referralCode: DEFAULT_REFERRAL_CODE,
};
export type Registration = typeof NEW_REGISTRATION;

const NO_ERRORS = {
  apple: '',
  country: '',
  email: '',
  google: '',
  password: '',
  recaptcha: '',
  terms: '',
};
export type SignUpErrors = typeof NO_ERRORS;

/** What a user can do whose address the exchange knows already. */
const EXISTING_USERS: Readonly<Record<string, ExistingUser>> = {
  [SIGNUP_ERRORS.ALREADY_REGISTERED_VERIFY]: 'notVerified',
  [SIGNUP_ERRORS.ALREADY_REGISTERED]: 'verified',
};
export type ExistingUser = 'notVerified' | 'verified';

interface Options {
  isCredentialManager?: boolean;
  recaptchaRef: RecaptchaRef;
  /** Lets the device's credential manager go once the account is there. */
  destroyManager?: () => void;
}

/** The form of the sign-up, and what becomes of its attempts. */
export function useSignUpUtils({
  isCredentialManager = false,
  recaptchaRef,
  destroyManager,
}: Options) {
  const [registration, setRegistration] = useState(NEW_REGISTRATION);
  const presentEmail = useLatest(registration.email);
  const [errors, setErrors] = useState(NO_ERRORS);
  const [terms, setTerms] = useState(ALL_CONSENTS);
  const [existingUserBtnType, setExistingUser] = useState<ExistingUser>();
  const [deletedAccountDetails, setDeletedAccount] = useState(DELETED_ACCOUNT_INIT_STATE);

  const { referralAnswer, settleReferralCode } = useReferralCheck(registration.referralCode);
  const { mutateAsync, isPending: isApiLoading } = useSignUpMutation();
  const { run, isRunning } = useAttempt();
  const { navigate, push } = useAppNavigation();
  const { trackSignupSuccess, trackSignupFailed } = useAuthMixPanelTracking();
  const { trackSignupButtonPressWithoutConsent } = useConsentMixpanelTracking();
  const { handleSignupErrorMessage } = useAuthErrorMessage();
  const getFreshRecaptchaToken = useFreshRecaptchaToken(recaptchaRef);

  const forgetKnownAccount = useCallback(() => {
    setExistingUser(undefined);
    setDeletedAccount(DELETED_ACCOUNT_INIT_STATE);
  }, []);
  const handleRegisterChange = useCallback(
    (field: keyof Registration) => (value: string) => {
      // What the server said of one address is not true of the next.
      if (field === 'email') forgetKnownAccount();
      setRegistration((form) => ({ ...form, [field]: value }));
    },
    [forgetKnownAccount],
  );
  const clearField = useCallback(
    (field: keyof Registration) => handleRegisterChange(field)(''),
    [handleRegisterChange],
  );
  const handleErrorMessage = useCallback(
    (field: keyof SignUpErrors, text: string) =>
      setErrors((current) => ({ ...current, [field]: text })),
    [],
  );

  function handleTermsChange(consent: ConsentKey, value: boolean) {
    const changed = { ...terms, [consent]: value };
    setTerms(changed);
    if (hasAllConsents(changed)) {
      setErrors((current) => ({ ...current, apple: '', google: '', terms: '' }));
    }
  }

  const missingConsentText = () =>
    hasAllConsents(terms)
      ? ''
      : tFunc('errors:acceptMandatoryFields', { exchangeName: EXCHANGE_NAME });

  /** Whether the sign-up through another service may begin. */
  function oAuthPreSignupValidation(provider: 'google' | 'apple') {
    handleErrorMessage(provider, missingConsentText());
    const isAllowed = hasAllConsents(terms);
    if (!isAllowed) trackSignupButtonPressWithoutConsent(terms, provider);
    return isAllowed;
  }

  async function handleSubmit() {
    // On phones a press leaves the cursor in the field, which completes the address when it goes.
    const email = completeEmail(registration.email);
    handleRegisterChange('email')(email);
    const messages = { ...NO_ERRORS, terms: missingConsentText() };
    const form = registrationSchemaValidation(tFunc).safeParse({ ...registration, email });
    for (const { path, message } of form.error?.issues ?? []) {
      messages[path[0] as keyof SignUpErrors] = message;
    }
    setErrors(messages);
    if (messages.terms) trackSignupButtonPressWithoutConsent(terms, 'email');
    if (Object.values(messages).some(Boolean)) return;

    forgetKnownAccount();
    await run(async () => {
      const { country, password } = registration;
      if (!(await settleReferralCode())) return;
      const token = await getFreshRecaptchaToken({ email, source: 'signup' });
      if (!token) return;
      handleRegisterChange('recaptcha')(token);
      const referralCode = getReferralCode() || DEFAULT_REFERRAL_CODE;
      try {
        await mutateAsync({
          country,
          device_os_type: PLATFORM,
          email,
          password,
          recaptcha_response: token,
          signup_referral_code: referralCode,
          tracking_info: {},
          user_consent: true,
        });
      } catch (failure) {
        return handleFailure(failure, email);
      }
      if (isCredentialManager) destroyManager?.();
      trackSignupSuccess({
        email,
        page_name: 'Sign-up',
        referral_code: referralCode,
        type: 'email',
      });
      openVerification({ email });
    });
  }

  function handleFailure(failure: unknown, email: string) {
    const { code = '', message = '', context = {} } = serverErrorOf(failure);
    if (code === LOGIN_ERRORS.PENDING_USER_CONSENT) {
      const token = String(context.pre_2fa_token ?? '');
      useUserStore.getState().setConsent({ isPending: true, token });
      return;
    }
    trackSignupFailed({
      email,
      error_code: code,
      error_message: message,
      source: 'signup',
      type: 'email',
    });
    // It says nothing of an address that has been typed since.
    if (email !== presentEmail.current) return;
    if (code === SIGNUP_ERRORS.DELETED_ACCOUNT_EXISTS) setDeletedAccount(deletedAccountOf(context));
    setExistingUser(Object.hasOwn(EXISTING_USERS, code) ? EXISTING_USERS[code] : undefined);
    showFailure(failure, MUTATION_KEYS.SIGNUP, handleSignupErrorMessage, handleErrorMessage);
  }

  /** To the code that proves the address. */
  const openVerification = (params: VerificationParams) =>
    navigate(MAIN_STACK.SECURITY, {
      deviceId: deviceId(),
      flow: 'register',
      type: 'email',
      ...params,
    } satisfies VerificationParams);

  /** For those who have signed up before. */
  const navigateToVerifyScreen = () =>
    openVerification({ email: registration.email, isCodeMissing: true });

  function toggleCountryModal() {
    push(MAIN_STACK.COUNTRY_SELECTOR, {
      onSelect(country: string) {
        handleRegisterChange('country')(country);
        handleErrorMessage('country', '');
      },
    });
  }

  return {
    registration,
    handleRegisterChange,
    clearField,
    referralAnswer,
    settleReferralCode,
    errors,
    handleErrorMessage,
    terms,
    handleTermsChange,
    existingUserBtnType,
    deletedAccountDetails,
    mandatoryFieldsFilled: Boolean(
      registration.country && registration.email && registration.password,
    ),
    handleSubmit,
    oAuthPreSignupValidation,
    navigateToVerifyScreen,
    toggleCountryModal,
    isApiLoading,
    isRecaptchaLoading: isRunning && !isApiLoading,
    isLoading: isRunning,
  };
}
