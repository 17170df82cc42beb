/*
 * Derives the whole verification status from the profile, the bank accounts and the balance,
 * without keeping or fetching anything. The raw flags are first reduced to a few facts, from which
 * nextStep picks the step and the returned object builds the flags for display. Several of those
 * flags have three values, where null means that the server has sent nothing.
 */
import { getDiff } from '@/calculations/dates/dateTime';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { isUserPhoneVerifiedBeforeLevelOneInvalidation } from '@/calculations/orders/kycUpgrade';
import {
  COUNTRIES_WITH_SINGLE_VERIFICATION_FLOW,
  KYC_UPDATE_DATE,
  STEPS_ENUM,
} from '@/config/constants/compliance';
import type { UserProfile } from '@/data/api/profile/userProfile';

interface KycInputs {
  /** Empty while nobody is logged in. */
  profile: Readonly<UserProfile>;
  /**
   * Only the length is read, so the entries may have any shape.
   */
  bankAccounts: readonly unknown[];
  /** In the settling currency. */
  balance: Numeric | null | undefined;
}

/** How far the user has come with the verification and what comes next. */
export function kycStatusOf({ profile, bankAccounts, balance }: KycInputs) {
  // Null stands for a flag that was not sent and must stay distinct from false, because ?? passes
  // over null but stops at false. With is_kyc_done false and is_kyc_provisioned true,
  // isUserVerified is false; without is_kyc_done it would be true.
  const isKycDone = profile.is_kyc_done ?? null;
  const isKycRefreshRequired = profile.is_kyc_refresh_required ?? null;
  const isKycProvisioned = profile.is_kyc_provisioned ?? null;
  // The first flag that the server sends decides, also when it is false.
  const isUserVerified = isKycDone ?? isKycRefreshRequired ?? isKycProvisioned;

  const isBankAccountAdded = bankAccounts.length > 0;
  const isFundsAdded = numberOf(balance) > 0;
  const isSubAccountUser = profile.is_sub_account ?? null;

  const levelOneVerified = profile.phone_verification_status === 'verified';
  const levelTwoVerified = profile.proof_of_identity_status === 'approved';
  const isAddressApproved = profile.proof_of_address_status === 'approved';
  // Looks at the phone alone and feeds the two upgrade flags. isAccountOfFirstRules also asks for
  // the registration date and decides whether a verified phone is still enough.
  const isPhoneOfFirstRules = isUserPhoneVerifiedBeforeLevelOneInvalidation(
    profile.phone_verification_status,
    profile.phone_verified_on ?? null,
  );

  const isSingleFlowCountry = COUNTRIES_WITH_SINGLE_VERIFICATION_FLOW.includes(
    String(profile.country),
  );
  const isCorporateUser = profile.user_role === 'corporate';
  // A repeated check whose proof of address is pending. It hides the stepper, while kycStep
  // remains REKYC.
  const isKycRefreshProcessPending =
    isKycRefreshRequired === true &&
    isKycDone !== true &&
    profile.proof_of_address_status === 'pending';

  // In a single-flow country isKycVerifiedForSingleFlowCountry passes isKycDone on and so may be
  // null; elsewhere it is a plain boolean.
  return {
    kycStep: nextStep({ isKycRefreshRequired, isUserVerified, isBankAccountAdded, isFundsAdded }),
    isUserVerified,
    isKycDone,
    isKycProvisioned,
    isKycRefreshRequired,
    isKycRefreshProcessPending,
    levelOneVerified,
    levelTwoVerified,
    isKycUpgradeRequired: isPhoneOfFirstRules && levelOneVerified && !levelTwoVerified,
    shouldShowKycUpgradeWarning:
      !isSingleFlowCountry &&
      levelOneVerified &&
      !levelTwoVerified &&
      !isAddressApproved &&
      isPhoneOfFirstRules,
    showGetVerifiedButton: isUserVerified !== true && (isSingleFlowCountry || !levelTwoVerified),
    isSingleFlowCountry,
    isKycVerifiedForSingleFlowCountry: isSingleFlowCountry
      ? isKycDone
      : levelTwoVerified ||
        isAddressApproved ||
        (levelOneVerified && isAccountOfFirstRules(profile)),
    isCorporateUser,
    isSingaporeIndividual: profile.country === 'Singapore' && !isCorporateUser,
    isBankAccountAdded,
    isFundsAdded,
    showKycStepper:
      !isSubAccountUser &&
      !profile.deposit_info?.length &&
      (isUserVerified !== true || !isFundsAdded) &&
      !isKycRefreshProcessPending,
    isSubAccountUser,
  };
}

/**
 * The order of the checks is the rule. A required refresh outranks everything, even a verified
 * user with funds. Funds come before the bank account, so a verified user with a balance of 0.5
 * and no bank is at KYC_DONE. Null flags count as false here.
 */
function nextStep(user: {
  isKycRefreshRequired: boolean | null;
  isUserVerified: boolean | null;
  isBankAccountAdded: boolean;
  isFundsAdded: boolean;
}) {
  if (user.isKycRefreshRequired) return STEPS_ENUM.REKYC;
  if (!user.isUserVerified) return STEPS_ENUM.COMPLETE_KYC;
  if (user.isFundsAdded) return STEPS_ENUM.KYC_DONE;
  return user.isBankAccountAdded ? STEPS_ENUM.ADD_FUNDS : STEPS_ENUM.ADD_BANK;
}

/** Registered, with a verified phone, by the day on which the rules changed. */
const isAccountOfFirstRules = (profile: Readonly<UserProfile>) =>
  isByUpdate(profile.registration_date) && isByUpdate(profile.phone_verified_on);

/** What has no date counts as of today. */
const isByUpdate = (date: string | null | undefined) =>
  getDiff(date, KYC_UPDATE_DATE, 'milliseconds') <= 0;
