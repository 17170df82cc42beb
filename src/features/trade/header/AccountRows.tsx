/*
 * Lists the account's facts as rows of a title and a value, and lets the margin mode decide which
 * rows appear. The profile gives name and mode, the equity hook gives the amount, and Info lays
 * out each pair. Isolated margin adds the top-up switch; portfolio margin drops the margin mode
 * row and adds its own rows after the available margin. Titles with a tooltip go through
 * ExplainedTitle, which keeps the state of its own sheet.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useToggle } from '@/calculations/hooks/useToggle';
import { MARGIN_MODE } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { FEATURE_FLAGS } from '@/config/names/featureFlags';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { DashedText } from '@/design-system/dashed-text/DashedText';
import { gutters } from '@/design-system/layout/gutters';
import { LegacyText } from '@/design-system/text/LegacyText';
import { useAccountEquityCalculations } from '@/features/home/useAccountEquityCalculations';
import { BottomSheetModalView } from '../overlays/BottomSheetModalView';
import { tradeStyles } from '../tradeStyles';
import { AutoMarginTopUp } from './AutoMarginTopUp';
import { UtilizationBars } from './UtilizationBars';

export function AccountRows() {
  const { t } = useTranslation();
  const { activeMarginMode: mode, basicUserDetailsSelector } = useCombinedProfileSelector();
  // Arrives formatted with a dollar sign, which the row below takes off before it adds the
  // settling asset: "$1,250.50" is shown as "1,250.50" and the asset's symbol.
  const equity = useAccountEquityCalculations().formattedUsdEquity();
  // The mode is part of the translation key, so a new mode needs an entry under trade:marginModes.
  // Without a mode no key is looked up.
  const modeLabel = mode ? t(`trade:marginModes.${mode}`) : '';
  const isPortfolio = mode === MARGIN_MODE.PORTFOLIO;

  return (
    <View style={styles.rows}>
      <View style={tradeStyles.accountInfoDivider}>
        <Info
          title={t('trade:accountInUse')}
          tooltipContent={t('trade:tooltip.accountChangeNotAllowed')}
          value={basicUserDetailsSelector.accountName}
        />
      </View>
      {!isPortfolio && (
        <Info
          title={t('trade:marginMode')}
          tooltipContent={t('trade:tooltip.marginChangeNotAllowed')}
          value={modeLabel}
        />
      )}
      {mode === MARGIN_MODE.ISOLATED && (
        <Info title={t('trade:autoMarginTopUp')} value={<AutoMarginTopUp showLabel={false} />} />
      )}
      <Info
        title={t('trade:availableMargin')}
        value={`${equity.replace('$', '')} ${VANILLA_SETTLING_ASSET}`}
      />
      {isPortfolio && <Info title={t('trade:marginUsed')} value={modeLabel} />}
      {isPortfolio && FEATURE_FLAGS.enableUtilizationIndicator && (
        <Info title={t('trade:utilization')} value={<UtilizationBars />} />
      )}
    </View>
  );
}

interface InfoProps {
  title: string;
  /**
   * A string gets the value's text style and truncation; any other node, such as a checkbox or
   * bars, is placed as it is and brings its own style.
   */
  value: ReactNode;
  /** Explains the title on a press. */
  tooltipContent?: string;
}

const Info = ({ title, value, tooltipContent }: InfoProps) => (
  <View style={styles.row}>
    {tooltipContent ? (
      <ExplainedTitle title={title} tooltipContent={tooltipContent} />
    ) : (
      <LegacyText>{title}</LegacyText>
    )}
    {typeof value === 'string' ? (
      <LegacyText color="textPrimary" style={styles.value} truncate variant="b2SemiBoldBold">
        {value}
      </LegacyText>
    ) : (
      value
    )}
  </View>
);

/**
 * A component of its own, so that only rows with a tooltip hold toggle state and mount a sheet.
 * Each title opens its own sheet, whatever the other rows do.
 */
function ExplainedTitle({ title, tooltipContent }: { title: string; tooltipContent: string }) {
  const [isOpen, toggle, close] = useToggle();
  return (
    <>
      <DashedText
        onPress={toggle}
        testID="info-tooltip"
        text={<LegacyText truncate>{title}</LegacyText>}
      />
      <BottomSheetModalView
        headerTitle={title}
        isOpen={isOpen}
        onClose={close}
        sliderMaxHeight={240}
      >
        <LegacyText align="left" color="textPrimary">
          {tooltipContent}
        </LegacyText>
      </BottomSheetModalView>
    </>
  );
}

const styles = StyleSheet.create({
  rows: { ...gutters.sm2Gap },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    ...gutters.sm2Gap,
  },
  value: { flexShrink: 1 },
});
