import InlineSheet, { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { useUnistyles } from 'react-native-unistyles';
import { sheetBackdrops } from './SheetBackdrop';
import { SheetBackground } from './SheetBackground';
import type { SheetHandle } from './SheetPresence';
import { SILENT } from './silentSheet';

interface BottomSheetWrapperProps
  extends Pick<
    BottomSheetModalProps,
    | 'animateOnMount'
    | 'bottomInset'
    | 'containerStyle'
    | 'detached'
    | 'handleIndicatorStyle'
    | 'onAnimate'
    | 'stackBehavior'
    | 'style'
  > {
  /** The only snap point, unless there are others. */
  contentHeight?: number;
  customSnapPoints?: (number | string)[];
  sheetRef?: Ref<SheetHandle>;
  /** The index of the snap point, -1 once the sheet is closed. */
  handleSheetChanges?: (index: number) => void;
  /** After the closed sheet has been taken down. */
  onUnmount?: () => void;
  enableBackDropDismiss?: boolean;
  /** What the sheet ends with, if not its own ground: the same shows behind the system's lower bar. */
  lowerEdge?: keyof typeof sheetBackdrops;
  /** Draws the sheet in its own place, open from the start, instead of above all screens. */
  useBottomSheet?: boolean;
  children: ReactNode;
}

/**
 * A sheet of fixed height, which opens and closes through `sheetRef`. Styles are plain objects, not
 * entries of a style sheet.
 */
export function BottomSheetWrapper({
  contentHeight = 0,
  customSnapPoints = [contentHeight],
  sheetRef,
  handleSheetChanges,
  onUnmount,
  enableBackDropDismiss = true,
  animateOnMount = true,
  handleIndicatorStyle,
  lowerEdge = 'fixed',
  useBottomSheet: isInline = false,
  containerStyle,
  stackBehavior,
  ...rest
}: BottomSheetWrapperProps) {
  const { colors } = useUnistyles().theme.legacy;
  const modal = useRef<BottomSheetModal>(null);
  const inline = useRef<InlineSheet>(null);
  useImperativeHandle(
    sheetRef,
    () =>
      isInline
        ? { present: () => inline.current?.snapToIndex(0), dismiss: () => inline.current?.close() }
        : { present: () => modal.current?.present(), dismiss: () => modal.current?.dismiss() },
    [isInline],
  );

  const common = {
    ...SILENT,
    ...rest,
    animateOnMount,
    backdropComponent:
      sheetBackdrops[rest.detached ? 'floating' : lowerEdge][
        enableBackDropDismiss ? 'closing' : 'staying'
      ],
    backgroundComponent: SheetBackground,
    backgroundStyle: { backgroundColor: colors.appBackground, borderRadius: 30 },
    enableDynamicSizing: false,
    // An invisible handle would only take room from the content.
    handleComponent: handleIndicatorStyle ? undefined : null,
    handleIndicatorStyle,
    index: 0,
    snapPoints: customSnapPoints,
  };

  if (isInline) {
    return (
      <InlineSheet
        {...common}
        ref={inline}
        enablePanDownToClose
        onChange={handleSheetChanges}
        onClose={onUnmount}
      />
    );
  }
  return (
    <BottomSheetModal
      {...common}
      ref={modal}
      containerStyle={containerStyle}
      enableDismissOnClose
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      onChange={handleSheetChanges}
      onDismiss={onUnmount}
      stackBehavior={stackBehavior}
    />
  );
}
BottomSheetWrapper.displayName = 'BottomSheetWrapper';
