/*
 * Draws a chevron pointing down; 'sm' and 'xs' share one path in a box of 16 by 16.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

interface AngleDownIconProps extends IconProps {
  size?: 'md' | 'sm' | 'xs';
}

export const AngleDownIcon = ({ size = 'md', ...rest }: AngleDownIconProps) =>
  size === 'md' ? (
    <LineIcon lines="M6 9.25l6 6 6-6" {...rest} />
  ) : (
    <LineIcon box={[16, 16]} lines="M4 6.25l4 4 4-4" {...rest} />
  );
