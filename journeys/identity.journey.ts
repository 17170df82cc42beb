/*
 * Drives the client through identity checks and account declarations: sign-up to first deposit,
 * renewal of an identity, a change of user, and a declaration lost on the way. The steps alternate
 * between native parts (`part`) and the hosted page (`hosted`), and waits for wording on the
 * screen keep them in order. `sandbox.control` stages refusals, delays and changes of a user,
 * while `userNamed` reads back what the sandbox holds. The helpers look up `phone.client` when
 * they are called, not when the module loads, so they follow the client that `phone` holds at that
 * moment.
 */
import { userByEmail } from '../sandbox/world/users';
import { logInOnPage } from './logInOnPage';
import { newPhoneForEachTest } from './newPhoneForEachTest';

const phone = newPhoneForEachTest();
const { expectLoggedIn, hosted, logIn, openLogin, ownFaults, part, sentCode } = phone;
/**
 * The exact match keeps short wording apart: '9 days' does not match '19 days' or a longer
 * sentence that contains it.
 */
const text = (words: string) => phone.client.page.getByText(words, { exact: true });

/** The vendor's screens ask whoever tries the client how they end. */
const endCheck = (status: string) => phone.client.page.getByRole('button', { name: status }).tap();
/**
 * Reads the world anew on each call, so a result taken before a step should not be reused after
 * it. Callers use `?.` because the user may not be found.
 */
const userNamed = (email: string) => userByEmail(phone.client.sandbox.world, email);

/**
 * Needs a screen that has the account button, and goes back at the end so that the caller can
 * carry on from where it was.
 */
async function expectBadge(words: string) {
  await part('my-account/iconButton').tap();
  await part('kycStatusButtonText').getByText(words).waitFor();
  await phone.client.page.goBack();
}

it('leads a new user from the sign-up to the first deposit', async () => {
  const email = 'meera@firm.example';
  await openLogin();
  await part('goto-sign-up/button').tap();
  await part('user-email').fill(email);
  await part('user-password').fill('Monsoon#24');
  await part('submit-signUp/button').tap();
  await part('verification-field').waitFor();
  // The code is asked for once its field is on the screen, when the sign-up has reached this step.
  await part('verification-field').fill(await sentCode(email));

  await text('Get Verified to Start Trading').waitFor();
  await part('get-verified-button/button').tap();
  // The sheet takes each touch until it has gone.
  await part('get-verified-button/button').waitFor({ state: 'detached' });
  await hosted().getByText('Not verified yet').waitFor();
  await hosted().getByTestId('web-kyc-documents').tap();
  // The documents step runs in a web view of its own, so the button is looked for in that view's
  // frame and not through `hosted`.
  await part('idfy-web-view').frameLocator('iframe').getByText('Finish').tap();
  await hosted().getByText('Your documents have been submitted.').waitFor();

  // A declined selfie must leave the user unverified and the selfie open for another try. The
  // second round, approved, is what verifies the user.
  await hosted().getByTestId('web-kyc-selfie').tap();
  await endCheck('auto_declined');
  await hosted().getByText('Selfie: auto declined').waitFor();
  await hosted().getByText('Not verified yet').waitFor();
  await hosted().getByTestId('web-kyc-selfie').tap();
  await endCheck('auto_approved');
  await hosted().getByText('You are verified').waitFor();

  await hosted().getByTestId('web-back').tap();
  // The stepper's button names the next step that is due: the bank account after the identity,
  // then the deposit once a bank account is there.
  await part('kyc-stepper/button').getByText('Add Bank Account').waitFor();
  await expectBadge('Verified');
  await part('kyc-stepper/button').tap();
  await hosted().getByTestId('web-bank-number').fill('004512345678');
  await hosted().getByTestId('web-add-bank').tap();
  // Of the number filled in, 004512345678, the page shows the last four digits behind a mask.
  await hosted().getByText('XXXX5678').waitFor();
  await hosted().getByTestId('web-back').tap();
  await part('kyc-stepper/button').getByText('Deposit Funds').waitFor();
  expect(ownFaults()).toEqual([]);
});

it('renews an identity at the second selfie', async () => {
  const email = 'rekyc@example.com';
  await openLogin();
  await logIn(email);
  await expectLoggedIn();
  await text('9 days').waitFor();
  await expectBadge('Renew KYC');
  const { context, page, sandbox } = phone.client;
  // Set while the network is still up. Requests made offline do not reach the sandbox, so this
  // refusal is left for the first request that does, and the address awaited below has to come
  // from a later one.
  sandbox.control.turnAway({ path: '/v2/profile/kyc_document_detail', times: 1 });
  await context.setOffline(true);
  // The listener has to stand before the tap, or the failure could pass unseen. Awaiting it before
  // the network returns proves that the question was really asked offline and has to be asked
  // again.
  const question = page.waitForEvent('requestfailed', (sent) => sent.url().includes('/rekyc/flow'));
  await part('renew-kyc-redirect/button').tap();
  await question;
  await context.setOffline(false);

  await text('12 MG Road, Pune').waitFor();
  // Submitted with nothing chosen, the form must name what is missing and stay open for the
  // answers that follow.
  await part('submit-rekyc/button').tap();
  await text('Please select Occupation and Other details before submitting').waitFor();
  await part('occupation-dropdown').tap();
  await part('dropdown-item-Professional').tap();
  await part('5to10lakhs/button-group').tap();
  await part('no/button-group').tap();
  // The first complete submission meets a refusal. The same button must work again without the
  // answers being given anew.
  sandbox.control.turnAway({ path: '/v2/rekyc/face_auth/enroll', times: 1 });
  await part('submit-rekyc/button').tap();
  await page.getByText('There is an issue in processing your request.').waitFor();
  await part('submit-rekyc/button').tap();
  await endCheck('auto_declined');

  await text('Retry').tap();
  // Checked between the declined and the approved selfie, since the approval is what may complete
  // the identity.
  expect(userNamed(email)?.profile.is_kyc_done).toBe(false);
  await endCheck('auto_approved');
  await text('ReKYC done successfully').waitFor();
  await text('Profile refreshed successfully').waitFor();

  await part('home-screen').waitFor();
  // The way to renew has to vanish from the home screen before the badge is looked at, which shows
  // that the client has taken in the refreshed profile.
  await part('renew-kyc-redirect/button').waitFor({ state: 'detached' });
  await expectBadge('Verified');
  expect(ownFaults()).toEqual([]);
});

it('keeps what concerns one user from everybody else, and up to date', async () => {
  const { page, sandbox } = phone.client;
  const email = 'nri@example.com';
  await openLogin();
  await logIn(email);
  await text('Logins from outside India detected').tap();
  await text('Important Notice').waitFor();
  // Changes the user in the sandbox while the notice is open, without any action in the client.
  // The time comes from the sandbox's market clock, not from the machine's.
  sandbox.control.setIdentity({
    email,
    profile: { nri_status: 'reduce_only' },
    residencyNotedAt: new Date(sandbox.world.market.now).toISOString(),
  });
  await part('header-cancel-btn/iconButton').tap();
  await text('Account is now in reduce-only mode').tap();
  await text('Your account is now in reduce-only mode').waitFor();

  // The second user comes in with no logout in between, so the notice meant for the first must
  // leave the screen by itself.
  await logInOnPage(phone.client, 'mandate2@example.com');
  await text('Important Notice').waitFor({ state: 'detached' });

  await text('Who will operate this account?').waitFor();
  await part('next-account-handler/button').tap();
  await part('scholarshipStipend').tap();
  // The two seconds keep the save under way while the user goes back. `saved` is set up before the
  // tap so that the answer cannot be missed, and is awaited after the return.
  sandbox.control.delay({ path: '/v2/user/account_mandate', delay: 2000, times: 1 });
  const saved = page.waitForResponse('**/v2/user/account_mandate');
  await part('confirm-submit-button/button').tap();
  await page.goBack();
  await saved;
  // The home screen would ask a moment after its return.
  await page.waitForTimeout(500);
  // `count` looks once and does not wait, so it means something only after the pause above: a
  // question that came late would otherwise go unnoticed.
  expect(await text('Who will operate this account?').count()).toBe(0);
});

it('saves a declaration that was lost on the way, as it was given', async () => {
  const { page } = phone.client;
  // Gives the whole declaration for another operator. The name goes in with a space at either end
  // and is expected without them below. `first` and `last` pick one button where several match, as
  // a tap on several matches would fail.
  const answer = async () => {
    await part('other-option').tap();
    await part('next-account-handler/button').tap();
    await part('other-operator-name').fill(' Ravi Kumar ');
    await part('relationship-selector').tap();
    await part('parent').tap();
    await part('next-account-handler/button').last().tap();
    await part('authorised-person-agreement').tap();
    await part('next-account-handler/button').first().tap();
    await part('scholarshipStipend').tap();
  };
  await openLogin();
  await logIn('mandate@example.com');
  await text('Who will operate this account?').waitFor();
  await answer();

  // The request is aborted in the browser, so the exchange hears nothing of it. The route has to
  // be removed before the next try, or that would be aborted too.
  await page.route('**/v2/user/account_mandate', (route) => route.abort());
  await part('confirm-submit-button/button').tap();
  await text('Failed to save your details').waitFor();
  await page.unroute('**/v2/user/account_mandate');
  await part('try-again/button').tap();
  // Only the buttons that lead on are tapped this time. The declaration that arrives must
  // therefore be made of the answers given before the failure.
  await part('next-account-handler/button').tap();
  await part('next-account-handler/button').tap();
  await part('confirm-submit-button/button').tap();
  await part('done/button').tap();
  await part('home-screen').waitFor();
  expect(userNamed('mandate@example.com')?.accountMandate).toMatchObject({
    account_type: 'other',
    income_source: 'scholarshipStipend',
    other_person_name: 'Ravi Kumar',
    relation: 'parent',
  });
});
