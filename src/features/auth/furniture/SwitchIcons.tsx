/*
 * Draws the two icons of a left-right switch from one shared component. Each icon supplies an
 * outlined and a filled arrowhead, and the colour follows the theme's secondary text.
 */
import Svg, { Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';

interface SwitchIconProps extends IconProps {
  hollow: string;
  solid: string;
}

/**
 * The remaining props are spread last, so a caller's size overrides the 24 by 24 default.
 */
function SwitchIcon({ hollow, solid, ...rest }: SwitchIconProps) {
  const { textSecondary } = useUnistyles().theme.legacy.colors;
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...rest}>
      <Path d={hollow} stroke={textSecondary} strokeLinejoin="round" strokeWidth={1.5} />
      <Path d={solid} fill={textSecondary} />
    </Svg>
  );
}

/** Two arrowheads; the solid one points to where a press moves the switch. */
export const SwitchLeftIcon = (props: IconProps) => (
  <SwitchIcon hollow="M9.5 7 4.5 12l5 5Z" solid="M14 5.5 20.5 12 14 18.5Z" {...props} />
);
/**
 * Mirror image of the left icon about x = 12: the solid tip moves from 20.5 to 3.5. The name tells
 * the switch's position, so this icon's solid arrow points left.
 */
export const SwitchRightIcon = (props: IconProps) => (
  <SwitchIcon hollow="m14.5 7 5 5-5 5Z" solid="M10 5.5 3.5 12l6.5 6.5Z" {...props} />
);
