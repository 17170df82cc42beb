/*
 * Draws the icon as strokes plus one filled dot, in the theme's brand text colour unless the
 * caller's props, spread last, say otherwise.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/** A question on a stack of cards. */
export function QuizIcon(props: IconProps) {
  const { theme } = useUnistyles();
  // The dot spans x 13.65 to 15.45, so its middle, 14.55, lies right under the end of the question
  // mark's stroke.
  return (
    <LineIcon
      lines="M7.5 4.5a1.5 1.5 0 0 1 1.5-1.5h11a1.5 1.5 0 0 1 1.5 1.5v11a1.5 1.5 0 0 1-1.5 1.5h-11a1.5 1.5 0 0 1-1.5-1.5ZM3.5 7.5v12a1.5 1.5 0 0 0 1.5 1.5h12M12.4 8a2.15 2.15 0 1 1 3.3 1.85c-.8.5-1.15.9-1.15 1.65"
      solid="M13.65 13.9a.9.9 0 1 0 1.8 0a.9.9 0 1 0 -1.8 0Z"
      box={[25, 24]}
      defaultColor={theme.colors.brand.text.primary}
      {...props}
    />
  );
}
