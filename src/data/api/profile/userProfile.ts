/** What the user chose for each display and order form. The server knows further ones. */
export const DEFAULT_USER_PREFERENCES = {
  alwaysShowOnMobile: true,
  blinkingEnabled: true,
  fatFingerProtection: true,
  limitOrder: true,
  marketOrder: true,
  orderPlacedFromCharts: true,
  positionSizeForSocialShare: false,
  showCloseAllPosition: true,
  showMarketOrdersForOptionsInBracket: false,
  showOrderOnChart: true,
  showTicker: true,
  stopLimitOrder: true,
  stopMarketOrder: true,
  takeProfitLimitOrder: true,
  takeProfitMarketOrder: true,
  // The server spells it so.
  tradeDetailsForScoialShare: true,
  tradeToOrderBookedPriceFill: true,
  trailingStopOrder: true,
  trollBoxEnabled: true,
};

/** The preferences that the user can switch. One of them is off until it is chosen, without a default. */
export type UserPreferenceId = keyof typeof DEFAULT_USER_PREFERENCES | 'positionForSocialShare';

/** The unit in which the user enters quantities, for each kind of contract. */
export interface QuantityDropdownPreference {
  inverse?: string | null;
  vanilla?: { usdt_settled?: string | null; non_usdt_settled?: string | null };
}

export interface UserPreferences extends Partial<typeof DEFAULT_USER_PREFERENCES> {
  /** The products of the watchlist. */
  favorites?: number[];
  quantity_dropdown_preference?: QuantityDropdownPreference;
  safe_session?: boolean;
  [field: string]: unknown;
}

/** Fields that no reader names stay in the record. */
export interface UserProfile {
  id?: number;
  email?: string;
  first_name?: string;
  last_name?: string;
  nick_name?: string;
  account_name?: string;
  phone_number?: string;
  /** "isolated", "cross" or "portfolio". */
  margin_mode?: string;
  preferences?: UserPreferences;
  is_sub_account?: boolean;
  /** Logins and changes of the account take a code of the authenticator too. */
  is_mfa_enabled?: boolean;
  tracking_info?: { marketing_offer_value?: string; rekyc_flow?: string; [field: string]: unknown };
  permissions?: {
    is_chatsupport_enabled?: boolean;
    is_api_wendrix_enabled?: boolean;
    [field: string]: unknown;
  };
  country?: string;
  user_role?: string;
  registration_date?: string;
  nri_status?: string;

  kyc_expiry_date?: string;
  is_kyc_done?: boolean;
  is_kyc_provisioned?: boolean;
  is_kyc_refresh_required?: boolean;
  phone_verification_status?: string;
  phone_verified_on?: string | null;
  proof_of_identity_status?: string;
  proof_of_address_status?: string;

  deposit_info?: unknown[] | null;
  referral_codes?: string[];
  /** The banners for this user alone, from their start in Unix seconds on for so many hours. */
  banner_data?: { id: number; banner_start_date?: number; banner_duration?: number }[] | null;
  first_trades_data?: { first_trade_time?: string };
  [field: string]: unknown;
}
