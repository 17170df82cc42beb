import { NRI_STATUS_VALUES } from '@/config/constants/compliance';
import type { NRIStatusLog } from '@/data/api/account/residencyLogs';

/** The warnings for users who may live abroad. */
export type NriView = 'loginOutsideIndiaDetected' | 'nreBankDetected' | 'reduceOnly' | 'offboarded';

const OFFBOARDED_STATUSES: readonly unknown[] = [
  NRI_STATUS_VALUES.POSITIONS_CLOSED,
  NRI_STATUS_VALUES.WITHDRAWAL_RAISED,
  NRI_STATUS_VALUES.WITHDRAWAL_SUCCESS,
  NRI_STATUS_VALUES.REFERRAL_WITHDRAWAL_RAISED,
  NRI_STATUS_VALUES.REFERRAL_WITHDRAWAL_SUCCESS,
  NRI_STATUS_VALUES.OFFBOARDED,
];

export const checkIsOffboardedUser = (status: string | undefined) =>
  OFFBOARDED_STATUSES.includes(status);

/** Whether a warning depends on the user's log of residency states. */
export const shouldEnableUserNRIStatusLogs = (status: string | undefined) =>
  Boolean(status) && status !== NRI_STATUS_VALUES.NOT_NRI && !checkIsOffboardedUser(status);

/** Flagged for logins from abroad; otherwise it was a bank account for non-residents. */
export const isFlaggedNriDueToLoginIp = (log: NRIStatusLog) =>
  log.meta_data?.triggered_type === 'login_ip';

/** A log that tells of another state than the profile may be an old one, and raises no warning. */
export function getNriViewToShow(
  status: string | undefined,
  newestLog: NRIStatusLog | null | undefined,
): NriView | null {
  if (checkIsOffboardedUser(status)) return 'offboarded';
  if (!newestLog || newestLog.status !== status) return null;
  if (status === NRI_STATUS_VALUES.POTENTIAL_NRI) {
    return isFlaggedNriDueToLoginIp(newestLog) ? 'loginOutsideIndiaDetected' : 'nreBankDetected';
  }
  return status === NRI_STATUS_VALUES.REDUCE_ONLY ? 'reduceOnly' : null;
}
