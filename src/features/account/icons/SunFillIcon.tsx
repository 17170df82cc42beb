/*
 * Draws a disc with eight rays, 16 high by default. The spread comes last, so a caller can
 * override each prop set here.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const SunFillIcon = (props: IconProps) => (
  <LineIcon
    box={[16, 17]}
    height={16}
    lines="M8 1.5v1.25M8 14.25v1.25M1 8.5h1.25M13.75 8.5H15M3.05 3.55l.9.9M12.05 12.55l.9.9M3.05 13.45l.9-.9M12.05 4.45l.9-.9"
    solid="M4.5 8.5a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0Z"
    {...props}
  />
);
