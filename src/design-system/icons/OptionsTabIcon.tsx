/*
 * Draws a calendar page for a tab, with clock hands inside it.
 */
import { TabIcon, type TabIconProps } from './drawing/TabIcon';

export const OptionsTabIcon = (props: TabIconProps) => (
  <TabIcon
    lines="M5.75 5.25h12.5a2 2 0 0 1 2 2v11a2 2 0 0 1 -2 2h-12.5a2 2 0 0 1 -2 -2v-11a2 2 0 0 1 2 -2ZM8 3v4M16 3v4M12 10v3.75l2.75 1.75"
    {...props}
  />
);
