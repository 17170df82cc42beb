/*
 * Draws a single chip and holds no state: the parent decides whether it is active and receives its
 * presses. The layout event goes to the parent untouched, which needs the chip's position to
 * scroll to it.
 */
import type { ViewProps } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { TabButton } from '@/design-system/selection/TabButton';
import { SmR, SmSB } from '@/design-system/text/Text';

interface TabStripButtonsProps extends Pick<ViewProps, 'onLayout'> {
  item: { key: string; value: string };
  isItemActive: boolean;
  onPress: () => void;
}

/** One chip of the strip. */
export function TabStripButtons({ item, isItemActive, onPress, onLayout }: TabStripButtonsProps) {
  // The capital letter matters, as JSX takes a lowercase name for a built-in element. Activity
  // also sets the colour, border and background, so these change together.
  const Label = isItemActive ? SmSB : SmR;
  return (
    <TabButton
      active={isItemActive}
      customLabel={
        <Label truncate color={isItemActive ? 'main.text.primary' : 'main.text.secondary'}>
          {item.value}
        </Label>
      }
      hitSlop={6}
      onLayout={onLayout}
      onPress={onPress}
      size="xs"
      style={[styles.chip, !isItemActive && styles.inactive]}
      testID={item.key}
      transparentBg={!isItemActive}
    />
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  chip: { height: 30, justifyContent: 'center', minWidth: 40 },
  inactive: { borderColor: colors.main.bg.secondaryAlt },
}));
