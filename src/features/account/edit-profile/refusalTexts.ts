/*
 * Turns a failure of the code requests into a sentence for the user. Two tables, one for sending a
 * code and one for checking it, map server codes to functions that build the text from `t` and the
 * error's context. messageOf looks the code up and falls back to the general message.
 */
import type { TFunction } from 'i18next';
import { getBlockedTime } from '@/calculations/dates/durations';
import { type ServerError, serverErrorOf } from '@/data/api/http/ApiError';

type TextOf = (t: TFunction, context: NonNullable<ServerError['context']>) => string;
type Texts = Readonly<Record<string, TextOf>>;

/**
 * The key is fixed when the tables are built, but `t` runs only on a failure, so the text follows
 * the language of that moment.
 */
const text =
  (key: string): TextOf =>
  (t) =>
    t(`errors:user.${key}`);

/**
 * Missing or unreadable values become 0, so the sums below do not yield NaN; '900' becomes 900.
 */
const numberIn = (value: unknown) => Number(value) || 0;

/** A block whose end the exchange does not tell lasts a minute at least. */
const resendBlocked: TextOf = (t, { time }) => {
  const { unit, value } = getBlockedTime(Math.max(1, numberIn(time)));
  return t(`errors:user.mobile_otp_blocked_time_${unit}`, { unit, value });
};

/**
 * With 900 seconds the inner text is `15 minutes`, which then fills the outer sentence. Zero
 * stands for an unknown end and picks the text without a number.
 */
const verificationBlocked: TextOf = (t, { time }) => {
  const seconds = numberIn(time);
  const { unit, value } = getBlockedTime(seconds);
  const blockTime = seconds
    ? t(`errors:user.blockTime_${unit}`, { count: value })
    : t('errors:user.blockTimeUnknown');
  return t('errors:user.verify_phone_number_blocked', { blockTime });
};

/**
 * With max_attempts 5 and count 4 the text gets `count` 1, by which i18next also picks singular or
 * plural.
 */
const withAttemptsLeft =
  (key: string): TextOf =>
  (t, { count, max_attempts }) =>
    t(`errors:user.${key}`, { count: numberIn(max_attempts) - numberIn(count) });

const selfieUnclear = text('hyperverge_error_message');

/** Why no code was sent. */
const REQUEST: Texts = {
  maximum_attempts_reached: text('maximum_attempts_reached'),
  email_already_registered: text('already_registered'),
  verify_email_blocked: text('email_blocked'),
  invalid_phone_number_format: text('invalid_phone_number_format'),
  message_bird_limit_reached: text('message_bird_limit_reached'),
  duplicate_phone_number_found_in_deleted_account: text(
    'duplicate_phone_number_found_in_deleted_account',
  ),
  duplicate_phone_number_found: text('duplicate_phone_number_found'),
  mobile_otp_blocked: resendBlocked,
};

/** Why the codes did not pass. */
const VALIDATION: Texts = {
  invalid_pre_2fa_token: text('invalid_pre_2fa_token'),
  maximum_attempts_reached: text('maximum_attempts_reached'),
  s3_error: selfieUnclear,
  failed_to_enrol_data_from_hyperverge: selfieUnclear,
  hyperverge_account_enrol_failed: selfieUnclear,
  invalid_otp: withAttemptsLeft('invalid_otp_with_count'),
  invalid_mfa_code: withAttemptsLeft('invalid_mfa_code'),
  verify_email_blocked: text('email_blocked'),
  verify_phone_number_blocked: verificationBlocked,
};

export const generateRequestOtpErrorMessage = (failure: unknown, t: TFunction) =>
  messageOf(REQUEST, failure, t);

export const generateValidateOtpErrorMessage = (failure: unknown, t: TFunction) =>
  messageOf(VALIDATION, failure, t);

function messageOf(texts: Texts, failure: unknown, t: TFunction): string {
  const { code = '', context = {} } = serverErrorOf(failure);
  // A plain lookup would find inherited members: the code `toString` would yield a function that
  // is no text builder.
  const textOf = Object.hasOwn(texts, code) ? texts[code] : undefined;
  return textOf ? textOf(t, context) : t('errors:generalErrorMessage');
}
