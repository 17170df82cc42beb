import { z } from 'zod';

const emailFormat = z.email();

export const isEmailValid = (value: unknown) => emailFormat.safeParse(value).success;

/** Indian mobile numbers, without the country code. */
export const isMobileNumberValid = (value: unknown) =>
  typeof value === 'string' && /^[6-9][0-9]{9}$/.test(value.trim());
