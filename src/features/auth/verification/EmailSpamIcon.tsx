import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/** An envelope with a no-entry sign. */
export const EmailSpamIcon = (props: IconProps) => (
  <LineIcon
    lines="M12 18.5H5A1.5 1.5 0 0 1 3.5 17V7A1.5 1.5 0 0 1 5 5.5h14A1.5 1.5 0 0 1 20.5 7v4M4 6.5l8 6 8-6M14 17.5a3.75 3.75 0 1 0 7.5 0a3.75 3.75 0 1 0 -7.5 0ZM15.2 14.9l5.1 5.2"
    {...props}
  />
);
