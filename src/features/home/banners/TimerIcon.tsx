import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

export const TimerIcon = (props: IconProps) => (
  <LineIcon
    box={[16, 17]}
    lineWidth={1.3}
    lines="M2.75 9.75a5.25 5.25 0 1 0 10.5 0a5.25 5.25 0 1 0 -10.5 0ZM6.25 1.75h3.5M8 9.75l2.25-2.25M12.25 4.25l1.1 1.1"
    {...props}
  />
);
