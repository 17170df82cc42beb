/*
 * Draws a 14 by 18 flask in one fixed orange; props are spread after the defaults, so a caller can
 * give another size.
 */
import Svg, { Path } from 'react-native-svg';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';

const ORANGE = '#FE8935';

export const FlaskFillIcon = (props: IconProps) => (
  <Svg width={14} height={18} viewBox="0 0 14 18" fill="none" {...props}>
    <Path
      d="M4 1.5h6M5 1.5v5.2L1.4 14.3c-.5 1.1.3 2.2 1.4 2.2h8.4c1.1 0 1.9-1.1 1.4-2.2L9 6.7V1.5Z"
      fill={ORANGE}
      stroke={ORANGE}
      strokeWidth={0.833333}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
