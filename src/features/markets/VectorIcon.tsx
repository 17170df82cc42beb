/*
 * Draws a circle with a hand from its centre towards the upper right, in a 12 by 12 box and by
 * default in the warning colour. The caller's props come last and can replace these settings.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/** A gauge, for contracts under auction. */
export function VectorIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      lines="M1.25 6a4.75 4.75 0 1 0 9.5 0a4.75 4.75 0 1 0 -9.5 0ZM6 6l2-2"
      box={[12, 12]}
      lineWidth={1.25}
      defaultColor={theme.colors.warning.text.onMuted}
      {...props}
    />
  );
}
