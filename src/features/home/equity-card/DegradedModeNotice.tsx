import { useTranslation } from 'react-i18next';
import type { LayoutChangeEvent } from 'react-native';
import { WarningStrip } from '@/design-system/feedback/WarningStrip';
import { useIsDegradedMode } from '@/shell/status/degraded-mode/useIsDegradedMode';
import { homeStyles } from '../homeStyles';

/**
 * Tells signed-in users that their account follows with delay. It lies over the end of the page: above
 * the account card it moved everything under the finger, each time it came and went.
 */
export function DegradedModeNotice(props: { onLayout: (event: LayoutChangeEvent) => void }) {
  const { t } = useTranslation();
  const isDegraded = useIsDegradedMode();
  if (!isDegraded) return null;
  return (
    <WarningStrip
      onLayout={props.onLayout}
      style={homeStyles.onBottomBar}
      testID="degraded-mode-notice"
      text={t('balances:degradedPerformanceModeMessage')}
    />
  );
}
