import type { KeyboardTypeOptions } from 'react-native';
import { maskEmail, maskPhone } from '@/calculations/format/masks';

/** What can be changed with the codes and the face of the user. */
export const Entities = { EMAIL: 'email', PHONE: 'phone' } as const;
export type Entities = (typeof Entities)[keyof typeof Entities];

/** The names that the exchange has for them. */
export const API_FIELD_MAPPING = { phone: 'phone_number', email: 'email' } as const;

export const KEYBOARD_TYPE: Readonly<Record<Entities, KeyboardTypeOptions>> = {
  phone: 'phone-pad',
  email: 'email-address',
};

/** A pasted phone number must come whole: one that was cut may be a stranger's. */
export const INPUT_MAX_LENGTH: Readonly<Partial<Record<Entities, number>>> = { email: 255 };

/** For titles too. */
export const FIELD_MAPPING_FOR_TRACKING = { phone: 'Phone Number', email: 'Email ID' } as const;

const MASKS = { phone: maskPhone, email: maskEmail };

export const maskInputValue = (value: string, field: Entities) => MASKS[field](value);
