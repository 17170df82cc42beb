import test from 'node:test';
import { emptyDisk } from './host';
import { type PhoneOptions, startExchange, startPhone } from './startPhone';

export type Phone = Awaited<ReturnType<typeof startPhone>>;

const TIME_LIMIT_MS = 120_000;

/** A test on one phone. It fails with the first step that fails, or with any fault of the client. */
export const session = (
  name: string,
  options: PhoneOptions,
  use: (phone: Phone) => Promise<void>,
) => test(name, { timeout: TIME_LIMIT_MS }, () => onPhone(options, use));

/** A test of several sessions: each finds what the ones before have left on the phone and at the exchange. */
export const sessions = (
  name: string,
  use: (kept: Required<Pick<PhoneOptions, 'disk' | 'exchange'>>) => Promise<void>,
) =>
  test(name, { timeout: TIME_LIMIT_MS }, async (context) => {
    const exchange = await startExchange();
    // Also after a failure: an open exchange keeps the process alive.
    context.after(() => exchange.close());
    await use({ disk: emptyDisk(), exchange });
  });

/** Starts the client, and ends it whatever happens. */
export async function onPhone(options: PhoneOptions, use: (phone: Phone) => Promise<void>) {
  const phone = await startPhone(options);
  try {
    await use(phone);
  } catch (error) {
    await phone.end().catch(() => {});
    throw error;
  }
  await phone.end();
}

/** `firstSight` is what the user must see after it: some are asked for something before they reach Home. */
export async function logIn(
  phone: Phone,
  email = 'demo@example.com',
  firstSight = 'account-equity-card',
) {
  await phone.press('log-in/button');
  await enterLogin(phone, email);
  await phone.see(firstSight);
}

/** On the open login screen. */
export async function enterLogin(phone: Phone, email = 'demo@example.com') {
  await phone.type('user-email', email);
  await phone.type('user-password', 'demo-pass');
  await phone.press('submit-login/button');
}
