/*
 * Shows a bottom sheet in a native modal, with a fading backdrop, a header, a body and an optional
 * footer. The parent owns isOpen: the backdrop, the cross, the modal's close request and the back
 * button all just call onClose, and the sheet stays until the prop changes. One effect keyed on
 * isOpen drives the fade, the delayed onOpen, the back button subscription and the onUnmount call,
 * so these stay in step.
 */
import { isValidElement, type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Pressable,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { isIOS, SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { tFunc } from '@/config/texts/i18n';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CancelCircledIcon } from '@/design-system/icons/CancelCircledIcon';
import { gutters } from '@/design-system/layout/gutters';
import { usePictureChange } from '@/design-system/screen/doubleTaps';
import { LegacyText, type LegacyTextProps } from '@/design-system/text/LegacyText';
import { backButton } from '@/platform/back-button';

/**
 * Serves as both the length of the fade and the delay before onOpen, so the callback comes about
 * when the backdrop is fully drawn. The slide of the sheet is timed by Modal itself.
 */
const OPENING_MS = 50;
const CLOSING_MS = 20;

interface BottomSheetModalViewProps {
  isOpen: boolean;
  /** The user wants to close the sheet. The caller answers by turning `isOpen` false. */
  onClose: () => void;
  onOpen?: () => void;
  /** `isOpen` has changed, or the sheet is taken away. */
  onUnmount?: () => void;
  headerTitle?: ReactNode;
  titleProps?: LegacyTextProps;
  accessoryHeaderLeft?: ReactNode;
  /** Stands in place of the cross. */
  accessoryHeaderRight?: ReactNode;
  footer?: ReactNode;
  useScrollableBody?: boolean;
  /** The height of the sheet. */
  sliderMaxHeight?: number;
  /** Over the content: a toast host, for example. */
  toastComponent?: ReactNode;
  testID?: string;
  bodyStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
  sheetContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A sheet in a window of its own, which lies over other sheets too. */
export function BottomSheetModalView(props: BottomSheetModalViewProps) {
  // Half the screen unless the caller says otherwise. Despite its name the value is applied as a
  // fixed height, so short content does not shrink the sheet; sheetContainerStyle comes later in
  // the style list and can override it.
  const { isOpen, onClose, sliderMaxHeight = SCREEN_HEIGHT * 0.5 } = props;
  const fade = useBackdropFade(props);
  usePictureChange(isOpen);
  const Body = props.useScrollableBody ? ScrollView : View;

  return (
    <Modal
      animationType="slide"
      navigationBarTranslucent
      onRequestClose={onClose}
      statusBarTranslucent
      testID={props.testID ?? 'bottom-sheet'}
      transparent
      visible={isOpen}
    >
      <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={styles.window}>
        <Pressable
          accessible={false}
          focusable={false}
          onPress={onClose}
          style={StyleSheet.absoluteFill}
          testID="bottom-sheet-backdrop"
        >
          <Animated.View style={[styles.backdrop, fade]} />
        </Pressable>
        <View style={[styles.sheet, { height: sliderMaxHeight }, props.sheetContainerStyle]}>
          <SheetHeader {...props} />
          <Body style={[styles.body, props.bodyStyle]}>{props.children}</Body>
          {props.footer && <View style={props.footerStyle}>{props.footer}</View>}
        </View>
        {props.toastComponent}
      </KeyboardAvoidingView>
    </Modal>
  );
}

function useBackdropFade({ isOpen, onClose, onOpen, onUnmount }: BottomSheetModalViewProps) {
  // Starts at 0 even if the sheet is mounted open, so the first showing fades in too.
  const opacity = useSharedValue(0);
  // Effect events read the latest props when called. The callbacks can therefore stay out of the
  // dependencies, and a parent passing new functions on each render does not restart the fade or
  // the timer.
  const opened = useEffectEvent(() => onOpen?.());
  const changed = useEffectEvent(() => onUnmount?.());
  const close = useEffectEvent(() => {
    onClose();
    return true;
  });

  useEffect(() => {
    opacity.set(withTiming(isOpen ? 1 : 0, { duration: isOpen ? OPENING_MS : CLOSING_MS }));
    if (!isOpen) return changed;
    const timer = setTimeout(opened, OPENING_MS);
    // A phone gives the press to the window alone. In a browser the screens behind would get it.
    const ignoreBack = backButton.subscribe(close);
    // Runs before the effect handles the next isOpen, and on unmount. A sheet closed after 30 ms
    // has its 50 ms timer cleared, so onOpen is not called for that opening, while onUnmount still
    // is.
    return () => {
      clearTimeout(timer);
      ignoreBack();
      changed();
    };
  }, [isOpen, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

/**
 * A title that is an element is drawn as it is and ignores titleProps; anything else is wrapped in
 * text, where titleProps override the defaults. The left accessory must be an element to appear.
 * On the right, null or undefined brings back the cross, but false leaves the place empty.
 */
function SheetHeader({
  accessoryHeaderLeft,
  accessoryHeaderRight,
  headerTitle,
  onClose,
  titleProps,
}: BottomSheetModalViewProps) {
  return (
    <View style={styles.header}>
      {isValidElement(accessoryHeaderLeft) && accessoryHeaderLeft}
      <View style={styles.title}>
        {isValidElement(headerTitle) ? (
          headerTitle
        ) : (
          <LegacyText align="center" color="textPrimary" variant="b1SemiBoldBold" {...titleProps}>
            {headerTitle}
          </LegacyText>
        )}
      </View>
      {accessoryHeaderRight ?? (
        <IconButton
          accessibilityLabel={tFunc('common:close')}
          hitSlop={10}
          icon={<CancelCircledIcon />}
          onPress={onClose}
          testID="dismiss-bottom-sheet"
        />
      )}
    </View>
  );
}

/**
 * The bottom inset is padding inside the fixed height, so it takes room from the body. At a height
 * of 200 with an inset of 34, the 40 high header leaves 126 for body and footer, less the top
 * padding.
 */
const styles = StyleSheet.create(({ legacy: { colors } }, { insets }) => ({
  window: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFillObject, backgroundColor: colors.overlayBackground },
  sheet: {
    ...gutters.md1HPadding,
    ...gutters.sm1TPadding,
    backgroundColor: colors.appBackground,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    bottom: 0,
    left: 0,
    paddingBottom: insets.bottom,
    position: 'absolute',
    right: 0,
  },
  header: { alignItems: 'center', flexDirection: 'row', height: 40 },
  title: { flex: 1 },
  body: { flex: 1 },
}));
