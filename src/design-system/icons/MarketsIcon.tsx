/*
 * Draws two candlesticks for a tab, each a rounded body with wicks that stop at its edges.
 */
import { TabIcon, type TabIconProps } from './drawing/TabIcon';

export const MarketsIcon = (props: TabIconProps) => (
  <TabIcon
    lines="M5 8.5h3.5a1 1 0 0 1 1 1v6a1 1 0 0 1 -1 1h-3.5a1 1 0 0 1 -1 -1v-6a1 1 0 0 1 1 -1ZM6.75 4.75V8.5M6.75 16.5v2.75M15.5 7h3.5a1 1 0 0 1 1 1v5a1 1 0 0 1 -1 1h-3.5a1 1 0 0 1 -1 -1v-5a1 1 0 0 1 1 -1ZM17.25 3.75V7M17.25 14v5.25"
    {...props}
  />
);
