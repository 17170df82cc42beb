/*
 * Walks through the forms that some users meet about their identity: a declaration of who trades,
 * a notice about proofs, and a renewal. Each session logs in as a user of the sandbox for whom
 * that form is due.
 */
import assert from 'node:assert';
import { userByEmail } from '../../sandbox/world/users';
import { logIn, session } from '../session';

session('a declaration names who trades for the user', {}, async (phone) => {
  const email = 'mandate@example.com';
  // This user is asked before reaching Home, so the login waits for the question instead of the
  // account card.
  await logIn(phone, email, 'other-option');
  await phone.press('other-option');
  await phone.press('next-account-handler/button');
  await phone.type('other-operator-name', 'Ravi Kumar');
  await phone.press('relationship-selector');
  await phone.press('other');
  await phone.type('otherRelationship/bottom-sheet-text', 'Old friend');
  // Back closes the sheet, and the text typed there must survive it, as the last check shows.
  phone.back();
  await phone.gone('otherRelationship/bottom-sheet-text');
  await phone.press('authorised-person-agreement');
  await phone.press('next-account-handler/button');
  await phone.press('scholarshipStipend');
  await phone.press('confirm-submit-button/button');
  await phone.press('done/button');
  await phone.gone('done/button');
  // Read from the exchange's own world, which proves that the declaration was sent. If the user or
  // the mandate is missing, there is no string to match and the check fails.
  const { accountMandate } = userByEmail(phone.exchange.world, email) ?? {};
  assert.match(JSON.stringify(accountMandate), /"relation":"Old friend"/);
});

session('a notice tells where proofs go, and closes', {}, async (phone) => {
  await logIn(phone, 'nri@example.com');
  await phone.press('nri-banner');
  await phone.press('copy-compliance-mail/iconButton');
  await phone.called('ExpoClipboard.setStringAsync');
  await phone.press('header-cancel-btn/iconButton');
  await phone.gone('copy-compliance-mail/iconButton');
});

session('a renewal comes as far as the selfie', {}, async (phone) => {
  await logIn(phone, 'rekyc@example.com');
  await phone.press('renew-kyc-redirect/button');
  await phone.press('occupation-dropdown');
  await phone.press('dropdown-item-Professional');
  await phone.press('5to10lakhs/button-group');
  await phone.press('no/button-group');
  await phone.press('submit-rekyc/button');
  // The session ends with the call that opens the vendor's check; nothing after it is played.
  await phone.called('Hyperkyc.launch');
});
