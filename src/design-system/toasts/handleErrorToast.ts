import {
  API_ERRORS,
  LOGIN_ERRORS,
  OFFLINE,
  RESET_ERRORS,
  SIGNUP_ERRORS,
  UNANSWERED,
  USER_PROFILE_ERRORS,
} from '@/config/constants/serverErrors';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { log } from '@/config/reporting/log';
import { tFunc } from '@/config/texts/i18n';
import { showGlobalToast } from './showGlobalToast';

interface Notice {
  title: () => string;
  message: () => string;
  /** Fixed, so that a burst of the same failure shows one card. */
  id: string;
}

const errorTitle = () => tFunc('errors:error');

/** Codes that always show their own card, whichever request failed. */
const NOTICES = new Map<string | undefined, Notice>([
  [
    API_ERRORS.BAD_SCHEMA,
    {
      title: errorTitle,
      message: () => tFunc('errors:generalErrorMessageAlt'),
      id: 'bad-schema',
    },
  ],
  [
    API_ERRORS.INVALID_CAPTCHA,
    {
      title: errorTitle,
      message: () => tFunc('errors:user.invalid_captcha'),
      id: 'invalid-captcha',
    },
  ],
  [
    API_ERRORS.IP_BLOCKED,
    { title: errorTitle, message: () => tFunc('errors:user.ip_restricted'), id: 'ip-blocked' },
  ],
  [
    API_ERRORS.IP_API_FAIL,
    { title: errorTitle, message: () => tFunc('errors:user.ip_api_error'), id: 'ip-api-fail' },
  ],
  [
    API_ERRORS.UNAUTHORIZED,
    {
      title: () => tFunc('notifications:title.unauthorized'),
      message: () => tFunc('notifications:body.unauthorized'),
      id: 'un-authorized',
    },
  ],
  [
    API_ERRORS.SERVER_ERROR,
    {
      title: errorTitle,
      message: () => tFunc('errors:common.internal_server_error'),
      id: 'server-error',
    },
  ],
  [
    // The data layer's own code for a login that has expired.
    'unauth-query',
    {
      title: () => 'Your login session has expired. Please login again',
      message: () => 'Unauthorized Request',
      id: 'unauth-query',
    },
  ],
]);

/** The screens that meet these codes show them in their own words. */
const SILENT_CODES = new Set<string | undefined>([
  LOGIN_ERRORS.NOT_FOUND,
  LOGIN_ERRORS.INVALID_PASSWORD,
  LOGIN_ERRORS.LOGIN_BLOCKED,
  LOGIN_ERRORS.INVALID_LOGIN_OTP,
  LOGIN_ERRORS.PENDING_VERIFICATION,
  LOGIN_ERRORS.INVALID_REFERRAL,
  LOGIN_ERRORS.OAUTH_NOT_ACTIVE,
  LOGIN_ERRORS.DELETED_ACCOUNT_EXISTS,
  LOGIN_ERRORS.PASSWORD_NOT_SET,
  LOGIN_ERRORS.INVALID_PRE2FA,
  LOGIN_ERRORS.PENDING_USER_CONSENT,
  LOGIN_ERRORS.INVALID_SIGNUP_OTP,
  SIGNUP_ERRORS.ALREADY_REGISTERED,
  SIGNUP_ERRORS.ALREADY_REGISTERED_VERIFY,
  SIGNUP_ERRORS.BLOCKED_DOMAIN,
  SIGNUP_ERRORS.BCRYPT_HASH_LIMIT,
  SIGNUP_ERRORS.EMAIL_ALREADY_REGISTERED,
  SIGNUP_ERRORS.VERIFY_EMAIL_BLOCKED,
  RESET_ERRORS.RESET_BLOCKED,
  USER_PROFILE_ERRORS.NICK_NAME_ALREADY_TAKEN,
  USER_PROFILE_ERRORS.INVALID_NICK_NAME_FORMAT,
]);

/** The screens behind these requests report every failure themselves. */
const SILENT_MUTATIONS = new Set<string>([
  MUTATION_KEYS.CHECK_REFERRAL_CODE,
  MUTATION_KEYS.LINK_ACCOUNT,
  MUTATION_KEYS.LOGOUT,
  MUTATION_KEYS.DELETE_ACCOUNT,
  MUTATION_KEYS.PLACE_ORDER,
  MUTATION_KEYS.MFA_VERIFY,
  MUTATION_KEYS.KYC_IMPORT_FROM_GLOBAL,
  MUTATION_KEYS.PHONE_VERIFY_MOBILE_OTP,
  MUTATION_KEYS.PHONE_NUMBER_ADD,
  MUTATION_KEYS.PHONE_RESEND_MOBILE_OTP,
  MUTATION_KEYS.UPDATE_PROFILE_ATTRIBUTE,
  MUTATION_KEYS.VERIFY_ATTRIBUTES,
  MUTATION_KEYS.RESET_PASSWORD,
  MUTATION_KEYS.SIGNUP_VERIFY,
  MUTATION_KEYS.SEND_FORGOT_EMAIL_OTP,
  MUTATION_KEYS.VERIFY_FORGOT_EMAIL_OTP,
]);

/** The screens behind these requests tell which value the exchange does not take. */
const SCHEMA_TELLERS = new Set<string | undefined>([
  MUTATION_KEYS.PLACE_ORDER,
  MUTATION_KEYS.USER_PROFILE,
]);

/** What the client sends by itself. Nobody waits for it. */
const UNNOTICED_MUTATIONS = new Set<string | undefined>([
  MUTATION_KEYS.SAVE_LAST_PRODUCT_SEARCH,
  MUTATION_KEYS.UPDATE_PROFILE,
  MUTATION_KEYS.UPDATE_STORIES,
]);

/** For failures that have no card and no field of their own. */
export function failureText(code?: string) {
  if (code === OFFLINE) return tFunc('notifications:recaptcha.networkError');
  return tFunc(code === UNANSWERED ? 'errors:unanswered' : 'errors:generalErrorMessageAlt');
}

/** Tells the user of a failed request, unless its screen does. */
export function handleErrorToast(code?: string, mutationKey?: string) {
  const notice = NOTICES.get(code);
  if (notice) {
    if (hasErrorToast(code, mutationKey)) showError(notice.title(), notice.message(), notice.id);
    return;
  }

  const message = failureText(code);
  if (hasErrorToast(code, mutationKey)) showError('Error', message);
  log.error('Error', message);
}

/** Whether `handleErrorToast` shows something, for screens that fill in where it is silent. */
export function hasErrorToast(code?: string, mutationKey?: string): boolean {
  if (UNNOTICED_MUTATIONS.has(mutationKey)) return false;
  if (NOTICES.has(code)) {
    return !(code === API_ERRORS.BAD_SCHEMA && SCHEMA_TELLERS.has(mutationKey));
  }
  return (
    Boolean(mutationKey) && !SILENT_MUTATIONS.has(mutationKey ?? '') && !SILENT_CODES.has(code)
  );
}

function showError(title: string, message: string, id?: string) {
  showGlobalToast(message, title, undefined, undefined, undefined, id);
}
