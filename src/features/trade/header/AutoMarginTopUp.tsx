/*
 * Shows the account's automatic top-up preference as a checkbox and sends the opposite value when
 * it is pressed. The state shown comes from the fetched preferences and not from a local copy, so
 * the tick moves only when those preferences change. A toast confirms a successful save.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { usePreferencesSelectors } from '@/data/api/profile/usePreferencesSelectors';
import { useTradePreferencesMutation } from '@/data/api/trading/useTradePreferencesMutation';
import { Checkbox } from '@/design-system/selection/Checkbox';
import { useToast } from '@/design-system/toasts/useToast';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';

/** Whether the exchange adds margin to positions before they are liquidated. */
export function AutoMarginTopUp({ showLabel = true }: { showLabel?: boolean }) {
  const { t } = useTranslation();
  const toast = useToast();
  const { tradePreferencesSelector } = usePreferencesSelectors();
  const { isPending, mutate } = useTradePreferencesMutation();
  // Missing preferences and an unset value both count as off. The checkbox is disabled until
  // preferences exist, since a press before that would send true without knowing the current
  // setting.
  const isOn = tradePreferencesSelector?.default_auto_topup === true;

  // Sends the negation of what is shown: on sends false, off sends true. The checkbox is also
  // disabled while a request is pending, so a second press can't send the same value again.
  const toggleAutoTopUp = () =>
    mutate(
      { default_auto_topup: !isOn },
      {
        onSuccess: () =>
          toast.success(
            t('notifications:title.preferencesSuccess'),
            t('notifications:body.preferencesSuccess'),
          ),
      },
    );

  return (
    <View style={{ alignItems: 'center', flexDirection: 'row' }}>
      <Checkbox
        accessibilityLabel={t('trade:autoMarginTopUp')}
        checked={isOn}
        disabled={isPending || !tradePreferencesSelector}
        hitSlop={12}
        loading={isPending}
        onPress={toggleAutoTopUp}
        testID="auto-top-up"
      />
      {showLabel && (
        <BottomSheetTooltip
          contentText={t('trade:tooltip.autoTopUp')}
          contentTitle={t('trade:autoMarginTopUp')}
          sheetHeight={230}
          titleText={t('trade:autoTopUp')}
          titleTextContainerStyle={{ marginLeft: -4.5 }}
        />
      )}
    </View>
  );
}
