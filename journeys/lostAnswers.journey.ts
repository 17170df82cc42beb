/*
 * Checks that the client tells the truth about a change when the exchange refuses it or when the
 * answer is lost. `WRITES` describes each change as data and small functions, and one test takes
 * every row through the same course: a refusal that changes nothing, then a change that is done
 * but whose answer is lost. Rows with `read` go on to a third round, in which looking it up fails
 * too. `held` asks the sandbox and `shown` asks the screen, and the two must agree.
 */
import { accountOf } from '../sandbox/world/interventions';
import { DEMO_EMAIL, userForSignIn } from '../sandbox/world/users';
import { newPhoneForEachTest } from './newPhoneForEachTest';

const BTCUSD = 27;
const TRY_LATER = 'There is an issue in processing your request.';
const UNANSWERED = 'No answer came. It may have been done all the same';

// Prices hold still, so an order costs what it was confirmed for.
const phone = newPhoneForEachTest({ exchange: { movesPerSecond: 0 } });
const { expectLoggedIn, logIn, openLogin, part } = phone;
const text = (words: string) => phone.client.page.getByText(words);
const user = (email = DEMO_EMAIL) => userForSignIn(phone.client.sandbox.world, email);
const account = () => accountOf(phone.client.sandbox.world);
/**
 * The attribute is text or null, so a box without it counts as not ticked.
 */
const isTicked = async (box: ReturnType<typeof part>) =>
  (await box.getAttribute('aria-checked')) === 'true';
const star = () =>
  part('futures-table')
    .getByTestId('contract-card')
    .filter({ hasText: 'ETHUSD' })
    .getByTestId('add-to-favorite/iconButton')
    .first();

/** Something that a user changes at the exchange. */
interface Write {
  /**
   * Who logs in; the demo user if left out.
   */
  email?: string;
  /** From the login to where the change is made. */
  open(): Promise<unknown>;
  change(): Promise<unknown>;
  /** From a failure back to where the change is made, if the client has left it. */
  retry?(): Promise<unknown>;
  /**
   * The test adds how often a fault applies. The method matters where reading and writing share a
   * path, as the preferences do: without it a fault could hit the wrong one.
   */
  request: { path: string; method?: string };
  /** How the answer gets lost when all is done. */
  loss: number | 'cut off' | 'server fault';
  /** The status of a gateway that turns the change away. */
  gateway: number;
  /**
   * Wording for the two outcomes: `lost` when the change was done though its answer vanished,
   * `turnedAway` when it was refused.
   */
  says: { lost: string; turnedAway: string };
  /** What the exchange holds, and what the screen shows of it. */
  held(): unknown;
  /**
   * A row without this has its screen check skipped.
   */
  shown?(): Promise<unknown>;
  /** Where the client looks when no answer came. One row fails there too: each takes seconds. */
  read?: string;
}

/**
 * Waits for the login itself, so a row can use it as its whole `open`. `row` is the test id of the
 * entry to tap.
 */
async function openInAccount(row: string) {
  await expectLoggedIn();
  await part('my-account/iconButton').tap();
  await part(row).tap();
}
async function openTrade() {
  await expectLoggedIn();
  // Written straight into the sandbox before the page is loaded, so the client reads 10 from the
  // start. The wait for '10x' makes sure that it has, and gives the leverage row a known value to
  // raise.
  account().leverages.set(BTCUSD, 10);
  await phone.client.page.goto(`${phone.client.sandbox.origin}/client/?trade=`);
  await part('leverage-selector').filter({ hasText: '10x' }).waitFor();
}

const WRITES: Record<string, Write> = {
  'auto margin top-up': {
    open: () => openInAccount('preferences'),
    change: () => part('default_auto_topup').tap(),
    request: { path: '/v2/users/trading_preferences', method: 'PUT' },
    loss: 7000,
    gateway: 502,
    says: { lost: 'Preference Updated.', turnedAway: 'Preference Update Failed. Try Again!' },
    held: () => user()?.tradingPreferences.default_auto_topup,
    shown: () => isTicked(part('default_auto_topup')),
    read: '/v2/users/trading_preferences',
  },
  'the username': {
    open: () => openInAccount('profile-card'),
    async change() {
      await part('edit-nick_name/iconButton').tap();
      // Built from the name the exchange holds now. A refused change leaves that name alone, so
      // the next try fills in the same new one; after a change that was done, another would differ
      // again.
      await part('nick_name').fill(`${user()?.profile.nick_name}-2`);
      await part('save-nick_name/iconButton').tap();
    },
    request: { path: '/v2/profile/update' },
    loss: 'cut off',
    gateway: 429,
    says: { lost: 'User Profile Updated.', turnedAway: 'User Profile Update Failed. Try Again!' },
    held: () => user()?.profile.nick_name,
    shown: () => part('nick_name').inputValue(),
  },
  'a star in the watchlist': {
    async open() {
      await expectLoggedIn();
      await part('tabMarkets').tap();
    },
    change: () => star().tap(),
    request: { path: '/v2/profile/update_preferences' },
    loss: 'server fault',
    gateway: 429,
    says: { lost: 'ETHUSD added to Watchlist', turnedAway: TRY_LATER },
    held: () => user()?.profile.preferences.favorites.includes(28),
    shown: () => isTicked(star()),
  },
  'the income declaration': {
    email: 'mandate@example.com',
    async open() {
      await part('next-account-handler/button').tap();
      await part('scholarshipStipend').tap();
    },
    change: () => part('confirm-submit-button/button').tap(),
    // After the failure the client has left the form. The source of income is not chosen again
    // here, so the client has to have kept it.
    async retry() {
      await part('try-again/button').tap();
      await part('next-account-handler/button').tap();
    },
    request: { path: '/v2/user/account_mandate' },
    loss: 'cut off',
    gateway: 403,
    says: {
      lost: 'Your primary source of income has been saved successfully.',
      turnedAway: 'Failed to save your details',
    },
    held: () => user('mandate@example.com')?.accountMandate,
  },
  'an order': {
    open: openTrade,
    async change() {
      await part('qty-input').fill('4');
      await part('place-order/button').tap();
      await part('confirm-order/button').tap();
    },
    request: { path: '/v2/orders', method: 'POST' },
    loss: 'cut off',
    gateway: 429,
    says: {
      lost: 'check your orders and positions before you try again',
      turnedAway: 'Order Rejected',
    },
    // Undefined while there is no position, which is the state before the first order. A filled
    // order turns it into a number, and the test sees the difference.
    held: () => account().positions.get(BTCUSD)?.size,
  },
  'the leverage': {
    async open() {
      await openTrade();
      await part('leverage-selector').tap();
    },
    async change() {
      await part('increase-leverage/iconButton').tap();
      await part('confirm-margin-type/button').tap();
    },
    request: { path: `/v2/products/${BTCUSD}/orders/leverage`, method: 'POST' },
    loss: 'server fault',
    gateway: 429,
    says: { lost: 'Order leverage changed', turnedAway: TRY_LATER },
    held: () => account().leverages.get(BTCUSD),
    // The match for '10x' is a list holding '10', which `Number` turns into 10. Without any digit
    // the match is null and the result 0.
    shown: async () => Number(/\d+/.exec(await part('leverage-selector').innerText())),
  },
};

it.each(Object.entries(WRITES))('says of %s what the exchange holds', async (_name, write) => {
  const { control } = phone.client.sandbox;
  // One use for each fault, so that a later try, or the client's own look at what the exchange
  // holds, gets through.
  const request = { ...write.request, times: 1 };
  const titles = part('toast-title');
  async function clearCards() {
    // Some are too short to have a button.
    const close = part('dismiss-toast/iconButton').tap({ timeout: 500 });
    // A card without a button makes the tap run out of time. That is no failure here, since the
    // next line waits for the card to go by itself.
    await close.catch(() => undefined);
    await titles.waitFor({ state: 'detached' });
  }
  async function expectWords(words: string) {
    await text(words).waitFor();
    // The words may stand outside a card, so none is allowed as well as one. Two would mean that
    // the same outcome was told twice.
    expect(await titles.count()).toBeLessThan(2);
  }
  async function expectHonesty() {
    if (!write.shown) return;
    // A busy machine draws it a little later than the words.
    for (let tries = 0; tries < 20 && (await write.shown()) !== write.held(); tries++) {
      await phone.client.page.waitForTimeout(100);
    }
    expect(await write.shown()).toBe(write.held());
  }
  await openLogin();
  await logIn(write.email ?? DEMO_EMAIL);
  await write.open();
  // Taken after `open`, which may itself change the account, as setting the leverage to 10 does.
  const before = write.held();

  control.turnAway({ ...request, status: write.gateway });
  await write.change();
  await expectWords(write.says.turnedAway);
  // Compared by content, because some rows hold an object or nothing at all rather than a plain
  // value.
  expect(write.held()).toEqual(before);
  await clearCards();
  await expectHonesty();

  // Does nothing for rows whose screen stays open after a refusal.
  await write.retry?.();
  control.loseAnswer({ ...request, loss: write.loss });
  await write.change();
  await expectWords(write.says.lost);
  // This is the proof that the change was done: the words of success would otherwise be a guess by
  // the client.
  expect(write.held()).not.toEqual(before);
  await expectHonesty();

  if (!write.read) return;
  await clearCards();
  control.loseAnswer({ ...request, loss: 'server fault' });
  // No number of times is given here, unlike for the write, so a repeated look should fail as
  // well. The client then cannot know the outcome and has to say so.
  control.turnAway({ path: write.read, method: 'GET' });
  await write.change();
  await expectWords(UNANSWERED);
});
