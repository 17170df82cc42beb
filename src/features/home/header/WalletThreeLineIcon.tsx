/*
 * Draws the outline of a wallet with a flap at its right edge; the clasp is a filled dot, hence
 * `solid`.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const WalletThreeLineIcon = (props: IconProps) => (
  <LineIcon
    box={[24, 25]}
    lines="M20 8.5V5.75a1 1 0 0 0-1-1H4.75a1 1 0 0 0-1 1v13.5a1 1 0 0 0 1 1H19a1 1 0 0 0 1-1V16.5M14.5 8.5h6.25v8H14.5a2 2 0 0 1-2-2v-4a2 2 0 0 1 2-2Z"
    solid="M15 12.5a1 1 0 1 0 2 0a1 1 0 1 0 -2 0Z"
    {...props}
  />
);
