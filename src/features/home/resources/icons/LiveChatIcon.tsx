/*
 * Draws the live chat tile with stroked lines alone, in the box that TileIcon takes by default.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { TileIcon } from './TileIcon';

export const LiveChatIcon = (props: IconProps) => (
  <TileIcon
    lines="M8.5 17v-1.5a7.5 7.5 0 0 1 15 0V17M8.5 16.25h1.75a1 1 0 0 1 1 1v3.5a1 1 0 0 1-1 1H9.5a1 1 0 0 1-1-1ZM23.5 16.25h-1.75a1 1 0 0 0-1 1v3.5a1 1 0 0 0 1 1h.75a1 1 0 0 0 1-1ZM23.5 20.75c0 2.2-1.6 3.5-3.8 3.5H17"
    {...props}
  />
);
