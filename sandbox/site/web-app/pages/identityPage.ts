import { listenToClient, sendToClient } from '../bridge/clientBridge';
import { el, write } from '../dom';
import { outsideOrigin } from '../outsideOrigin';
import { backHeader } from '../parts/backHeader';
import { footer } from '../parts/footer';
import type { Page, PageRequest } from '../router';
import { currentUser } from '../session';

const DOCUMENT_RESULTS: Record<string, string> = {
  docs_submitted: 'Your documents have been submitted.',
  user_cancelled: 'You left the document check.',
};

/** Both checks run in the client: a vendor's page for documents, a vendor's SDK for the selfie. */
export function identityPage({ query, signal }: PageRequest): Page {
  const uid = `u-${currentUser()?.id ?? 0}`;
  const result = el(
    'p',
    { class: 'soft', role: 'status', testId: 'web-identity-result' },
    DOCUMENT_RESULTS[query.get('idfy_status') ?? ''] ?? 'Both checks take about two minutes.',
  );
  listenToClient(({ name, data }) => {
    if (name !== 'LAUNCH_HYPERVERGE_SDK_KYC_RESULT') return;
    const { status } = (data ?? {}) as { status?: string };
    write(result, `Selfie: ${String(status).replaceAll('_', ' ')}`);
  }, signal);
  const content = el(
    'main',
    {},
    backHeader('Identity verification'),
    el(
      'section',
      { class: 'card stack' },
      result,
      el(
        'button',
        {
          class: 'main',
          testId: 'web-kyc-documents',
          onclick: () => sendToClient('LAUNCH_IDFY_KYC_WEBVIEW', { url: `${outsideOrigin()}/kyc` }),
        },
        'Check documents',
      ),
      el(
        'button',
        {
          class: 'second',
          testId: 'web-kyc-selfie',
          onclick: () =>
            sendToClient('LAUNCH_HYPERVERGE_SDK_KYC', {
              workflowId: 'wf-selfie',
              transactionId: `tx-${Date.now()}`,
              customInputs: { uid },
              uniqueId: uid,
            }),
        },
        'Take a selfie',
      ),
    ),
    footer(),
  );
  return { title: 'Identity verification', content };
}
