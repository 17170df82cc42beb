/*
 * Shows a sheet below the status bar by placing a detached bottom sheet so high that its lower
 * edge ends where the wanted height does. `useModalSheet` turns `isOpen` into calls on the sheet
 * and supplies the callbacks and ref that are handed on to `BottomSheetWrapper`. The cross and the
 * back button share the same `close`, but only the cross also hides the sheet through `isVisible`.
 * A tap on the backdrop does not dismiss it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { tFunc } from '@/config/texts/i18n';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CancelCircledIcon } from '@/design-system/icons/CancelCircledIcon';
import { gutters } from '@/design-system/layout/gutters';
import { FalsyFC, type Slot } from '@/design-system/rendering/FalsyFC';
import { BottomSheetWrapper } from '@/design-system/sheets/BottomSheetWrapper';
import { useModalSheet } from '@/design-system/sheets/useModalSheet';
import { backButton } from '@/platform/back-button';

interface TopSheetProps {
  isOpen: boolean;
  /** The user closed the sheet. The caller answers by turning `isOpen` false or taking the sheet away. */
  onClose?: () => void;
  /**
   * Handed to the modal hook as `onDismiss`, apart from `onClose`, which reports the closing
   * itself.
   */
  onUnmount?: () => void;
  header?: Slot;
  showClose?: boolean;
  /**
   * Fixes the height as well as the place of the sheet; left out, it is 40% of the screen, so 320
   * on a screen 800 high.
   */
  sliderMaxHeight?: number;
  headerContainerStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A sheet that hangs from the top of the screen. Closed by its cross, it does not show again. */
export function TopSheet({
  isOpen,
  onClose,
  onUnmount,
  header,
  showClose = true,
  sliderMaxHeight = SCREEN_HEIGHT * 0.4,
  headerContainerStyle,
  bodyStyle,
  children,
}: TopSheetProps) {
  const { rt, theme } = useUnistyles();
  // Nothing sets this back to true, so only a new mount shows the sheet after its cross was
  // pressed.
  const [isVisible, setIsVisible] = useState(true);
  const sheet = useModalSheet({ animateOnMount: false, isOpen, onClose, onDismiss: onUnmount });

  const { close } = sheet;
  // The value that `subscribe` returns serves as the effect's cleanup. The back button is thus let
  // go when `isOpen` turns false, when `close` changes and on unmount.
  useEffect(() => {
    if (isOpen) return backButton.subscribe(close);
  }, [isOpen, close]);

  const backgroundColor = theme.legacy.colors.appBackground;
  // Sheets lie between the system's bars.
  const room = SCREEN_HEIGHT - rt.insets.top - rt.insets.bottom;
  // The bottom inset is what pushes the sheet up. With a screen of 800, bars of 40 and 20 and a
  // height of 320, `room` is 740 and the inset 420, which leaves exactly the top 320 for the
  // sheet.
  return (
    <BottomSheetWrapper
      animateOnMount={false}
      bottomInset={room - sliderMaxHeight}
      containerStyle={{ opacity: isVisible ? 1 : 0 }}
      contentHeight={sliderMaxHeight}
      detached
      enableBackDropDismiss={false}
      handleSheetChanges={sheet.props.onChange}
      onAnimate={sheet.props.onAnimate}
      onUnmount={sheet.props.onDismiss}
      sheetRef={sheet.props.ref}
      stackBehavior="push"
      style={[
        HANGING,
        {
          backgroundColor,
          // The second shadow is the sheet's own colour, behind the status bar.
          boxShadow: `${SHADOW}, 0 ${-rt.insets.top}px 0 ${backgroundColor}`,
        },
      ]}
    >
      <View style={styles.content}>
        <View style={[styles.header, headerContainerStyle]}>
          <FalsyFC component={header} />
          {showClose && (
            <IconButton
              accessibilityLabel={tFunc('common:close')}
              hitSlop={10}
              icon={<CancelCircledIcon />}
              onPress={() => {
                // Opacity drops to 0 right away, so no closing movement is seen after the cross.
                setIsVisible(false);
                close();
              }}
              style={styles.close}
              testID="dismiss-bottom-sheet"
            />
          )}
        </View>
        <View style={[styles.body, bodyStyle]}>{children}</View>
      </View>
    </BottomSheetWrapper>
  );
}

/**
 * Kept apart from the second shadow, which depends on the inset and the theme and so has to be
 * built while rendering.
 */
const SHADOW = '0 6px 7.49px rgba(0, 0, 0, 0.37)';

// The engine of the sheets takes plain objects only.
const HANGING = {
  borderBottomLeftRadius: 30,
  borderBottomRightRadius: 30,
  zIndex: 1,
};

/**
 * The automatic left margin holds the cross at the right edge, with or without a header beside it.
 */
const styles = StyleSheet.create({
  content: { flex: 1, ...gutters.md1HPadding, ...gutters.xs2VPadding },
  header: { alignItems: 'center', flexDirection: 'row', height: 40, ...gutters.xs2BMargin },
  close: { marginLeft: 'auto' },
  body: { flex: 1 },
});
