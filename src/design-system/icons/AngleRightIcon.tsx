/*
 * Draws a chevron pointing right, 20 points large for 'sm' and otherwise 24, unless the caller
 * passes a width or height.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

interface AngleRightIconProps extends IconProps {
  size?: 'md' | 'sm';
}

export function AngleRightIcon({ size = 'md', ...rest }: AngleRightIconProps) {
  const points = size === 'sm' ? 20 : 24;
  return <LineIcon lines="M9 5.5l6.5 6.5L9 18.5" width={points} height={points} {...rest} />;
}
