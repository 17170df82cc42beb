/*
 * Plays the identity check in a browser. `launch` records the call and then shows a modal dialog
 * with one button for each entry of `RESULTS`; a click removes the dialog and hands that entry to
 * `onResult`.
 */
import { recordVendorCall } from '@platform/vendor-recorder';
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

    const dialog = document.createElement('dialog');
    dialog.style.cssText = 'border: 0; border-radius: 12px; padding: 24px; font: 16px sans-serif';
    dialog.append(`Identity check ${workflowId}`);
    for (const result of RESULTS) {
      const button = document.createElement('button');
      button.textContent = result.status;
      button.style.cssText = 'display: block; margin-top: 12px; padding: 12px';
      button.onclick = () => {
        dialog.remove();
        onResult(result);
      };
      dialog.append(button);
    }
    // Without this, Escape would close the dialog with no result reported, and the caller would go
    // on waiting.
    dialog.oncancel = (event) => event.preventDefault();
    document.body.append(dialog);
    dialog.showModal();
  },
};
