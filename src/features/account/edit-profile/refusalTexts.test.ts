/*
 * Checks the wording of refused code requests and refused codes against the app's own
 * translations, so a changed text can fail here too. Each row holds a case name, a server code,
 * its context and the text expected.
 */
import { i18n } from '@/config/texts/i18n';
import { ApiError } from '@/data/api/http/ApiError';
import { generateRequestOtpErrorMessage, generateValidateOtpErrorMessage } from './refusalTexts';

/**
 * The code and its context lie under `error`. Rows without a context test what is said when the
 * numbers are missing.
 */
const refusal = (code: string, context?: object) => new ApiError({ error: { code, context } }, 400);

it.each([
  ['an hour and a half', 'mobile_otp_blocked', { time: 5400 }, /Try again in 2 hour$/],
  ['exactly an hour', 'mobile_otp_blocked', { time: 3600 }, /Try again in 1 hour$/],
  ['a minute and a half', 'mobile_otp_blocked', { time: 90 }, /Try again in 2 minute$/],
  ['an unknown time', 'mobile_otp_blocked', undefined, /Try again in 1 minute$/],
  ['a code of another request', 'invalid_otp', undefined, /^Something went wrong$/],
  ['a name that every object has', 'toString', undefined, /^Something went wrong$/],
])('says why no code was sent: %s', (_name, code, context, expected) => {
  expect(generateRequestOtpErrorMessage(refusal(code, context), i18n.t)).toMatch(expected);
});

// The leading `. ` pins the whole number: `11 attempts left` would not pass for one attempt.
it.each([
  ['one attempt left', 'invalid_otp', { max_attempts: 5, count: 4 }, '. 1 attempt left'],
  ['two attempts left', 'invalid_otp', { max_attempts: 5, count: 3 }, '. 2 attempts left'],
  ['a known block', 'verify_phone_number_blocked', { time: 900 }, 'again after 15 minutes'],
  ['a block without end', 'verify_phone_number_blocked', undefined, 'again after some time'],
])('says why the codes did not pass: %s', (_name, code, context, expected) => {
  const message = generateValidateOtpErrorMessage(refusal(code, context), i18n.t);
  expect(message.endsWith(expected)).toBe(true);
});
