/*
 * Checks kycStatusOf with two tables of profiles. The first follows the next step through
 * verification, bank account and deposit; the second varies only the time of the phone
 * verification around the change of rules. Each row names just the fields it is about.
 */
import { STEPS_ENUM } from '@/config/constants/compliance';
import type { UserProfile } from '@/data/api/profile/userProfile';
import { kycStatusOf } from './kycStatus';

const { ADD_BANK, ADD_FUNDS, COMPLETE_KYC, KYC_DONE, REKYC } = STEPS_ENUM;
type Status = Partial<ReturnType<typeof kycStatusOf>>;

/**
 * Only the number of bank accounts matters to kycStatusOf, so empty objects will do. Without a
 * wallet there is no bank and a balance of '0'.
 */
const statusOf = (profile: UserProfile, { banks = 0, balance = '0' } = {}) =>
  kycStatusOf({ profile, bankAccounts: Array(banks).fill({}), balance });

it.each<[name: string, UserProfile, wallet: { banks?: number; balance?: string }, Status]>([
  [
    'a visitor',
    {},
    {},
    { kycStep: COMPLETE_KYC, isUserVerified: null, showGetVerifiedButton: true },
  ],
  [
    'a present false ends the search',
    { is_kyc_done: false, is_kyc_provisioned: true },
    {},
    { kycStep: COMPLETE_KYC, isUserVerified: false },
  ],
  ['provisional', { is_kyc_provisioned: true }, {}, { kycStep: ADD_BANK, isUserVerified: true }],
  [
    'bank but no money',
    { is_kyc_done: true, country: 'India' },
    { banks: 1 },
    { kycStep: ADD_FUNDS, showKycStepper: true, isKycVerifiedForSingleFlowCountry: true },
  ],
  [
    'the same after a first deposit',
    { is_kyc_done: true, deposit_info: [{}] },
    { banks: 1 },
    { kycStep: ADD_FUNDS, showKycStepper: false },
  ],
  [
    'money but no bank',
    { is_kyc_done: true },
    { balance: '0.5' },
    { kycStep: KYC_DONE, showKycStepper: false },
  ],
  [
    'due again, which is under way',
    { is_kyc_refresh_required: true, is_kyc_done: false, proof_of_address_status: 'pending' },
    { balance: '5' },
    { kycStep: REKYC, isKycRefreshProcessPending: true, showKycStepper: false },
  ],
])('finds the next step: %s', (_name, profile, wallet, status) => {
  // toMatchObject ignores fields that the row leaves out, so a new field in the status breaks no
  // row.
  expect(statusOf(profile, wallet)).toMatchObject(status);
});

/**
 * The row with exactly this moment pins the edge: no upgrade is required any more, yet the account
 * still counts as one of the first rules.
 */
const RULES_CHANGED = '2023-01-06T12:30:00.000Z';
const BEFORE = '2022-05-01T00:00:00Z';

it.each([
  ['verified at an unknown time', null, true, false],
  ['verified before the rules changed', BEFORE, true, true],
  ['verified in that moment', RULES_CHANGED, false, true],
  ['verified after it', '2024-01-01T00:00:00Z', false, false],
])('judges a phone by the rules of its day: %s', (_name, verifiedOn, mustUpgrade, isVerified) => {
  // Registration lies before the change in every row, so the phone date alone decides. The country
  // must be one without the single flow, or the warning could never be true.
  const profile = {
    country: 'Nepal',
    registration_date: BEFORE,
    phone_verification_status: 'verified',
    phone_verified_on: verifiedOn,
  };
  expect(statusOf(profile)).toMatchObject({
    isKycUpgradeRequired: mustUpgrade,
    shouldShowKycUpgradeWarning: mustUpgrade,
    isKycVerifiedForSingleFlowCountry: isVerified,
  });
});
