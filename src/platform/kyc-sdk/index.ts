import { showSystemAlert } from '@/platform/system-alert';
import { recordVendorCall } from '@/platform/vendor-recorder';
import type { KycSdk, KycSdkResult } from './contract';

const RESULTS: KycSdkResult[] = [
  { status: 'auto_approved' },
  { status: 'auto_declined' },
  { status: 'needs_review' },
  { status: 'user_cancelled' },
  { status: 'error', errorCode: 106, errorMessage: 'Permission denied' },
];

/** In place of the vendor's screens: whoever tries the client chooses how the check ends. */
export const kycSdk: KycSdk | undefined = {
  launch({ workflowId, transactionId, inputs }, onResult) {
    recordVendorCall('kyc-sdk', 'launch', { workflowId, transactionId, inputs });
    const choices = RESULTS.map((result) => ({
      text: result.status,
      onPress: () => onResult(result),
    }));
    showSystemAlert('Identity check', `How does ${workflowId} end?`, choices);
  },
};
