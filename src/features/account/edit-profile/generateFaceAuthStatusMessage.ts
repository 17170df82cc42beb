/*
 * Turns the status of a face check into a translated sentence and hands `field` to the text. A
 * status missing from TEXTS, such as bypass_hyperverge_flow, gets the general user message.
 */
import type { TFunction } from 'i18next';
import type { Entities } from './contactFields';

const TEXTS = new Map([
  ['auto_approved', 'autoApprove'],
  ['error', 'error'],
  ['user_cancelled', 'userCancelled'],
  ['auto_declined', 'autoDeclined'],
  ['needs_review', 'needsReview'],
]);

interface Outcome {
  t: TFunction;
  field: Entities;
  status: string;
}

export function generateFaceAuthStatusMessage({ t, field, status }: Outcome): string {
  const text = TEXTS.get(status);
  return t(text ? `errors:hyperverge.faceAuthMessage.${text}` : 'errors:user.defaultMessage', {
    field,
  });
}
