import { type Client, type ClientOptions, openClient } from './openClient';

/**
 * For the tests of one file: each starts on a new phone, where nobody has logged in. The browser is the
 * same, for it keeps the compiled scripts.
 */
export function newPhoneForEachTest(options: ClientOptions = {}) {
  let client: Client;
  beforeAll(async () => {
    client = await openClient({ path: '/client/', ...options });
    client.page.setDefaultTimeout(20_000);
  });
  afterAll(() => client.close());

  beforeEach(async () => {
    const { faults, page, sandbox } = client;
    sandbox.control.behave();
    await page.evaluate(() => {
      localStorage.clear();
      sessionStorage.clear();
    });
    await page.goto(`${sandbox.origin}/client/`);
    faults.length = 0;
  });

  const part = (testId: string) => client.page.getByTestId(testId);
  /** In the home screen and in the strip that follows its scrolling. */
  const loginButton = () => part('log-in/button').first();

  return {
    get client() {
      return client;
    },
    part,
    /** The web application in its frame. */
    hosted: () => part('main-web-view').frameLocator('iframe'),
    /** Browsers report each refused request as an error of its own. */
    ownFaults: () => client.faults.filter((fault) => !fault.includes('Failed to load resource')),

    async openLogin() {
      await loginButton().tap();
      await part('loginScreenTitle').waitFor();
    },
    async logIn(email: string, password = 'demo-pass') {
      await part('user-email').fill(email);
      await part('user-password').fill(password);
      await part('submit-login/button').tap();
    },
    /** The home screen offers the login only to those who have none. */
    async expectLoggedIn() {
      await part('loginScreenTitle').waitFor({ state: 'detached' });
      await part('home-screen').waitFor();
      await loginButton().waitFor({ state: 'detached' });
    },
    /** The last one that the exchange has sent to an address or a phone number. */
    async sentCode(receiver: string) {
      const inbox = await client.context.newPage();
      await inbox.goto(`${client.sandbox.outsideOrigin}/messages`);
      const code = await inbox.locator(`[data-receiver="${receiver}"] b`).first().innerText();
      await inbox.close();
      return code;
    },
  };
}
