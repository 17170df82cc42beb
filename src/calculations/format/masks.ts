const MAX_STARS = 10;

const stars = (count: number) => '*'.repeat(Math.max(0, count));

/** "somebody@mail.example.com" as "so******@m***.example". */
export function maskEmail(email?: string | null): string {
  if (!email) return '';
  const [local = '', domain = ''] = email.split('@');
  const [name = '', label] = domain.split('.');
  const maskedLocal = local.slice(0, 2) + stars(Math.min(local.length - 2, MAX_STARS));
  if (!name && !label) return maskedLocal;
  const maskedName = name.slice(0, 1) + stars(Math.min(name.length - 1, MAX_STARS));
  return `${maskedLocal}@${maskedName}${label === undefined ? '' : `.${label}`}`;
}

/** "9876543210" as "98******10". A number too short to hide anything is all stars. */
export function maskPhone(phone?: string | number | null): string {
  const text = String(phone ?? '');
  if (text.length < 4) return stars(text.length);
  return text.slice(0, 2) + stars(text.length - 4) + text.slice(-2);
}

/** Shortens a longer text so that it has exactly `max` characters, suffix included. */
export const textTruncate = <Text>(text: Text, max = 100, suffix = '...'): Text | string =>
  typeof text === 'string' && text.length > max
    ? text.slice(0, Math.max(0, max - suffix.length)) + suffix
    : text;

/** "Futures & Options" as "futures-and-options". */
export const toSlug = (text?: string | null): string =>
  (text ?? '')
    .toLowerCase()
    .trim()
    .replaceAll(' & ', ' and ')
    .replace(/ +/g, '-')
    .replace(/-+/g, '-')
    .replace(/[^a-z0-9-]/g, '');

export const matchesTerm = (text: string, term: string): boolean =>
  text.toLowerCase().includes(term.toLowerCase());
