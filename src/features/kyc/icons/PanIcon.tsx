import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/** A card with the letters PAN. */
export const PanIcon = (props: IconProps) => (
  <LineIcon
    lines="M4.75 5.25h14.5a2 2 0 0 1 2 2v9.5a2 2 0 0 1-2 2H4.75a2 2 0 0 1-2-2v-9.5a2 2 0 0 1 2-2ZM5.75 14.5v-5h1.5a1.4 1.4 0 0 1 0 2.8h-1.5M10.25 14.5l1.75-5 1.75 5M10.85 13h2.3M15.75 14.5v-5l2.5 5v-5"
    {...props}
  />
);
