/*
 * Builds the checks of the login, sign-up and account-linking forms from a translate function,
 * which is asked for a catalogue text when a rule fails.
 */
import { z } from 'zod';
import { message, type Translate } from './message';

// Forms show the last issue of a field, so the rule for an empty value comes last.

const required = (t: Translate, key: string) => z.string().min(1, message(t, key));

/**
 * An empty address breaks both rules and gives two issues, "invalid" first and "required" last;
 * "a@b" breaks the first alone.
 */
const email = (t: Translate) =>
  z
    .string()
    .check(
      z.email(message(t, 'errors:emailInValid')),
      z.minLength(1, message(t, 'errors:emailRequired')),
    );

export const loginSchemaValidation = (t: Translate) =>
  z.object({ email: email(t), password: required(t, 'errors:passwordRequired') });

export const registrationSchemaValidation = (t: Translate) =>
  z.object({
    country: required(t, 'errors:countryRequired'),
    email: email(t),
    password: z
      .string()
      .min(6, 'Use a stronger password')
      .min(1, message(t, 'errors:passwordRequired')),
    referralCode: z.string().optional(),
  });

export const linkAccountSchemaValidation = (t: Translate) =>
  z.object({ password: required(t, 'errors:passwordRequired') });
