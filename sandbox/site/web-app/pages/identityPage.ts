/*
 * Starts the two identity checks and shows how they ended and whether the user is verified. Each
 * button first has the exchange open a check, and only its answer, with the ids, is passed to the
 * client. The results come back by different ways: that of the documents in the page's own
 * address, that of the selfie as a message from the client. Whether the user is verified is read
 * from the profile, not concluded from either result.
 */
import { listenToClient, sendToClient } from '../bridge/clientBridge';
import { el, write } from '../dom';
import { refusalText } from '../exchange/refusalText';
import { get, post } from '../exchange/request';
import { outsideOrigin } from '../outsideOrigin';
import { backHeader } from '../parts/backHeader';
import { footer } from '../parts/footer';
import { toast } from '../parts/toast';
import type { Page, PageRequest } from '../router';

interface Check {
  uid: string;
  transaction_id: string;
  workflow_id: string;
}

/**
 * The keys are values of idfy_status in the address. Any other value, or none, leaves the neutral
 * line about how long the checks take.
 */
const DOCUMENT_RESULTS: Record<string, string> = {
  docs_submitted: 'Your documents have been submitted.',
  user_cancelled: 'You left the document check.',
};

/** Both checks run in the client: a vendor's page for documents, a vendor's SDK for the selfie. */
export function identityPage({ query, signal }: PageRequest): Page {
  const result = el(
    'p',
    { class: 'soft', role: 'status', testId: 'web-identity-result' },
    DOCUMENT_RESULTS[query.get('idfy_status') ?? ''] ?? 'Both checks take about two minutes.',
  );
  listenToClient(({ name, data }) => {
    if (name !== 'LAUNCH_HYPERVERGE_SDK_KYC_RESULT') return;
    const { status } = (data ?? {}) as { status?: string };
    // A status such as "needs_review" is shown as "needs review".
    write(result, `Selfie: ${String(status).replaceAll('_', ' ')}`);
    // The profile is read again because the check may have changed it.
    showState();
  }, signal);

  const state = el('h2', { testId: 'web-identity-state' });
  // If the profile cannot be read, the heading is left empty, so that a failed request does not
  // look like "Not verified yet".
  const showState = () =>
    get<{ is_kyc_done?: boolean }>('/v2/profile').then(
      ({ is_kyc_done: isDone }) => write(state, isDone ? 'You are verified' : 'Not verified yet'),
      () => write(state, ''),
    );
  showState();

  /** The exchange opens each check, and hears from the vendor how it ends. */
  const start = (purpose: 'documents' | 'selfie', begin: (check: Check) => void) =>
    post<Check>('/v2/kyc/checks', { purpose }).then(begin, (error) =>
      toast(refusalText(error), 'bad'),
    );
  const content = el(
    'main',
    {},
    backHeader('Identity verification'),
    el(
      'section',
      { class: 'card stack' },
      state,
      result,
      el(
        'button',
        {
          class: 'main',
          testId: 'web-kyc-documents',
          // The client gets a complete address on the outside origin, and the transaction in it is
          // what ties the vendor's page to the opened check.
          onclick: () =>
            start('documents', ({ transaction_id: transaction }) =>
              sendToClient('LAUNCH_IDFY_KYC_WEBVIEW', {
                url: `${outsideOrigin()}/kyc?transaction=${transaction}`,
              }),
            ),
        },
        'Check documents',
      ),
      el(
        'button',
        {
          class: 'second',
          testId: 'web-kyc-selfie',
          // Runs only if the exchange has opened the check. After a refusal the user sees a toast
          // and the client hears nothing. The uid is sent twice, as the unique id and among the
          // custom inputs.
          onclick: () =>
            start('selfie', ({ uid, transaction_id: transactionId, workflow_id: workflowId }) =>
              sendToClient('LAUNCH_HYPERVERGE_SDK_KYC', {
                workflowId,
                transactionId,
                customInputs: { uid },
                uniqueId: uid,
              }),
            ),
        },
        'Take a selfie',
      ),
    ),
    footer(),
  );
  return { title: 'Identity verification', content };
}
