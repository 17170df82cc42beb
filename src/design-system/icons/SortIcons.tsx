/*
 * Draws an upper and a lower arrowhead in one 10 by 16 drawing and gives the primary text colour
 * to the one that marks the sort direction.
 */
import Svg, { Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from './drawing/iconProps';

interface SortIconsProps extends Omit<IconProps, 'color' | 'fill'> {
  /** Marks the upper arrow when true and the lower one when false. Absent marks none. */
  ascending?: boolean;
}

/**
 * The comparisons with true and false are strict, so an absent `ascending` is not taken for false
 * and both arrowheads stay quaternary.
 */
export function SortIcons({ ascending, ...rest }: SortIconsProps) {
  const { text } = useUnistyles().theme.colors.main;
  return (
    <Svg width={10} height={16} viewBox="0 0 10 16" fill="none" {...rest}>
      <Path
        d="M1.9 6.75a.5.5 0 0 1-.39-.81L4.6 2.1a.5.5 0 0 1 .78 0l3.1 3.84a.5.5 0 0 1-.39.81Z"
        fill={ascending === true ? text.primary : text.quaternary}
      />
      <Path
        d="M1.9 9.25a.5.5 0 0 0-.39.81L4.6 13.9a.5.5 0 0 0 .78 0l3.1-3.84a.5.5 0 0 0-.39-.81Z"
        fill={ascending === false ? text.primary : text.quaternary}
      />
    </Svg>
  );
}
