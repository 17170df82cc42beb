/*
 * Ties each restriction to an icon and lists which ones are in force for each warning. The type
 * `Restriction` comes from the keys of the icon table, so the lists and the components that draw
 * pills accept only names that have an icon. As the names are text keys too, a renamed one needs
 * its translation renamed with it.
 */
import type { ComponentType } from 'react';
import { BankFillIcon } from '@/design-system/icons/BankFillIcon';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { MoneyDollarCircleFilledIcon } from '@/design-system/icons/MoneyDollarCircleFilledIcon';
import { StockFillIcon } from '@/design-system/icons/StockFillIcon';

/** What an account may no longer do. The names are those of the texts under "nriBanners". */
const ICONS = {
  bankAccountAdditionAndDeletionDisabled: BankFillIcon,
  bankAccountDeRegistered: BankFillIcon,
  closePositionsAllowed: StockFillIcon,
  closePositionsAllowedNewBlocked: StockFillIcon,
  depositsDisabled: MoneyDollarCircleFilledIcon,
  depositsWillBeDisabled: MoneyDollarCircleFilledIcon,
  fundingAutoWithdrawn: BankFillIcon,
  fundsWillBeAutoWithdrawn: BankFillIcon,
  positionsAutoClosed: MoneyDollarCircleFilledIcon,
  positionsWillBeAutoClosed: MoneyDollarCircleFilledIcon,
  tradingDisabled: StockFillIcon,
  tradingWillBeDisabled: StockFillIcon,
} satisfies Record<string, ComponentType<IconProps>>;
/**
 * `satisfies` checks the table without widening its keys to `string`, which keeps this a union of
 * the twelve names.
 */
export type Restriction = keyof typeof ICONS;

/**
 * `of` is taken out first, so that the icon receives only its own props.
 */
export function RestrictionIcon({ of, ...props }: IconProps & { of: Restriction }) {
  // The capital letter matters: JSX takes a lower-case tag for a built-in element.
  const Icon = ICONS[of];
  return <Icon {...props} />;
}

/** In force already, by the warning that tells of them. */
export const RESTRICTIONS = {
  loginOutsideIndiaDetected: ['bankAccountAdditionAndDeletionDisabled'],
  nreBankDetected: ['bankAccountDeRegistered', 'bankAccountAdditionAndDeletionDisabled'],
  reduceOnly: [
    'depositsDisabled',
    'bankAccountAdditionAndDeletionDisabled',
    'closePositionsAllowedNewBlocked',
  ],
  offboarded: ['positionsAutoClosed', 'tradingDisabled', 'fundingAutoWithdrawn'],
} as const satisfies Record<string, readonly Restriction[]>;
