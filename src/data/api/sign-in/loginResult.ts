import type { AuthVerificationType } from '@/config/constants/compliance';
import type { SessionUser } from '@/config/names/sessionUser';
import type { Reply } from '../requests/reply';

/** A finished login carries a token. One that needs a second step carries what this adds instead. */
export interface LoginResult extends SessionUser {
  /** Names the unfinished login in the requests of the second step. */
  pre_2fa_token?: string;
  /** What the user has to type. */
  code?: AuthVerificationType;
  phone_number?: string;
  phone_number_added?: boolean;
  is_phone_otp_required?: boolean;
  /** The social sign-in has just made the account. */
  new_registration?: boolean;
}

/** For requests that log in: an answer with neither a session nor a second step has logged in nobody. */
export const withLogin = ({ data }: { data: Reply<LoginResult> }) => ({
  data: { ...data, result: loginIn(data?.result) },
});

export function loginIn(result: LoginResult | null | undefined): LoginResult {
  if (!result?.token && !result?.pre_2fa_token) throw new Error('The reply holds no login');
  return result;
}
