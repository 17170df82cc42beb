/*
 * Holds the texts, error lines and account flags of the e-mail login form and carries each attempt
 * from validation to its outcome. A submit checks the fields, gets a fresh recaptcha token, sends
 * the login and hands the answer to a success or a failure handler. Success leaves the login
 * unless a further step is due; failure fills an error line, sets an account flag, or moves on to
 * an unfinished registration. The address of the attempt travels along as an argument, because the
 * field may change before the server answers.
 */
import { useCallback, useState } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { wait } from '@/calculations/values/waiting';
import { LOGIN_ERRORS } from '@/config/constants/serverErrors';
import { MAIN_STACK } from '@/config/names/routeNames';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { loginSchemaValidation } from '@/config/schemas/accountForms';
import { tFunc } from '@/config/texts/i18n';
import { type ServerError, serverErrorOf } from '@/data/api/http/ApiError';
import { useUserStore } from '@/data/api/session/userStore';
import { useLoginMutate } from '@/data/api/sign-in/login';
import type { LoginResult } from '@/data/api/sign-in/loginResult';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useAuthErrorMessage } from '../authErrorTexts';
import { DELETED_ACCOUNT_INIT_STATE, deletedAccountOf } from '../deletedAccount';
import { deviceId } from '../deviceId';
import { completeEmail } from '../email-field/emailDomains';
import { showFailure } from '../showFailure';
import { useAttempt } from '../useAttempt';
import { useAuthMixPanelTracking } from '../useAuthMixPanelTracking';
import { useCompleteSignIn } from '../useCompleteSignIn';
import { type RecaptchaRef, useFreshRecaptchaToken } from '../useFreshRecaptchaToken';
import { useLeaveAfterSignIn } from '../useLeaveAfterSignIn';

/** Time to read that the registration is not finished before its last step opens. */
export const REDIRECT_DELAY_MS = 1200;

/**
 * The form and its errors share this shape, so an error is kept under the name of its field. It
 * also serves to wipe all errors when an attempt starts.
 */
const NO_TEXTS = { email: '', password: '', recaptcha: '' };
export type LoginFields = typeof NO_TEXTS;
export type LoginField = keyof LoginFields;

interface SentLogin {
  email: string;
  token: string;
  /** False when the pair came from the device's credential manager. */
  isTyped: boolean;
}

interface Options {
  isCredentialManager?: boolean;
  recaptchaRef: RecaptchaRef;
  /** Lets the device's credential manager go once the login has succeeded. */
  destroyManager?: () => void;
}

/** The form of the e-mail login, and what becomes of its attempts. */
export function useLoginInUtils({
  isCredentialManager = false,
  recaptchaRef,
  destroyManager,
}: Options) {
  const [login, setForm] = useState(NO_TEXTS);
  // Read once the server has answered, to tell whether the field still holds the address that was
  // sent. `login.email` would not do there: a running handler keeps the value of the render that
  // created it.
  const presentEmail = useLatest(login.email);
  const [errors, setErrors] = useState(NO_TEXTS);
  const [deletedAccountDetails, setDeletedAccount] = useState(DELETED_ACCOUNT_INIT_STATE);
  const [isPasswordNotSet, setIsPasswordNotSet] = useState(false);
  const [isUserNotFound, setIsUserNotFound] = useState(false);

  const { mutateAsync, isPending: isApiLoading, error: apiError } = useLoginMutate();
  const { run, isRunning: isLoading } = useAttempt();
  const { pushNext } = useAppNavigation();
  const { trackLoginButtonPressSuccess, trackLoginFailed } = useAuthMixPanelTracking();
  const { handleLoginErrorMessage } = useAuthErrorMessage();
  const getFreshRecaptchaToken = useFreshRecaptchaToken(recaptchaRef);
  const completeSignIn = useCompleteSignIn();
  const leaveAfterSignIn = useLeaveAfterSignIn();

  // Merges into the newest form, so two changes in one render do not undo each other. Unlike
  // `handleLoginChange` it leaves the details of a deleted account as they are.
  const setLogin = useCallback(
    (changes: Partial<LoginFields>) => setForm((form) => ({ ...form, ...changes })),
    [],
  );
  const handleLoginChange = useCallback(
    (field: LoginField) => (value: string) => {
      // What the server said of one account is not true of the next.
      if (field === 'email') setDeletedAccount(DELETED_ACCOUNT_INIT_STATE);
      setLogin({ [field]: value });
    },
    [setLogin],
  );
  const clearField = useCallback(
    (field: LoginField) => handleLoginChange(field)(''),
    [handleLoginChange],
  );
  const handleErrorMessage = useCallback(
    (field: LoginField, message: string) =>
      setErrors((current) => ({ ...current, [field]: message })),
    [],
  );

  // Without arguments it sends what is in the form. A pair from the credential manager comes as
  // arguments with `isTyped` false, since state set just before the call would not be visible here
  // yet.
  async function handleSubmit(
    // On phones a press leaves the cursor in the field, which completes the address when it goes.
    email = completeEmail(login.email),
    password = login.password,
    isTyped = true,
  ) {
    // The field takes the completed address, so that it equals the one that is sent. Otherwise
    // `handleFailure` would take the difference for a newer address and show nothing.
    setLogin({ email });
    const form = loginSchemaValidation(tFunc).safeParse({ email, password });
    if (!form.success) {
      // Each issue writes to the line of its field. If one field has several, the last message
      // stays.
      for (const { path, message } of form.error.issues) {
        handleErrorMessage(path[0] as LoginField, message);
      }
      return;
    }

    // Validation is done before this point, so a form that is refused locally neither starts an
    // attempt nor asks for a token.
    await run(async () => {
      setErrors(NO_TEXTS);
      setDeletedAccount(DELETED_ACCOUNT_INIT_STATE);
      setIsPasswordNotSet(false);
      setIsUserNotFound(false);
      const token = await getFreshRecaptchaToken({ email, source: 'login' });
      // No token means that nothing is sent. The errors and flags of the attempt before have been
      // cleared by then.
      if (!token) return;
      setLogin({ recaptcha: token });
      // Both handlers go to one `then`, so an exception from `handleSuccess` is not treated as a
      // refused login. The failure handler is awaited too, which keeps the attempt running through
      // the delay before a redirect.
      await mutateAsync({
        device_id: deviceId(),
        email,
        password,
        recaptcha_response: token,
      }).then(
        ({ result }) => handleSuccess(result, { email, token, isTyped }),
        (failure) => handleFailure(failure, email),
      );
    });
  }

  function handleSuccess(result: LoginResult, { email, token, isTyped }: SentLogin) {
    if (isCredentialManager) destroyManager?.();
    trackLoginButtonPressSuccess({ email, page_name: 'Sign-in', type: 'email' });

    const isFinished = completeSignIn('email', {
      user: result,
      successType: 'login',
      pageName: 'Sign-in',
      properties: { email, type: 'email' },
      // The second step gets the address and token of this attempt, not what the form holds by
      // then. `cm_used` is the reverse of `isTyped`: a typed pair gives false.
      openSecondStep: (step) =>
        pushNext(MAIN_STACK.SECURITY, {
          ...step,
          flow: 'login',
          email,
          recaptcha_response: token,
          cm_used: !isTyped,
        }),
    });
    // When the sign-in is not finished, the user stays in the flow for the step that is still due.
    if (isFinished) leaveAfterSignIn({ returnsToPage: false, end: 'home' });
  }

  async function handleFailure(failure: unknown, email: string) {
    const refusal = serverErrorOf(failure);
    const { code = '', message = '', context = {} } = refusal;
    // A pending consent is settled through the user store. It returns before the tracking and the
    // error lines, so it neither counts as a failed login nor shows as one.
    if (code === LOGIN_ERRORS.PENDING_USER_CONSENT) {
      // A missing token becomes an empty text; `String(undefined)` would store the word
      // "undefined".
      const token = String(context.pre_2fa_token ?? '');
      useUserStore.getState().setConsent({ isPending: true, provider: 'email', token });
      return;
    }
    trackLoginFailed({ email, error_code: code, error_message: message, type: 'email' });
    // It says nothing of an address that has been typed since.
    if (email !== presentEmail.current) return;
    const hasOwnLine = showAccountState(refusal);
    if (!hasOwnLine) {
      showFailure(failure, MUTATION_KEYS.LOGIN, handleLoginErrorMessage, handleErrorMessage);
    }
    // Only an unfinished registration goes on from here. Its message stays for 1200 ms, then the
    // line is emptied, so that it is gone when the user comes back from the code screen.
    if (code !== LOGIN_ERRORS.PENDING_VERIFICATION) return;
    await wait(REDIRECT_DELAY_MS);
    handleErrorMessage('email', '');
    pushNext(MAIN_STACK.SECURITY, {
      cm_used: isCredentialManager,
      deviceId: deviceId(),
      email,
      flow: 'register',
      isCodeMissing: true,
    });
  }

  /** Gives true when the form has a line of its own for the state of the account. */
  function showAccountState({ code, context }: ServerError) {
    // A deleted account fills its details yet gives false, so `showFailure` still runs for it. The
    // two cases that give true are shown by their flags alone.
    switch (code) {
      case LOGIN_ERRORS.PASSWORD_NOT_SET:
        setIsPasswordNotSet(true);
        return true;
      case LOGIN_ERRORS.NOT_FOUND:
        setIsUserNotFound(true);
        return true;
      case LOGIN_ERRORS.DELETED_ACCOUNT_EXISTS:
        setDeletedAccount(deletedAccountOf(context));
        return false;
      default:
        return false;
    }
  }

  // `isRecaptchaLoading` is derived: an attempt is running while the login request itself is not
  // pending. `mandatoryFieldsFilled` asks only for some text in both fields; their format is
  // checked on submit.
  return {
    login,
    setLogin,
    handleLoginChange,
    clearField,
    errors,
    handleErrorMessage,
    handleSubmit,
    isLoading,
    isApiLoading,
    isRecaptchaLoading: isLoading && !isApiLoading,
    apiError,
    deletedAccountDetails,
    isPasswordNotSet,
    setIsPasswordNotSet,
    isUserNotFound,
    setIsUserNotFound,
    hasError: Object.values(errors).some(Boolean),
    mandatoryFieldsFilled: Boolean(login.email && login.password),
  };
}
