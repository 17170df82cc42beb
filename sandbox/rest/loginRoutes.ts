/*
 * Takes a user from credentials to a session, by password or outside service. letIn is the common
 * gate: it refuses, begins a second step or opens a session. Unfinished sign-ins live in
 * world.signInSteps under a token, and each step has a purpose ('second_step', 'consent' or
 * 'oauth_link') that decides which request may finish it. The remaining routes renew, list and end
 * sessions.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import { secondStepRecord, sessionRecord } from '../records/userRecords';
import { EVERY_CODE, sendCode, takeCode } from '../world/codes';
import { Refusal } from '../world/refusal';
import type { SecondStep, SignInService, SignInStep } from '../world/session';
import {
  BLOCK_MS,
  checkEntry,
  endSessions,
  noAttempts,
  openSession,
  signIn,
  startStep,
  stepOf,
} from '../world/sessions';
import { seconds } from '../world/times';
import type { User } from '../world/user';
import { addNewcomer, userForSignIn } from '../world/users';
import type { World } from '../world/world';
import { captcha, checkCaptcha } from './captcha';
import { readBody, reply, type Topic, type UserEnv } from './topic';

const loginBody = captcha.extend({ email: z.string(), password: z.string() });

const codeBody = z.object({
  pre_2fa_token: z.string(),
  email_otp: z.string().default(''),
  phone_otp: z.string().default(''),
  mfa_code: z.string().default(''),
});

const stepBody = z.object({ pre_2fa_token: z.string() });

const oauthBody = z.object({
  oauth: z.enum(['google', 'apple']),
  oauth_token: z.string().min(1),
  user_consent: z.boolean().optional(),
});

/**
 * Tells for each second step which proofs finish it. finishStep uses it to check what came in,
 * letIn to decide whether a code must be sent, so both follow one table.
 */
const WANTED: Record<SecondStep, { wantsAuthenticator: boolean; wantsCode: boolean }> = {
  email_code: { wantsAuthenticator: false, wantsCode: true },
  phone_otp: { wantsAuthenticator: false, wantsCode: true },
  mfa_code: { wantsAuthenticator: true, wantsCode: false },
  mfa_code_and_email_code: { wantsAuthenticator: true, wantsCode: true },
  phone_mfa: { wantsAuthenticator: true, wantsCode: true },
};

export function loginRoutes({ world, forUser }: Topic) {
  // Shared by the three routes that finish a second step; the flag says whether the route is the
  // one for authenticators. With 'mfa_code_and_email_code' the authenticator is checked first and
  // the sent code after it, both against the same attempts.
  const finishStep = async (c: Context, isWithAuthenticator: boolean) => {
    const body = await readBody(c, codeBody);
    const step = stepOf(world, body.pre_2fa_token);
    checkPurpose(step, 'second_step');
    const { wantsAuthenticator, wantsCode } = WANTED[step.user.secondStep ?? 'email_code'];
    // A plain code must not get past an authenticator.
    if (wantsAuthenticator !== isWithAuthenticator) throw new Refusal('invalid_pre_2fa_token');
    if (wantsAuthenticator) {
      const codes = { wrong: 'invalid_mfa_code', blocked: 'mfa_check_blocked' };
      checkEntry(world, step.attempts, body.mfa_code === EVERY_CODE, codes);
    }
    if (wantsCode) {
      const codes = { wrong: 'invalid_login_otp', blocked: 'login_blocked' };
      // A user who switches between mail and phone keeps the first request, so either field counts.
      const { email, phone_number: phone } = step.user.profile;
      // The mail field wins if both are filled. The code is looked up under both contacts of the
      // user, whichever field it came in.
      const isRight = takeCode(world, [email, phone], body.email_otp || body.phone_otp);
      checkEntry(world, step.attempts, isRight, codes);
    }
    // Reached only when no check above has thrown, so a wrong entry leaves the step open for
    // another try, while a finished one cannot be used twice.
    world.signInSteps.delete(body.pre_2fa_token);
    return reply(c, sessionRecord(world, step.user, signIn(world, step.user)));
  };

  // Makes one handler for each contact; the argument is the name of the profile field that the
  // code goes to.
  const sendCodeTo = (contact: 'email' | 'phone_number') => async (c: Context) => {
    const { pre_2fa_token: token } = await readBody(c, stepBody);
    sendCode(world, stepOf(world, token).user.profile[contact]);
    return reply(c, {});
  };

  return new Hono<UserEnv>()
    .post('/v2/login', async (c) => {
      const body = await readBody(c, loginBody);
      checkCaptcha(body);
      return reply(c, letIn(world, checkPassword(world, body)));
    })
    .post('/v2/user/consent', async (c) => {
      const { jwt_token: token } = await readBody(c, z.object({ jwt_token: z.string() }));
      const step = stepOf(world, token);
      checkPurpose(step, 'consent');
      world.signInSteps.delete(token);
      // Must be cleared, or letIn would stop the user with the same refusal at the next login.
      step.user.signInRefusal = undefined;
      return reply(c, sessionRecord(world, step.user, signIn(world, step.user)));
    })
    .post('/v2/login_with_email_code', (c) => finishStep(c, false))
    .post('/v2/login/login_with_phone_otp', (c) => finishStep(c, false))
    .post('/v2/login/mfa_auth', (c) => finishStep(c, true))
    .post('/v2/login/email_verification_code', sendCodeTo('email'))
    .post('/v2/login/verification_code_on_phone_number', sendCodeTo('phone_number'))
    .get('/v2/profile/refresh_token', forUser, (c) => {
      const user = c.get('user');
      // Passing on mainToken keeps the new session tied to the main account it was entered from.
      const session = openSession(world, user, c.get('session').mainToken);
      return reply(c, sessionRecord(world, user, session));
    })
    .post('/v2/logout', forUser, (c) => {
      world.sessions.delete(c.get('session').token);
      return reply(c, {});
    })
    .post('/v2/logout_all', forUser, (c) => {
      endSessions(world, c.get('user'));
      return reply(c, {});
    })
    .get('/v2/all_active_logins', forUser, (c) => {
      const { id } = c.get('user');
      // Sessions past their expiry may still be in the map, so they are filtered out by the
      // market's clock.
      const logins = [...world.sessions.values()].filter(
        ({ userId, expiresAt }) => userId === id && expiresAt > world.market.now,
      );
      return reply(
        c,
        logins.map((session) => ({
          is_current: session === c.get('session'),
          expires_at: seconds(session.expiresAt),
        })),
      );
    })
    .post('/v2/oauth/register', async (c) => {
      const body = await readBody(c, oauthBody);
      const email = addressBehind(body.oauth_token);
      const known = userForSignIn(world, email);
      // linkedUser runs first, so an address known here but not linked to this service is refused
      // before letIn opens or starts anything.
      if (known) return reply(c, letIn(world, linkedUser(world, known, body.oauth)));
      const user = addNewcomer(world, email, randomUUID());
      user.linkedServices.add(body.oauth);
      // Without consent the user is still created, but letIn then throws with a consent token.
      // Repeating the registration finds the user and ends in the same refusal until the consent
      // route clears it.
      if (!body.user_consent) user.signInRefusal = 'pending_user_consent';
      return reply(c, { ...letIn(world, user), new_registration: true });
    })
    .post('/v2/oauth/add_to_existing_account', async (c) => {
      const body = await readBody(c, loginBody.extend({ jwt_token: z.string() }));
      checkCaptcha(body);
      const { purpose, service, userId } = stepOf(world, body.jwt_token);
      const user = checkPassword(world, body);
      // The link token must come from an attempt to link, name a service and belong to the very
      // user whose password was just checked.
      if (purpose !== 'oauth_link' || !service || userId !== user.id) {
        throw new Refusal('invalid_pre_2fa_token');
      }
      if (user.linkedServices.has(service)) throw new Refusal('oauth_already_active');
      // letIn goes first because it may throw; a refused user then does not get the service
      // linked.
      const result = letIn(world, user);
      user.linkedServices.add(service);
      // A second step is finished with the link token, which from now on stands for this user.
      const step = { userId: user.id, purpose: 'second_step', attempts: noAttempts() } as const;
      // With a second step pending, the link token is given a new purpose and fresh attempts.
      // Otherwise letIn has already opened the session and the token has done its work.
      if (user.secondStep) world.signInSteps.set(body.jwt_token, step);
      else world.signInSteps.delete(body.jwt_token);
      // The session itself is the body here.
      return c.json(result);
    });
}

/** Outside services are not asked: the token is the address itself. */
const addressBehind = (token: string) => (token.includes('@') ? token : `${token}@example.com`);

/**
 * Returns the user if the service is linked. If not, it throws, and the error carries the token
 * that the request for adding the service to an existing account expects as jwt_token.
 */
function linkedUser(world: World, user: User, service: SignInService): User {
  if (user.linkedServices.has(service)) return user;
  const linkToken = startStep(world, user, 'oauth_link', { service });
  throw new Refusal('oauth_not_active', undefined, 400, { jwt_token: linkToken });
}

function checkPassword(
  world: World,
  { email, password }: { email: string; password: string },
): User {
  const user = userForSignIn(world, email);
  if (!user) throw new Refusal('user_not_found');
  // Comes before checkEntry, so a user without a password does not use up attempts.
  if (user.signInRefusal === 'password_not_set') throw new Refusal('password_not_set');
  const codes = { wrong: 'invalid_password', blocked: 'login_blocked' };
  // These attempts are counted on the user and not on a sign-in step, since no step exists yet.
  checkEntry(world, user.passwordAttempts, user.password === password, codes);
  return user;
}

/** The session of a known user, the second step before it, or the reason why there is none. */
function letIn(world: World, user: User) {
  const { signInRefusal, profile, secondStep } = user;
  // 'password_not_set' has no case here, so such a user can still come in through a linked
  // service.
  switch (signInRefusal) {
    case 'pending_user_consent':
      throw new Refusal(signInRefusal, { pre_2fa_token: startStep(world, user, 'consent') });
    case 'deleted_account_exists':
      throw new Refusal(signInRefusal, { email: profile.email, user_id: user.id });
    case 'login_blocked':
      // The client is told the length of the block in seconds.
      throw new Refusal(signInRefusal, { time: BLOCK_MS / 1000 });
    case 'pending_verification':
      throw new Refusal(signInRefusal);
  }
  if (secondStep) {
    const { wantsCode } = WANTED[secondStep];
    // 'phone_otp' and 'phone_mfa' send to the phone, 'email_code' and 'mfa_code_and_email_code' to
    // the mail address. For 'mfa_code' nothing is sent, as the authenticator makes the code.
    if (wantsCode)
      sendCode(world, secondStep.startsWith('phone') ? profile.phone_number : profile.email);
    return secondStepRecord(user, startStep(world, user, 'second_step'));
  }
  return sessionRecord(world, user, signIn(world, user));
}

/**
 * Keeps the token of one kind of step from finishing another, such as a consent token handed in as
 * a second step.
 */
function checkPurpose({ purpose }: SignInStep, wanted: SignInStep['purpose']): void {
  if (purpose !== wanted) throw new Refusal('invalid_pre_2fa_token');
}
