import type { TFunction } from 'i18next';
import { isEmailValid, isMobileNumberValid } from '@/config/schemas/contactDetails';
import type { Entities } from './contactFields';

const RULES = {
  email: { isValid: isEmailValid, errorKey: 'errors:emailInValid' },
  phone: { isValid: isMobileNumberValid, errorKey: 'errors:user.invalid_phone_number_format' },
};

interface Entry {
  field: Entities;
  input: string;
  t: TFunction;
}

/** Why a value can't be meant; empty when it can, and for an empty one. */
export function validateInputField({ field, input, t }: Entry): string {
  const { errorKey, isValid } = RULES[field];
  return input === '' || isValid(input) ? '' : t(errorKey);
}
