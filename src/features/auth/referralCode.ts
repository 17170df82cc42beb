import { DEFAULT_REFERRAL_CODE } from '@/config/environment/appConstants';

let referralCode: string | null = null;

/** The code that the server has confirmed for a sign-up; null when there is none. */
export const getReferralCode = () => referralCode;

export function setReferralCode(code: string | null) {
  referralCode = code;
}

/** A user who came by another user's code was not won by the campaign that brought the app. */
export const checkRefCodeValidForSendingAttributionData = (code: string | null) =>
  code === null || code === DEFAULT_REFERRAL_CODE;
