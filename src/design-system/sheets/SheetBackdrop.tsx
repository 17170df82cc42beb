import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useUnistyles } from 'react-native-unistyles';

/** Darkens the whole window behind an open sheet, also behind the system's bars. */
function Backdrop(props: BottomSheetBackdropProps & { pressBehavior: 'close' | 'none' }) {
  const { insets } = useUnistyles().rt;
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      // Sheets lie in the root view, which ends at the bars.
      style={[props.style, { bottom: -insets.bottom, top: -insets.top }]}
    />
  );
}

/** A tap on it closes the sheet. */
export const ClosingBackdrop = (props: BottomSheetBackdropProps) => (
  <Backdrop {...props} pressBehavior="close" />
);

/** Taps on it do nothing. */
export const StayingBackdrop = (props: BottomSheetBackdropProps) => (
  <Backdrop {...props} pressBehavior="none" />
);
