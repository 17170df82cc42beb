/*
 * Draws the pressable head of the strike column, with arrows that show the present direction. It
 * holds no state: a press calls the owner's toggle, and the arrows turn only when the owner passes
 * a new `isAscending`. The two kinds of table differ in width and borders.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { SortIcons } from '@/design-system/icons/SortIcons';
import { testProps } from '@/design-system/layout/testProps';
import { XSmPlusR } from '@/design-system/text/Text';
import { columnHeaderHeight, strikeWidth, strikeWidthTShape } from './chainSizes';

interface StrikeHeaderProps {
  isAscending: boolean;
  toggleIsAscending: () => void;
  /**
   * True unless given, so the T-shape has to pass false to get its narrower column, 50 instead of
   * 65 before scaling.
   */
  horizontalTable?: boolean;
  /**
   * Applied after the header's own styles, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** Turns the order of the strikes round. */
export function StrikeHeader({
  isAscending,
  toggleIsAscending,
  horizontalTable = true,
  style,
}: StrikeHeaderProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={toggleIsAscending}
      style={[styles.header(horizontalTable), style]}
      {...testProps('sort-strike-toggle')}
    >
      <XSmPlusR color="main.text.secondary" {...testProps('sort-strike')}>
        Strike
      </XSmPlusR>
      <SortIcons
        ascending={isAscending}
        {...testProps(`sort-arrows-${isAscending ? 'asc' : 'desc'}`)}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  // Only the horizontal table gets lines below and to the right.
  header: (horizontalTable: boolean) => ({
    alignItems: 'center',
    backgroundColor: colors.main.bg.surfaceAlt,
    borderColor: colors.divider.primary,
    flexDirection: 'row',
    height: columnHeaderHeight,
    justifyContent: 'center',
    width: horizontalTable ? strikeWidth : strikeWidthTShape,
    ...(horizontalTable && { borderBottomWidth: 1, borderRightWidth: 1 }),
  }),
}));
