/*
 * Draws a rounded square in front of another whose line stops at its edges, with a corner arrow in
 * each.
 */
import { TabIcon, type TabIconProps } from './drawing/TabIcon';

export const TradeIcon = (props: TabIconProps) => (
  <TabIcon
    lines="M12.25 10.25h6.25a2 2 0 0 1 2 2v6.25a2 2 0 0 1 -2 2h-6.25a2 2 0 0 1 -2 -2v-6.25a2 2 0 0 1 2 -2ZM10.25 13.75H5.5a2 2 0 0 1-2-2V5.5a2 2 0 0 1 2-2h6.25a2 2 0 0 1 2 2v4.75M9.25 6.25v3h-3M14.25 17.75v-3h3"
    {...props}
  />
);
