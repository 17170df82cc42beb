/*
 * Draws a large figure between two smaller ones, in the brand's text colour.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/**
 * The colour follows the spread of the props, so one passed by the caller has no effect; the box,
 * set before it, can be replaced.
 */
export function CommunityIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[24, 25]}
      lines="M9.25 8.25a2.75 2.75 0 1 0 5.5 0a2.75 2.75 0 1 0-5.5 0ZM7.25 18.75v-1.5a4.75 4.75 0 0 1 9.5 0v1.5ZM3.25 11a1.75 1.75 0 1 0 3.5 0a1.75 1.75 0 1 0-3.5 0ZM17.25 11a1.75 1.75 0 1 0 3.5 0a1.75 1.75 0 1 0-3.5 0ZM4.5 18.75H1.75v-1a3 3 0 0 1 3.25-3M19.5 18.75h2.75v-1a3 3 0 0 0-3.25-3"
      {...props}
      color={theme.colors.brand.text.primary}
    />
  );
}
