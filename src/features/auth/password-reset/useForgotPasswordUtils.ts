import { useState } from 'react';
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
  const { mutateAsync } = useForgotPassword();
  const { run, isRunning: isLoading } = useAttempt();
  const { push } = useAppNavigation();
  const { forgotPasswordErrorMessage } = useAuthErrorMessage();
  const getFreshRecaptchaToken = useFreshRecaptchaToken(recaptchaRef);
  const trackStart = useTrackMixPanelEvent(MixPanelEventNames.FORGOT_PASS_INIT);

  const update = (changes: Partial<typeof NO_EMAIL>) =>
    setEmail((current) => ({ ...current, ...changes }));
  const handleEmailChange = (field: 'value') => (text: string) => update({ [field]: text });
  const clearEmail = () => update({ value: '', error: '' });

  const invalidText = () => (isEmailValid(email.value) ? '' : tFunc('errors:emailInValid'));
  const handleEmailBlur = () => update({ error: email.value && invalidText() });

  async function handleSubmit() {
    const address = email.value;
    const error = address ? invalidText() : tFunc('errors:emailRequired');
    update({ error });
    if (error) return;
    trackStart({ email: address });
    await run(async () => {
      const token = await getFreshRecaptchaToken({ email: address, source: 'forgot-password' });
      if (!token) return;
      update({ recaptcha: token });
      try {
        await mutateAsync({ email: address, recaptcha_response: token });
        push(MAIN_STACK.NEW_PASSWORD, { email: address });
      } catch (failure) {
        // Then the code comes too, and needs its screen.
        if (hasProbablyArrived(failure)) return push(MAIN_STACK.NEW_PASSWORD, { email: address });
        const error = forgotPasswordErrorMessage(failure);
        // It says nothing of an address that has been typed since.
        setEmail((current) => (current.value === address ? { ...current, error } : current));
      }
    });
  }

  return { email, handleEmailChange, handleEmailBlur, clearEmail, handleSubmit, isLoading };
}
