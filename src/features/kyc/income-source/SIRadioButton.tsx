/*
 * Draws one radio option as a pressable row with a ring, a dot when selected, and a title. It
 * keeps no state: the parent decides which option is selected and changes that in onPress.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { BsR } from '@/design-system/text/Text';

interface SIRadioButtonProps {
  isSelected: boolean;
  title: string;
  testID: string;
  onPress: () => void;
}

export function SIRadioButton({ isSelected, title, testID, onPress }: SIRadioButtonProps) {
  // Has to run before styles.ring is read below, because it selects the border colour for this
  // render.
  styles.useVariants({ isSelected });
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ selected: isSelected }}
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.row}
      {...testProps(testID)}
    >
      <View style={styles.ring}>{isSelected && <View style={styles.dot} />}</View>
      <BsR color={isSelected ? 'main.text.primary' : 'main.text.secondary'} style={styles.title}>
        {title}
      </BsR>
    </Pressable>
  );
}

const RING = 20;
/**
 * Half the ring. The ring's border of 1.5 leaves 17 inside, so the centred dot has 3.5 free on
 * every side.
 */
const DOT = 10;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.md, minHeight: 44 },
  ring: {
    alignItems: 'center',
    borderRadius: RING / 2,
    borderWidth: 1.5,
    height: RING,
    justifyContent: 'center',
    width: RING,
    variants: {
      isSelected: {
        true: { borderColor: colors.brand.border.primary },
        false: { borderColor: colors.main.text.tertiary },
      },
    },
  },
  dot: {
    backgroundColor: colors.brand.bg.primary,
    borderRadius: DOT / 2,
    height: DOT,
    width: DOT,
  },
  title: { flex: 1 },
}));
