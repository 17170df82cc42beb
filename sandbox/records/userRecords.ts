/*
 * Shapes users and sessions into the bodies that the login and profile requests return. A login
 * ends either in secondStepRecord, whose token must be handed in with the code, or in
 * sessionRecord, whose token belongs to an open session. The functions only read the world and
 * build new objects.
 */
import { decimalText } from '../world/decimal';
import type { Session } from '../world/session';
import { seconds } from '../world/times';
import type { User } from '../world/user';
import { userById } from '../world/users';
import type { World } from '../world/world';

/**
 * The margin mode lives on the account, not in the profile; it is undefined for a user without an
 * account.
 */
export function profileRecord(world: World, user: User) {
  return { ...user.profile, margin_mode: world.accounts.get(user.id)?.marginMode };
}

/** What a finished login hands over. */
export function sessionRecord(world: World, user: User, session: Session) {
  const { profile } = user;
  // A session that came from a main account carries that session's token. If the main session is
  // no longer in the map, main_account is undefined as well.
  const main = session.mainToken === undefined ? undefined : world.sessions.get(session.mainToken);
  return {
    token: session.token,
    expires_at: seconds(session.expiresAt),
    main_account: main && {
      token: main.token,
      expires_at: seconds(main.expiresAt),
      email: userById(world, main.userId)?.profile.email,
    },
    id: profile.id,
    email: profile.email,
    first_name: profile.first_name,
    last_name: profile.last_name,
    country: profile.country,
    registration_date: profile.registration_date,
    is_mfa_enabled: profile.is_mfa_enabled,
    is_sub_account: profile.is_sub_account,
    is_kyc_done: profile.is_kyc_done,
    phone_number: profile.phone_number,
    phone_number_added: profile.phone_number !== '',
    is_phone_otp_required: false,
    preferences: profile.preferences,
    sub_accounts: [],
    occupation: profile.occupation,
    login_count: profile.login_count,
    tracking_info: profile.tracking_info,
  };
}

/** What a login hands over that still wants a code. */
export function secondStepRecord(user: User, token: string) {
  // The client learns from code which entry to ask for; only 'phone_otp' and 'phone_mfa' set
  // is_phone_otp_required.
  const { profile, secondStep } = user;
  return {
    pre_2fa_token: token,
    code: secondStep,
    email: profile.email,
    phone_number: profile.phone_number,
    phone_number_added: profile.phone_number !== '',
    is_phone_otp_required: secondStep === 'phone_otp' || secondStep === 'phone_mfa',
  };
}

/**
 * The discount factor has to follow the spread, or the raw value would overwrite its decimal text.
 */
export function tradingPreferencesRecord({ tradingPreferences }: User) {
  return {
    ...tradingPreferences,
    vip_discount_factor: decimalText(tradingPreferences.vip_discount_factor),
  };
}
