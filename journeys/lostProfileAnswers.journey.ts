/*
 * Takes two profile settings through a refusal, a lost answer, and a lost answer that cannot be
 * looked up either. Each setting is an object with its requests, its screen and its wording, and
 * the one test below uses them alike. After the first two rounds there must be exactly one card,
 * and `shown` must equal `held`; in the last the client has to admit that it does not know.
 */
import { DEMO_EMAIL, userForSignIn } from '../sandbox/world/users';
import { newPhoneForEachTest } from './newPhoneForEachTest';

const phone = newPhoneForEachTest();
const { expectLoggedIn, logIn, openLogin, part } = phone;

const user = () => userForSignIn(phone.client.sandbox.world, DEMO_EMAIL);

const topUp = {
  write: { path: '/v2/users/trading_preferences', method: 'PUT' },
  read: '/v2/users/trading_preferences',
  screen: 'preferences',
  change: () => part('default_auto_topup').tap(),
  // Made into text because `shown` gives the attribute as text: true and 'true' would not be equal
  // under `toBe`.
  held: () => String(user()?.tradingPreferences.default_auto_topup),
  shown: () => part('default_auto_topup').getAttribute('aria-checked'),
  done: 'Preference Updated.',
  failed: 'Preference Update Failed. Try Again!',
};
const username = {
  write: { path: '/v2/profile/update' },
  read: '/v2/profile',
  screen: 'profile-card',
  async change() {
    await part('edit-nick_name/iconButton').tap();
    // A fixed name, so the third round sends the name already held. That does no harm, as only the
    // message is checked there.
    await part('nick_name').fill('asha-2');
    await part('save-nick_name/iconButton').tap();
  },
  held: () => user()?.profile.nick_name,
  shown: () => part('nick_name').inputValue(),
  done: 'User Profile Updated.',
  failed: 'User Profile Update Failed. Try Again!',
};

it.each([
  ['auto margin top-up', topUp],
  ['the username', username],
])('says of %s what the exchange holds, when its answer was lost', async (_name, row) => {
  const { page, sandbox } = phone.client;
  const titles = part('toast-title');
  /** Each outcome has one card, and the screen agrees with the exchange. */
  const expectOutcome = async (title: string) => {
    await titles.filter({ hasText: title }).waitFor();
    // Compares the whole list, so a second card fails even if its title is right. The wait that
    // follows clears the screen for the next round.
    expect(await titles.allInnerTexts()).toEqual([title]);
    await titles.waitFor({ state: 'detached' });
    expect(await row.shown()).toBe(row.held());
  };
  await openLogin();
  await logIn(DEMO_EMAIL);
  await expectLoggedIn();
  await part('my-account/iconButton').tap();
  await part(row.screen).tap();
  // Read once the screen is open. It serves both rounds: equal after the refusal, different after
  // the change whose answer was lost.
  const before = row.held();

  sandbox.control.turnAway({ ...row.write, times: 1, status: 502 });
  await row.change();
  await expectOutcome(row.failed);
  expect(row.held()).toBe(before);

  sandbox.control.loseAnswer({ ...row.write, times: 1, loss: 'server fault' });
  await row.change();
  await expectOutcome(row.done);
  expect(row.held()).not.toBe(before);

  sandbox.control.loseAnswer({ ...row.write, loss: 'server fault' });
  // With the read refused as well, the client has nothing left to learn the outcome from.
  sandbox.control.turnAway({ path: row.read, method: 'GET' });
  await row.change();
  await page.getByText('No answer came. It may have been done all the same').waitFor();
  expect(await titles.allInnerTexts()).toEqual(['Error']);
});
