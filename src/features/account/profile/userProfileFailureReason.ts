/*
 * Turns a failed profile change into a text for the user. A schema error is told in the server's
 * own words; other codes go through a table of translation keys, with a default for the rest.
 */
import { USER_PROFILE_ERRORS } from '@/config/constants/serverErrors';
import { tFunc } from '@/config/texts/i18n';
import { schemaErrorOf, serverErrorCodeOf } from '@/data/api/http/ApiError';

const TEXTS = new Map<string | undefined, string>([
  [USER_PROFILE_ERRORS.KYC_USER_UPDATE, 'kyc_user_update'],
  [USER_PROFILE_ERRORS.KYC_PENDING_FOR_QIRA_COMMISSION, 'kyc_pending_for_qira_commission'],
  [USER_PROFILE_ERRORS.IP_BLOCKED, 'ip_blocked'],
  [USER_PROFILE_ERRORS.NICK_NAME_ALREADY_TAKEN, 'nick_name_already_taken'],
  [USER_PROFILE_ERRORS.INVALID_NICK_NAME_FORMAT, 'invalid_nick_name_format'],
  [USER_PROFILE_ERRORS.COUNTRY_UPDATE_NOT_ALLOWED_FOR_KYC_IN_PROGRESS, 'countryUpdateNotAllowed'],
]);

/** Why the exchange did not take a change of the profile. */
export function userProfileFailureReason(failure: unknown): string {
  const code = serverErrorCodeOf(failure);
  if (code === USER_PROFILE_ERRORS.BAD_SCHEMA) {
    const { message, param } = schemaErrorOf(failure);
    // Drops missing parts before joining: `is too long` and `nick_name` give `is too long -
    // nick_name`, and neither gives an empty text.
    return [message, param].filter(Boolean).join(' - ');
  }
  return tFunc(`errors:user.${TEXTS.get(code) ?? 'defaultMessage'}`);
}
