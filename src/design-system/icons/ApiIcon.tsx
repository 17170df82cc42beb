import type { IconProps } from './drawing/iconProps';
import { LineIcon } from './drawing/LineIcon';

export const ApiIcon = (props: IconProps) => (
  <LineIcon
    lines="M2.75 15.75 5.75 8.25l3 7.5M3.75 13.5h4M12 15.75v-7.5h2.75a2.25 2.25 0 0 1 0 4.5H12M20.5 8.25v7.5"
    {...props}
  />
);
