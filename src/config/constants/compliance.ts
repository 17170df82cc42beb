/** The second step that a login needs. */
export const AuthVerificationType = {
  EMAIL: 'email_code',
  EMAIL_MFA: 'mfa_code_and_email_code',
  MFA: 'mfa_code',
  PHONE: 'phone_otp',
  PHONE_MFA: 'phone_mfa',
} as const;
export type AuthVerificationType = (typeof AuthVerificationType)[keyof typeof AuthVerificationType];

export const OAuthProviders = {
  APPLE: 'apple',
  GOOGLE: 'google',
} as const;
export type OAuthProvider = (typeof OAuthProviders)[keyof typeof OAuthProviders];

export enum LoggedUserType {
  MAIN_ACCOUNT_LOGIN = 0,
  SUB_ACCOUNT_LOGIN = 1,
  SWITCHED_SUB_ACCOUNT = 2,
}

/** Onboarding steps in the order in which a new user takes them. */
export enum STEPS_ENUM {
  COMPLETE_KYC = 1,
  ADD_BANK = 2,
  ADD_FUNDS = 3,
  KYC_DONE = 4,
  REKYC = 5,
}

export const REKYC_FLOWS = {
  FACE_AUTH: 'face_auth',
  FULL_KYC: 'full_kyc',
} as const;
export type ReKycFlow = (typeof REKYC_FLOWS)[keyof typeof REKYC_FLOWS];

export const KYC_VENDORS = {
  HYPERVERGE: 'hyperverge',
  IDFY: 'idfy',
} as const;

/** How far a non-resident Indian (NRI) has been taken off the exchange. */
export const NRI_STATUS_VALUES = {
  NOT_NRI: 'not_nri',
  OFFBOARDED: 'offboarded',
  POSITIONS_CLOSED: 'positions_closed',
  POTENTIAL_NRI: 'potential_nri',
  REDUCE_ONLY: 'reduce_only',
  REFERRAL_WITHDRAWAL_RAISED: 'referral_withdrawal_raised',
  REFERRAL_WITHDRAWAL_SUCCESS: 'referral_withdrawal_success',
  WITHDRAWAL_RAISED: 'withdrawal_raised',
  WITHDRAWAL_SUCCESS: 'withdrawal_success',
} as const;

/** Who registered and verified a phone by then falls under the earlier KYC rules. */
export const KYC_UPDATE_DATE = '2023-01-06T12:30:00.000Z';
export const KYC_UPGRADE_TRADING_BLOCKED_DATE = '2023-03-31T00:00:00.000Z';
export const SINGAPORE_TRADING_REVOKED_DATE = '2023-07-17T00:00:00Z';

/** Days after the KYC has expired in which it can still be renewed. */
export const GRACE_DAYS_FOR_REFRESH_KYC = 30;

/** Countries, as the profile spells them, whose users verify in one step. */
export const COUNTRIES_WITH_SINGLE_VERIFICATION_FLOW: readonly string[] = [
  'India',
  'Canada (except Ontario & Quebec)',
];

export const indianStatesAndUnionTerritories = [
  'Andaman and Nicobar Islands',
  'Andhra Pradesh',
  'Arunachal Pradesh',
  'Assam',
  'Bihar',
  'Chandigarh',
  'Chhattisgarh',
  'Dadra and Nagar Haveli and Daman and Diu',
  'Delhi',
  'Goa',
  'Gujarat',
  'Haryana',
  'Himachal Pradesh',
  'Jammu & Kashmir',
  'Jharkhand',
  'Karnataka',
  'Kerala',
  'Ladakh',
  'Lakshadweep',
  'Madhya Pradesh',
  'Maharashtra',
  'Manipur',
  'Meghalaya',
  'Mizoram',
  'Nagaland',
  'Odisha',
  'Puducherry',
  'Punjab',
  'Rajasthan',
  'Sikkim',
  'Tamil Nadu',
  'Telangana',
  'Tripura',
  'Uttar Pradesh',
  'Uttarakhand',
  'West Bengal',
] as const;

export const occupations = [
  'Self-Employed',
  'Salaried Private Sector',
  'Salaried Public Sector',
  'Business',
  'Professional',
  'Student',
  'Retired',
  'Housewife',
  'Not Working',
] as const;
export type Occupation = (typeof occupations)[number];

export const incomeBrackets = [
  '1-5 lakhs',
  '5 to 10 lakhs',
  '10 to 25 lakhs',
  '25-50 lakhs',
  '50 lakhs - 1 cr',
  '1cr - 5 cr',
  '5cr and above',
] as const;
