import { isOneSlip } from './isOneSlip';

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

/** As the field shows it: with the completed domain behind the text. */
export const completeEmail = (text: string) => text + getSuggestedEmailDomain(text);

/** So short that many other names are one letter away. */
const SHORT_DOMAINS = ['live.com', 'zoho.in', 'zoho.com', 'aol.com', 'msn.com'];
const CORRECTED_DOMAINS = KNOWN_EMAIL_DOMAINS.filter((domain) => !SHORT_DOMAINS.includes(domain));

/** Mail services of their own, each one letter away from a larger one. */
const NEIGHBOURS = /^([aceqtxy]?mail\.com|cloud\.com|yahoo\.co\.i[dl]|proton\.(?!me$)[a-z]{2})$/;

/**
 * The address that was meant, when its domain is one slip away from that of a large mail service. A
 * bolder guess would send the code of a sign-up to a stranger.
 */
export function checkEmailForValidDomains(email: string): string | undefined {
  const [, name, domain = ''] = /^(.+)@(.+)$/.exec(email.toLowerCase()) ?? [];
  if (NEIGHBOURS.test(domain)) return undefined;
  const meant = CORRECTED_DOMAINS.find((known) => isOneSlip(domain, known));
  return meant && `${name}@${meant}`;
}
