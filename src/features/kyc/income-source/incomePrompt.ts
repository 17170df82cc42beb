import { numberOf } from '@/calculations/numeric';
import { occupations } from '@/config/constants/compliance';
import type { SessionUser } from '@/config/names/sessionUser';

/** Of the known occupations only these are asked; so is everybody whose occupation is not known. */
const ASKED_OCCUPATIONS: readonly unknown[] = [
  'Business',
  'Housewife',
  'Not Working',
  'Retired',
  'Student',
];
const LOGINS_BETWEEN = 5;

/** Whether the user is due to declare income and operator. `dismissedAt` is a number of logins. */
export function isDeclarationDue(user: SessionUser, dismissedAt: number) {
  const { is_kyc_done: isKycDone, login_count: loginCount, occupation } = user;
  const isKnownOccupation = (occupations as readonly unknown[]).includes(occupation);
  if (isKnownOccupation && !ASKED_OCCUPATIONS.includes(occupation)) return false;
  const info = user.tracking_info as { account_mandate_required?: boolean } | undefined;
  if (isKycDone !== true || info?.account_mandate_required !== true) return false;

  const count = loginCountOf(loginCount);
  return count > 0 && count % LOGINS_BETWEEN === 0 && dismissedAt < count;
}

export const loginCountOf = (loginCount: unknown) =>
  typeof loginCount === 'number' || typeof loginCount === 'string' ? numberOf(loginCount) : 0;
