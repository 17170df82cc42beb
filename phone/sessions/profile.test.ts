/*
 * Checks the change of a phone number up to the vendor's face check, and that a user who leaves it
 * returns to the profile.
 */
import { logIn, session } from '../session';

session(
  'a new phone number comes as far as the face check, and who gives up gets out',
  {},
  async (phone) => {
    await phone.see('BTCUSD');
    await logIn(phone);
    await phone.press('my-account/iconButton');
    await phone.press('profile-card');
    await phone.press('edit-mobile_number/iconButton');
    await phone.press('edit-profile-continue/button');
    await phone.type('new-value', '9123456780');
    await phone.press('edit-profile-confirm/button');
    await phone.type('verification-field', '123456');
    await phone.press('edit-profile-submit/button');
    await phone.called('Hyperkyc.launch');
    // The vendor's screens never tell how the check ended.
    phone.back();
    // One press of back must close the whole form, not only its last step.
    await phone.gone('edit-profile-otp');
    await phone.see('profile-screen');
  },
);
