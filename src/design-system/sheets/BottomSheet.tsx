/*
 * Draws a sheet of fixed height from header, body and footer, and lets `useModalSheet` decide when
 * it opens and closes. `isOpen` goes down through that hook to the engine's ref. The cross and the
 * back button call `close`, which only asks the engine to dismiss; `onClose` follows once the
 * engine reports that the sheet has left. A sheet closed by its caller leaves without `onClose`.
 * `SheetHeader` and `SheetBody` get the whole props and pick out what they need.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentProps, isValidElement, type ReactNode, useCallback } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { tFunc } from '@/config/texts/i18n';
import { backButton } from '@/platform/back-button';
import { IconButton } from '../buttons/IconButton';
import { CloseIcon } from '../icons/CloseIcon';
import { testProps } from '../layout/testProps';
import { LegacyText, type LegacyTextProps } from '../text/LegacyText';
import { BottomSheetWrapper } from './BottomSheetWrapper';
import { bottomSheetStyles as styles } from './bottomSheetStyles';
import { KeyboardDismissView } from './KeyboardDismissView';
import { useModalSheet } from './useModalSheet';

interface BottomSheetProps
  extends Pick<
    ComponentProps<typeof BottomSheetWrapper>,
    | 'bottomInset'
    | 'detached'
    | 'enableBackDropDismiss'
    | 'handleIndicatorStyle'
    | 'lowerEdge'
    | 'onUnmount'
    | 'stackBehavior'
    | 'style'
    | 'useBottomSheet'
  > {
  isOpen: boolean;
  /**
   * Runs when `isOpen` turns true, right after the wish to open is passed on, so the sheet may not
   * be visible yet.
   */
  onOpen?: () => void;
  /** The user closed the sheet. The caller answers by turning `isOpen` false. */
  onClose?: () => void;
  /** The height of the sheet. */
  sliderMaxHeight?: number;
  /**
   * True when left out. Without the header there is no cross either.
   */
  showHeader?: boolean;
  /**
   * An element is placed as it is and ignores `titleProps`. Other values are wrapped in a
   * `LegacyText`, which takes them.
   */
  headerTitle?: ReactNode;
  titleProps?: LegacyTextProps;
  /**
   * Shown only if it is an element: a plain string here leaves the column empty, and a string on
   * the right leaves the cross in place.
   */
  accessoryHeaderLeft?: ReactNode;
  /** Stands in place of the cross. */
  accessoryHeaderRight?: ReactNode;
  /**
   * Only undefined leaves it out. A condition that yields false, as in `isReady && <Buttons />`,
   * still draws the empty box with its margins.
   */
  footer?: ReactNode;
  useScrollableBody?: boolean;
  /** Over the content: a toast host, for example. */
  toastComponent?: ReactNode;
  testID?: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  sheetContainerStyle?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  innerContentStyle?: StyleProp<ViewStyle>;
  /**
   * Goes on to the view around the children, also when the body scrolls, and not on to the scroll
   * view itself.
   */
  bodyStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Of fixed height with a title and a cross, mostly on the trade screen. New sheets are `BottomSheetV2`. */
export function BottomSheet(props: BottomSheetProps) {
  // One number serves twice, as the snap point of the engine and as the height of the container,
  // so the two must stay equal. On a screen 800 high the default gives 400 for both.
  const { isOpen, sliderMaxHeight = SCREEN_HEIGHT * 0.5 } = props;
  const sheet = useModalSheet(props);

  const { close } = sheet;
  // Listens only while this screen has focus and `isOpen` is true; what `subscribe` returns ends
  // it. `close` answers false once the sheet is leaving, even if the caller has not yet turned
  // `isOpen` false. It keeps its identity between renders, so the subscription is not renewed each
  // time.
  useFocusEffect(
    useCallback(() => {
      if (isOpen) return backButton.subscribe(close);
    }, [isOpen, close]),
  );

  // The container rounds only its upper corners by itself; a detached sheet shows its lower ones
  // too, hence the radius of 30 on all four. The toast stands after the content, so it is drawn
  // over it.
  return (
    <BottomSheetWrapper
      bottomInset={props.bottomInset}
      contentHeight={sliderMaxHeight}
      detached={props.detached}
      enableBackDropDismiss={props.enableBackDropDismiss}
      handleIndicatorStyle={props.handleIndicatorStyle}
      lowerEdge={props.lowerEdge}
      handleSheetChanges={sheet.props.onChange}
      onAnimate={sheet.props.onAnimate}
      onUnmount={sheet.props.onDismiss}
      sheetRef={sheet.props.ref}
      stackBehavior={props.stackBehavior ?? 'push'}
      style={props.style}
      useBottomSheet={props.useBottomSheet}
    >
      <View style={[styles.contentContainer, props.contentContainerStyle]}>
        <KeyboardDismissView keyboardVerticalOffset={100}>
          <View
            style={[
              styles.container,
              { height: sliderMaxHeight },
              props.detached && { borderRadius: 30 },
              props.sheetContainerStyle,
            ]}
            {...testProps(props.testID ?? 'bottom-sheet')}
          >
            {(props.showHeader ?? true) && <SheetHeader {...props} onCross={close} />}
            <View style={[styles.innerContent, props.innerContentStyle]}>
              <SheetBody {...props} />
            </View>
          </View>
        </KeyboardDismissView>
      </View>
      {props.toastComponent}
    </BottomSheetWrapper>
  );
}
BottomSheet.displayName = 'BottomSheet';

function SheetHeader({
  accessoryHeaderLeft,
  accessoryHeaderRight,
  headerContainerStyle,
  headerTitle,
  titleProps,
  onCross,
}: BottomSheetProps & { onCross: () => void }) {
  const { theme } = useUnistyles();
  // With an accessory the columns share the row as 0.15, 0.7 and 0.15, so a long title keeps clear
  // of both sides. Without one the title takes the full width and is centred across the whole row.
  const hasAccessory = isValidElement(accessoryHeaderLeft) || isValidElement(accessoryHeaderRight);
  return (
    <View style={[styles.headerContainer, headerContainerStyle]}>
      <View style={styles.headerAccessoryLeft}>
        {isValidElement(accessoryHeaderLeft) && accessoryHeaderLeft}
      </View>
      <View style={[styles.headerTitle, hasAccessory ? { flex: 0.7 } : { width: '100%' }]}>
        {isValidElement(headerTitle) ? (
          headerTitle
        ) : (
          <LegacyText color="textPrimary" align="center" variant="b1SemiBoldBold" {...titleProps}>
            {headerTitle ?? ''}
          </LegacyText>
        )}
      </View>
      <View style={styles.headerAccessoryRight}>
        {isValidElement(accessoryHeaderRight) ? (
          accessoryHeaderRight
        ) : (
          <IconButton
            accessibilityLabel={tFunc('common:close')}
            testID="dismiss-bottom-sheet"
            icon={<CloseIcon size="sm" fill={theme.legacy.colors.textPrimary} />}
            hitSlop={10}
            onPress={onCross}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The footer stands outside the scroll view, so it stays in view while the children scroll.
 * `styles.body` applies only to a body that does not scroll.
 */
function SheetBody({
  useScrollableBody: isScrollable,
  bodyStyle,
  children,
  footer,
  footerStyle,
}: BottomSheetProps) {
  return (
    <View style={{ flex: 1 }}>
      {isScrollable ? (
        <BottomSheetScrollView style={{ flex: 1 }}>
          <View style={bodyStyle}>{children}</View>
        </BottomSheetScrollView>
      ) : (
        <View style={[styles.body, bodyStyle]}>{children}</View>
      )}
      {/* A footer of null still takes its margins. */}
      {footer !== undefined && <View style={[styles.footer, footerStyle]}>{footer}</View>}
    </View>
  );
}
