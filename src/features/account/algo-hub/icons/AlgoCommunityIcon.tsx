/*
 * Draws people and a heart through HubIcon in a single colour, as no accent is given. Each head is
 * two half arcs, because one arc cannot close a circle.
 */
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { HubIcon } from './HubIcon';

export const AlgoCommunityIcon = (props: IconProps) => (
  <HubIcon
    lines="M10 7.75 7.4 5.15a1.65 1.65 0 0 1 2.35-2.3l.25.25.25-.25a1.65 1.65 0 0 1 2.35 2.3ZM8.25 11.75a1.75 1.75 0 1 0 3.5 0a1.75 1.75 0 1 0-3.5 0ZM6.75 18.25v-.5a3.25 3.25 0 0 1 6.5 0v.5M2.75 12.5a1.35 1.35 0 1 0 2.7 0a1.35 1.35 0 1 0-2.7 0ZM14.55 12.5a1.35 1.35 0 1 0 2.7 0a1.35 1.35 0 1 0-2.7 0ZM1.75 17.75v-.25a2.4 2.4 0 0 1 2.75-2.25M18.25 17.75v-.25a2.4 2.4 0 0 0-2.75-2.25"
    {...props}
  />
);
