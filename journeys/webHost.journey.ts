/*
 * Drives a browser through the client and the web application embedded in it, and checks that both
 * share one login, that steps back lead home and that the page can borrow what a phone offers.
 * Each test works on a client of its own, which the helpers read from a shared variable when they
 * run. Buttons of the web application are reached through its frame, while tabs and the home
 * screen belong to the outer page. The login is read as raw text from the outer page's session
 * storage.
 */
import { DEMO_PASSWORD } from '../sandbox/world/users';
import { type Client, openClient } from './openClient';

let client: Client;
beforeEach(async () => {
  client = await openClient({ path: '/client/' });
});
afterEach(() => client.close());

/** The page in the client's main web view. */
const hosted = () => client.page.getByTestId('main-web-view').frameLocator('iframe');

/**
 * The tab belongs to the client and the contract to the embedded page. Waiting for the contract
 * lets callers act inside the frame as soon as this returns.
 */
async function openTrade() {
  await client.page.getByTestId('tabTrade').click();
  await hosted().getByTestId('web-contract').waitFor();
}

const LOGIN = 'client-store:vantu/auth';
const storedLogin = () => client.page.evaluate((key) => sessionStorage.getItem(key), LOGIN);
/**
 * Compares the raw text, so a removed entry counts as a change too. With `from` as null it waits
 * until an entry appears.
 */
const loginChanged = (from: string | null) =>
  client.page.waitForFunction(({ key, text }) => sessionStorage.getItem(key) !== text, {
    key: LOGIN,
    text: from,
  });

async function logInOnPage() {
  await openTrade();
  await hosted().getByTestId('web-login-link').click();
  await hosted().getByTestId('web-fill-demo').click();
  await hosted().getByTestId('web-login').click();
  // Pressing the button only starts the login, so wait for its result. The pattern needs a
  // character other than a quote after `"value":"`: a missing entry and one with `"value":""` both
  // keep it waiting.
  await client.page.waitForFunction(
    (key) => /"value":"[^"]/.test(sessionStorage.getItem(key) ?? ''),
    LOGIN,
  );
}

it('trades in the web application with one login for both, and leads back home', async () => {
  const { page, faults } = client;
  await logInOnPage();
  await hosted().getByTestId('web-tab-home').click();
  await openTrade();
  await hosted().getByTestId('web-order-type').selectOption('market');
  await hosted().getByTestId('web-size-input').fill('10');
  await hosted().getByTestId('web-place-order').click();
  // An order of 10 must show as +60, so this figure depends on more than the order itself.
  await hosted().getByTestId('web-position-BTCUSD').getByText('+60').waitFor();

  // The page has the keyboard, and Escape stands for the phone's back button.
  await page.keyboard.press('Escape');
  await page.getByTestId('home-screen').waitFor();

  // Read before the logout, because the wait below compares against it. Read afterwards, it could
  // already be the new text, and the wait would time out.
  const login = await storedLogin();
  await page.getByTestId('tabPositions').click();
  await hosted().getByTestId('web-logout').click();
  await loginChanged(login);
  // A logout leaves the entry in place with an empty value, so a check for a missing key would
  // fail here.
  expect(await storedLogin()).toContain('"value":""');
  expect(faults).toEqual([]);
});

it('neither obeys a page of somebody else nor tells it of the user', async () => {
  const { page } = client;
  await logInOnPage();
  const login = await storedLogin();
  await hosted().getByTestId('web-developer-link').click();
  await hosted().getByTestId('web-hostile-link').click();
  // A text without a digit from 1 to 9, such as 0, does not end this wait. Without it the checks
  // below could pass before the page had tried anything.
  await hosted().getByTestId('hostile-sent').getByText(/[1-9]/).waitFor();
  await hosted().getByTestId('hostile-send').click();

  // It may name itself in the header, whose arrow always leads away from it.
  await page.getByRole('button', { name: 'Back' }).click();
  await hosted().getByTestId('web-hostile-link').waitFor();
  // The same text as before shows that the login was not touched, and the single page in the
  // context that no further tab is open.
  expect(await storedLogin()).toBe(login);
  expect(page.context().pages()).toHaveLength(1);
});

it('takes the back button of the browser for that of a phone', async () => {
  const { page, faults } = client;
  await openTrade();
  await hosted().getByText('Support').click();
  await hosted().getByText('Find an answer').waitFor();
  // The first step back undoes the move to the support page within the web application, the second
  // leaves the trade tab.
  await page.goBack();
  await hosted().getByTestId('web-contract').waitFor();
  await page.goBack();
  await page.getByTestId('home-screen').waitFor();
  expect(faults).toEqual([]);
});

it('lends the page what only a phone can do', async () => {
  const { page, faults } = client;
  await openTrade();
  await hosted().getByTestId('web-login-link').click();
  await hosted().getByTestId('web-email').fill('phonecode@example.com');
  await hosted().getByTestId('web-password').fill(DEMO_PASSWORD);
  // This button is pressed twice: first with email and password, then again once the SMS has been
  // received.
  await hosted().getByTestId('web-login').click();
  await hosted().getByTestId('web-receive-sms').click();
  await hosted().getByTestId('web-login').click();
  // The click waits for the button to appear, so it also proves that the login succeeded, and it
  // clears the way for the Google login.
  await hosted().getByTestId('web-logout').click();

  await hosted().getByTestId('web-login-link').click();
  await hosted().getByTestId('web-google').click();
  await page.getByTestId('system-alert').getByText('Continue').click();
  await hosted().getByTestId('web-logout').waitFor();

  await hosted().getByTestId('web-developer-link').click();
  await hosted().getByTestId('send-LAUNCH_HYPERVERGE_SDK_KYC').click();
  await page.getByText('auto_approved').click();
  await hosted().getByTestId('web-received').getByText('{"status":"auto_approved"}').waitFor();
  expect(faults).toEqual([]);
});

it('leaves ways back and on when the web application cannot be reached', async () => {
  const { page } = client;
  // The client is already open at this point, so only the reload makes it start with these
  // requests failing.
  await page.route('**/app/**', (route) => route.abort());
  await page.reload();
  await page.getByTestId('tabTrade').click();
  const reload = page.getByText('Reload', { exact: true });
  await reload.waitFor();
  await page.keyboard.press('Escape');
  await page.getByTestId('home-screen').waitFor();

  await page.getByTestId('tabTrade').click();
  await reload.waitFor();
  // Has to come before the press on Reload, or the new attempt would be aborted as well.
  await page.unroute('**/app/**');
  await reload.click();
  await openTrade();
});
