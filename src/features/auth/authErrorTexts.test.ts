/*
 * Checks what users read after a refusal, by feeding made-up server errors to the handlers and
 * recording what they set. The expected values are whole English sentences, so plural forms and
 * rounding are tested along with the choice of field. The tables cover texts under a field,
 * refusals that must leave the fields alone, and the fallbacks for a failed link of accounts.
 */
import { ApiError } from '@/data/api/http/ApiError';
import { authErrorMessages as errors } from './authErrorTexts';

const refused = (code: string, context?: object) => new ApiError({ error: { code, context } });

/**
 * The handlers differ in the field names they take; this wider type lets one helper call them all.
 */
type SetsField = (failure: unknown, set: (field: string, text: string) => void) => unknown;

function shownBy(handle: unknown, code: string, context?: object) {
  // Keeps every call and not just the last, so a field set twice would fail the comparison.
  const shown: string[][] = [];
  (handle as SetsField)(refused(code, context), (...text) => shown.push(text));
  return shown;
}

const { handleLoginErrorMessage: login, handleVerificationErrorMessage: code } = errors;
const wait = (minutes: string) =>
  `Maximum allowed attempts exhausted. Please wait for ${minutes} before trying again`;

// Attempts left are `max_attempts` minus `count`: 5 and 3 leave 2. Seconds are rounded up to whole
// minutes with a minimum of one, so 30 gives 1, 61 gives 2 and 0 gives 1.
it.each([
  [
    'two attempts left',
    login,
    'invalid_password',
    { count: 3, max_attempts: 5 },
    'password',
    'Invalid password. 2 attempts left',
  ],
  [
    'one attempt left',
    login,
    'invalid_password',
    { count: 4, max_attempts: 5 },
    'password',
    'Invalid password. 1 attempt left',
  ],
  [
    'no attempt left',
    login,
    'invalid_password',
    { count: 5, max_attempts: 5 },
    'password',
    'Invalid password. 0 attempts left',
  ],
  ['half a minute', login, 'login_blocked', { time: 30 }, 'password', wait('1 minute')],
  [
    'a second more than a minute',
    login,
    'login_blocked',
    { time: 61 },
    'password',
    wait('2 minutes'),
  ],
  ['no time at all', code, 'verify_email_blocked', { time: 0 }, 'otp', wait('1 minute')],
  [
    'a code by phone',
    code,
    'invalid_login_otp',
    { count: 1, max_attempts: 5, authType: 'phone' },
    'otp',
    'Phone Otp Invalid. 4 attempts left',
  ],
  [
    'a code by e-mail',
    code,
    'invalid_login_otp',
    { count: 1, max_attempts: 5 },
    'otp',
    'Email Otp Invalid. 4 attempts left',
  ],
])('tells of %s', (_name, handle, refusal, context, field, text) => {
  expect(shownBy(handle, refusal, context)).toEqual([[field, text]]);
});

// 'constructor' is a property that plain objects inherit, so this row fails if a rule is ever
// looked up beyond the table's own keys.
it.each([
  ['a password without a count', login, 'invalid_password', {}],
  ['a block without its time', code, 'login_blocked', undefined],
  ['an unknown code', login, 'constructor', {}],
])('leaves the fields alone for %s', (_name, handle, refusal, context) => {
  expect(shownBy(handle, refusal, context)).toEqual([]);
});

const GENERAL = 'There is an issue in processing your request. Please try again after some time.';

// Linking has to say something each time: an absent time counts as one minute, and absent counts
// as 0 - 0 = 0 attempts.
it.each([
  ['a block without its time', 'login_blocked', undefined, wait('1 minute')],
  [
    'a password without a count',
    'invalid_password',
    undefined,
    'Invalid password. 0 attempts left',
  ],
  ['a code with a text', 'user_not_found', undefined, "We couldn't find the user details"],
  ['a code whose text holds a placeholder', 'bad_schema', undefined, GENERAL],
  ['a code whose text holds a link', 'password_not_set', undefined, GENERAL],
  ['a code without a text', 'never_heard', undefined, GENERAL],
  ['no answer', '', undefined, GENERAL],
])('explains a failed link of accounts after %s', (_name, refusal, context, text) => {
  const shown: string[] = [];
  errors.handleLinkedAccountErrorMessage(
    refused(refusal, context),
    (message) => shown.push(message),
    'google',
  );
  expect(shown).toEqual([text]);
});
