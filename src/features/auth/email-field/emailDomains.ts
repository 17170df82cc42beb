import { suggestEmail } from './suggestEmail';

const GMAIL = 'gmail.com';

/** The order decides which one completes a half-typed domain. */
export const KNOWN_EMAIL_DOMAINS = [
  GMAIL,
  'yahoo.com',
  'yahoo.co.in',
  'icloud.com',
  'outlook.com',
  'protonmail.com',
  'proton.me',
  'hotmail.com',
  'live.com',
  'zoho.in',
  'zoho.com',
  'aol.com',
  'rediffmail.com',
  'msn.com',
];

/** What is missing behind "somebody@gm"; empty when there is nothing to complete. */
export function getSuggestedEmailDomain(text: string): string {
  const at = text.indexOf('@');
  if (at < 0) return '';
  if (text.endsWith('@')) return GMAIL;
  const typed = text.slice(at + 1);
  return KNOWN_EMAIL_DOMAINS.find((domain) => domain.startsWith(typed))?.slice(typed.length) ?? '';
}

/** The address that was meant, when its domain looks mistyped. */
export function checkEmailForValidDomains(email: string): string | undefined {
  const suggestion = suggestEmail(email, KNOWN_EMAIL_DOMAINS);
  // A known second-level name, but hardly anybody has an address there.
  return suggestion?.replace(/@mail\.com$/, `@${GMAIL}`);
}
