/*
 * Reads and changes a user's profile and preferences, deletes accounts, and starts a change of
 * email or phone number. Simple settings are written straight to the user object. A contact change
 * takes two requests joined by a token: the first checks the new value and sends it a code, the
 * second checks the entries and hands the change to a further identity check.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { profileRecord, tradingPreferencesRecord } from '../records/userRecords';
import { EVERY_CODE, sendCode, takeCode } from '../world/codes';
import { startCheck } from '../world/identityChecks';
import { Refusal } from '../world/refusal';
import { checkEntry, endSessions, startStep, stepOf } from '../world/sessions';
import { userByEmail } from '../world/users';
import { flag, readBody, reply, type Topic, type UserEnv } from './topic';

/**
 * Between 1 and 50 characters, so an empty name fails too.
 */
const NICK_NAME = /^[A-Za-z0-9\-_$]{1,50}$/;
/**
 * Exactly ten digits with the first from 6 to 9; spaces or a country prefix make it fail.
 */
const PHONE_NUMBER = /^[6-9]\d{9}$/;

/**
 * A loose object keeps keys it does not know, so these are stored with the rest; only the
 * favorites are checked for their form.
 */
const preferencesBody = z.object({
  preferences: z.looseObject({ favorites: z.array(z.number().int()).optional() }),
});

const tradingPreferencesBody = z.object({
  default_auto_topup: flag.optional(),
  email_preferences: z.record(z.string(), flag).optional(),
  notification_preferences: z.record(z.string(), flag).optional(),
});

const otpRequestBody = z.object({
  attribute: z.enum(['phone_number', 'email']),
  new_value: z.string(),
});

/**
 * The default lets users without a second factor leave mfa_code out.
 */
const otpBody = z.object({
  otp: z.string(),
  mfa_code: z.string().default(''),
  pre_2fa_token: z.string(),
});

export function profileRoutes({ world, forUser }: Topic) {
  return new Hono<UserEnv>()
    .get('/v2/profile', forUser, (c) => reply(c, profileRecord(world, c.get('user'))))
    .get('/v2/users/profile', forUser, (c) => reply(c, profileRecord(world, c.get('user'))))
    .get('/v2/users/trading_preferences', forUser, (c) =>
      reply(c, tradingPreferencesRecord(c.get('user'))),
    )
    .put('/v2/users/trading_preferences', forUser, async (c) => {
      const body = await readBody(c, tradingPreferencesBody);
      const user = c.get('user');
      const { tradingPreferences } = user;
      // Tested against undefined because false is a real choice that must be stored.
      if (body.default_auto_topup !== undefined) {
        tradingPreferences.default_auto_topup = body.default_auto_topup;
        // The setting lives in two places, the user's preferences and the account, and both must
        // change together.
        c.get('account').topsUpNewPositions = body.default_auto_topup;
      }
      // Merges key by key, so switches not named in the body keep their value. When the whole
      // group is missing, Object.assign skips the undefined source.
      Object.assign(tradingPreferences.email_preferences, body.email_preferences);
      Object.assign(tradingPreferences.notification_preferences, body.notification_preferences);
      return reply(c, tradingPreferencesRecord(user));
    })
    .post('/v2/profile/update_preferences', forUser, async (c) => {
      const { preferences } = await readBody(c, preferencesBody);
      const user = c.get('user');
      // A shallow merge: a new favorites list replaces the old one as a whole, while keys not sent
      // stay.
      Object.assign(user.profile.preferences, preferences);
      return reply(c, profileRecord(world, user));
    })
    .post('/v2/profile/update', forUser, async (c) => {
      const { nick_name: nickName } = await readBody(
        c,
        z.object({ nick_name: z.string().optional() }),
      );
      const user = c.get('user');
      if (nickName !== undefined) {
        if (!NICK_NAME.test(nickName)) throw new Refusal('invalid_nick_name_format');
        // Keeping one's present name is allowed. The word "taken", in upper or lower case, is
        // refused for anyone who does not already bear it, which gives a fixed way to meet this
        // refusal; other users' names are compared letter for letter.
        const isTaken =
          nickName !== user.profile.nick_name &&
          (nickName.toLowerCase() === 'taken' ||
            world.users.some(({ profile }) => profile.nick_name === nickName));
        if (isTaken) throw new Refusal('nick_name_already_taken');
        user.profile.nick_name = nickName;
      }
      return reply(c, profileRecord(world, user));
    })
    .post('/v2/profile/delete_account', forUser, (c) => {
      const user = c.get('user');
      const { positions, orders } = c.get('account');
      // A main user cannot be deleted while another user still names it as its main one.
      if (world.users.some(({ mainUserId }) => mainUserId === user.id)) {
        throw new Refusal('is_has_subaccount');
      }
      // The combined case has to come first, as either of the single tests below would otherwise
      // answer for it.
      if (positions.size > 0 && orders.size > 0) {
        throw new Refusal('has_open_positions_and_orders');
      }
      if (positions.size > 0) throw new Refusal('has_open_positions');
      if (orders.size > 0) throw new Refusal('has_open_orders');
      // The user stays in the world's list and is only marked. The mark is what lets the phone
      // number check below tell a deleted owner from a present one.
      user.signInRefusal = 'deleted_account_exists';
      endSessions(world, user);
      return reply(c, {});
    })
    .post('/v2/user/send_update_attribute_otp', forUser, async (c) => {
      const { attribute, new_value: value } = await readBody(c, otpRequestBody);
      const user = c.get('user');
      if (attribute === 'phone_number') {
        if (!PHONE_NUMBER.test(value)) throw new Refusal('invalid_phone_number_format');
        // The search covers all users, the caller included, so sending one's present number is
        // refused as a duplicate too.
        const owner = world.users.find(({ profile }) => profile.phone_number === value);
        if (owner?.signInRefusal === 'deleted_account_exists') {
          throw new Refusal('duplicate_phone_number_found_in_deleted_account');
        }
        if (owner) throw new Refusal('duplicate_phone_number_found');
      } else if (userByEmail(world, value)) {
        throw new Refusal('email_already_registered');
      }
      // Sent to the new address or number, not the old one, so that the code proves the user can
      // be reached there. The step keeps the new value for the second request, which therefore
      // does not send it again.
      sendCode(world, value);
      return reply(c, { pre_2fa_token: startStep(world, user, attribute, { newValue: value }) });
    })
    .post('/v2/user/verify_attribute_update_otp', forUser, async (c) => {
      const body = await readBody(c, otpBody);
      const user = c.get('user');
      const step = stepOf(world, body.pre_2fa_token);
      const { attempts, newValue, purpose } = step;
      // The step's purpose must be one of the two attributes offered above; a step begun for
      // something else does not count.
      const isChange = purpose === 'phone_number' || purpose === 'email';
      // The step must also belong to the signed-in user. All three failures give the same refusal.
      if (!isChange || step.userId !== user.id || newValue === undefined) {
        throw new Refusal('invalid_pre_2fa_token');
      }
      const blocked = purpose === 'email' ? 'verify_email_blocked' : 'verify_phone_number_blocked';
      // First, for the sent code passes only once.
      const isAllowed = !user.profile.is_mfa_enabled || body.mfa_code === EVERY_CODE;
      checkEntry(world, attempts, isAllowed, { wrong: 'invalid_mfa_code', blocked });
      const isRight = takeCode(world, [newValue], body.otp);
      // Counts on the same attempts object as the check above, so wrong entries of both kinds add
      // up.
      checkEntry(world, attempts, isRight, { wrong: 'invalid_otp', blocked });
      // Removed only after both checks have passed: a mistyped code can be tried again with the
      // same token, but a completed step cannot be repeated.
      world.signInSteps.delete(body.pre_2fa_token);
      // The profile is not changed here; the new value goes into the identity check, whose
      // transaction id the client receives.
      const change = { attribute: purpose, value: newValue };
      return reply(c, {
        transaction_id: startCheck(world, user, 'contact', change),
        uid: `u-${user.id}`,
        faceAuth_workflow_id: 'wf-face',
      });
    });
}
