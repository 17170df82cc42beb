/*
 * Draws an X from two diagonal strokes, taking box, path and stroke width from a table by size
 * name.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconBox, IconProps } from './drawing/iconProps';
import { LINE_WIDTH, LineIcon } from './drawing/LineIcon';

/**
 * Three entries share a 24-unit box and differ in reach: the arms of 'md', 'mdB' and 'sm' span 20,
 * 14 and 11 units.
 */
const CROSSES = {
  md: { box: [24, 24], lines: 'M2 2l20 20M22 2 2 22', lineWidth: LINE_WIDTH },
  xs: { box: [18, 18], lines: 'M4.5 4.5l9 9M13.5 4.5l-9 9', lineWidth: LINE_WIDTH },
  mdB: { box: [24, 24], lines: 'M5 5l14 14M19 5 5 19', lineWidth: 2.5 },
  sm: { box: [24, 24], lines: 'M6.5 6.5l11 11M17.5 6.5l-11 11', lineWidth: LINE_WIDTH },
} satisfies Record<string, { box: IconBox; lines: string; lineWidth: number }>;

interface CloseIconProps extends IconProps {
  size?: keyof typeof CROSSES;
}

/**
 * Leaving out `size` gives 'md', but a name missing from the table gives 'sm', so the two cases
 * draw different crosses.
 */
export function CloseIcon({ size = 'md', ...rest }: CloseIconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      defaultColor={theme.legacy.colors.textSecondary}
      {...(CROSSES[size] ?? CROSSES.sm)}
      {...rest}
    />
  );
}
