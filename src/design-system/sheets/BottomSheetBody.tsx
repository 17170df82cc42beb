import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '../layout/testProps';

/**
 * How far a body that does not scroll reaches under the footer or the lower edge of the sheet, so that
 * its colour goes on where a sheet is pulled too far.
 */
const OVERLAP = 52;
const LOWER_PADDING = 24;

interface BottomSheetBodyProps {
  children?: ReactNode;
  scrollEnabled?: boolean;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
  /** Of the scroll view around it: a plain object, not an entry of a style sheet. */
  scrollContainerStyle?: StyleProp<ViewStyle>;
  testId?: string;
  isHorizontal?: boolean;
  /** Covers the line under the header. */
  showTitleDivider?: boolean;
  ref?: Ref<BottomSheetScrollViewMethods>;
}

export function BottomSheetBody({
  children,
  scrollEnabled = false,
  style,
  scrollContainerStyle,
  testId,
  isHorizontal = false,
  showTitleDivider = false,
  ref,
}: BottomSheetBodyProps) {
  styles.useVariants({ scrollEnabled, isHorizontal });
  return (
    <BottomSheetScrollView
      ref={ref}
      bounces={false}
      horizontal={isHorizontal}
      scrollEnabled={scrollEnabled}
      style={[
        !scrollEnabled && { marginBottom: -OVERLAP },
        showTitleDivider && { top: -1 },
        scrollContainerStyle,
      ]}
      {...testProps(testId)}
    >
      <View style={[styles.content, style]}>{children}</View>
    </BottomSheetScrollView>
  );
}
BottomSheetBody.displayName = 'BottomSheetBody';

const styles = StyleSheet.create(({ colors, spacing }, { screen }) => ({
  content: {
    backgroundColor: colors.main.bg.surfaceAlt,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.md,
    variants: {
      scrollEnabled: {
        true: { paddingBottom: LOWER_PADDING },
        false: { paddingBottom: LOWER_PADDING + OVERLAP },
      },
      isHorizontal: { true: { width: screen.width } },
    },
  },
}));
