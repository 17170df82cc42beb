import type { Attempts, SecondStep, SignInService } from './session';

/** What a user's profile says, in the form in which the client reads it. */
export interface Profile {
  id: number;
  email: string;
  first_name: string;
  last_name: string;
  nick_name: string;
  account_name: string;
  phone_number: string;
  country: string;
  user_role: string;
  registration_date: string;
  is_sub_account: boolean;
  is_mfa_enabled: boolean;
  is_kyc_done?: boolean;
  is_kyc_provisioned?: boolean;
  is_kyc_refresh_required?: boolean;
  kyc_expiry_date?: string;
  phone_verification_status: string;
  phone_verified_on: string | null;
  proof_of_identity_status: string;
  proof_of_address_status: string;
  deposit_info: object[] | null;
  nri_status: string;
  occupation: string;
  login_count: number;
  tracking_info: {
    account_mandate_required: boolean;
    utm_params: Record<string, string>;
    rekyc_flow?: string;
    marketing_offer_value?: string;
  };
  permissions: { is_chatsupport_enabled: boolean; is_api_wendrix_enabled: boolean };
  referral_codes: string[];
  banner_data: { id: number; banner_start_date: number; banner_duration: number }[];
  first_trades_data: { first_trade_time?: string };
  preferences: Record<string, unknown> & { favorites: number[]; safe_session: boolean };
}

export interface TradingPreferences {
  default_auto_topup: boolean;
  vip_level: number;
  vip_discount_factor: number;
  email_preferences: Record<string, boolean>;
  notification_preferences: Record<string, boolean>;
}

/** Why a right password does not let a user in yet. */
export type SignInRefusal =
  | 'pending_user_consent'
  | 'pending_verification'
  | 'deleted_account_exists'
  | 'password_not_set'
  | 'login_blocked';

/** What the vendor has been asked to check. A whole verification takes documents and selfie. */
export type CheckPurpose = 'documents' | 'selfie' | 'renewal' | 'address' | 'contact';

/** A new address or phone number, which waits for the user's face. */
export interface ContactChange {
  attribute: 'email' | 'phone_number';
  value: string;
}

export interface IdentityCheck {
  userId: number;
  purpose: CheckPurpose;
  change?: ContactChange;
}

export interface User {
  id: number;
  password: string;
  profile: Profile;
  tradingPreferences: TradingPreferences;
  secondStep?: SecondStep;
  signInRefusal?: SignInRefusal;
  passwordAttempts: Attempts;
  /** For codes that are sent without a login. */
  codeAttempts: Attempts;
  /** The services that log the user in. */
  linkedServices: Set<SignInService>;
  mainUserId?: number;
  bankDetails: object[];
  deposits: object[];
  withdrawals: { state: string; [field: string]: unknown }[];
  residencyLogs: object[];
  /** As on the user's documents; absent until they have been checked. */
  address?: string;
  /** How the exchange wants the identity renewed, whether or not the profile hints at it. */
  renewalFlow: 'face_auth' | 'full_kyc';
  /** What a whole verification has seen of the user so far. */
  passedChecks: Set<'documents' | 'selfie'>;
  /** The answers of the last declaration of income and operator. */
  accountMandate?: object;
  recentSearches: string[];
  /** Last slide seen and whether the story was finished, by story. */
  stories: Map<number, { slide: number; completed: boolean }>;
}
