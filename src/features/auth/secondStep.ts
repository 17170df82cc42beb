import type { LoginResult } from '@/data/api/sign-in/loginResult';

/** Such a login has no session yet, whatever kind of code it asks for. */
export const needsSecondStep = ({ pre_2fa_token: stepToken, token }: LoginResult) =>
  Boolean(stepToken) && !token;

/** What the screen for the second step must know of it. */
export const secondStepParams = (result: LoginResult) => ({
  pre_2fa_token: result.pre_2fa_token,
  verificationType: result.code,
  isPhoneOtpRequired: result.is_phone_otp_required,
  phone: result.phone_number ?? '',
  phoneNumberAdded: result.phone_number_added,
});
