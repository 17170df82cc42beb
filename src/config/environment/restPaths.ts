/*
 * Collects the REST paths by subject, as constant strings or, where an id or a page number goes
 * in, as small functions that return the finished path. `OPEN_ENDPOINTS` cuts across these tables:
 * it repeats some of their paths to mark requests that carry no login. The two are not linked by
 * code, so a path changed in a table has to be changed in that list as well, or its request no
 * longer counts as open.
 */
import { buildSettings } from './buildSettings';

// Paths below the address of the API. Some lack the leading slash; the HTTP client joins both kinds
// with exactly one.

/** Paths sent without the Authorization header. A longer path below one of them is not open. */
export const OPEN_ENDPOINTS: readonly string[] = [
  '/v2/assets',
  '/v2/spot_indices',
  '/v2/products/universal_search',
  '/v2/products/redacted',
  '/v2/tickers',
  '/v2/products',
  '/v2/stats',
  '/v2/settings',
  '/v2/funds',
  '/v2/offers',
  '/v2/ip_details',
  '/v2/options/market',
  '/v2/chart/config',
  '/v2/chart/symbols',
  '/v2/chart/history',
  '/v2/market/futures',
  '/v2/market/options',
  '/v2/market/move_options',
  '/v2/market/option_combos',
  '/web/options_chain',
  '/web/options/info',
];

/**
 * `ipDetails` is the entry here that is also in the open list; the profile and login paths are
 * not. `loginMfaVerification` and `verify2fa` share one path, so a change to it concerns both.
 */
export const USER_API = {
  consentLogin: '/v2/user/consent',
  activeLogins: '/v2/profile/active_logins',
  changePassword: '/v2/profile/change_password',
  disableMFAProfile: '/v2/profile/disable_mfa_with_captcha',
  disableMFAUser: '/v2/user/disable_mfa_with_captcha',
  emailOtpResend: '/v2/login/email_verification_code',
  enableMFA: '/v2/profile/enable_mfa',
  forgotPassword: '/v2/forgot_password',
  ipDetails: '/v2/ip_details',
  kycDetails: '/v2/profile/kyc_document_detail',
  rekycFlow: '/v2/rekyc/flow',
  login: '/v2/login',
  loginEmailVerification: 'v2/login_with_email_code',
  loginHistory: '/v2/profile/login_history',
  loginMfaVerification: '/v2/login/mfa_auth',
  loginPhoneOTPVerification: '/v2/login/login_with_phone_otp',
  logout: '/v2/logout',
  profile: '/v2/profile',
  refreshToken: '/v2/profile/refresh_token',
  resendVerificationEmail: '/v2/register/resend_email_verification_code',
  resetPassword: '/v2/reset_password',
  signUp: '/v2/register/sign_up',
  checkReferralCode: '/v2/users/referral_codes',
  tradingPreferences: '/v2/users/trading_preferences',
  updatePreferences: '/v2/profile/update_preferences',
  updateProfile: '/v2/profile/update',
  usersProfile: 'v2/users/profile',
  verify2fa: '/v2/login/mfa_auth',
  verifyRegistrationEmail: '/v2/register/verify_email_with_captcha',
  sendVerificationCodeOnPhone: '/v2/login/verification_code_on_phone_number',
  linkAccount: '/v2/oauth/add_to_existing_account',
  getBankAccount: '/v2/user_bank_details',
  kycStatusGlobal: '/v2/kyc/kyc_verification_status_new',
  kycImportFromGlobal: '/v2/kyc/import_from_global_iam',
  addPhoneNumber: 'v2/profile/phone_verification/add',
  resendMobileOtp: 'v2/profile/phone_verification/resend_otp',
  verifyMobileOtp: 'v2/profile/phone_verification/verify',
  bellAlerts: '/v2/bell_alerts',
  updateUserAttribute: '/v2/user/send_update_attribute_otp',
  verifyUserAttribute: '/v2/user/verify_attribute_update_otp',
  rekycFaceAuthEnroll: 'v2/rekyc/face_auth/enroll',
  updateAdressHyperverge: 'v2/hyperverge/address_update',
  updateIncomeSource: '/v2/user/account_mandate',
  stories: '/v2/stories/user_progress',
  updateStories: '/v2/stories/update_user_progress',
  myReferrals: '/v2/users/my_referrals',
  sendForgotEmailOtp: '/v2/forgot_email/send_otp',
  verifyForgotEmailOtp: '/v2/forgot_email/verify_otp',
  nriStatusLogs: '/v2/user/nri_status_logs',
} as const;

export const SEARCH_API = {
  saveLastProductSearch: '/v2/save_last_product_search',
} as const;

/**
 * The two exchange paths are relative to the API, while `googleUserInfo` gets its host from the
 * build settings as the module loads. `site` has removed a slash at the end of that host, so the
 * path is joined with one.
 */
export const OAUTH_API = {
  login: '/v2/oauth/login',
  register: '/v2/oauth/register',
  /** A complete address on Google's host; the user's Google token goes into its query. */
  googleUserInfo: `${buildSettings.sites.googleApi}/oauth2/v3/userinfo`,
} as const;

/**
 * `offers` is open, but `offersApplied` below it is not, since the list matches whole paths.
 */
export const OFFERS_API = {
  offers: '/v2/offers',
  offersApplied: '/v2/offers/applied',
} as const;

export const BANNERS_API = {
  banners: '/v2/banners',
} as const;

/**
 * These three are in the open list. `funds` appears again in `WALLET_API` with the same path.
 */
export const GENERAL_API = {
  funds: '/v2/funds',
  settings: '/v2/settings',
  stats: '/v2/stats',
} as const;

export const CHART_API = {
  history: '/v2/chart/history',
} as const;

/** On `STATIC_PAGES_URL`, for when the exchange itself does not tell its settings. */
export const GITHUB_FALLBACK_API = {
  settings: 'india-data/settings/prod.json',
} as const;

/**
 * `funds` is open, whereas `holdings`, one step below it, is not. The two withdrawal address
 * entries differ in more than name: one path ends in the plural, the other in the singular.
 */
export const WALLET_API = {
  address: '/v2/deposits/address',
  balances: '/v2/wallet/balances',
  conversion: '/v2/conversion',
  conversionConfig: '/v2/conversion/config',
  deposits: '/v2/deposits',
  equityChange: '/v2/users/account_analytics/equity_change',
  funds: '/v2/funds',
  holdings: 'v2/funds/holdings',
  submitWithdrawals: '/v2/withdrawals/create',
  unverifiedUsersWithdrawalLimit: '/v2/withdrawals/available_limit_for_non_kyc_user',
  withdrawalAddress: '/v2/wallets/user_withdrawal_addresses',
  withdrawalAddressMutate: '/v2/wallets/user_withdrawal_address',
  withdrawalCancel: '/v2/withdrawals/cancel',
  withdrawalEmailOtp: '/v2/withdrawals/confirmation_code',
  withdrawalLimit: '/v2/withdrawals/limits',
  withdrawalTradingCredits: '/v2/trading_credits',
  withdrawalTradingCreditsForfeit: '/v2/trading_credits/forfeit',
  withdrawals: '/v2/withdrawals',
  fiatDeposits: 'v2/wallet/fiat_deposits',
} as const;

/**
 * `expires` brings its own query, so a further parameter has to be joined with "&" and not with
 * "?". Beside the open product lists stand paths that are missing from the open list, such as
 * `recentProductSearch` and `productsTickerRedacted`.
 */
export const PRODUCTS_API = {
  assets: '/v2/assets',
  expires: '/v2/products?states=expired',
  // The id 27 gives "/v2/products/27/orders/leverage". Encoding matters for a string id, in which
  // a slash would otherwise add a segment.
  leverage: (productId: number | string) =>
    `/v2/products/${encodeURIComponent(productId)}/orders/leverage`,
  optionsChain: '/web/options_chain',
  optionsExpiryInfo: '/web/options/info',
  products: '/v2/products',
  productsRedacted: '/v2/products/redacted',
  productsTickerRedacted: '/web/tickers',
  search: '/v2/products/universal_search',
  recentProductSearch: '/v2/recent_product_search',
  spotIndices: '/v2/spot_indices',
  eventSummary: 'v2/events/summary',
} as const;

export const TICKERS_API = {
  allTickers: '/v2/tickers',
  // Encoding keeps the symbol within its segment: "../orders?x=1" becomes "..%2Forders%3Fx%3D1",
  // so it neither climbs to another path nor starts a query. An ordinary symbol such as
  // "C-BTC-90000-300126" passes unchanged, as letters, digits and hyphens are not encoded. The
  // result lies below "/v2/tickers" and is therefore not open, unlike `allTickers`.
  singleTicker: (symbol: string) => `/v2/tickers/${encodeURIComponent(symbol)}`,
} as const;

export const POSITIONS_API = {
  autoTopUp: '/v2/positions/auto_topup',
  changeMargin: 'v2/positions/change_margin',
  closeAll: '/v2/positions/close_all',
  margined: '/v2/positions/margined',
} as const;

/**
 * `orders` is the parent of the other paths here, and none of the five is open.
 */
export const ORDERS_API = {
  basket: '/v2/orders/basket',
  bracket: '/v2/orders/bracket',
  cancelAll: '/v2/orders/all',
  estimateMargin: '/v2/orders/estimate_margin',
  orders: '/v2/orders',
} as const;

/**
 * The four paths are in the open list. The key `optionsCombos` and its path "option_combos" are
 * spelt differently.
 */
export const MARKET_API = {
  futures: '/v2/market/futures',
  moveOptions: '/v2/market/move_options',
  options: '/v2/market/options',
  optionsCombos: '/v2/market/option_combos',
} as const;

/**
 * The three page builders take size before number and count pages from 1. A default applies to an
 * omitted or undefined argument: `getFillsHistory(undefined, 2)` gives "page_size=10&page_num=2".
 * The numbers go in as they are, with no check for zero or negative values, so the caller answers
 * for their range.
 */
export const TRANSACTION_LOGS_API = {
  downloadFillsHistory: '/v2/fills/history/download/csv',
  downloadOrderHistory: '/v2/orders/history/download/csv',
  downloadWalletTransactions: 'v2/wallet/transactions/download',
  getFillsHistory: (pageSize = 10, pageNumber = 1) =>
    `/v2/fills?page_size=${pageSize}&page_num=${pageNumber}`,
  getInvestHistory: 'v2/funds/ledger',
  getOrderHistory: (pageSize = 10, pageNumber = 1) =>
    `/v2/orders/history?page_size=${pageSize}&page_num=${pageNumber}`,
  // Without a leading slash, unlike the two builders above, so it depends on the client's joining.
  getWalletTransactions: (pageSize = 10, pageNumber = 1) =>
    `v2/wallet/transactions?page_size=${pageSize}&page_num=${pageNumber}`,
} as const;

export const SECURITY_API = {
  allActiveLogins: '/v2/all_active_logins',
  createDeleteAccountTicket: '/v2/freshdesk/tickets',
  logoutAllDevices: '/v2/logout_all',
  deleteAccount: '/v2/profile/delete_account',
} as const;

/**
 * The paths mix "sub_account" and "sub_accounts", so a new one cannot be derived from its
 * neighbours.
 */
export const SUB_ACCOUNT_API = {
  subAccountTotalEquity: '/v2/sub_accounts/total_equity',
  subAccount: '/v2/sub_account',
  subAccountAuthToken: '/v2/sub_account/auth_token',
  subAccountBalanceTransfer: '/v2/wallets/sub_account_balance_transfer',
  subAccountsTransferHistory: '/v2/wallets/sub_accounts_transfer_history',
} as const;
