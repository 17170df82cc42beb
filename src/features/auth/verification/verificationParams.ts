import type { AuthVerificationType } from '@/config/constants/compliance';

/** How the first step opens the screen for the second. */
export interface VerificationParams {
  /** "login": second step of a login; "register": proof that a new address belongs to the user. */
  flow?: 'login' | 'register';
  verificationType?: AuthVerificationType;
  pre_2fa_token?: string;
  email?: string;
  /** None has been sent for this opening, so one can be asked for at once. */
  isCodeMissing?: boolean;
  phone?: string;
  phoneNumberAdded?: boolean;
  /** A plain code goes to the request for phone codes, wherever it was sent. */
  isPhoneOtpRequired?: boolean;
  recaptcha_response?: string;
  deviceId?: string;
  /** The device's credential manager filled in the first step. */
  cm_used?: boolean;
  /** "email", "google" or "apple", for analytics. */
  type?: string;
}
