import { applyPreferences } from '../preferences';
import { openPage } from '../router';
import { endSession, startSession, type User } from '../session';
import { applyTheme } from '../theme';
import type { ClientMessage } from './clientBridge';

/** Does what the client asks of the page as a whole. Single pages hear the answers to their questions. */
export function followClient({ name, data }: ClientMessage): void {
  const fields = (data ?? {}) as Record<string, unknown>;
  switch (name) {
    case 'NAVIGATE':
      openPage(String(fields.route));
      break;
    case 'AUTH_TOKEN':
      startSession({ ...(fields.userData as User), token: String(fields.authToken) });
      break;
    case 'LOGOUT':
      endSession();
      break;
    case 'NATIVE_THEME_SET':
      applyTheme(String(fields.theme));
      break;
    case 'USER_PROFILE_UPDATE':
      applyPreferences(fields);
      break;
    case 'DELETED_ACCOUNT_EXISTS':
      openPage(`/reactivation?email=${encodeURIComponent(String(fields.email))}`);
  }
}
