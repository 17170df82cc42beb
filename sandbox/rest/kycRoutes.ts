/*
 * Runs the identity checks of a user, both the first verification and its later renewal, and the
 * residency questions beside them. A check takes two requests: one of the user's routes calls
 * startCheck and returns a transaction id, and the result route later passes that id with a status
 * to finishCheck. The remaining routes read or update details on the user.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { finishCheck, startCheck } from '../world/identityChecks';
import { Refusal } from '../world/refusal';
import { flag, readBody, reply, type Topic, type UserEnv } from './topic';

/**
 * All three fields are demanded, but the enrolment keeps only the occupation.
 */
const enrolmentBody = z.object({ income: z.string(), occupation: z.string(), pep_flag: flag });

/**
 * An object schema alone drops keys it does not name. The intersection with a record keeps them,
 * so further answers of the form reach accountMandate.
 */
const mandateBody = z
  .object({ account_type: z.enum(['self', 'other']), income_source: z.string().min(1) })
  .and(z.record(z.string(), z.unknown()));

/**
 * The keys must match the purposes that the checks route accepts, since the purpose is used
 * directly as the index.
 */
const WORKFLOWS = { documents: 'wf-documents', selfie: 'wf-selfie' };

/** Identity checks and residency. */
export function kycRoutes({ world, forUser }: Topic) {
  return (
    new Hono<UserEnv>()
      .get('/v2/rekyc/flow', forUser, (c) => {
        const { profile, renewalFlow } = c.get('user');
        // Renewal belongs to the main account, so a sub-account gets a refusal in place of the
        // flow.
        if (profile.is_sub_account) throw new Refusal('sub_account_found');
        return reply(c, renewalFlow);
      })
      .get('/v2/profile/kyc_document_detail', forUser, (c) => {
        const { profile, address } = c.get('user');
        // The address on the user decides whether documents count as present; without one, no
        // details are returned.
        if (!address) throw new Refusal('missing_documents');
        return reply(c, {
          first_name: profile.first_name,
          last_name: profile.last_name,
          dob: '01/02/1995',
          aadhaar_number: 'XXXX XXXX 1234',
          pan_number: 'ABXXXXXX4F',
          address,
        });
      })
      .post('/v2/hyperverge/address_update', forUser, (c) => {
        const user = c.get('user');
        if (!user.profile.is_kyc_refresh_required) throw new Refusal('user_not_in_refresh_kyc');
        return reply(c, {
          transaction_id: startCheck(world, user, 'address'),
          workflow_id: 'wf-address',
        });
      })
      .post('/v2/rekyc/face_auth/enroll', forUser, async (c) => {
        const { occupation } = await readBody(c, enrolmentBody);
        const user = c.get('user');
        // This stands before the occupation is written, so a refused request leaves the profile
        // unchanged.
        if (!user.profile.is_kyc_refresh_required) throw new Refusal('user_not_in_refresh_kyc');
        user.profile.occupation = occupation;
        return reply(c, {
          uid: `u-${user.id}`,
          transaction_id: startCheck(world, user, 'renewal'),
          faceAuth_workflow_id: 'wf-selfie',
        });
      })
      .post('/v2/user/account_mandate', forUser, async (c) => {
        const user = c.get('user');
        // The body is read first: if that fails, the mandate stays as it was and is still marked
        // as required.
        user.accountMandate = await readBody(c, mandateBody);
        user.profile.tracking_info.account_mandate_required = false;
        return c.json({ success: true });
      })
      .get('/v2/user/nri_status_logs', forUser, (c) => reply(c, c.get('user').residencyLogs))

      // For the web application, which leads a new user through the whole verification.
      .post('/v2/kyc/checks', forUser, async (c) => {
        const body = z.object({ purpose: z.enum(['documents', 'selfie']) });
        const { purpose } = await readBody(c, body);
        const user = c.get('user');
        return reply(c, {
          uid: `u-${user.id}`,
          transaction_id: startCheck(world, user, purpose),
          workflow_id: WORKFLOWS[purpose],
        });
      })
      // The vendor's server, which the stand-in for its SDK takes the place of.
      .post('/kyc-vendor/results', async (c) => {
        const body = z.object({ transactionId: z.string(), status: z.string() });
        // No user comes with this request; the transaction id alone tells finishCheck which check
        // is meant.
        const { transactionId, status } = await readBody(c, body);
        finishCheck(world, transactionId, status);
        return c.json({ success: true });
      })
  );
}
