/*
 * Draws an arrow to the upper right from one path, scaled to 20 points for 'sm' and to 24
 * otherwise.
 */
import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

interface ArrowOutwardIconProps extends IconProps {
  size?: 'md' | 'sm';
}

export function ArrowOutwardIcon({ size = 'md', ...rest }: ArrowOutwardIconProps) {
  const points = size === 'sm' ? 20 : 24;
  return <LineIcon lines="M6.5 17.5l11-11M8.5 6.5h9v9" width={points} height={points} {...rest} />;
}
