/*
 * Draws a 28 by 14 tag as vector shapes in the warning colours of the active theme. The caller's
 * props follow the defaults, so a width, height or `testID` passed in holds, and the `viewBox`
 * scales the drawing to fit.
 */
import type { ComponentProps } from 'react';
import Svg, { Path, Rect } from 'react-native-svg';
import { useUnistyles } from 'react-native-unistyles';

/** The word "new" on a small plate. */
export function NewTagIcon(props: ComponentProps<typeof Svg>) {
  const { bg, text } = useUnistyles().theme.colors.warning;
  return (
    <Svg width={28} height={14} viewBox="0 0 28 14" fill="none" {...props}>
      <Rect y={0.5} width={28} height={13} rx={3} fill={bg.primary} />
      <Path
        d="M5 9.75v-5.5l4 5.5v-5.5M15 4.25h-3.25v5.5H15M11.75 7h2.75M17 4.25l1.5 5.5 1.75-5 1.75 5 1.5-5.5"
        stroke={text.onPrimary}
        strokeWidth={1.25}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
NewTagIcon.displayName = 'NewTagIcon';
