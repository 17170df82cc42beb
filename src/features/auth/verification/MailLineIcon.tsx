import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const MailLineIcon = (props: IconProps) => (
  <LineIcon
    box={[21, 20]}
    lines="M3.5 3.5h14A1.5 1.5 0 0 1 19 5v10a1.5 1.5 0 0 1-1.5 1.5h-14A1.5 1.5 0 0 1 2 15V5a1.5 1.5 0 0 1 1.5-1.5ZM2.5 4.5l8 6 8-6"
    {...props}
  />
);
