/** What every account has to agree to. */
export interface Consents {
  termsAndPrivacy: boolean;
  indianResident: boolean;
}
export type ConsentKey = keyof Consents;

export const ALL_CONSENTS: Consents = { termsAndPrivacy: true, indianResident: true };

export const hasAllConsents = (consents: Consents) => Object.values(consents).every(Boolean);
