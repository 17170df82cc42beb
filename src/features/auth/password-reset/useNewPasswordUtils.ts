/*
 * Takes the code and the new password, checks their lengths and sends both with the address.
 * Success opens the final screen, while a failure becomes an error at the code or the sign that
 * the answer was lost. Requesting another code goes through the same `run` as the submit. Whether
 * the code is blocked is kept in a ref during the request and copied to state once it has ended.
 */
import { useRef, useState } from 'react';
import { UNANSWERED } from '@/config/constants/serverErrors';
import { MAIN_STACK } from '@/config/names/routeNames';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { tFunc } from '@/config/texts/i18n';
import { toldCodeOf } from '@/data/api/cache/requestFailures';
import { useResetPasswordMutation } from '@/data/api/sign-in/passwords';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useAuthErrorMessage } from '../authErrorTexts';
import { useResendOtp } from '../code-entry/useResendOtp';
import { showFailure } from '../showFailure';
import { useAttempt } from '../useAttempt';
import type { RecaptchaRef } from '../useFreshRecaptchaToken';

const CODE_LENGTH = 6;
const SHORTEST_PASSWORD = 6;
/**
 * Values and errors use the same keys, so an error lies under the name of its field.
 */
const NO_TEXTS = { otp: '', newPassword: '' };

interface Options {
  email: string;
  recaptchaRef: RecaptchaRef;
}

/** The code from the e-mail with the new password. */
export function useNewPasswordUtils({ email, recaptchaRef }: Options) {
  const [values, setValues] = useState(NO_TEXTS);
  const [errors, setErrors] = useState(NO_TEXTS);
  /** Stays: a code that has passed unseen is refused from then on. */
  const [isAnswerLost, setIsAnswerLost] = useState(false);
  // What the screen sees of `isBlocked`. It is set only at the end of a submit, so typing a new
  // code does not change it at once.
  const [isOtpAttemptsExceeded, setIsOtpAttemptsExceeded] = useState(false);
  /** Typing clears it; the screen follows when the next request has been answered. */
  const isBlocked = useRef(false);

  const { mutateAsync } = useResetPasswordMutation();
  const { run, isRunning: isLoading } = useAttempt();
  const { push } = useAppNavigation();
  const { handleResetPasswordErrorMessage } = useAuthErrorMessage();

  // Setting the text also decides the block: without a second argument the block is lifted, as it
  // is by typing and by errors of a resend.
  function setCodeError(text: string, isBlocking = false) {
    isBlocked.current = isBlocking;
    setErrors((current) => ({ ...current, otp: text }));
  }
  const setNewPasswordError = (text: string) =>
    setErrors((current) => ({ ...current, newPassword: text }));

  const handleResendOTP = useResendOtp({
    email,
    flow: 'password-reset',
    // A resend has a single line here, the one of the code, so the field that it names is ignored.
    handleError: (_field, text) => setCodeError(text),
    recaptchaRef,
    run,
  });

  function handleVerificationCodeChange(otp: string) {
    setValues((current) => ({ ...current, otp }));
    setCodeError('');
  }
  function handleNewPassword(newPassword: string) {
    setValues((current) => ({ ...current, newPassword }));
    setNewPasswordError('');
  }

  async function handleSubmit() {
    const { otp, newPassword } = values;
    // Both are checked before anything returns, so two errors can show together. The code "12345"
    // has 5 characters and gets the length text, while an empty one gets the text for a missing
    // code.
    const found = {
      otp: otp.length === CODE_LENGTH ? '' : missingCodeText(otp),
      newPassword:
        newPassword.length >= SHORTEST_PASSWORD ? '' : tFunc('errors:user.invalid_password_length'),
    };
    setErrors(found);
    if (found.otp || found.newPassword) return;

    await run(async () => {
      try {
        await mutateAsync({ code: otp, email, new_password: newPassword });
        isBlocked.current = false;
        push(MAIN_STACK.PASSWORD_RESET_SUCCESS);
      } catch (failure) {
        showResetFailure(failure);
      }
      // Reached after success and failure alike. The ref already holds what `showResetFailure` has
      // just written, whereas a state value would still be that of the render in which the submit
      // began.
      setIsOtpAttemptsExceeded(isBlocked.current);
    });
  }

  function showResetFailure(failure: unknown) {
    const toldCode = toldCodeOf(failure, MUTATION_KEYS.RESET_PASSWORD);
    // Without an answer nobody knows whether the code was used, so this is no error of the code
    // and its line stays empty.
    if (toldCode === UNANSWERED) return setIsAnswerLost(true);
    // `showFailure` passes on a field with its text. Here a boolean takes the place of the field
    // and tells whether the error blocks, which is why the two arguments change places on the way.
    showFailure<boolean>(
      failure,
      MUTATION_KEYS.RESET_PASSWORD,
      (refused, setError) =>
        handleResetPasswordErrorMessage(refused, (text, isBlocking = false) =>
          setError(isBlocking, text),
        ),
      (isBlocking, text) => setCodeError(text, isBlocking),
    );
  }

  return {
    values,
    errors,
    handleVerificationCodeChange,
    handleNewPassword,
    setNewPasswordError,
    handleResendOTP,
    handleSubmit,
    isLoading,
    isAnswerLost,
    isOtpAttemptsExceeded,
  };
}

/**
 * Called only for a code of the wrong length, so any text that is not empty is reported as such.
 */
const missingCodeText = (code: string) =>
  tFunc(code ? 'errors:user.invalid_email_otp_length' : 'errors:user.email_otp_required');
