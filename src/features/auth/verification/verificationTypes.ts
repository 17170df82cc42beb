import { AuthVerificationType } from '@/config/constants/compliance';

const { EMAIL, EMAIL_MFA, MFA, PHONE, PHONE_MFA } = AuthVerificationType;
type Type = AuthVerificationType | undefined;

export const sendsToPhone = (type: Type) => type === PHONE || type === PHONE_MFA;
export const sendsToEmail = (type: Type) => type === EMAIL || type === EMAIL_MFA;
export const needsAuthenticator = (type: Type) =>
  type === MFA || type === EMAIL_MFA || type === PHONE_MFA;

/** Where the code of the login has been sent, if there is one beside the authenticator's. */
export function getVerificationMode(type: Type) {
  if (sendsToPhone(type)) return 'phone';
  return sendsToEmail(type) ? 'email' : undefined;
}

// The same login with its code sent the other way.
export const setForEmailVerificationType = (type: Type) => (type === PHONE_MFA ? EMAIL_MFA : EMAIL);
export const setForPhoneVerificationType = (type: Type) => (type === EMAIL_MFA ? PHONE_MFA : PHONE);
