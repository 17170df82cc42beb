import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/** A phone with a tick at its upper right. */
export const PhoneCheckMarkIcon = (props: IconProps) => (
  <LineIcon
    lines="M12.5 2.75H7.75a2 2 0 0 0-2 2v14.5a2 2 0 0 0 2 2h7.5a2 2 0 0 0 2-2V12.5M10.5 18.25h2M13.5 6.25a3.75 3.75 0 1 0 7.5 0a3.75 3.75 0 1 0-7.5 0ZM15.6 6.35l1.15 1.15 2.1-2.3"
    {...props}
  />
);
