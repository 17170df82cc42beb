/*
 * Draws the top row of a sheet: an optional leading component, the title and, if `onClose` is
 * given, a cross. It knows nothing of the sheet around it: the cross only calls `onClose`, and the
 * sheet leaves when the caller turns `isOpen` false.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { tFunc } from '@/config/texts/i18n';
import { IconButton } from '../buttons/IconButton';
import { CloseIcon } from '../icons/CloseIcon';
import { Flex } from '../layout/Flex';
import { gutters } from '../layout/gutters';
import { testProps } from '../layout/testProps';
import { LgB } from '../text/Text';

interface BottomSheetHeaderProps {
  /**
   * A string is styled, centred and given a test id. Anything else is placed as it is, so an
   * element must bring its own `flex` to fill the row.
   */
  title?: ReactNode;
  /** Shows a cross that runs it. */
  onClose?: () => void;
  /** Stands before everything else. */
  headerComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

export function BottomSheetHeader({
  title = '',
  onClose,
  headerComponent,
  style,
  iconStyle,
}: BottomSheetHeaderProps) {
  // The order sets the balance: an empty view of 28, the title, then the cross, with equal gaps
  // between. A `headerComponent` comes on top of that and moves the title off the middle.
  return (
    <Flex
      accessible={false}
      alignItems="center"
      justifyContent="space-between"
      flexGap="md1"
      style={[styles.header, gutters.sm2HPadding, gutters.sm2VPadding, style]}
    >
      {headerComponent}
      {onClose && <View style={styles.balance} />}
      {typeof title === 'string' ? (
        <LgB style={styles.title} {...testProps('bottom-sheet-header-title')}>
          {title}
        </LgB>
      ) : (
        title
      )}
      {onClose && (
        <IconButton
          accessibilityLabel={tFunc('common:close')}
          testID="close-button"
          icon={<CloseIcon size="sm" />}
          hitSlop={5}
          style={iconStyle}
          onPress={onClose}
        />
      )}
    </Flex>
  );
}
BottomSheetHeader.displayName = 'BottomSheetHeader';

const styles = StyleSheet.create(({ colors: { main } }) => ({
  header: {
    backgroundColor: main.bg.primary,
    borderBottomColor: main.bg.secondary,
    borderBottomWidth: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  /** As wide as the cross, so that the title stands in the middle. */
  balance: { width: 28 },
  title: { flex: 1, textAlign: 'center' },
}));
