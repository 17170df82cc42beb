/*
 * Shows the funding text of the store below a title with an explanation in a bottom sheet. Without
 * props and memoised, it is passed by when its parent renders.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useFundingStore } from '@/data/socket/market-channels/fundingStore';
import { gutters } from '@/design-system/layout/gutters';
import { LegacyText } from '@/design-system/text/LegacyText';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';

/** What holders of a future pay each other. */
export const FundingOrCountdown = memo(function FundingOrCountdown() {
  const { t } = useTranslation();
  // An empty or unset value becomes a dash below. The text "0" would still be shown, as it is not
  // falsy.
  const funding = useFundingStore((state) => state.funding);
  return (
    <View>
      <BottomSheetTooltip
        contentText={t('trade:tooltip.funding')}
        contentTitle={t('trade:fundingRate')}
        sheetHeight={180}
        titleText="Funding/Countdown"
      />
      <LegacyText color="textPrimary" style={gutters.xs1TMargin} variant="b3Regular">
        {funding || '-'}
      </LegacyText>
    </View>
  );
});
