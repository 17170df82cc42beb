/*
 * Error codes of the exchange's REST interface, one table for each family of requests. The same code
 * can stand in several tables: what it means depends on the request that failed.
 */

/** Codes that any request may return. */
export const API_ERRORS = {
  BAD_SCHEMA: 'bad_schema',
  INVALID_CAPTCHA: 'invalid_captcha',
  IP_API_FAIL: 'ip_api_error',
  IP_BLOCKED: 'ip_blocked',
  SERVER_ERROR: 'internal_server_error',
  UNAUTHORIZED: 'unauthorized',
} as const;

/** The client's own code for a write that may have been done, though no answer says so. */
export const UNANSWERED = 'unanswered';
/** The same for one that could not leave the device. */
export const OFFLINE = 'network_offline';

/**
 * The two one-time codes fail with different strings: 'invalid_login_otp' for INVALID_LOGIN_OTP,
 * but plain 'invalid_otp' for INVALID_SIGNUP_OTP. The latter also stands in the reset, phone and
 * forgotten-email tables, so choose the table by request before looking up the code.
 */
export const LOGIN_ERRORS = {
  BCRYPT_HASH_LIMIT: 'bcrypt_hash_limit',
  DELETED_ACCOUNT_EXISTS: 'deleted_account_exists',
  EMAIL_ALREADY_REGISTERED: 'email_already_registered',
  EMPTY_RESPONSE: 'api_empty_response',
  INVALID_LOGIN_OTP: 'invalid_login_otp',
  INVALID_MFA: 'invalid_mfa_code',
  INVALID_PASSWORD: 'invalid_password',
  INVALID_PRE2FA: 'invalid_pre_2fa_token',
  INVALID_REFERRAL: 'invalid_referral_code',
  INVALID_SIGNUP_OTP: 'invalid_otp',
  LOGIN_BLOCKED: 'login_blocked',
  MFA_BLOCKED: 'mfa_check_blocked',
  NOT_ACTIVE: 'login_not_active',
  NOT_FOUND: 'user_not_found',
  OAUTH_ACTIVE: 'oauth_already_active',
  OAUTH_NOT_ACTIVE: 'oauth_not_active',
  PASSWORD_NOT_SET: 'password_not_set',
  PENDING_USER_CONSENT: 'pending_user_consent',
  PENDING_VERIFICATION: 'pending_verification',
} as const;

/**
 * Three entries repeat LOGIN_ERRORS under the same keys. Compare whole strings:
 * 'already_registered' is also the beginning of 'already_registered_verification_pending', so a
 * prefix test would merge two different answers.
 */
export const SIGNUP_ERRORS = {
  ALREADY_REGISTERED: 'already_registered',
  ALREADY_REGISTERED_VERIFY: 'already_registered_verification_pending',
  BCRYPT_HASH_LIMIT: 'bcrypt_hash_limit',
  BLOCKED_DOMAIN: 'blocked_domain',
  DELETED_ACCOUNT_EXISTS: 'deleted_account_exists',
  EMAIL_ALREADY_REGISTERED: 'email_already_registered',
  INVALID_EMAIL: 'invalid_email_format',
  VERIFY_EMAIL_BLOCKED: 'verify_email_blocked',
} as const;

/**
 * 'invalid_otp' here has the same value as INVALID_SIGNUP_OTP in LOGIN_ERRORS.
 */
export const RESET_ERRORS = {
  INVALID_OTP: 'invalid_otp',
  RESET_BLOCKED: 'reset_password_blocked',
} as const;

/**
 * Having both positions and orders open has a code of its own, so a check for HAS_OPEN_ORDERS or
 * HAS_OPEN_POSITIONS alone does not cover that case.
 */
export const ACCOUNT_DELETE_FAILURES = {
  HAS_OPENED_POSITIONS_AND_ORDERS: 'has_open_positions_and_orders',
  HAS_OPEN_ORDERS: 'has_open_orders',
  HAS_OPEN_POSITIONS: 'has_open_positions',
  IS_HAS_SUBACCOUNT: 'is_has_subaccount',
} as const;

/** Refusals to send a one-time code to a phone. */
export const OTP_REQUEST_BLOCKED = {
  ALREADY_VERIFIED: 'already_verified',
  BLOCKED_COUNTRY_CALLING_CODE: 'blocked_country_calling_code',
  DUPLICATE_PHONE_NUMBER_FOUND_IN_DELETED_ACCOUNT:
    'duplicate_phone_number_found_in_deleted_account',
  FAILED_TO_GENERATE_OR_SEND_OTP: 'failed_to_generate_or_send_otp',
  INVALID_PHONE_NUMBER_FORMAT: 'invalid_phone_number_format',
} as const;

/** Refusals of a one-time code that came by phone. */
export const OTP_VERIFICATION_BLOCKED = {
  DUPLICATE_PHONE_NUMBER_FOUND: 'duplicate_phone_number_found',
  FAILED_TO_VALIDATE_OTP: 'failed_to_validate_otp',
  INVALID_OTP: 'invalid_otp',
  MOBILE_OTP_BLOCKED: 'mobile_otp_blocked',
  VERIFY_PHONE_NUMBER_BLOCKED: 'verify_phone_number_blocked',
} as const;

/**
 * The code is the singular 'missing_document'; KYC_DETAILS_ERRORS has the plural, and neither
 * matches the other.
 */
export const KYC_ERRORS = {
  IMPORT_BLOCKED_DUE_TO_COUNTRY: 'import_blocked_due_to_country',
  KYC_ALREADY_COMPLETED: 'kyc_already_completed',
  KYC_NOT_APPROVED: 'kyc_not_approved',
  MISSING_DOCUMENT: 'missing_document',
  USER_NOT_FOUND: 'user_not_found',
} as const;

/**
 * 'bad_schema' and 'ip_blocked' equal the entries in API_ERRORS, so whichever table is consulted
 * first decides how they are handled.
 */
export const USER_PROFILE_ERRORS = {
  BAD_SCHEMA: 'bad_schema',
  COUNTRY_UPDATE_NOT_ALLOWED_FOR_KYC_IN_PROGRESS: 'country_update_not_allowed_for_kyc_in_progress',
  INVALID_NICK_NAME_FORMAT: 'invalid_nick_name_format',
  IP_BLOCKED: 'ip_blocked',
  KYC_PENDING_FOR_QIRA_COMMISSION: 'kyc_pending_for_qira_commission',
  KYC_USER_UPDATE: 'kyc_user_update',
  NICK_NAME_ALREADY_TAKEN: 'nick_name_already_taken',
} as const;

/**
 * 'server_error' differs from the 'internal_server_error' of API_ERRORS, and 'invalid_recaptcha'
 * from its 'invalid_captcha', so a check against the general table misses both.
 */
export const FORGOT_EMAIL_SEND_OTP_ERRORS = {
  INVALID_PHONE: 'invalid_phone_number_format',
  INVALID_RECAPTCHA: 'invalid_recaptcha',
  MOBILE_OTP_BLOCKED: 'mobile_otp_blocked',
  RECAPTCHA_ERROR: 'recaptcha_error',
  SERVER_ERROR: 'server_error',
  USER_NOT_FOUND: 'user_not_found',
} as const;

/**
 * Belongs to checking the code, while the table above belongs to sending it; 'server_error' is the
 * only value they share.
 */
export const FORGOT_EMAIL_VERIFY_OTP_ERRORS = {
  INVALID_OTP: 'invalid_otp',
  SERVER_ERROR: 'server_error',
  VERIFICATION_BLOCKED: 'verification_blocked',
} as const;

/**
 * Shares its last two codes with ADDRESS_UPDATE_ERRORS; only the code for the attempt limit is
 * particular to this table.
 */
export const REKYC_FACE_AUTH_ENROLL_ERRORS = {
  FAILED_ATTEMPTS_LIMIT_REACHED: 'failed_attempts_limit_reached',
  HYPERVERGE_ERROR: 'hyperverge_error',
  USER_NOT_IN_REFRESH_KYC: 'user_not_in_refresh_kyc',
} as const;

/**
 * An address already updated and a used-up update limit are separate refusals with separate codes.
 */
export const ADDRESS_UPDATE_ERRORS = {
  ADDRESS_ALREADY_UPDATED: 'address_already_updated',
  ADDRESS_UPDATE_LIMIT_REACHED: 'address_update_limit_reached',
  HYPERVERGE_ERROR: 'hyperverge_error',
  USER_NOT_IN_REFRESH_KYC: 'user_not_in_refresh_kyc',
} as const;

/**
 * INTERNAL_SERVER_ERROR has the same value as API_ERRORS.SERVER_ERROR, under a different key.
 */
export const KYC_DETAILS_ERRORS = {
  INTERNAL_SERVER_ERROR: 'internal_server_error',
  MISSING_DOCUMENTS: 'missing_documents',
} as const;

/**
 * 'user_not_found' also appears in the login, KYC and forgotten-email tables.
 */
export const REKYC_FLOW_ERRORS = {
  SUB_ACCOUNT_FOUND: 'sub_account_found',
  USER_NOT_FOUND: 'user_not_found',
} as const;
