/*
 * Draws two short lines with a dot each between two curved brackets. The dots touch their lines:
 * the first spans x 8.4 to 11, where its line begins.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';

/**
 * The caller's props come last and override the defaults.
 */
export const AlgoHubVantuMoreIcon = (props: IconProps) => (
  <LineIcon
    defaultColor="#8E9298"
    lines="M8.1 5.25a2 2 0 0 0-2 2v2.5A2.25 2.25 0 0 1 3.85 12a2.25 2.25 0 0 1 2.25 2.25v3a2.5 2.5 0 0 0 2.5 2.5M15.9 18.75a2 2 0 0 0 2-2v-2.5A2.25 2.25 0 0 1 20.15 12a2.25 2.25 0 0 1-2.25-2.25v-3a2.5 2.5 0 0 0-2.5-2.5M8.1 5.25a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0-2.2 0ZM13.7 18.75a1.1 1.1 0 1 0 2.2 0a1.1 1.1 0 1 0-2.2 0ZM11 10.25h4M9 13.75h4"
    solid="M8.4 10.25a1.3 1.3 0 1 0 2.6 0a1.3 1.3 0 1 0-2.6 0ZM13 13.75a1.3 1.3 0 1 0 2.6 0a1.3 1.3 0 1 0-2.6 0Z"
    {...props}
  />
);
