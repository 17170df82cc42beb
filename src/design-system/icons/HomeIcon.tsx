/*
 * Draws an outlined house with a short door line for a tab.
 */
import { TabIcon, type TabIconProps } from './drawing/TabIcon';

export const HomeIcon = (props: TabIconProps) => (
  <TabIcon
    lines="M4 10.25 12 3.75l8 6.5v8.5a1.5 1.5 0 0 1-1.5 1.5h-13a1.5 1.5 0 0 1-1.5-1.5ZM12 20.25v-5"
    {...props}
  />
);
