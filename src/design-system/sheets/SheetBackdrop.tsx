import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import Animated, { useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { useUnistyles } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { useTimeout } from '@/calculations/hooks/useTimeout';
import { pictureChanged } from '../screen/doubleTaps';
import type { AppTheme } from '../theme/themes';

/**
 * The second half of a double tap on the button that opened the sheet must not close it again. The root view
 * can't refuse it: the engine hears it as a gesture.
 */
const DOUBLE_TAP_MS = 400;
/** Where an open sheet is anyway. */
const OPEN = 0;
/** An iPhone's sheet creeps over its last points for longer than it takes to leave. Nobody waits for that. */
const GONE = -0.95;

interface BackdropProps extends BottomSheetBackdropProps {
  /** A tap on it closes the sheet. */
  closes?: boolean;
  /** Of the sheet. Without it the sheet floats, and ends where it ends. */
  colorOf?: (theme: AppTheme) => string;
}

/** Darkens the whole window behind an open sheet, also behind the system's bars. */
function Backdrop({ closes = false, colorOf, ...props }: BackdropProps) {
  const { rt, theme } = useUnistyles();
  const { bottom, top } = rt.insets;
  const [isNew, setIsNew] = useState(true);
  useTimeout(() => setIsNew(false), DOUBLE_TAP_MS);
  useAnimatedReaction(
    () => props.animatedIndex.get() <= GONE,
    (isGone, wasGone) => {
      if (isGone !== wasGone) scheduleOnRN(pictureChanged);
    },
  );
  const closing = isNew ? OPEN : 'close';
  return (
    <>
      <BottomSheetBackdrop
        {...props}
        appearsOnIndex={OPEN}
        disappearsOnIndex={GONE}
        pressBehavior={closes ? closing : 'none'}
        // Sheets lie in the root view, which ends at the bars.
        style={[props.style, { bottom: -bottom, top: -top }]}
      />
      {colorOf && bottom > 0 && (
        <SheetFoot color={colorOf(theme)} height={bottom} sheet={props.animatedIndex} />
      )}
    </>
  );
}

/** Sheets end on fractions of a point, where the ground behind would shine through. */
const OVERLAP = 1;

/** Carries a sheet on to the edge of the window, below the system's bar. */
function SheetFoot({
  color,
  height,
  sheet,
}: {
  color: string;
  height: number;
  sheet: BottomSheetBackdropProps['animatedIndex'];
}) {
  const risen = useAnimatedStyle(() => {
    // The sheet comes from below: its foot is covered long before it has arrived.
    const share = Math.min(1, (sheet.get() + 1) * 10);
    return { height: (height + OVERLAP) * Math.max(0, share) };
  });
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        { backgroundColor: color, bottom: -height, left: 0, position: 'absolute', right: 0 },
        risen,
      ]}
    />
  );
}

const fixedSheet = ({ legacy }: AppTheme) => legacy.colors.appBackground;
const sheetWithBar = ({ colors }: AppTheme) => colors.main.bg.primary;
const contentSheet = ({ colors }: AppTheme) => colors.main.bg.surfaceAlt;

type Props = BottomSheetBackdropProps;

/** For each kind of sheet, named by what its lower edge shows, and by whether a tap beside the sheet closes it. */
export const sheetBackdrops = {
  content: {
    closing: (props: Props) => <Backdrop {...props} closes colorOf={contentSheet} />,
    staying: (props: Props) => <Backdrop {...props} colorOf={contentSheet} />,
  },
  fixed: {
    closing: (props: Props) => <Backdrop {...props} closes colorOf={fixedSheet} />,
    staying: (props: Props) => <Backdrop {...props} colorOf={fixedSheet} />,
  },
  withBar: {
    closing: (props: Props) => <Backdrop {...props} closes colorOf={sheetWithBar} />,
    staying: (props: Props) => <Backdrop {...props} colorOf={sheetWithBar} />,
  },
  floating: {
    closing: (props: Props) => <Backdrop {...props} closes />,
    staying: (props: Props) => <Backdrop {...props} />,
  },
};
