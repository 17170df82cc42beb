import { z } from 'zod';

const emailFormat = z.email();

export const isEmailValid = (value: unknown) => emailFormat.safeParse(value).success;

/** Indian mobile numbers, without the country code. */
export const isMobileNumberValid = (value: unknown) =>
  typeof value === 'string' && /^[6-9][0-9]{9}$/.test(value.trim());

/**
 * The ten digits of an Indian mobile number, however it was typed, pasted or filled in. Nothing is cut from
 * what is no such number, nor does another country's lose its "+": both must be seen, and refused.
 */
export function mobileNumberIn(text: string): string {
  const plus = /^\D*\+/.test(text) ? '+' : '';
  const number = plus + text.replace(/\D/g, '');
  return number.replace(/^(?:\+91|(?:00)?91|0)(?=\d{10}$)/, '');
}
