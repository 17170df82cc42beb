/*
 * Shows a question followed by an address that can be pressed. It keeps no state and changes
 * nothing itself: the parent decides when it appears and what a press does.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { testProps } from '@/design-system/layout/testProps';
import { LegacyText } from '@/design-system/text/LegacyText';

interface DidYouMeanProps {
  /**
   * Shown with a question mark behind it, which is only part of the label; the parent has to
   * restore the address from its own copy.
   */
  address: string;
  onPress: () => void;
}

/** Offers the address as it was typed after the client has corrected it. */
export function DidYouMean({ address, onPress }: DidYouMeanProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <LegacyText color="textPrimary" variant="b3Regular">
        {t('authentication:didYouMean')}
      </LegacyText>
      <Pressable
        accessibilityRole="button"
        hitSlop={10}
        onPress={onPress}
        style={styles.address}
        {...testProps('did-you-mean')}
      >
        <LegacyText color="primaryTheme" variant="b3Regular">{`${address}?`}</LegacyText>
      </Pressable>
    </View>
  );
}

/**
 * The address may shrink, so a long one stays within the row beside the question.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  row: { flexDirection: 'row', marginTop: spacing.xs },
  address: { flexShrink: 1 },
}));
