/*
 * Checks two choices that concern privacy: turning off one kind of message, and keeping the
 * session token out of crash reports. Both compare what the phone shows with the state of the
 * exchange.
 */
import assert from 'node:assert';
import { DEMO_EMAIL, userForSignIn } from '../../sandbox/world/users';
import { logIn, session } from '../session';

session('turns off one message by its spoken name', { hasScreenReader: true }, async (phone) => {
  await logIn(phone);
  await phone.press('my-account/iconButton');
  await phone.press('preferences');
  await phone.press('notifications');
  await phone.press('marketing-first-box');
  await phone.see('Preference Updated.');
  const user = userForSignIn(phone.exchange.world, DEMO_EMAIL);
  assert.equal(user?.tradingPreferences.email_preferences.marketing, false);
  // Email and notifications are stored apart, and the press may change only the first.
  assert.equal(user?.tradingPreferences.notification_preferences.marketing, true);
  assert.equal(phone.propsOf('marketing-first-box').accessibilityLabel, 'Marketing, Email');
});

const WITH_REPORTS = { vendorKeys: { sentryDsn: 'https://key@sentry.example/1' } };

session('the assistant is given the token, crash reports are not', WITH_REPORTS, async (phone) => {
  await logIn(phone);
  await phone.press('more');
  await phone.press('algo_hub');
  await phone.press('api_wendrix');
  await phone.see('landing-page-web-view');
  const { uri } = phone.propsOf('landing-page-web-view').newSource;
  const token = new URL(uri).searchParams.get('token') ?? '';
  // The token in the page's address must belong to a session that the exchange knows.
  assert.ok(phone.exchange.world.sessions.has(token));

  await phone.back();
  await phone.see('algo-hub-screen');
  const notes = phone.lines.filter((line) => line.startsWith('call RNSentry.addBreadcrumb('));
  // Makes sure that the visit was recorded at all; otherwise the next check would pass on an empty
  // list.
  assert.match(notes.join(), /LandingPageWebView/);
  assert.ok(!notes.join().includes(token));
});
