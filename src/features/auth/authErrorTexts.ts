/*
 * Turns failed requests into the texts that users read. refusalOf reduces the server's answer to a
 * code and a few numbers; the tables LOGIN, VERIFICATION and SIGN_UP pair a code with a form field
 * and a function for its text, and setFieldBy makes a handler out of each table. A handler that
 * has no rule for a code returns it, which leaves the case to the caller. The texts for reset
 * passwords, linked accounts and social sign-in are chosen by functions of their own.
 */
import { type OAuthProvider, OAuthProviders } from '@/config/constants/compliance';
import { LOGIN_ERRORS, RESET_ERRORS, SIGNUP_ERRORS } from '@/config/constants/serverErrors';
import { isIOS } from '@/config/layout/platformValues';
import { i18n, tFunc } from '@/config/texts/i18n';
import { isNil } from '@/config/values/valueTests';
import { serverErrorOf } from '@/data/api/http/ApiError';

/** What the server says of a refused attempt. */
interface Refusal {
  /**
   * Empty when the failure carries no code.
   */
  code: string;
  /** Absent unless the server tells both the limit and the count. */
  attemptsLeft: number | undefined;
  /** Whole minutes until the next attempt; absent when the server does not tell. */
  blockedMinutes: number | undefined;
  /** Where the refused code had been sent. */
  authType: unknown;
}

/** Gives no text when the server has left out what the text must tell. */
type TextOf = (refusal: Refusal) => string | undefined;
/**
 * Keyed by the server's code. `Field` limits each table to the inputs of its own form.
 */
type Rules<Field extends string> = Readonly<Record<string, readonly [field: Field, text: TextOf]>>;
type SetFieldText<Field extends string> = (field: Field, text: string) => void;

/**
 * Returns a function so that the text is looked up when a refusal arrives, not when the tables are
 * built on import. The texts thus need not be loaded by then and follow the language of the
 * moment.
 */
const text =
  (key: string): TextOf =>
  () =>
    tFunc(key);

/**
 * `count` fills in the number and picks the plural form. The test is against undefined because 0
 * is a real value, which must give '0 attempts left'.
 */
const attempts =
  (keyOf: (refusal: Refusal) => string): TextOf =>
  (refusal) =>
    refusal.attemptsLeft === undefined
      ? undefined
      : tFunc(keyOf(refusal), { count: refusal.attemptsLeft });

const wait: TextOf = ({ blockedMinutes }) =>
  blockedMinutes === undefined
    ? undefined
    : tFunc('errors:utils.resetTime', { count: blockedMinutes });

/** The forms show a way to reactivate the account in place of this text. */
const deletedAccount: TextOf = ({ code }) => code;

const LOGIN: Rules<'email' | 'password'> = {
  [LOGIN_ERRORS.PENDING_VERIFICATION]: [
    'email',
    () => `${tFunc('errors:user.pending_verification')} Redirecting...`,
  ],
  [LOGIN_ERRORS.NOT_ACTIVE]: ['password', text('errors:user.login_not_active')],
  [LOGIN_ERRORS.EMPTY_RESPONSE]: ['password', text('errors:user.ip_api_error')],
  [LOGIN_ERRORS.INVALID_PASSWORD]: ['password', attempts(() => 'errors:user.invalid_psw')],
  [LOGIN_ERRORS.LOGIN_BLOCKED]: ['password', wait],
  [LOGIN_ERRORS.DELETED_ACCOUNT_EXISTS]: ['email', deletedAccount],
};

/**
 * The same code may belong to another field here than at the login: LOGIN_BLOCKED stands under the
 * one-time code, as this step has no password field.
 */
const VERIFICATION: Rules<'otp' | 'authenticator'> = {
  [LOGIN_ERRORS.INVALID_LOGIN_OTP]: [
    'otp',
    attempts(({ authType }) =>
      authType === 'phone' ? 'errors:user.invalid_phone_otp' : 'errors:user.invalid_email_otp',
    ),
  ],
  [LOGIN_ERRORS.INVALID_SIGNUP_OTP]: ['otp', attempts(() => 'errors:user.invalid_email_otp')],
  [LOGIN_ERRORS.LOGIN_BLOCKED]: ['otp', wait],
  [LOGIN_ERRORS.INVALID_MFA]: ['authenticator', attempts(() => 'errors:user.invalid_mfa_code')],
  [LOGIN_ERRORS.MFA_BLOCKED]: ['authenticator', wait],
  [LOGIN_ERRORS.INVALID_PRE2FA]: ['authenticator', text('errors:user.invalid_pre_2fa_token')],
  [SIGNUP_ERRORS.VERIFY_EMAIL_BLOCKED]: ['otp', wait],
};

const SIGN_UP: Rules<'email' | 'password'> = {
  [SIGNUP_ERRORS.ALREADY_REGISTERED]: ['email', text('errors:user.already_registered')],
  [SIGNUP_ERRORS.ALREADY_REGISTERED_VERIFY]: [
    'email',
    text('errors:user.already_registered_verification_pending'),
  ],
  [SIGNUP_ERRORS.EMAIL_ALREADY_REGISTERED]: ['email', text('errors:user.email_already_registered')],
  [SIGNUP_ERRORS.INVALID_EMAIL]: ['email', text('errors:user.invalid_email_format')],
  [SIGNUP_ERRORS.DELETED_ACCOUNT_EXISTS]: ['email', deletedAccount],
  [SIGNUP_ERRORS.BCRYPT_HASH_LIMIT]: ['password', text('errors:user.bcrypt_hash_limit')],
  [SIGNUP_ERRORS.BLOCKED_DOMAIN]: ['email', text('errors:user.blocked_domain')],
};

/**
 * Binds a table once and gives the handler for it. The handler returns the code when the table
 * lacks it and undefined when a rule exists, even if that rule had too little to tell.
 */
const setFieldBy =
  <Field extends string>(rules: Rules<Field>) =>
  /** `authType`: where the refused code had been sent. */
  (failure: unknown, setFieldError: SetFieldText<Field>, authType?: 'phone' | 'email') => {
    // An `authType` from the caller wins over the server's. When it is left out, spreading
    // undefined adds nothing and the server's value stays.
    const refusal = { ...refusalOf(failure), ...(authType && { authType }) };
    // Only own keys count; a plain lookup of a code such as 'constructor' would find what the
    // table inherits from Object.prototype.
    if (!Object.hasOwn(rules, refusal.code)) return refusal.code;
    const [field, textOf] = rules[refusal.code] ?? [];
    const message = textOf?.(refusal);
    // A known code without its numbers sets nothing: 'invalid_password' with an empty context
    // leaves the password field as it was.
    if (field !== undefined && message !== undefined) setFieldError(field, message);
  };

function generalErrorMessage(failure: unknown) {
  switch (serverErrorOf(failure).code) {
    case LOGIN_ERRORS.INVALID_PRE2FA:
      return tFunc('errors:user.invalid_pre_2fa_token');
    case LOGIN_ERRORS.EMPTY_RESPONSE:
      return tFunc('errors:user.ip_api_error');
    default:
      return tFunc('errors:generalErrorMessage');
  }
}

/**
 * An unknown user gets a text of its own here, while generalErrorMessage would fold that code into
 * the general one.
 */
function forgotPasswordErrorMessage(failure: unknown) {
  return serverErrorOf(failure).code === LOGIN_ERRORS.NOT_FOUND
    ? tFunc('errors:user.user_not_found')
    : generalErrorMessage(failure);
}

/**
 * `isBlocked` is passed as true only for a block, which lets the caller tell it from a mistyped
 * code. Other codes are returned unshown, as the handlers of setFieldBy do.
 */
function handleResetPasswordErrorMessage(
  failure: unknown,
  setError: (text: string, isBlocked?: boolean) => void,
) {
  const refusal = refusalOf(failure);
  if (refusal.code === RESET_ERRORS.INVALID_OTP) {
    const message = attempts(() => 'errors:user.invalid_email_otp')(refusal);
    if (message !== undefined) setError(message);
  } else if (refusal.code === RESET_ERRORS.RESET_BLOCKED) {
    const message = wait(refusal);
    if (message !== undefined) setError(message, true);
  } else return refusal.code;
}

function handleLinkedAccountErrorMessage(
  failure: unknown,
  setMessage: (text: string) => void,
  provider: OAuthProvider,
) {
  // Unlike the form handlers, this one falls back on defaults rather than staying silent, so each
  // failure sets a message. Without a time the wait is told as one minute.
  const { code, blockedMinutes = 1 } = refusalOf(failure);
  const { context = {} } = serverErrorOf(failure);
  if (code === LOGIN_ERRORS.LOGIN_BLOCKED) {
    setMessage(tFunc('errors:utils.resetTime', { count: blockedMinutes }));
  } else if (code === LOGIN_ERRORS.INVALID_PASSWORD) {
    // Counted from the context again, because refusalOf gives no number when either value is
    // absent. Here an absent value is 0: with neither of them the text tells of 0 attempts, with 5
    // and 3 of 2.
    const count = Number(context.max_attempts ?? 0) - Number(context.count ?? 0);
    setMessage(tFunc('errors:user.invalid_psw', { count }));
  } else {
    setMessage(catalogueTextOf(code) ?? linkingFailed(provider));
  }
}

/** Also for a failure without an answer. */
const socialSignInErrorMessage = (failure: unknown) =>
  catalogueTextOf(serverErrorOf(failure).code ?? '') ?? tFunc('errors:user.defaultMessage');

/**
 * Only iOS names another provider: 'Google' after a failure with Apple, 'Apple' after any other.
 */
function linkingFailed(provider: OAuthProvider) {
  if (!isIOS) return tFunc('errors:user.defaultMessage');
  const other = provider === OAuthProviders.APPLE ? 'Google' : 'Apple';
  return tFunc('errors:user.defaultMessageLinkAccount', { provider: other });
}

/** Some texts wait for values or mark links, which a plain message can't have. */
const UNFINISHED = /\{\{|<\/?\w/;

/**
 * The text is fetched without values, so a placeholder stays in it and UNFINISHED finds it, as it
 * finds an opening or closing tag. A lone '<' followed by a space passes. Undefined tells the
 * caller to use its own fallback.
 */
function catalogueTextOf(code: string) {
  const key = `errors:user.${code}`;
  if (!code || !i18n.exists(key)) return undefined;
  const found = tFunc(key);
  return UNFINISHED.test(found) ? undefined : found;
}

function refusalOf(failure: unknown): Refusal {
  const { code = '', context = {} } = serverErrorOf(failure);
  const { count, max_attempts: limit, time, authType } = context;
  // Number(null) is 0, so null has to be sorted out first or it would pass for a real count. NaN
  // then stands for both an absent value and one that is no number, and becomes undefined below.
  const attemptsLeft = isNil(count) || isNil(limit) ? Number.NaN : Number(limit) - Number(count);
  // Seconds: 61 / 60 is rounded up to 2 minutes, and 0 is raised to 1 so that no text asks for a
  // wait of 0 minutes.
  const seconds = isNil(time) ? Number.NaN : Number(time);
  return {
    code,
    attemptsLeft: Number.isNaN(attemptsLeft) ? undefined : attemptsLeft,
    blockedMinutes: Number.isNaN(seconds) ? undefined : Math.max(1, Math.ceil(seconds / 60)),
    authType,
  };
}

/**
 * Built once for the module. useAuthErrorMessage hands out this same object on each render, so its
 * functions may stand in dependency lists without renewing callbacks.
 */
export const authErrorMessages = {
  handleLoginErrorMessage: setFieldBy(LOGIN),
  handleVerificationErrorMessage: setFieldBy(VERIFICATION),
  generalErrorMessage,
  forgotPasswordErrorMessage,
  handleSignupErrorMessage: setFieldBy(SIGN_UP),
  handleResetPasswordErrorMessage,
  handleLinkedAccountErrorMessage,
  socialSignInErrorMessage,
};

/** What users read of refused attempts to sign in. The operations stay the same. */
export const useAuthErrorMessage = () => authErrorMessages;
