/*
 * Draws a chevron pointing right, with its own box and path for each size name.
 */
import type { IconBox, IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

const CHEVRONS = {
  sm: { box: [20, 20], lines: 'M7.75 5l5 5-5 5' },
  xs: { box: [18, 18], lines: 'M7 4.75 11.25 9 7 13.25' },
  md: { box: [24, 25], lines: 'M9.25 6.5l6 6-6 6' },
} satisfies Record<string, { box: IconBox; lines: string }>;

interface ChevronRightIconProps extends IconProps {
  size?: keyof typeof CHEVRONS;
}

/**
 * A `size` that is not in the table falls back to 'md'. Caller props are spread last and replace
 * the table's values.
 */
export const ChevronRightIcon = ({ size = 'md', ...rest }: ChevronRightIconProps) => (
  <LineIcon {...(CHEVRONS[size] ?? CHEVRONS.md)} {...rest} />
);
