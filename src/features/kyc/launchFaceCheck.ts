import type { FaceCheck } from '@/data/api/profile/contactWrites';
import { holdPresentLogin } from '@/data/api/session/presentLogin';
import type { KycSdkResult } from '@/platform/kyc-sdk/contract';
import { launchHypervergeSdkKYC } from '@/shell/services/kyc-launcher/launchHypervergeSdkKYC';

/**
 * Has the vendor compare a selfie with the documents of the user, for a check that the exchange has
 * opened. The result only tells what to show next: the exchange hears of it from the vendor.
 */
export function launchFaceCheck(check: FaceCheck, onResult: (result: KycSdkResult) => void) {
  const isLoginHeld = holdPresentLogin();
  launchHypervergeSdkKYC({
    workflowId: check.faceAuth_workflow_id ?? '',
    transactionId: check.transaction_id ?? '',
    customInputs: { uid: check.uid },
    resultHandler(result) {
      if (isLoginHeld()) onResult(result);
    },
  });
}
