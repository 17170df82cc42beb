/*
 * Draws an alert sign in the negative border colour by default. The octagon runs from 2.5 to 17.5
 * both ways, which centres it in its box of 20 by 20.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { SolidIcon } from '@/design-system/icons/drawing/SolidIcon';

/** An octagon with an exclamation mark. */
export function ReportIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <SolidIcon
      box={[20, 20]}
      defaultColor={theme.colors.negative.border.primary}
      shape="M6.9 2.5h6.2L17.5 6.9v6.2l-4.4 4.4H6.9L2.5 13.1V6.9ZM9.15 5.75v5.5h1.7v-5.5ZM9 13.6a1 1 0 1 0 2 0a1 1 0 1 0-2 0Z"
      {...props}
    />
  );
}
