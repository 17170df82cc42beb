/*
 * Splits an address at the `@` and matches its domain against a list of known domains and a map of
 * typing errors. While typing, the match gives the ending to suggest; on leaving the field, it
 * replaces the domain. The text itself belongs to the caller and changes only through `setEmail`.
 */
import { useMemo, useState } from 'react';

/**
 * Stands first in the list, so an empty domain is completed to it.
 */
const DEFAULT_DOMAIN = 'gmail.com';

/** The first domain that begins with what was typed is suggested. */
const KNOWN_DOMAINS = [
  DEFAULT_DOMAIN,
  'yahoo.com',
  'icloud.com',
  'outlook.com',
  'protonmail.com',
  'hotmail.com',
  'live.com',
  'zoho.in',
  'aol.com',
  'rediffmail.com',
];

const DOMAIN_TYPOS: ReadonlyMap<string, string> = new Map([
  ['gmai', 'gmail.com'],
  ['gmal', 'gmail.com'],
  ['gmil', 'gmail.com'],
  ['gml', 'gmail.com'],
  ['yaho', 'yahoo.com'],
]);

interface EmailSuggestionOptions {
  email: string;
  previousEmail: string;
  setEmail: (email: string) => void;
  onSuggestionInputBlur?: (email: string) => void;
}

/** Completes the mail domain while an address is typed and corrects it when the field is left. */
export function useEmailSuggestion({
  email,
  previousEmail,
  setEmail,
  onSuggestionInputBlur,
}: EmailSuggestionOptions) {
  const [suggestion, setSuggestion] = useState('');
  const [mistakenEmail, setMistakenEmail] = useState('');
  // Judged by `previousEmail`, not by the text being typed, and only a whole domain counts.
  const hasKnownDomain = useMemo(
    () => KNOWN_DOMAINS.includes(domainOf(previousEmail)),
    [previousEmail],
  );

  const handleEmailInputChange = (text: string) => {
    setEmail(text);
    setSuggestion(completionOf(domainOf(text)));
  };

  const handleSuggestionInputBlur = () => {
    // Without an `@` nothing is corrected and the suggestion stays.
    if (!email.includes('@')) return;
    const [localPart] = email.split('@');
    const corrected = `${localPart}@${correctedDomain(domainOf(email))}`;
    const isMistaken = [...DOMAIN_TYPOS.keys()].some((typo) => previousEmail.includes(typo));

    setMistakenEmail(isMistaken ? previousEmail : '');
    setEmail(corrected);
    onSuggestionInputBlur?.(corrected);
    setSuggestion('');
  };

  const clearSuggestions = () => {
    setSuggestion('');
    setMistakenEmail('');
  };

  return {
    suggestion,
    mistakenEmail,
    hasKnownDomain,
    handleEmailInputChange,
    handleSuggestionInputBlur,
    clearSuggestions,
  };
}

/**
 * Gives an empty string without an `@`, and the part between the first two if there are several.
 */
function domainOf(email: string) {
  return email.split('@')[1] ?? '';
}

/**
 * List order decides between several matches, and an empty `start` matches the first entry.
 */
function knownDomainFrom(start: string) {
  return KNOWN_DOMAINS.find((domain) => domain.startsWith(start));
}

/** What is missing from a domain that is being typed. */
function completionOf(typed: string) {
  const domain = DOMAIN_TYPOS.get(typed) ?? knownDomainFrom(typed) ?? '';
  return domain.slice(typed.length);
}

function correctedDomain(typed: string) {
  const [firstLabel = ''] = typed.split('.');
  // A known beginning wins, so even `y` becomes `yahoo.com`. Next comes the label before the dot,
  // and an unknown domain such as `example.org` stays as typed.
  return knownDomainFrom(typed) ?? DOMAIN_TYPOS.get(firstLabel) ?? typed;
}
