/*
 * Draws a document with a fold at its side for a tab, passing 'subText' as the inactive colour.
 */
import { TabIcon, type TabIconProps } from './drawing/TabIcon';

export const PortfolioTabIcon = (props: TabIconProps) => (
  <TabIcon
    inactiveColor="subText"
    lines="M16.25 9.25h4v8.5a2 2 0 0 1-4 0v-12a1.5 1.5 0 0 0-1.5-1.5h-9.5a1.5 1.5 0 0 0-1.5 1.5v12a2 2 0 0 0 2 2h12.5M7.25 8.75h5.5M7.25 12.75h5.5"
    {...props}
  />
);
