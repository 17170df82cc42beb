import { getBlockedTime } from '@/calculations/dates/durations';
import {
  FORGOT_EMAIL_SEND_OTP_ERRORS as SEND,
  FORGOT_EMAIL_VERIFY_OTP_ERRORS as VERIFY,
} from '@/config/constants/serverErrors';
import { type ServerError, serverErrorOf } from '@/data/api/http/ApiError';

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
const notRetrieved = text('authentication:forgotEmail.unableToRetrieveEmail');

/** A block whose end the server does not tell lasts a minute at least. */
const blocked: TextOf = (t, { context }) => {
  const { unit, value } = getBlockedTime(Math.max(1, Number(context?.time) || 0));
  return t(`errors:user.emailBlockedText_${unit}`, { count: value });
};

const REQUEST: Readonly<Record<string, TextOf>> = {
  [SEND.INVALID_PHONE]: text('authentication:forgotEmail.invalidPhoneNumberFormat'),
  [SEND.USER_NOT_FOUND]: text('authentication:forgotEmail.phoneNumberNotRegisteredByUs'),
  [SEND.RECAPTCHA_ERROR]: invalidRecaptcha,
  [SEND.INVALID_RECAPTCHA]: invalidRecaptcha,
  [SEND.MOBILE_OTP_BLOCKED]: blocked,
  [SEND.SERVER_ERROR]: serverFailure,
};

type Outcomes = Readonly<Record<string, readonly [text: TextOf, isFinal: boolean]>>;

const VERIFICATION: Outcomes = {
  [VERIFY.INVALID_OTP]: [text('errors:user.invalid_otp_without_count'), false],
  [VERIFY.VERIFICATION_BLOCKED]: [blocked, true],
};

const RESEND: Outcomes = {
  [SEND.INVALID_RECAPTCHA]: [invalidRecaptcha, false],
  [SEND.MOBILE_OTP_BLOCKED]: [blocked, false],
  [SEND.RECAPTCHA_ERROR]: [serverFailure, true],
  [SEND.SERVER_ERROR]: [serverFailure, true],
};

/** Why no code was sent at all. */
export function getRequestOtpErrorMessage(failure: unknown, t: Translate): string {
  const refusal = serverErrorOf(failure);
  return (ownEntry(REQUEST, refusal.code) ?? anyFailure)(t, refusal);
}

export const getOtpVerificationErrorMessage = (failure: unknown, t: Translate) =>
  outcomeOf(failure, t, VERIFICATION, notRetrieved);

export const getResendOtpErrorMessage = (failure: unknown, t: Translate) =>
  outcomeOf(failure, t, RESEND, anyFailure);

function outcomeOf(failure: unknown, t: Translate, table: Outcomes, other: TextOf): Outcome {
  const refusal = serverErrorOf(failure);
  const [textOf, showFinalError] = ownEntry(table, refusal.code) ?? [other, true];
  return { message: textOf(t, refusal), showFinalError };
}

const ownEntry = <Entry>(table: Readonly<Record<string, Entry>>, code = '') =>
  Object.hasOwn(table, code) ? table[code] : undefined;
