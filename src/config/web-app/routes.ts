/*
 * Builds, when the module loads, the addresses that the app opens. Small helpers put a path behind
 * `base` or `absolute_base`; `accountPage` builds on `page`, and `securityPage` and
 * `transactionLogPage` build on `accountPage`, so a change of one root moves the pages under it.
 * The results are grouped in `account` and `resources`, which `routes` joins with the rest.
 * Placeholders such as `:product` or `:chartType` stay in the strings as written, so they must be
 * filled in before such an address is opened. Two tests at the end recognise login and signup
 * addresses.
 */
import { buildSettings } from '../environment/buildSettings';
import { IS_PRODUCTION_ENV } from '../environment/environment';
import { outsideSites } from '../environment/outsideSites';
import { sandboxOrigin } from '../environment/servers';
import {
  API_DOCS_URL,
  absolute_base,
  base,
  PLATFORM_STATUS_URL_INDIAN_EXCHANGE,
  USER_GUIDE_URL,
  YOUTUBE_LINK,
} from './links';

const { pages, servers, sites } = buildSettings;

/** A page of the web application. */
const page = (path: string) => base + path;
/** A page of the site around the web application. */
const sitePage = (path: string) => absolute_base + path;

/**
 * The path brings its own leading slash. Without a path the result is the account root with
 * nothing after it: `accountPage('/bots')` ends in "/app/account/bots" and `accountPage()` in
 * "/app/account".
 */
const accountPage = (path = '') => page(`/account${path}`);
/**
 * Nested one level deeper: `securityPage('/change_password')` hands "/security/change_password" to
 * `accountPage`, so the address ends in "/app/account/security/change_password".
 */
const securityPage = (path = '') => accountPage(`/security${path}`);
const transactionLogPage = (path = '') => accountPage(`/transaction_logs${path}`);

/**
 * Gives both pages of a family: for "futures" they end in "/app/futures/markets" and
 * "/app/futures/trade". The family is a part of the path and can differ from the key in `routes`:
 * `turbo` is built from "turbo_options" and `irs` from "interest_rate_swaps". Groups with only one
 * of the two pages, such as `favorites`, are written out instead.
 */
const productPages = (family: string) => ({
  markets: page(`/${family}/markets`),
  trade: page(`/${family}/trade`),
});

/**
 * Chosen once at load and used only for `wendrix`, so builds outside production send the sign-in
 * to the development assistant.
 */
const assistant = IS_PRODUCTION_ENV ? outsideSites.assistant : outsideSites.assistantDevelopment;

/**
 * Keys and paths are separate names: `withdrawal_bank_history` opens "/fiat_withdrawal_history"
 * and `portfolioMargin` opens "/portfolio", so an address can't be derived from its key.
 * `rekycVerification` is the page of `identityVerification` with a query added: comparing whole
 * addresses tells the two apart, comparing paths does not.
 */
const account = {
  default: accountPage(),
  accountAnalytics: { default: accountPage('/account_analytics') },
  activeWebhooks: accountPage('/active_webhooks'),
  balances: accountPage('/balances'),
  bankDetails: accountPage('/bank_details'),
  bots: accountPage('/bots'),
  buy_crypto: accountPage('/buy_crypto'),
  createapikeys: accountPage('/manageapikeys/create'),
  deposit: accountPage('/deposit'),
  deposit_history: accountPage('/deposit_history'),
  fiat_deposit_history: accountPage('/fiat_deposit_history'),
  identityVerification: accountPage('/identityVerification'),
  manageapikeys: accountPage('/manageapikeys'),
  my_account: accountPage('/my_account'),
  withdrawal_confirmation: accountPage('/withdrawal/confirm'),
  withdrawal_history: accountPage('/withdrawal_history'),
  portfolioMargin: accountPage('/portfolio'),
  positions: accountPage('/positions'),
  preferences: accountPage('/preferences'),
  profile: accountPage('/profile'),
  rekycVerification: accountPage('/identityVerification?rekyc_details_modal=true'),
  signalTrading: accountPage('/signal_trading'),
  signalTradingInfo: accountPage('/signal_trading_info'),
  subAccounts: accountPage('/subaccounts'),
  subAccountsSwitch: accountPage('/sub_accounts_switch'),
  trackDeposit: accountPage('/track_deposit'),
  transferFunds: accountPage('/transfer_funds'),
  withdrawal: accountPage('/withdrawal'),
  withdrawalBank: accountPage('/withdrawal_bank'),
  withdrawal_bank_history: accountPage('/fiat_withdrawal_history'),
  security: {
    default: securityPage(),
    account_activity: securityPage('/account_activity'),
    address_management: securityPage('/address_management'),
    change_password: securityPage('/change_password'),
    twofa: {
      enable_2fa: securityPage('/settings_2fa'),
      disable_2fa: securityPage('/settings_disable_2fa'),
    },
  },
  transactionLog: {
    default: transactionLogPage(),
    asset_history: transactionLogPage('/asset_history'),
    invoices: transactionLogPage('/invoices'),
    order_history: transactionLogPage('/order_history'),
    trade_history: transactionLogPage('/trade_history'),
    transfer_history: transactionLogPage('/transfer_history'),
  },
};

/**
 * Mixes three kinds of address: site pages through `sitePage`, application pages through `page`,
 * and complete addresses from the settings or `links.ts`, which must not get a base put in front.
 * `signalTradingTutorialBlog` takes the sandbox origin when there is one and the global site
 * otherwise. The support addresses are written out here and again in `links.ts`, so a moved
 * support page has to be changed in both.
 */
const resources = {
  blog: sitePage('/blog'),
  contractSpec: sitePage('/contracts'),
  insuranceFund: sitePage('/insurance-fund'),
  tradingFees: sitePage('/fees'),
  priceAlerts: page('/alerts'),
  settings: page('/settings'),
  settlementPrices: page('/expired_futures_and_options'),
  supportHome: sitePage('/support'),
  supportCenter: sitePage('/support/solutions'),
  supportTicket: sitePage('/support/ticket'),
  taxInfo: sitePage('/support/solutions?categoryId=80000464974&folderId=80000720764'),
  signalTradingTutorialBlog: `${sandboxOrigin || sites.global}/support/solutions?categoryId=80000464981&folderId=80000726084&articleId=80001141030`,
  apiDocs: API_DOCS_URL,
  platformStatus: PLATFORM_STATUS_URL_INDIAN_EXCHANGE,
  userGuide: USER_GUIDE_URL,
  youtubeChannel: YOUTUBE_LINK,
  youtubeLink: YOUTUBE_LINK,
  community: `${outsideSites.community}/`,
  algoCommunity: `${outsideSites.community}/c/apis-algo-trading/6`,
  ccxt: pages.ccxt,
  vantuRestClient: pages.restClient,
  demoTrading: `${servers.indiaDemoWeb}/app`,
};

/** The pages that native screens open, most of them in the hosted web application. */
export const routes = {
  account,
  resources,
  futures: productPages('futures'),
  options: productPages('options'),
  move_options: productPages('move_options'),
  spot: productPages('spot'),
  spreads: productPages('spreads'),
  turbo: productPages('turbo_options'),
  irs: productPages('interest_rate_swaps'),
  optionsCombos: productPages('options_combos'),
  options_chain: productPages('options_chain'),
  favorites: { markets: page('/favorites/markets') },
  optionAnalytics: { markets: page('/options_analytics/markets') },
  robo_strategies: { markets: page('/robo-strategies/markets') },
  easy_options: { default: page('/easy_options'), trade: page('/easy_options/trade') },
  basketOrder: { trade: page('/basketOrder/trade') },
  default: page('/'),
  algo: { marketplace: page('/algo_marketplace') },
  api: page('/api'),
  balanceCoin: page('/balanceCoin'),
  bell_alerts: page('/bell_alerts'),
  chartingLibrary: page('/charting_library'),
  contracts: page('/contracts'),
  convert: page('/convert'),
  customLeaderBoard: page('/:product/leaderboard'),
  degradedModePage: page('/server_unavailable_manage_holdings_only'),
  disable2fa: page('/disable2fa'),
  embedChart: page('/tradingview/:chartType/:contractType/:assetSymbol/:productSymbol'),
  expired_charts: page('/expired_charts'),
  expired_futures: page('/expired_futures'),
  expired_futures_and_options: page('/expired_futures_and_options'),
  forgotPassword: page('/forgot_password'),
  homepage: { default: page('/home') },
  linkAccount: page('/link-account'),
  login: page('/login'),
  verifyEmailWithLink: page('/verify_email_with_link'),
  webAppHome: page('/futures/markets'),
  logo: page('/logo/:type'),
  maintenance: page('/maintenance'),
  offers: sitePage('/offers'),
  optionsAnalyticsDashboard: { default: page('/options_analytics') },
  optionsLeaderboard: page('/options/leaderboard'),
  portfolio: page('/portfolio'),
  recoverDeleteAccount: page('/recover_deleted_account'),
  references: page('/references'),
  referral: page('/referral'),
  referralProgram: sitePage('/referral-program'),
  resetPassword: page('/reset_password'),
  riskViewAll: page('/risk_view/:asset_symbol'),
  signup: page('/signup'),
  spotMarket: page('/spot-market'),
  tradeHistory: page('/trade_history'),
  trollbox: page('/trollbox'),
  universalSearchMobile: page('/universal_search'),
  updatePassword: page('/update_password'),
  usefulResources: page('/useful_resources'),
  verifyRegister: page('/register/verify'),
  /** The assistant's sign-in with the user's token in the query: never log or share that address. */
  wendrix: `${assistant}/api/auth/token`,
} as const;

/**
 * Looks for the text anywhere in the address, so a query after it still matches: `routes.login`
 * passes with or without one, because `base` ends in "/app". Upper and lower case count as
 * different.
 */
export const isLoginRoute = (address: string) => address.includes('app/login');
export const isSignupRoute = (address: string) => address.includes('app/signup');
