/*
 * Creates the sandbox's users and finds them by id or address. Signing in with an unknown address
 * that begins with the name of a special case creates the user on the spot: an ordinary demo user
 * with an account is built first, and the case then changes what makes it special. User and
 * account lie in separate collections of the world and share one id. The demo user has to be added
 * first, because fixed ids and the sub-account's link depend on it.
 */
import {
  closingCash,
  fundsOf,
  portfolioMargins,
  positionsIn,
  sum,
  unrealizedProfit,
} from './margins';
import { demoAccount, emptyAccount } from './openingAccount';
import { DAY_MS, HOUR_MS, isoTime } from './times';
import type { Profile, User } from './user';
import { walletOf } from './wallet';
import { nextId, type World } from './world';

export const DEMO_EMAIL = 'demo@example.com';
export const DEMO_PASSWORD = 'demo-pass';
/**
 * User ids, and with them the phone numbers, count on from here.
 */
const DEMO_USER_ID = 4711;
/** The next users have the next numbers. */
const DEMO_PHONE_NUMBER = 9_876_543_210;

/** What makes a login special. An address belongs to the longest name that it begins with. */
const CASES: Record<string, (world: World, user: User) => void> = {
  cross(world, user) {
    // Margin takes up 42.3 % of the account's equity.
    setUse(world, user, 'cross', 0.423);
  },
  portfolio(world, user) {
    // A share above 1 means that the positions need slightly more than the account is worth.
    setUse(world, user, 'portfolio', 1.008);
  },
  emailcode: (_world, user) => {
    user.secondStep = 'email_code';
  },
  phonecode: (_world, user) => {
    user.secondStep = 'phone_otp';
  },
  mfa: (_world, user) => {
    user.secondStep = 'mfa_code';
    // Set together with the step: signing in goes by the step, while the client reads the flag in
    // the profile.
    user.profile.is_mfa_enabled = true;
  },
  emailmfa: (_world, user) => {
    user.secondStep = 'mfa_code_and_email_code';
    user.profile.is_mfa_enabled = true;
  },
  phonemfa: (_world, user) => {
    user.secondStep = 'phone_mfa';
    user.profile.is_mfa_enabled = true;
  },
  consent: (_world, user) => {
    user.signInRefusal = 'pending_user_consent';
  },
  unverified: (_world, user) => {
    user.signInRefusal = 'pending_verification';
  },
  deleted: (_world, user) => {
    user.signInRefusal = 'deleted_account_exists';
  },
  nopassword: (_world, user) => {
    user.signInRefusal = 'password_not_set';
  },
  blocked: (_world, user) => {
    user.signInRefusal = 'login_blocked';
  },
  link: (_world, user) => {
    // New users start with both services linked, so this case has to take them away.
    user.linkedServices.clear();
  },
  newbie(world, user) {
    empty(world, user);
    // This also copies the members that are undefined, which is how the expiry date of the demo
    // profile disappears.
    Object.assign(user.profile, NOT_VERIFIED);
    user.address = undefined;
    // Looked up only now, because emptying has put a new account into the world. A block set on
    // the earlier one would be lost.
    const account = world.accounts.get(user.id);
    if (account) account.tradingBlock = 'trading_blocked';
  },
  nobank(world, user) {
    empty(world, user);
  },
  nofunds(world, user) {
    empty(world, user);
    // Emptying took the bank account away as well; putting one back is all that sets this case
    // apart from the one without a bank.
    user.bankDetails = [{}];
  },
  rekyc(world, user) {
    expireIdentity(world, user, 20);
  },
  rekycfull(world, user) {
    expireIdentity(world, user, 20);
    user.renewalFlow = 'full_kyc';
    // The hint has to be set after the expiry, which writes the one for the face check.
    user.profile.tracking_info.rekyc_flow = 'full_kyc';
  },
  rekycnohint(world, user) {
    expireIdentity(world, user, 20);
    // Only the hint goes. The flow that the exchange wants remains the face check that each new
    // user starts with.
    user.profile.tracking_info.rekyc_flow = undefined;
  },
  rekycpending(world, user) {
    expireIdentity(world, user, 20);
    user.profile.proof_of_address_status = 'pending';
  },
  // Twelve and a half of the 30 days of grace are left, half a day, or none.
  rekyctwelve(world, user) {
    expireIdentity(world, user, 17.5);
  },
  rekyclastday(world, user) {
    expireIdentity(world, user, 29.5);
  },
  rekycpast(world, user) {
    expireIdentity(world, user, 31);
  },
  provisional: (_world, { profile }) => {
    profile.is_kyc_done = undefined;
    profile.is_kyc_provisioned = true;
  },
  provisionalrekyc(world, user) {
    expireIdentity(world, user, 20);
    // Expiry has set this to false. It is cleared afterwards, so that the profile says provisional
    // and not undone.
    user.profile.is_kyc_done = undefined;
    user.profile.is_kyc_provisioned = true;
  },
  nri(world, user) {
    setResidency(world, user, 'potential_nri', 'login_ip');
  },
  nribank(world, user) {
    setResidency(world, user, 'potential_nri', 'bank_account');
  },
  // Its newest log still tells of an earlier state.
  nriolder(world, user) {
    setResidency(world, user, 'potential_nri', 'login_ip');
    // Profile and log have just received the same status; changing the profile alone makes them
    // differ.
    user.profile.nri_status = 'reduce_only';
  },
  nrireduce(world, user) {
    setResidency(world, user, 'reduce_only', 'bank_account');
    const account = world.accounts.get(user.id);
    if (account) account.tradingBlock = 'trading_blocked';
  },
  nrioff(world, user) {
    empty(world, user);
    setResidency(world, user, 'positions_closed', 'bank_account');
    // As for the newcomer, the block belongs on the account that emptying has just created.
    const account = world.accounts.get(user.id);
    if (account) account.tradingBlock = 'trading_blocked';
  },
  mandate: (_world, { profile }) => {
    profile.occupation = 'Student';
    // Signing in makes it the tenth.
    profile.login_count = 9;
    profile.tracking_info.account_mandate_required = true;
  },
  sub(world, user) {
    // Signing in follows this id to open a session of the main account too. Without a demo user it
    // stays undefined, and the login is an ordinary one.
    user.mainUserId = userByEmail(world, DEMO_EMAIL)?.id;
    user.profile.is_sub_account = true;
    user.profile.account_name = 'Sub-account';
  },
};

/**
 * Laid over the demo profile, so only members that differ from a verified user appear here.
 */
const NOT_VERIFIED: Partial<Profile> = {
  is_kyc_done: false,
  kyc_expiry_date: undefined,
  phone_verification_status: 'unverified',
  phone_verified_on: null,
  proof_of_identity_status: 'not_submitted',
  proof_of_address_status: 'not_submitted',
};

export function userById(world: World, id: number): User | undefined {
  return world.users.find((user) => user.id === id);
}

export function userByEmail(world: World, email: string): User | undefined {
  // Stored addresses were trimmed and put in lower case when the user was added, so only the
  // argument needs it.
  return world.users.find(({ profile }) => profile.email === email.trim().toLowerCase());
}

/** The user of an address. Addresses of the special cases have one as soon as they are asked for. */
export function userForSignIn(world: World, email: string): User | undefined {
  // A special case is applied once, when its user is created. Later sign-ins find that user with
  // everything that has changed since.
  const known = userByEmail(world, email);
  if (known) return known;
  const name = caseOf(email);
  if (!name) return undefined;
  const user = addUser(world, email, { hasPortfolio: true });
  CASES[name]?.(world, user);
  return user;
}

function caseOf(email: string): string | undefined {
  const address = email.trim().toLowerCase();
  // An address that begins with "rekycpast" also begins with "rekyc". Sorting by length puts the
  // longer name first, so the order of the cases does not matter. Without a match the result is
  // undefined.
  return Object.keys(CASES)
    .filter((name) => address.startsWith(name))
    .sort((a, b) => b.length - a.length)[0];
}

export function addDemoUser(world: World): void {
  addUser(world, DEMO_EMAIL, { hasPortfolio: true });
}

/** Somebody who has just registered. */
export function addNewcomer(world: World, email: string, password: string): User {
  const user = addUser(world, email, { hasPortfolio: false });
  // The case runs before the lines below, which replace the demo password, services and
  // registration date with the newcomer's own.
  CASES.newbie?.(world, user);
  user.password = password;
  user.linkedServices.clear();
  user.profile.registration_date = isoTime(world.market.now);
  return user;
}

/**
 * Builds the user and the account together and stores both. Times in the past are counted from the
 * market's clock at this moment, so they look equally recent however late the user is added.
 */
function addUser(world: World, email: string, { hasPortfolio }: { hasPortfolio: boolean }): User {
  const { now } = world.market;
  const isFirst = world.users.length === 0;
  // The third user gets 4713. This relies on users never leaving the list, since a shorter list
  // would give an id out twice.
  const id = isFirst ? DEMO_USER_ID : DEMO_USER_ID + world.users.length;
  const firstOrderId = isFirst ? 9001 : nextId(world);
  // Sets five order numbers aside, 9001 to 9005 for the first user, so that later ids do not
  // collide with them. The maximum keeps the counter from running backwards.
  world.lastId = Math.max(world.lastId, firstOrderId + 4);
  const account = hasPortfolio ? demoAccount(world.market, id, firstOrderId) : emptyAccount(id);
  world.accounts.set(id, account);
  const user: User = {
    id,
    password: DEMO_PASSWORD,
    profile: demoProfile(id, email.trim().toLowerCase(), now),
    tradingPreferences: {
      default_auto_topup: false,
      vip_level: 1,
      vip_discount_factor: account.discount,
      email_preferences: {
        adl: true,
        liquidation: true,
        order_fill: true,
        stop_order_trigger: true,
        order_cancel: true,
        marketing: true,
      },
      notification_preferences: {
        adl: true,
        liquidation: true,
        order_fill: true,
        stop_order_trigger: true,
        marketing: true,
        price_alert: true,
      },
    },
    passwordAttempts: { wrong: 0, blockedUntil: 0 },
    codeAttempts: { wrong: 0, blockedUntil: 0 },
    linkedServices: new Set(['google', 'apple']),
    bankDetails: [{}],
    deposits: demoDeposits(now),
    withdrawals: [
      { id: 7702, state: 'initiated', amount: '5000', created_at: isoTime(now - 5 * HOUR_MS) },
      { id: 7655, state: 'complete', amount: '12000', created_at: isoTime(now - 9 * DAY_MS) },
    ],
    residencyLogs: [],
    address: '12 MG Road, Pune',
    renewalFlow: 'face_auth',
    passedChecks: new Set(),
    recentSearches: ['ETHUSD'],
    stories: new Map([[12, { slide: 122, completed: true }]]),
  };
  world.users.push(user);
  return user;
}

/**
 * Gives each user a profile object of its own, so that a special case can change it without
 * touching others. The phone number rises with the id: user 4712 has the one after the demo
 * user's.
 */
function demoProfile(id: number, email: string, now: number): Profile {
  return {
    id,
    email,
    first_name: 'Demo',
    last_name: 'Trader',
    nick_name: 'asha_v',
    account_name: 'Main',
    phone_number: String(DEMO_PHONE_NUMBER + id - DEMO_USER_ID),
    country: 'India',
    user_role: 'individual',
    registration_date: '2024-05-01T10:00:00Z',
    is_sub_account: false,
    is_mfa_enabled: false,
    is_kyc_done: true,
    kyc_expiry_date: isoTime(now + 471 * DAY_MS),
    phone_verification_status: 'verified',
    phone_verified_on: '2024-05-01T10:05:00Z',
    proof_of_identity_status: 'approved',
    proof_of_address_status: 'approved',
    deposit_info: [{}],
    nri_status: 'not_nri',
    occupation: 'Professional',
    login_count: 41,
    tracking_info: {
      account_mandate_required: false,
      utm_params: {},
      marketing_offer_value: '10',
    },
    permissions: { is_chatsupport_enabled: true, is_api_wendrix_enabled: true },
    referral_codes: ['ASHA10X'],
    banner_data: [
      { id: 3, banner_start_date: Math.floor((now - HOUR_MS) / 1000), banner_duration: 24 },
    ],
    first_trades_data: { first_trade_time: '2024-05-03T08:00:00Z' },
    preferences: {
      favorites: [27, 212],
      safe_session: false,
      quantity_dropdown_preference: {
        inverse: null,
        vanilla: { usdt_settled: 'cont', non_usdt_settled: null },
      },
      ...Object.fromEntries(FLAGS_ON.map((flag) => [flag, true])),
      ...Object.fromEntries(FLAGS_OFF.map((flag) => [flag, false])),
    },
  };
}

/**
 * Preferences that start as true. The names become keys of the profile's preferences, so they must
 * match what the client reads.
 */
const FLAGS_ON = [
  'alwaysShowOnMobile',
  'blinkingEnabled',
  'fatFingerProtection',
  'limitOrder',
  'marketOrder',
  'stopLimitOrder',
  'stopMarketOrder',
  'takeProfitLimitOrder',
  'takeProfitMarketOrder',
  'trailingStopOrder',
  'orderPlacedFromCharts',
  'showCloseAllPosition',
  'showOrderOnChart',
  'showTicker',
  // The client knows it by this spelling.
  'tradeDetailsForScoialShare',
  'tradeToOrderBookedPriceFill',
  'trollBoxEnabled',
];

/**
 * Written out as false, so that the client finds a value instead of a missing key.
 */
const FLAGS_OFF = [
  'positionSizeForSocialShare',
  'positionForSocialShare',
  'showMarketOrdersForOptionsInBracket',
];

/**
 * One failed deposit from 170 minutes ago and one complete from six days ago, newest first.
 */
function demoDeposits(now: number): object[] {
  return [
    {
      order_id: 'DEP-88120',
      payment_method: 'UPI',
      amount: '2000',
      state: 'failed',
      created_at: isoTime(now - 170 * 60_000),
      meta_data: { error_code: 'non_whitelisted_bank_account_transaction' },
    },
    {
      order_id: 'DEP-87002',
      payment_method: 'IMPS',
      amount: '42000',
      state: 'complete',
      created_at: isoTime(now - 6 * DAY_MS),
      meta_data: {},
    },
  ];
}

/** Takes positions, money and bank away, as before the first deposit. */
function empty(world: World, user: User): void {
  // Puts a new account in place of the old one instead of clearing it, so a reference fetched
  // earlier no longer leads to the user's account.
  world.accounts.set(user.id, emptyAccount(user.id));
  user.bankDetails = [];
  user.deposits = [];
  user.withdrawals = [];
  user.profile.deposit_info = null;
  user.profile.first_trades_data = {};
}

/** Gives the account just as much money as makes its positions take up a share of it. */
function setUse(world: World, user: User, mode: 'cross' | 'portfolio', share: number): void {
  const account = world.accounts.get(user.id);
  if (!account) return;
  const { market } = world;
  // Read before the mode changes, so these margins are those of the mode in which the account was
  // opened.
  const { orderMargin, positionMargin } = fundsOf(market, account, 'USD');
  account.marginMode = mode;
  // For a portfolio the result is the cash from closing all positions, options included; otherwise
  // it is the unrealised profit, and resting orders count towards the margin.
  const [margin, result] =
    mode === 'portfolio'
      ? [
          portfolioMargins(market, account).positionMargin,
          sum(positionsIn(account, 'USD'), (position) => closingCash(market, position)),
        ]
      : [orderMargin + positionMargin, unrealizedProfit(market, account)];
  // The share is margin ÷ (balance + result), solved here for the balance and rounded to cents.
  // With 1058.4 of margin, a result of 72.173 and a share of 0.423 this gives 2502.13 − 72.17,
  // about 2429.95.
  walletOf(account, 'USD').balance = Math.round((margin / share - result) * 100) / 100;
}

/**
 * Fractions of a day are allowed. Callers that want another hint or state must set it after this
 * call, which overwrites them.
 */
function expireIdentity(world: World, { profile }: User, daysAgo: number): void {
  profile.is_kyc_done = false;
  profile.is_kyc_refresh_required = true;
  profile.kyc_expiry_date = isoTime(world.market.now - daysAgo * DAY_MS);
  profile.tracking_info.rekyc_flow = 'face_auth';
}

/**
 * Writes the status to the profile and to a single log entry from a day ago, which replaces
 * earlier entries and names what set it off.
 */
function setResidency(world: World, user: User, status: string, trigger: string): void {
  user.profile.nri_status = status;
  user.residencyLogs = [
    {
      created_at: isoTime(world.market.now - DAY_MS),
      status,
      meta_data: { triggered_type: trigger },
    },
  ];
}
