/*
 * Strokes a wallet in three parts: the rounded body, the clasp at its right edge and the slanted
 * flap above.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const WalletLineIcon = (props: IconProps) => (
  <LineIcon
    lines="M5.5 6.5h13a2 2 0 0 1 2 2v9.5a2 2 0 0 1 -2 2h-13a2 2 0 0 1 -2 -2v-9.5a2 2 0 0 1 2 -2ZM20.5 10.75h-4a2.5 2.5 0 0 0 0 5h4M5.25 6.5l9.2-2.95a1.5 1.5 0 0 1 1.97 1.43V6.5"
    {...props}
  />
);
