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

/** The local exchange hears here what the vendor's server would report to it. */
const VENDOR_REPORTS = '/kyc-vendor/results';

/** In place of the vendor's screens: whoever tries the client chooses how the check ends. */
export const kycSdk: KycSdk | undefined = {
  launch({ workflowId, transactionId, inputs }, onResult) {
    recordVendorCall('kyc-sdk', 'launch', { workflowId, transactionId, inputs });
    const choices = RESULTS.map((result) => ({
      text: result.status,
      async onPress() {
        await reportToExchange(transactionId, result);
        onResult(result);
      },
    }));
    showSystemAlert('Identity check', `How does ${workflowId} end?`, choices);
  },
};

async function reportToExchange(transactionId: string, { status }: KycSdkResult) {
  const headers = { 'Content-Type': 'application/json' };
  const body = JSON.stringify({ transactionId, status });
  // A user who is offline has finished the check all the same.
  await fetch(VENDOR_REPORTS, { method: 'POST', headers, body }).catch(() => {});
}
