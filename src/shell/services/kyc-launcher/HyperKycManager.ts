import { kycSdk } from '@/platform/kyc-sdk';
import type { KycSdk } from '@/platform/kyc-sdk/contract';

/** Holds the vendor's SDK from the start on, if this build has it. */
export const HyperKycManager: { instance?: KycSdk } = {};

export function initializeHyperKycManager() {
  HyperKycManager.instance ||= kycSdk;
}
