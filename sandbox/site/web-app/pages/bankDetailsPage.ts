/*
 * Shows the user's bank accounts and lets them add another. Reading and adding both answer with
 * the full list, so one function draws either result, and both report failures as a toast.
 */
import { el, fill } from '../dom';
import { refusalText } from '../exchange/refusalText';
import { get, post } from '../exchange/request';
import { backHeader } from '../parts/backHeader';
import { footer } from '../parts/footer';
import { toast } from '../parts/toast';
import type { Page } from '../router';

interface BankDetails {
  bank_details: { account_number?: string }[];
}

const PATH = '/v2/user_bank_details';

/** The accounts to which the user may withdraw. */
export function bankDetailsPage(): Page {
  const list = el('ul', { class: 'stack', testId: 'web-bank-accounts' });
  const number = el('input', {
    required: true,
    inputmode: 'numeric',
    pattern: '\\d{9,18}',
    title: '9 to 18 digits',
    testId: 'web-bank-number',
  });
  // An empty list shows a hint, and an account without a number gets a general label.
  const show = ({ bank_details: accounts }: BankDetails) =>
    fill(
      list,
      accounts.length === 0 && el('li', { class: 'soft' }, 'No bank account yet'),
      accounts.map(({ account_number: shown = 'Your bank account' }) => el('li', {}, shown)),
    );
  const fail = (error: unknown) => toast(refusalText(error), 'bad');
  get<BankDetails>(PATH).then(show, fail);

  const form = el(
    'form',
    {
      class: 'card stack',
      onsubmit: (event) => {
        // Stops the browser from loading a new page. The event comes after the browser's own check
        // of the field, so the number has 9 to 18 digits here.
        event.preventDefault();
        post<BankDetails>(PATH, { account_number: number.value }).then((details) => {
          // Cleared on success alone; after a refusal the number stays for another try.
          number.value = '';
          show(details);
        }, fail);
      },
    },
    list,
    el('label', { class: 'field' }, 'Account number', number),
    el('button', { class: 'main', testId: 'web-add-bank' }, 'Add bank account'),
  );
  const title = 'Bank details';
  return { title, content: el('main', {}, backHeader(title), form, footer()) };
}
