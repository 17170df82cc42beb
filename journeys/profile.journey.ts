/*
 * Drives the profile screen in a browser against a sandbox exchange: a new username, a new phone
 * number, steps back inside that change, and another user logging in halfway. The tests chain
 * small helpers whose order matters, because each taps what the step before has put on the screen:
 * openProfile logs in and opens the profile, openNewNumber leads to the number field, sendCodeTo
 * asks for a code and submitCode enters it. They share the phone object, and each test ends by
 * expecting ownFaults to be empty.
 */
import { DEMO_EMAIL } from '../sandbox/world/users';
import { logInOnPage } from './logInOnPage';
import { newPhoneForEachTest } from './newPhoneForEachTest';

const phone = newPhoneForEachTest();
const { expectLoggedIn, logIn, openLogin, ownFaults, part, sentCode } = phone;
const text = (words: string) => phone.client.page.getByText(words);

const NEW_NUMBER = '9123456780';

async function openProfile(email = DEMO_EMAIL) {
  await openLogin();
  await logIn(email);
  await expectLoggedIn();
  await part('my-account/iconButton').tap();
  await part('profile-card').tap();
}

async function openNewNumber() {
  await part('edit-mobile_number/iconButton').tap();
  await part('edit-profile-continue/button').tap();
}

async function sendCodeTo(number: string) {
  await part('new-value').fill(number);
  await part('edit-profile-confirm/button').tap();
}

/**
 * The whole code goes into the first field. A locator that matches several fields would make fill
 * throw, hence first().
 */
async function submitCode(code: string) {
  await part('verification-field').first().fill(code);
  await part('edit-profile-submit/button').tap();
}

/** Rows follow the exchange in their own time. */
const waitForValue = (row: string, value: string) =>
  phone.client.page.waitForFunction(
    (expected) =>
      document.querySelector<HTMLInputElement>(expected.selector)?.value === expected.value,
    { selector: `[data-testid="${row}"]`, value },
  );

it('changes a username at the second try, and a phone number at the second code', async () => {
  const { keyboard } = phone.client.page;
  await openProfile();
  await part('edit-nick_name/iconButton').tap();
  await part('nick_name').fill('taken');
  await part('save-nick_name/iconButton').tap();
  await text('This username is already taken. Try another').waitFor();
  // The row has to fall back from 'taken' to asha_v. Waiting for that keeps the second edit from
  // starting on the refused name.
  await waitForValue('nick_name', 'asha_v');
  await part('edit-nick_name/iconButton').tap();
  // String.replace would read $1 in a replacement as a group reference, so the last check expects
  // the name back unchanged.
  await part('nick_name').fill('Asha-$1');
  await part('save-nick_name/iconButton').tap();
  await text('User Profile Updated.').waitFor();

  await openNewNumber();
  await sendCodeTo('9876543210');
  await text('Duplicate phone number found').waitFor();
  // The refused number leaves the step open, so the same field takes the next one.
  await sendCodeTo(NEW_NUMBER);
  await submitCode('000000');
  await text('Invalid Otp. 4 attempts left').waitFor();
  await submitCode(await sentCode(NEW_NUMBER));
  await phone.client.page.getByRole('button', { name: 'auto_approved' }).tap();

  await text('in 9 seconds..').waitFor();
  await keyboard.press('Escape');
  await text('Your phone has been updated successfully.').waitFor();
  await keyboard.press('Escape');
  await part('edit-profile-done/button').tap();
  await text('Your phone').waitFor({ state: 'detached' });
  await waitForValue('mobile_number', NEW_NUMBER);
  await waitForValue('nick_name', 'Asha-$1');
  expect(ownFaults()).toEqual([]);
});

it('steps back inside the change, and hears no answer for a step that was left', async () => {
  const { page, sandbox } = phone.client;
  const path = '/v2/user/send_update_attribute_otp';
  const number = '9123456781';
  await openProfile();
  const present = await part('mobile_number').inputValue();
  await openNewNumber();
  // Holds the answer back for a second, long enough to leave the step before it arrives.
  sandbox.control.delay({ path, delay: 1000, times: 1 });
  const answer = page.waitForResponse((response) => response.url().endsWith(path));
  await sendCodeTo(number);
  await part('header-cancel-btn/iconButton').last().tap();
  // Until the late answer is in, the checks below would prove nothing. Then the step opens again,
  // and with an empty field.
  await answer;
  await part('edit-profile-continue/button').tap();
  await waitForValue('new-value', '');

  // This request gets no answer at all, so the client has to give up by itself. With times: 1 the
  // retry gets through.
  sandbox.control.delay({ path, delay: 'never', times: 1 });
  await sendCodeTo(number);
  await text('Something went wrong').waitFor();
  await part('new-value').fill('');
  await sendCodeTo(number);
  await part('verification-field').waitFor();
  await part('header-cancel-btn/iconButton').last().tap();
  // Going back from the code step keeps the number, whereas leaving the number step above has
  // emptied it.
  await waitForValue('new-value', number);
  await part('edit-profile-confirm/button').tap();
  await part('verification-field').waitFor();
  await page.goBack();
  await part('verification-field').waitFor({ state: 'detached' });
  await waitForValue('mobile_number', present);
  expect(ownFaults()).toEqual([]);
});

it('shows the next user no number that the one before has typed', async () => {
  await openProfile();
  await openNewNumber();
  await part('new-value').fill(NEW_NUMBER);
  // The number has been typed but not sent, and the other user logs in on the same page, so
  // whatever the client still holds could show up.
  await logInOnPage(phone.client, 'cross@example.com');
  await part('new-value').waitFor({ state: 'detached' });
  await part('home-screen').waitFor();
  expect(ownFaults()).toEqual([]);
});
