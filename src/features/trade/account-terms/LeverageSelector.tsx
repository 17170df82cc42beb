/*
 * Shows the leverage of the current contract on a button and opens a sheet to change it. The
 * sheet's content, IsolatedMargin, does the sending; when it reports success this component closes
 * the sheet, shows a toast and records the change. Which contract the sheet was opened for is kept
 * as state, and comparing it with the current one decides whether it is open.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { numberOf } from '@/calculations/numeric';
import { isMoveOption, isSpot } from '@/calculations/products/instruments';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useLeverageQuery } from '@/data/api/account/useLeverageQuery';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { CaretDownIcon } from '@/design-system/icons/CaretDownIcon';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText } from '@/design-system/text/LegacyText';
import { radius } from '@/design-system/theme/sizes';
import { useOrderApisToasts } from '@/design-system/toasts/useOrderApisToasts';
import { IsolatedMargin } from './IsolatedMargin';

const SHEET_HEIGHT = 550;

/** The leverage of the contract's orders. A press opens the sheet that changes it. */
export const LeverageSelector = typedMemo(() => {
  const { t } = useTranslation();
  const productId = useTradeStore((state) => state.productId) ?? 0;
  const symbol = useTradeStore((state) => state.symbol) ?? '';
  const contractType = useTradeStore((state) => state.contractType);
  // A pick made for one contract must not reach the one that takes its place.
  const [openProductId, setOpenProductId] = useState<number>();
  // Opened for product 27, the sheet closes by itself as soon as the store moves to product 139,
  // since 27 is no longer the current id. The undefined set by close equals no id, not even the 0
  // that stands in while no contract is chosen.
  const isOpen = openProductId === productId;
  const close = () => setOpenProductId(undefined);
  const { handleSuccessToast } = useOrderApisToasts();
  const trackPress = useTrackMixPanelEvent(MixPanelEventNames.LEVERAGE_BUTTON_CLICKED);
  const trackChange = useTrackMixPanelEvent(MixPanelEventNames.LEVERAGE_CHANGE_ACCEPTED);
  const { data } = useLeverageQuery(productId, isSpot(contractType));
  // A 0 here means that no leverage is known: the button then shows a dash, and the sheet starts
  // from 1, the lowest value of its slider.
  const leverage = numberOf(data?.result?.leverage);

  function handlePress() {
    setOpenProductId(productId);
    trackPress({ symbol });
  }

  // Uses the value handed over by the sheet, because the leverage from the query may still be the
  // old one at this moment.
  function handleChanged(changed: number) {
    close();
    handleSuccessToast(
      t('notifications:title.orderLeverageChanged'),
      t('notifications:body.orderLeverageChanged', { symbol, leverage: changed }),
    );
    trackChange({ symbol });
  }

  // The sheet is mounted only while open, so each opening builds IsolatedMargin anew: a pick that
  // was left unconfirmed is dropped. For move options the button leaves out the figure but still
  // opens the sheet.
  return (
    <>
      <Pressable
        accessibilityRole="button"
        onPress={handlePress}
        style={styles.button}
        {...testProps('leverage-selector')}
      >
        <LegacyText truncate color="textPrimary" transform="capitalize" variant="b3Regular">
          {t('trade:leverage')}
        </LegacyText>
        {!isMoveOption(contractType) && (
          <LegacyText color="warning" variant="b3Regular">
            {leverage || '-'}x
          </LegacyText>
        )}
        <CaretDownIcon size="sm" style={commonStyles.mLAuto} />
      </Pressable>
      {isOpen && (
        <BottomSheet
          isOpen
          headerTitle={t('trade:leverage')}
          onClose={close}
          sliderMaxHeight={SHEET_HEIGHT}
        >
          <IsolatedMargin leverage={leverage || 1} onConfirm={handleChanged} />
        </BottomSheet>
      )}
    </>
  );
});
// Set by hand, since the function inside the memo is anonymous.
LeverageSelector.displayName = 'LeverageSelector';

const styles = StyleSheet.create((theme) => ({
  button: {
    ...gutters.sm2TMargin,
    ...gutters.xs2BMargin,
    ...gutters.sm1HPadding,
    ...gutters.xs3VPadding,
    ...gutters.xs3Gap,
    alignItems: 'center',
    backgroundColor: theme.legacy.colors.componentBackground,
    borderRadius: radius.rd1,
    flexDirection: 'row',
  },
}));
