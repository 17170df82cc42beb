/*
 * Picks the label for an order's value by contract type; an unknown or missing type gets the
 * general one.
 */
import type { TFunction } from 'i18next';
import { isFutures, isOptions } from '@/calculations/products/instruments';

export function getOrderValueTitle(t: TFunction, contractType: string | undefined): string {
  if (isFutures(contractType)) return t('trade:notional');
  return t(isOptions(contractType) ? 'trade:orderSize' : 'trade:orderValue');
}
