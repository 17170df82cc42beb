/*
 * Draws the round app icons of the share sheet. Each exported icon only supplies path data, and
 * AppIcon puts it on a circle, stroked parts first and filled parts over them. Colours come from
 * the theme, so the icons change with it.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';

/** A bubble with a receiver. */
export const WhatsAppCircleIcon = (props: IconProps) => (
  <AppIcon
    lines="M9.9 27l1.3-4.5a7.9 7.9 0 1 1 3 2.9Z"
    solid="M15.2 14.7c.3-.4 1-.3 1.2.1l.8 1.7c.1.3.1.5-.1.8l-.6.7c.6 1.2 1.5 2 2.7 2.6l.7-.6c.2-.2.5-.3.8-.1l1.7.8c.4.2.5.9.1 1.2-.7.8-1.8 1.1-2.8.7-2.5-.9-4.2-2.6-5.1-5.1-.4-1 0-2.1.6-2.8Z"
    {...props}
  />
);

/**
 * An X: one diagonal is an outlined bar, the other is two strokes that stop on either side of it.
 */
export const TwitterCircleIcon = (props: IconProps) => (
  <AppIcon
    lines="M11 11.8h3.4l10.6 14h-3.4ZM11.4 25.8l5.5-5.9M24.4 11.8l-5 5.4"
    solid=""
    {...props}
  />
);

/** A camera. */
export const InstagramCircleIcon = (props: IconProps) => (
  <AppIcon
    lines="M14.2 11.3h7.6a3.7 3.7 0 0 1 3.7 3.7v7.6a3.7 3.7 0 0 1-3.7 3.7h-7.6a3.7 3.7 0 0 1-3.7-3.7V15a3.7 3.7 0 0 1 3.7-3.7ZM14.6 18.8a3.4 3.4 0 1 0 6.8 0a3.4 3.4 0 1 0-6.8 0Z"
    solid="M21.4 14.5a.9.9 0 1 0 1.8 0a.9.9 0 1 0-1.8 0Z"
    {...props}
  />
);

/** A paper plane. */
export const TelegramCircleIcon = (props: IconProps) => (
  <AppIcon
    lines="M9.6 18.6 25.6 12.2 22.9 25.6 17.9 21.9 15.4 24.6 14.5 20.2ZM14.5 20.2l6.9-4.7-3.5 6.4"
    solid=""
    {...props}
  />
);

/**
 * A letter f as one filled shape.
 */
export const FacebookCircleIcon = (props: IconProps) => (
  <AppIcon
    lines=""
    solid="M19.6 27.3v-7.4h2.5l.4-2.9h-2.9v-1.8c0-.9.3-1.4 1.5-1.4h1.5v-2.6c-.3 0-1.1-.1-2.2-.1-2.2 0-3.7 1.3-3.7 3.7V17h-2.5v2.9h2.5v7.4Z"
    {...props}
  />
);

interface AppIconProps extends IconProps {
  /**
   * Path data for the stroked parts, in the units of the 36 by 37 view box.
   */
  lines: string;
  /**
   * Path data for the filled parts, in the same units.
   */
  solid: string;
}

/**
 * The remaining props come after the defaults on Svg, so a caller can override the size. The
 * circle reaches down to 18.8086 + 18 = 36.8086, just inside the height of 37.
 */
function AppIcon({ lines, solid, ...rest }: AppIconProps) {
  const { main } = useUnistyles().theme.colors;
  return (
    <Svg width={36} height={37} viewBox="0 0 36 37" fill="none" {...rest}>
      <Circle cx={18} cy={18.8086} r={18} fill={main.bg.primary} />
      <Path
        d={lines}
        stroke={main.text.primary}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d={solid} fill={main.text.primary} />
    </Svg>
  );
}
