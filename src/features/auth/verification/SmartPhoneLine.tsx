import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const SmartPhoneLine = (props: IconProps) => (
  <LineIcon
    box={[20, 20]}
    lines="M6.5 1.75h7A1.5 1.5 0 0 1 15 3.25v13.5a1.5 1.5 0 0 1-1.5 1.5h-7a1.5 1.5 0 0 1-1.5-1.5V3.25a1.5 1.5 0 0 1 1.5-1.5ZM10 15.25h.01"
    {...props}
  />
);
