import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { CautionIcon } from '@/design-system/icons/CautionIcon';
import { SmR } from '@/design-system/text/Text';
import { useIsDegradedMode } from '@/shell/status/degraded-mode/useIsDegradedMode';
import { homeStyles } from '../homeStyles';

/**
 * Tells signed-in users that their account follows with delay. It lies over the end of the page: above
 * the account card it moved everything under the finger, each time it came and went.
 */
export function DegradedModeNotice(props: { onLayout: (event: LayoutChangeEvent) => void }) {
  const { t } = useTranslation();
  const { warning } = useUnistyles().theme.colors;
  const isDegraded = useIsDegradedMode();
  if (!isDegraded) return null;
  return (
    <View
      onLayout={props.onLayout}
      style={[homeStyles.onBottomBar, styles.notice]}
      testID="degraded-mode-notice"
    >
      <CautionIcon color={warning.text.onMuted} />
      <SmR color="warning.text.onMuted" style={styles.text}>
        {t('balances:degradedPerformanceModeMessage')}
      </SmR>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  notice: {
    alignItems: 'center',
    backgroundColor: colors.warning.bg.muted,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.md,
  },
  text: { flexShrink: 1 },
}));
