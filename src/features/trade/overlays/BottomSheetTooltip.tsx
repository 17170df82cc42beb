/*
 * Draws a term and, beside it, the bottom sheet that explains it. A press on the term runs the
 * caller's `onPress` first and then sets the local `isOpen`, which the sheet follows. The sheet's
 * own `onClose` and the handle given out through `ref` both set it back to false, so a parent can
 * close the sheet but has no call to open it. `Term` decides how the label looks and whether it
 * reacts to a press.
 */
import { isValidElement, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { DashedText } from '@/design-system/dashed-text/DashedText';
import { testProps } from '@/design-system/layout/testProps';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText, type LegacyTextProps } from '@/design-system/text/LegacyText';

interface BottomSheetTooltipProps {
  /** The term that a press explains. */
  titleText: ReactNode;
  /**
   * Spread after the defaults, so a `variant` given here replaces `b3Regular`. It has no effect
   * when `titleText` is an element, which brings its own looks.
   */
  titleTextProps?: LegacyTextProps;
  /**
   * Reaches only the dashed form of the label, not an element and not the disabled text.
   */
  titleTextContainerStyle?: StyleProp<ViewStyle>;
  /** What an icon in place of the term is called aloud. */
  accessibilityLabel?: string;
  /** The label itself when left out. */
  testID?: string;
  disabled?: boolean;
  onPress?: () => void;
  contentTitle?: ReactNode;
  contentText: ReactNode;
  /**
   * Applied to plain content only; an element passed as `contentText` is shown as it is.
   */
  contentProps?: LegacyTextProps;
  sheetHeight?: number;
  onOpen?: () => void;
  toastComponent?: ReactNode;
  ref?: Ref<{ handleBottomSheetClose(): void }>;
}

/** A label whose press opens a sheet that explains it. */
export function BottomSheetTooltip(props: BottomSheetTooltipProps) {
  const { contentProps, contentText, contentTitle, onPress, ref } = props;
  const [isOpen, setIsOpen] = useState(false);
  const handleBottomSheetClose = () => setIsOpen(false);
  // The empty dependency list is enough because React keeps `setIsOpen` the same between renders,
  // so the handle never goes stale.
  useImperativeHandle(ref, () => ({ handleBottomSheetClose: () => setIsOpen(false) }), []);

  const handlePress = (event: GestureResponderEvent) => {
    onPress?.();
    setIsOpen(true);
    // A row around the label would take the press too.
    event.stopPropagation();
  };

  // In `Term`, `onPress` has to follow the spread: the caller's own `onPress` would otherwise win
  // and the sheet would stay shut.
  return (
    <>
      <Term {...props} onPress={handlePress} />
      <BottomSheet
        headerTitle={contentTitle}
        isOpen={isOpen}
        onClose={handleBottomSheetClose}
        onOpen={props.onOpen}
        sliderMaxHeight={props.sheetHeight}
        toastComponent={props.toastComponent}
      >
        {isValidElement(contentText) ? (
          contentText
        ) : (
          <View style={{ alignItems: 'flex-start', flexDirection: 'row' }}>
            <LegacyText align="left" color="textPrimary" variant="b2Regular" {...contentProps}>
              {contentText}
            </LegacyText>
          </View>
        )}
      </BottomSheet>
    </>
  );
}
BottomSheetTooltip.displayName = 'BottomSheetTooltip';

/**
 * Picks one of three forms: an element inside a `Pressable`, plain text when disabled, or dashed
 * text that takes the press. A string title doubles as the test ID, so 'Margin' gives 'Margin',
 * while an element without a `testID` gives 'tooltip'.
 */
function Term({
  titleText,
  titleTextProps,
  titleTextContainerStyle,
  accessibilityLabel,
  testID = typeof titleText === 'string' ? titleText : 'tooltip',
  disabled = false,
  onPress,
}: Omit<BottomSheetTooltipProps, 'onPress'> & { onPress(event: GestureResponderEvent): void }) {
  if (isValidElement(titleText)) {
    return (
      <Pressable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole={disabled ? undefined : 'button'}
        disabled={disabled}
        hitSlop={8}
        onPress={onPress}
        {...testProps(testID)}
      >
        {titleText}
      </Pressable>
    );
  }
  // Without the dashes, nothing hints at an explanation that cannot be opened.
  if (disabled) {
    return (
      <LegacyText truncate variant="b3Regular" {...titleTextProps}>
        {titleText}
      </LegacyText>
    );
  }
  return (
    <DashedText
      onPress={onPress}
      style={titleTextContainerStyle}
      testID={testID}
      text={
        <LegacyText truncate variant="b3Regular" {...titleTextProps}>
          {titleText}
        </LegacyText>
      }
    />
  );
}
