import { Hono } from 'hono';
import { z } from 'zod';
import { Refusal } from '../world/refusal';
import { DAY_MS, isoTime } from '../world/times';
import { flag, readBody, reply, type Topic, type UserEnv } from './topic';

const enrolmentBody = z.object({ income: z.string(), occupation: z.string(), pep_flag: flag });

const mandateBody = z
  .object({ account_type: z.enum(['self', 'other']) })
  .and(z.record(z.string(), z.unknown()));

/** Identity checks and residency. */
export function kycRoutes({ world, forUser }: Topic) {
  return new Hono<UserEnv>()
    .get('/v2/rekyc/flow', forUser, (c) => {
      const { profile } = c.get('user');
      if (profile.is_sub_account) throw new Refusal('sub_account_found');
      return reply(c, profile.tracking_info.rekyc_flow ?? 'full_kyc');
    })
    .get('/v2/profile/kyc_document_detail', forUser, (c) => {
      const { profile } = c.get('user');
      if (!profile.is_kyc_done) throw new Refusal('missing_documents');
      return reply(c, {
        first_name: profile.first_name,
        last_name: profile.last_name,
        dob: '01/02/1995',
        aadhaar_number: 'XXXX XXXX 1234',
        pan_number: 'ABXXXXXX4F',
        address: '12 MG Road, Pune',
      });
    })
    .post('/v2/hyperverge/address_update', forUser, (c) => {
      if (!c.get('user').profile.is_kyc_refresh_required) {
        throw new Refusal('user_not_in_refresh_kyc');
      }
      return reply(c, { transaction_id: 'tx-303', workflow_id: 'wf-address' });
    })
    .post('/v2/rekyc/face_auth/enroll', forUser, async (c) => {
      const { occupation } = await readBody(c, enrolmentBody);
      const { profile, id } = c.get('user');
      if (!profile.is_kyc_refresh_required) throw new Refusal('user_not_in_refresh_kyc');
      // No vendor reports the outcome of the face check here, so applying for it is enough.
      profile.occupation = occupation;
      profile.is_kyc_refresh_required = false;
      profile.kyc_expiry_date = isoTime(world.market.now + 365 * DAY_MS);
      return reply(c, {
        uid: `u-${id}`,
        transaction_id: 'tx-301',
        faceAuth_workflow_id: 'wf-selfie',
      });
    })
    .post('/v2/user/account_mandate', forUser, async (c) => {
      await readBody(c, mandateBody);
      c.get('user').profile.tracking_info.account_mandate_required = false;
      return c.json({ success: true });
    })
    .get('/v2/user/nri_status_logs', forUser, (c) => reply(c, c.get('user').residencyLogs));
}
