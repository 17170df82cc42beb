/*
 * Links an outside service's sign-in to an account by its password. A submit checks the password,
 * fetches a reCAPTCHA token and sends both with the service's token, all inside one useAttempt
 * run, so that further presses are ignored until it ends. A good answer goes to finish, which
 * opens either the second step or the success screen. A failed request goes to handleFailure,
 * which shows a text or leads to the login, and for a pending verification opens the code screen.
 */
import { useState } from 'react';
import { wait } from '@/calculations/values/waiting';
import { OAuthProviders } from '@/config/constants/compliance';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { LOGIN_ERRORS } from '@/config/constants/serverErrors';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { MAIN_STACK } from '@/config/names/routeNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { log } from '@/config/reporting/log';
import { linkAccountSchemaValidation } from '@/config/schemas/accountForms';
import { tFunc } from '@/config/texts/i18n';
import { serverErrorOf } from '@/data/api/http/ApiError';
import { failureKindOf } from '@/data/api/http/failureKind';
import { handleUserDataUpdate } from '@/data/api/session/useUserDetails';
import type { LoginResult } from '@/data/api/sign-in/loginResult';
import { useLinkAccount } from '@/data/api/sign-in/socialSignIn';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useAuthErrorMessage } from '../authErrorTexts';
import { deviceId } from '../deviceId';
import { REDIRECT_DELAY_MS } from '../login/useLoginInUtils';
import { needsSecondStep } from '../secondStep';
import { useAttempt } from '../useAttempt';
import { type RecaptchaRef, useFreshRecaptchaToken } from '../useFreshRecaptchaToken';
import { useLostAnswer } from '../useLostAnswer';
import { useReplaceScreen } from '../useReplaceScreen';
import type { LinkAccountParams } from './linkAccountParams';

const NO_FIELDS = { password: '', recaptcha: '' };

/** Joins the sign-in of an outside service to an account, whose password proves that it is the user's. */
export function useLinkAccountUtils({
  email = '',
  jwtToken = '',
  provider = 'google',
  shouldUpdateUserData = false,
  recaptchaRef,
}: LinkAccountParams & { recaptchaRef: RecaptchaRef }) {
  const [fields, setFields] = useState(NO_FIELDS);
  const [errors, setErrors] = useState({ defaultMessage: '' });
  const { mutateAsync, isPending: isApiPending, error: apiError } = useLinkAccount();
  const { run, isRunning: isLoading } = useAttempt();
  const { isFocused, pushNext } = useAppNavigation();
  const replace = useReplaceScreen();
  const leadToLogin = useLostAnswer();
  const { handleLinkedAccountErrorMessage } = useAuthErrorMessage();
  const getFreshRecaptchaToken = useFreshRecaptchaToken(recaptchaRef);

  // The functional update keeps what was typed meanwhile: handleSubmit stores the token through
  // this setter after a wait, when its own copy of the fields may be old.
  const handleLoginChange = (field: keyof typeof NO_FIELDS) => (value: string) =>
    setFields((current) => ({ ...current, [field]: value }));
  const clearField = (field: keyof typeof NO_FIELDS) => handleLoginChange(field)('');
  const handleErrorMessage = (defaultMessage: string) => setErrors({ defaultMessage });

  async function handleSubmit() {
    const { password } = fields;
    trackEventOfUser(MixPanelEventNames.LINK_ACCOUNT_BUTTON_CLICKED);
    const form = linkAccountSchemaValidation(tFunc).safeParse({ password });
    // Of several issues the last one's message is shown. A valid form gives an empty string, which
    // clears the message of the attempt before.
    handleErrorMessage(form.error?.issues.at(-1)?.message ?? '');
    if (!form.success) return;

    await run(async () => {
      // Without a token the hook has already told the user why, or the screen is gone, so nothing
      // is sent or shown here.
      const token = await getFreshRecaptchaToken({ email, source: 'link-account' });
      if (!token) return;
      handleLoginChange('recaptcha')(token);
      trackEventOfUser(MixPanelEventNames.LINK_ACCOUNT_BUTTON_SUCCESS);
      try {
        const link = { deviceId: deviceId(), email, jwtToken, password, recaptchaToken: token };
        finish(await mutateAsync(link), token);
      } catch (failure) {
        // Awaited so that the attempt stays busy through the pause before the redirect, and a
        // press in that time starts nothing.
        await handleFailure(failure);
      }
    });
  }

  function finish(user: LoginResult, token: string) {
    log.info('handleLinkAccount onSuccess');
    // Comes first, because an answer that still wants a code must neither update the user data nor
    // count as a success.
    if (needsSecondStep(user)) {
      if (!isFocused()) return;
      // The link token can't be used here again, so the way back leads to the login.
      replace(MAIN_STACK.SECURITY, {
        deviceId: deviceId(),
        email,
        // The codes are those of a login, wherever the user came from.
        flow: 'login',
        phone: user.phone_number ?? '',
        phoneNumberAdded: user.phone_number_added,
        // From now on it stands for the login, in place of the answer's own token.
        pre_2fa_token: jwtToken,
        recaptcha_response: token,
        type: provider,
        verificationType: user.code,
      });
      return;
    }
    if (shouldUpdateUserData) {
      appEventBus.emit(EVENT_NAMES.USER_DATA_UPDATE, { user });
      handleUserDataUpdate(user);
    }
    trackEventOfUser(MixPanelEventNames.LINK_ACCOUNT_SUCCESS, { email });
    // Waits for the next frame, so the push comes after the synchronous work that the event and
    // the update set off.
    requestAnimationFrame(() => pushNext(MAIN_STACK.PASSWORD_RESET_SUCCESS));
  }

  async function handleFailure(failure: unknown) {
    const { code = '', message = '' } = serverErrorOf(failure);
    log.error('handleLinkAccount onError', code);
    // With an unknown outcome the form gets no error text from here; the user is led to the login
    // with a text that names the service.
    if (failureKindOf(failure) === 'unknown') {
      const service = provider === OAuthProviders.GOOGLE ? 'Google' : 'Apple';
      leadToLogin(failure, tFunc('errors:unansweredLink', { provider: service }));
    } else handleLinkedAccountErrorMessage(failure, handleErrorMessage, provider);
    trackEventOfUser(MixPanelEventNames.LINK_ACCOUNT_FAILED, {
      email,
      error_code: code,
      error_message: message,
    });
    if (code !== LOGIN_ERRORS.PENDING_VERIFICATION) return;
    // Leaves the error text on the screen for REDIRECT_DELAY_MS before the code screen opens. It
    // is then cleared, so that it is gone when the user comes back.
    await wait(REDIRECT_DELAY_MS);
    handleErrorMessage('');
    pushNext(MAIN_STACK.SECURITY, {
      deviceId: deviceId(),
      email,
      flow: 'register',
      isCodeMissing: true,
    });
  }

  // The button's condition is only a password that is not empty; the schema has its say on submit.
  return {
    fields,
    errors,
    handleLoginChange,
    clearField,
    handleErrorMessage,
    handleSubmit,
    isLoading,
    isApiPending,
    isRecaptchaLoading: isLoading && !isApiPending,
    apiError,
    mandatoryFieldsFilled: fields.password !== '',
  };
}
