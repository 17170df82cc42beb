import { KYC_UPGRADE_TRADING_BLOCKED_DATE } from '@/config/constants/compliance';
import { TIME_S } from '@/config/constants/dates';
import { getDateTime, getDiff, unixTimeDiffInSeconds } from '../dates/dateTime';

/** Phone numbers verified before this instant belong to the old first KYC level. */
const KYC_LEVEL1_VALID_DATE = '2023-01-06T12:30:00.000Z';

/** Phones verified before the first KYC level changed need a new verification. */
export function isUserPhoneVerifiedBeforeLevelOneInvalidation(
  verificationStatus?: string | null,
  /** null for verifications older than the record of their date */
  verifiedOn?: string | null,
): boolean {
  if (verificationStatus !== 'verified') return false;
  if (verifiedOn === null) return true;
  return getDiff(getDateTime(verifiedOn), KYC_LEVEL1_VALID_DATE, 'milliseconds') < 0;
}

/** The strip counts down the last two days before trading needs the KYC upgrade. */
export function shouldShowKycUpgradeStrip(
  isBannerVisible: boolean,
  hasUpgradeWarning: boolean,
): boolean {
  const secondsLeft = unixTimeDiffInSeconds(KYC_UPGRADE_TRADING_BLOCKED_DATE) ?? 0;
  const isDue = secondsLeft > 0 && secondsLeft <= TIME_S.TWO_DAYS;
  return hasUpgradeWarning && isBannerVisible && isDue;
}
