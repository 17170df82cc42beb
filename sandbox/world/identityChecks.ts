/*
 * Keeps identity checks between their start and the vendor's report, and carries out what an
 * approval brings. startCheck stores the purpose under a transaction; finishCheck looks it up and
 * picks the matching entry of APPROVED. A renewal verifies the user at once, while documents and
 * selfie do so only together.
 */
import { DAY_MS, isoTime } from './times';
import type { CheckPurpose, ContactChange, IdentityCheck, User } from './user';
import { userById } from './users';
import { nextId, type World } from './world';

const VALID_DAYS = 365;
const NEW_ADDRESS = '7 Park Street, Kolkata';

/** Returns the transaction under which the vendor will report. */
export function startCheck(
  world: World,
  user: User,
  purpose: CheckPurpose,
  change?: ContactChange,
): string {
  const transaction = `tx-${nextId(world)}`;
  world.identityChecks.set(transaction, { userId: user.id, purpose, change });
  return transaction;
}

/** The vendor reports how a check has ended. Nothing but an approval changes the user. */
export function finishCheck(world: World, transaction: string, status: string): void {
  const check = world.identityChecks.get(transaction);
  const user = check && userById(world, check.userId);
  if (!check || !user) return;
  // Used up whatever the outcome, so a second report under the same transaction does nothing.
  world.identityChecks.delete(transaction);
  if (status === 'auto_approved') APPROVED[check.purpose](world, user, check);
}

type Approval = (world: World, user: User, check: IdentityCheck) => void;

const APPROVED: Record<CheckPurpose, Approval> = {
  renewal: verify,
  address(_world, user) {
    user.address = NEW_ADDRESS;
  },
  documents(world, user) {
    user.profile.proof_of_identity_status = 'approved';
    user.profile.proof_of_address_status = 'approved';
    passed(world, user, 'documents');
  },
  selfie: (world, user) => passed(world, user, 'selfie'),
  contact(_world, { profile }, { change }) {
    if (change) profile[change.attribute] = change.value;
  },
};

function passed(world: World, user: User, check: 'documents' | 'selfie'): void {
  user.passedChecks.add(check);
  // The set holds a check once, so two approved selfies do not add up to 2.
  if (user.passedChecks.size === 2) verify(world, user);
}

function verify(world: World, user: User): void {
  const { profile } = user;
  profile.is_kyc_done = true;
  profile.is_kyc_refresh_required = false;
  profile.kyc_expiry_date = isoTime(world.market.now + VALID_DAYS * DAY_MS);
  profile.tracking_info.rekyc_flow = undefined;
  user.address ??= '12 MG Road, Pune';
  // Cleared, so that the next round needs both checks again.
  user.passedChecks.clear();
  const account = world.accounts.get(user.id);
  // Verification lifts the trading block only for 'not_nri'; with any other status it stays.
  if (account && profile.nri_status === 'not_nri') account.tradingBlock = undefined;
}
