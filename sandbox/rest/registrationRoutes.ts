/*
 * Registers new users and helps those who forgot their password or email address. Sign-up stores
 * the user as pending and sends a code; verifying that code lifts the pending state and signs the
 * user in. The recovery routes work in the same two steps, first sending a code and then checking
 * it. All code checks go through one helper, which counts wrong entries on the user, so the count
 * is shared between the routes.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { sessionRecord } from '../records/userRecords';
import { sendCode, takeCode } from '../world/codes';
import { Refusal } from '../world/refusal';
import { checkEntry, signIn } from '../world/sessions';
import type { User } from '../world/user';
import { addNewcomer, userByEmail, userForSignIn } from '../world/users';
import type { World } from '../world/world';
import { captcha, checkCaptcha } from './captcha';
import { readBody, reply, type Topic, type UserEnv } from './topic';

/** Demo logins that a sign-up meets; an address like those of the others is still free. */
const REFUSED_SIGN_UP = /^(unverified|deleted)/i;
const BLOCKED_DOMAIN = '@blocked.example';
/** The password hash reads no more than this many bytes. */
const LONGEST_PASSWORD = 72;
/** Percent off the fees; "0" is valid and gives nothing. */
const REFERRAL_CODES: Record<string, string> = { ASHA10X: '10', PLAIN0: '0' };

const signUpBody = captcha.extend({ email: z.string(), password: z.string().min(1) });
const emailBody = z.object({ email: z.string() });
const phoneBody = z.object({ phone_number: z.string() });

/** Sign-up, and the ways back to a forgotten password or address. */
export function registrationRoutes({ world, forAnybody }: Topic) {
  return new Hono<UserEnv>()
    .post('/v2/register/sign_up', async (c) => {
      const body = await readBody(c, signUpBody);
      checkCaptcha(body);
      checkNewAddress(world, body.email);
      // Measured in bytes, not characters: 37 letters "é" take 74 bytes in UTF-8 and are refused,
      // while 72 plain letters pass.
      if (Buffer.byteLength(body.password) > LONGEST_PASSWORD) {
        throw new Refusal('bcrypt_hash_limit');
      }
      const user = addNewcomer(world, body.email, body.password);
      // Holds until the emailed code is verified below.
      user.signInRefusal = 'pending_verification';
      sendCode(world, user.profile.email);
      return reply(c, {});
    })
    .post('/v2/register/verify_email_with_captcha', async (c) => {
      const body = await readBody(c, captcha.extend({ email: z.string(), otp: z.string() }));
      checkCaptcha(body);
      const user = knownUser(world, body.email);
      checkCode(world, user, body.otp, 'verify_email_blocked');
      // Only the pending state is lifted; a refusal for another reason remains on the user.
      if (user.signInRefusal === 'pending_verification') user.signInRefusal = undefined;
      return reply(c, sessionRecord(world, user, signIn(world, user)));
    })
    .post('/v2/register/resend_email_verification_code', async (c) => {
      const { profile } = knownUser(world, (await readBody(c, emailBody)).email);
      sendCode(world, profile.email);
      return reply(c, {});
    })
    .get('/v2/users/referral_codes', forAnybody, (c) => {
      // Case does not matter, so "asha10x" is found. A missing code becomes empty text, which is
      // no key of the table and is refused.
      const code = c.req.query('referral_code')?.toUpperCase() ?? '';
      if (!Object.hasOwn(REFERRAL_CODES, code)) throw new Refusal('invalid_referral_code');
      return reply(c, { commission_rebate: REFERRAL_CODES[code] });
    })
    .post('/v2/forgot_password', async (c) => {
      const body = await readBody(c, captcha.extend({ email: z.string() }));
      checkCaptcha(body);
      // Goes to the address stored in the profile rather than to the text in the request.
      sendCode(world, knownUser(world, body.email).profile.email);
      return reply(c, {});
    })
    .post('/v2/reset_password', async (c) => {
      const body = await readBody(
        c,
        emailBody.extend({ code: z.string(), new_password: z.string().min(1) }),
      );
      const user = knownUser(world, body.email);
      // Must precede the new password, since a wrong code stops the request here by throwing.
      checkCode(world, user, body.code, 'reset_password_blocked');
      user.password = body.new_password;
      // A user who was refused for having no password has one now; other refusals stay.
      if (user.signInRefusal === 'password_not_set') user.signInRefusal = undefined;
      return reply(c, {});
    })
    .post('/v2/forgot_email/send_otp', async (c) => {
      const body = await readBody(c, phoneBody.extend(captcha.shape));
      checkCaptcha(body, 'invalid_recaptcha');
      sendCode(world, userByPhone(world, body.phone_number).profile.phone_number);
      return reply(c, {});
    })
    .post('/v2/forgot_email/verify_otp', async (c) => {
      const body = await readBody(c, phoneBody.extend({ otp: z.string() }));
      const user = userByPhone(world, body.phone_number);
      checkCode(world, user, body.otp, 'verification_blocked');
      // The address is given out only after the code sent to the phone has been confirmed.
      return reply(c, { email: user.profile.email });
    });
}

/**
 * Returns quietly if the address is free and throws otherwise. Form and domain are tested first,
 * so a malformed or blocked address never reaches the user look-up.
 */
function checkNewAddress(world: World, email: string): void {
  if (!z.email().safeParse(email.trim()).success) throw new Refusal('invalid_email_format');
  if (email.trim().toLowerCase().endsWith(BLOCKED_DOMAIN)) throw new Refusal('blocked_domain');
  // Existing users come first. Only addresses beginning with "unverified" or "deleted" are then
  // also looked up the way a sign-in does it; for others, finding no user means the address is
  // free.
  const known =
    userByEmail(world, email) ??
    (REFUSED_SIGN_UP.test(email.trim()) ? userForSignIn(world, email) : undefined);
  if (!known) return;
  // The refusal tells the client how to go on: verify a pending sign-up, deal with a deleted
  // account, or simply sign in. The deleted case also carries the address and user id.
  switch (known.signInRefusal) {
    case 'pending_verification':
      throw new Refusal('already_registered_verification_pending');
    case 'deleted_account_exists':
      throw new Refusal(known.signInRefusal, { email: known.profile.email, user_id: known.id });
    default:
      throw new Refusal('already_registered');
  }
}

/**
 * Tries the code against both the email address and the phone number, which lets the email and
 * phone routes share this helper. The caller names the refusal to use when the user is blocked.
 */
function checkCode(
  world: World,
  { codeAttempts, profile }: User,
  code: string,
  blocked: string,
): void {
  const isRight = takeCode(world, [profile.email, profile.phone_number], code);
  checkEntry(world, codeAttempts, isRight, { wrong: 'invalid_otp', blocked });
  // Reached only after a right code, so earlier mistakes do not count towards a later block.
  codeAttempts.wrong = 0;
}

function knownUser(world: World, email: string): User {
  const user = userForSignIn(world, email);
  if (!user) throw new Refusal('user_not_found');
  return user;
}

function userByPhone(world: World, phoneNumber: string): User {
  // The form is tested before the search, so a mistyped number gets a different refusal from an
  // unknown one.
  if (!/^\d{10}$/.test(phoneNumber)) throw new Refusal('invalid_phone_number_format');
  const user = world.users.find(({ profile }) => profile.phone_number === phoneNumber);
  if (!user) throw new Refusal('user_not_found');
  return user;
}
