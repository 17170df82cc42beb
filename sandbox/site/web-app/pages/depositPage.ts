import { sendToClient } from '../bridge/clientBridge';
import { el } from '../dom';
import { backHeader } from '../parts/backHeader';
import { footer } from '../parts/footer';
import { toast } from '../parts/toast';
import type { Page } from '../router';

/** The client runs its risk check at a deposit; money itself does not move in the sandbox. */
export function depositPage(): Page {
  const start = () => {
    sendToClient('DEPOSIT_REQUEST');
    toast('The sandbox has no bank, so no money moves.');
  };
  const content = el(
    'main',
    {},
    backHeader('Add funds'),
    el(
      'section',
      { class: 'card stack' },
      el('p', { class: 'soft' }, 'By UPI, IMPS, NEFT or RTGS from your own bank account.'),
      el('button', { class: 'main', testId: 'web-deposit', onclick: start }, 'Add funds'),
    ),
    footer(),
  );
  return { title: 'Add funds', content };
}
