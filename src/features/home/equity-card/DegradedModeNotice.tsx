import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { CautionIcon } from '@/design-system/icons/CautionIcon';
import { SmR } from '@/design-system/text/Text';

export function DegradedModeNotice() {
  const { t } = useTranslation();
  const { warning } = useUnistyles().theme.colors;
  return (
    <View style={styles.notice} testID="degraded-mode-notice">
      <CautionIcon color={warning.text.onMuted} />
      <SmR color="warning.text.onMuted" style={styles.text}>
        {t('balances:degradedPerformanceModeMessage')}
      </SmR>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  notice: {
    alignItems: 'center',
    backgroundColor: colors.warning.bg.muted,
    borderRadius: cornerRadius.xl,
    flexDirection: 'row',
    gap: spacing.sm,
    marginBottom: spacing.sm,
    padding: spacing.md,
  },
  text: { flexShrink: 1 },
}));
