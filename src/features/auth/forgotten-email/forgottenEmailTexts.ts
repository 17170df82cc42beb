/*
 * Turns a failed request of the forgotten-email flow into a message and, for verifying and
 * resending, a flag that says whether the flow is over. Three tables, one for each request, map
 * server codes to a text and that flag. The exported functions pass their table and a fallback
 * text to outcomeOf, which first sorts the failure by kind and looks up the code afterwards. Texts
 * are stored as functions, so translation happens when a failure is described and not when the
 * module loads.
 */
import { getBlockedTime } from '@/calculations/dates/durations';
import {
  FORGOT_EMAIL_SEND_OTP_ERRORS as SEND,
  FORGOT_EMAIL_VERIFY_OTP_ERRORS as VERIFY,
} from '@/config/constants/serverErrors';
import { type ServerError, serverErrorOf } from '@/data/api/http/ApiError';
import { failureKindOf } from '@/data/api/http/failureKind';

type Translate = (key: string, values?: Record<string, unknown>) => string;
type TextOf = (t: Translate, refusal: ServerError) => string;

interface Outcome {
  message: string;
  /** The code can't be entered any more. */
  showFinalError: boolean;
}

const text =
  (key: string): TextOf =>
  (t) =>
    t(key);

const invalidRecaptcha = text('authentication:forgotEmail.invalidRecaptchaPleaseTryAgain');
const serverFailure = text('errors:common.internal_server_error');
const anyFailure = text('errors:generalErrorMessage');
/**
 * Used for a failure that is neither unanswered nor a refusal when its code is not in the table,
 * such as a 429 with an HTML body.
 */
const TURNED_AWAY = [text('errors:generalErrorMessageAlt'), false] as const;
const notRetrieved = text('authentication:forgotEmail.unableToRetrieveEmail');

/** A block whose end the server does not tell lasts a minute at least. */
const blocked: TextOf = (t, { context }) => {
  // A missing or non-numeric time becomes 0 and is then raised to 1 second, which is worded as "1
  // minute". The unit picks the translation key and the value is passed as count, which i18next
  // uses to choose singular or plural.
  const { unit, value } = getBlockedTime(Math.max(1, Number(context?.time) || 0));
  return t(`errors:user.emailBlockedText_${unit}`, { count: value });
};

type Outcomes = Readonly<Record<string, readonly [text: TextOf, isFinal: boolean]>>;

const REQUEST: Outcomes = {
  [SEND.INVALID_PHONE]: [text('authentication:forgotEmail.invalidPhoneNumberFormat'), false],
  [SEND.USER_NOT_FOUND]: [text('authentication:forgotEmail.phoneNumberNotRegisteredByUs'), false],
  [SEND.RECAPTCHA_ERROR]: [invalidRecaptcha, false],
  [SEND.INVALID_RECAPTCHA]: [invalidRecaptcha, false],
  [SEND.MOBILE_OTP_BLOCKED]: [blocked, false],
  [SEND.SERVER_ERROR]: [serverFailure, false],
};

const VERIFICATION: Outcomes = {
  [VERIFY.INVALID_OTP]: [text('errors:user.invalid_otp_without_count'), false],
  [VERIFY.VERIFICATION_BLOCKED]: [blocked, true],
};

/**
 * The same codes can weigh differently here than in REQUEST: a reCAPTCHA error or server error
 * ends the flow on a resend but not on the first request.
 */
const RESEND: Outcomes = {
  [SEND.INVALID_RECAPTCHA]: [invalidRecaptcha, false],
  [SEND.MOBILE_OTP_BLOCKED]: [blocked, false],
  [SEND.RECAPTCHA_ERROR]: [serverFailure, true],
  [SEND.SERVER_ERROR]: [serverFailure, true],
};

/** Why the phone has got no code, as far as anybody knows. */
export const getRequestOtpErrorMessage = (failure: unknown, t: Translate): string =>
  outcomeOf(failure, t, REQUEST, anyFailure).message;

export const getOtpVerificationErrorMessage = (failure: unknown, t: Translate) =>
  outcomeOf(failure, t, VERIFICATION, notRetrieved, 'errors:unansweredCode');

export const getResendOtpErrorMessage = (failure: unknown, t: Translate) =>
  outcomeOf(failure, t, RESEND, anyFailure);

/** Only a refusal can be the end: whoever got no answer, or was turned away, tries again. */
function outcomeOf(
  failure: unknown,
  t: Translate,
  table: Outcomes,
  other: TextOf,
  unanswered = 'errors:unanswered',
): Outcome {
  const kind = failureKindOf(failure);
  // This has to come before the lookup: a 500 carrying the code server_error is reported as
  // unanswered and not final, even where the table would call that code final.
  if (kind === 'unknown') return { message: t(unanswered), showFinalError: false };
  const refusal = serverErrorOf(failure);
  const code = refusal.code ?? '';
  const fallback = kind === 'refused' ? ([other, true] as const) : TURNED_AWAY;
  // The own-property check keeps a code such as "constructor" from finding something inherited
  // from Object.prototype, which could not be unpacked as a pair. A refusal with an unlisted code
  // gets the caller's fallback text and is final.
  const [textOf, showFinalError] = (Object.hasOwn(table, code) && table[code]) || fallback;
  return { message: textOf(t, refusal), showFinalError };
}
