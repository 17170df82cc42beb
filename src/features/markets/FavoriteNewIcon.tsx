/*
 * Draws a star that is filled in the brand colour when selected, and is otherwise a bare outline
 * in a fainter colour. Without a variant it counts as unselected.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/**
 * Colour and fill follow from the variant, so callers cannot pass them.
 */
interface FavoriteNewIconProps extends Omit<IconProps, 'color' | 'fill'> {
  variant?: 'select' | 'unselect';
}

/** A small star for rows of one line. */
export function FavoriteNewIcon({ variant, ...rest }: FavoriteNewIconProps) {
  const { brand, main } = useUnistyles().theme.colors;
  const isSelected = variant === 'select';
  return (
    <LineIcon
      lines={STAR}
      solid={isSelected ? STAR : undefined}
      box={[16, 16]}
      lineWidth={1.25}
      color={isSelected ? brand.text.primary : main.text.tertiary}
      {...rest}
    />
  );
}

const STAR =
  'M8 1.9L9.9 5.75L14.15 6.37L11.07 9.37L11.8 13.6L8 11.6L4.2 13.6L4.93 9.37L1.85 6.37L6.1 5.75Z';
