/*
 * Keeps one e-mail field with its error and recaptcha token, and requests a code for that address.
 * A submit validates, gets a token, sends the request and opens the screen for the new password.
 * That screen also opens after a failure when the request has probably arrived. Since the field
 * stays editable in the meantime, each outcome is compared with the address that it was sent for.
 */
import { useState } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { isEmailValid } from '@/config/schemas/contactDetails';
import { tFunc } from '@/config/texts/i18n';
import { hasProbablyArrived } from '@/data/api/http/failureKind';
import { useForgotPassword } from '@/data/api/sign-in/passwords';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useAuthErrorMessage } from '../authErrorTexts';
import { useAttempt } from '../useAttempt';
import { type RecaptchaRef, useFreshRecaptchaToken } from '../useFreshRecaptchaToken';

const NO_EMAIL = { value: '', error: '', recaptcha: '' };

/** Has a code sent to the address of an account whose password is forgotten. */
export function useForgotPasswordUtils(recaptchaRef: RecaptchaRef) {
  const [email, setEmail] = useState(NO_EMAIL);
  const presentAddress = useLatest(email.value);
  const { mutateAsync } = useForgotPassword();
  const { run, isRunning: isLoading } = useAttempt();
  const { push } = useAppNavigation();
  const { forgotPasswordErrorMessage } = useAuthErrorMessage();
  const getFreshRecaptchaToken = useFreshRecaptchaToken(recaptchaRef);
  const trackStart = useTrackMixPanelEvent(MixPanelEventNames.FORGOT_PASS_INIT);

  // Merges into the newest state, so that writing the token or an error does not bring back an
  // address that was replaced during the request.
  const update = (changes: Partial<typeof NO_EMAIL>) =>
    setEmail((current) => ({ ...current, ...changes }));
  const handleEmailChange = (field: 'value') => (text: string) => update({ [field]: text });
  const clearEmail = () => update({ value: '', error: '' });

  const invalidText = () => (isEmailValid(email.value) ? '' : tFunc('errors:emailInValid'));
  // An empty field gives an empty error, so leaving it untouched shows nothing. Only a submit
  // insists on an address.
  const handleEmailBlur = () => update({ error: email.value && invalidText() });

  /** Unless another address has been typed since: its owner waits for no code at the former one. */
  function openCodeScreen(address: string) {
    if (address === presentAddress.current) push(MAIN_STACK.NEW_PASSWORD, { email: address });
  }

  async function handleSubmit() {
    const address = email.value;
    const error = address ? invalidText() : tFunc('errors:emailRequired');
    // Also written when it is empty, which removes the error of an earlier attempt.
    update({ error });
    if (error) return;
    // Tracked after validation but before the token is fetched, so a start is counted even if no
    // token comes and nothing is sent.
    trackStart({ email: address });
    await run(async () => {
      const token = await getFreshRecaptchaToken({ email: address, source: 'forgot-password' });
      if (!token) return;
      update({ recaptcha: token });
      try {
        await mutateAsync({ email: address, recaptcha_response: token });
        openCodeScreen(address);
      } catch (failure) {
        // Then the code comes too, and needs its screen.
        if (hasProbablyArrived(failure)) return openCodeScreen(address);
        // The comparison below happens inside the state update, where `current.value` is the
        // newest address. If it differs from the one that was sent, the state is returned
        // unchanged.
        const error = forgotPasswordErrorMessage(failure);
        // It says nothing of an address that has been typed since.
        setEmail((current) => (current.value === address ? { ...current, error } : current));
      }
    });
  }

  return { email, handleEmailChange, handleEmailBlur, clearEmail, handleSubmit, isLoading };
}
