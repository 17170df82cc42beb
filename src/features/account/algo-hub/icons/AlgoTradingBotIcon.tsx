/*
 * Draws a candle chart through HubIcon, its frame left open at the upper right where the circle of
 * the accent sits.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { HubIcon } from './HubIcon';

export const AlgoTradingBotIcon = (props: IconProps) => (
  <HubIcon
    lines="M11 3H4.5a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h11a2 2 0 0 0 2-2V9M6.75 10v1.25M6.75 14.25v1.25M5.75 11.25h2v3h-2ZM12.25 9v1.25M12.25 13.75V15M11.25 10.25h2v3.5h-2Z"
    accent="M5 7.75 7.75 5.5l2.5 1.75 3.1-2M13.35 4.5a2.1 2.1 0 1 0 4.2 0a2.1 2.1 0 1 0-4.2 0Z"
    {...props}
  />
);
