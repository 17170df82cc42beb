/*
 * Draws a solid verification badge in the positive text colour by default. The outline and the
 * tick are parts of one shape, and the box is 14 by 15, so equal width and height would not match
 * its proportions.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { SolidIcon } from '@/design-system/icons/drawing/SolidIcon';

/** A filled rosette with a tick. */
export function VerifiedBadgeFillIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <SolidIcon
      box={[14, 15]}
      defaultColor={theme.colors.positive.text.primary}
      shape="M7 .9l1.75 1.3 2.2 0 .7 2.05 1.75 1.3L12.7 7.6l.7 2.05-1.75 1.3-.7 2.05-2.2 0L7 14.3 5.25 13l-2.2 0-.7-2.05L.6 9.65 1.3 7.6.6 5.55l1.75-1.3.7-2.05 2.2 0ZM6.3 9.9l3.8-3.85-.85-.85L6.3 8.2 4.9 6.8l-.85.85Z"
      {...props}
    />
  );
}
