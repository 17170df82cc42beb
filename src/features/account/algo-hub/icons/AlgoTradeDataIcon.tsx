/*
 * Draws a chart through HubIcon, its frame left open at the lower right to make room for the
 * accent.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { HubIcon } from './HubIcon';

export const AlgoTradeDataIcon = (props: IconProps) => (
  <HubIcon
    lines="M9.25 18H4.5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h11a2 2 0 0 1 2 2v4.25M5.25 11.25 8 8.5l1.75 1.75L14 6M11.25 6H14v2.75"
    accent="M12.4 13.25a3.1 3.1 0 1 1-.7 2.4M11.75 11.75v1.75h1.75M14.75 13.75v1.5l1 .75"
    {...props}
  />
);
