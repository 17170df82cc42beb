/*
 * Checks what becomes of a stored login when the keystore breaks or the disk is full. Each session
 * starts the app several times on one `kept` disk and switches its faults between or during those
 * starts.
 */
import { logIn, onPhone, sessions } from '../session';

const ACCOUNT = 'account-equity-card';
const LOGGED_OUT = 'log-in/button';

sessions(
  'a keystore that fails for a while costs no login, one that stays broken only one',
  async (kept) => {
    const { disk } = kept;
    const startsAt = (sight: string) => onPhone(kept, (phone) => phone.see(sight));
    await onPhone(kept, logIn);

    disk.hasBrokenKeystore = true;
    for (let start = 1; start <= 3; start += 1) await startsAt(LOGGED_OUT);
    disk.hasBrokenKeystore = false;
    // No login comes before this, so the account shows that the failed starts left the stored one
    // in place.
    await startsAt(ACCOUNT);

    disk.hasBrokenKeystore = true;
    for (let start = 1; start <= 3; start += 1) await startsAt(LOGGED_OUT);
    // This is the one login that the lasting fault costs: the next start finds it though the
    // keystore is still broken.
    await onPhone(kept, logIn);
    await startsAt(ACCOUNT);
  },
);

sessions(
  'nobody finds the login from before another user logged in without the keystore',
  async (kept) => {
    const { disk } = kept;
    const options = { ...kept, hasFirebase: true };
    await onPhone(options, logIn);
    disk.hasBrokenKeystore = true;
    await onPhone(options, async (phone) => {
      await logIn(phone, 'cross@example.com');
      // The phone must not end before the second user's id is on the disk.
      await phone.until(() => '@vantu-india/userId' in disk.plain, 'No push messages for the user');
    });
    disk.hasBrokenKeystore = false;
    await onPhone(options, async (phone) => {
      await phone.see(LOGGED_OUT);
      // The exchange would go on sending the messages of that user.
      await phone.called('NativeRNFBTurboMessaging.deleteToken');
    });
  },
);

sessions(
  'a full disk keeps nobody from logging in, and brings no former login back',
  async (kept) => {
    const { disk } = kept;
    await onPhone(kept, logIn);
    // The disk fills up before the logout, so the logout and the new login both meet a disk
    // without room.
    disk.isFull = true;
    await onPhone(kept, async (phone) => {
      await phone.press('my-account/iconButton');
      await phone.press('logout');
      await logIn(phone);
    });
    await onPhone(kept, async (phone) => {
      await phone.see(LOGGED_OUT);
      await logIn(phone);
      disk.isFull = false;
      // Any write finds room again, and what has waited goes with it.
      await phone.press('reveal-equity-off/iconButton');
    });
    await onPhone(kept, (phone) => phone.see(ACCOUNT));
  },
);
