/*
 * Draws a document outline with a small round mark in the warning colour. The dot of the mark is a
 * solid shape centred on x 11.25, in line with the stroke beneath it, so both must move together.
 */
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/** A document with a mark that something is due. */
export function KycRefreshIcon(props: IconProps) {
  const { theme } = useUnistyles();
  return (
    <LineIcon
      box={[16, 16]}
      defaultColor={theme.colors.warning.text.onPrimary}
      lineWidth={1.2}
      lines="M6.5 14H3.75a1 1 0 0 1-1-1V3a1 1 0 0 1 1-1h7.5a1 1 0 0 1 1 1v3.25M5 5h5M5 7.5h2.5M8.25 11.25a3 3 0 1 0 6 0a3 3 0 1 0-6 0ZM11.25 11.25v1.35"
      solid="M10.6 9.85a.65 .65 0 1 0 1.3 0a.65 .65 0 1 0-1.3 0Z"
      {...props}
    />
  );
}
