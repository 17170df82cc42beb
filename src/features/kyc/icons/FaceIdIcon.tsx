import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/** A face between the corners of a scan. */
export const FaceIdIcon = (props: IconProps) => (
  <LineIcon
    lines="M3.75 8V5.75a2 2 0 0 1 2-2H8M16 3.75h2.25a2 2 0 0 1 2 2V8M20.25 16v2.25a2 2 0 0 1-2 2H16M8 20.25H5.75a2 2 0 0 1-2-2V16M8.5 9v1.25M15.5 9v1.25M12.25 9v3.5h-1M8.75 15.25a4.6 4.6 0 0 0 6.5 0"
    {...props}
  />
);
