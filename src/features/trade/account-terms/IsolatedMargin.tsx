/*
 * Lets the user pick a leverage for the current contract and sends it to the exchange on
 * confirmation. The pick is local state, started from the leverage passed in and changed by the
 * two counter buttons or the slider. The counter, slider, maximum position and info card all show
 * the pick, not the leverage in force. Only after the exchange has accepted it does the parent
 * hear of the new value.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { serverErrorOf } from '@/data/api/http/ApiError';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useLeverageMutation } from '@/data/api/trading/useLeverageMutation';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { Button } from '@/design-system/buttons/Button';
import { InfoCard } from '@/design-system/cards/InfoCard';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { LegacyText } from '@/design-system/text/LegacyText';
import { radius, sizes } from '@/design-system/theme/sizes';
import { useOrderApisToasts } from '@/design-system/toasts/useOrderApisToasts';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';
import { RangeSlider } from '../quantity/RangeSlider';
import { CounterButton } from './CounterButton';
import { MinusIcon, PlusIcon } from './counterIcons';
import { MaxNotional } from './MaxNotional';
import { useSelectedLeverage } from './useSelectedLeverage';

interface IsolatedMarginProps {
  /** What the exchange holds now. */
  leverage: number;
  /** After the exchange has accepted the new leverage. */
  onConfirm: (leverage: number) => void;
}

export const IsolatedMargin = typedMemo(({ leverage, onConfirm }: IsolatedMarginProps) => {
  const { t } = useTranslation();
  const productId = useTradeStore((state) => state.productId) ?? 0;
  // The upper end of the slider and the limit given to useSelectedLeverage, so both ways of
  // picking share one maximum.
  const maxLeverage = useProductsSelector().getMaxLeverageById(productId) ?? 0;
  // A held CounterButton keeps calling the function it had when the long press began, even after
  // later renders. decrease and increase must therefore count from the latest value and not from
  // the selected of one render; otherwise holding the button would stop after one step.
  const { selected, decrease, increase, select } = useSelectedLeverage(leverage, maxLeverage);
  const { isPending, mutate } = useLeverageMutation(productId);
  const { handleErrorToast } = useOrderApisToasts();

  // The value sent and the value reported belong to the same press. If 10 is sent and the slider
  // is moved to 12 before the answer, onConfirm still receives 10, because the closure keeps the
  // selected of its own render.
  const handleConfirm = () =>
    mutate(selected, {
      // On failure onConfirm is not called, so the parent is not told of any change and the pick
      // stays as it was, ready for another try.
      onError: (failure) => handleErrorToast(serverErrorOf(failure)),
      onSuccess: () => onConfirm(selected),
    });

  // Moving the counter or slider sends nothing; the button at the end is the only way to the
  // mutation. With a pick of 20, the maximum position is already the one for 20x while the old
  // leverage still applies.
  return (
    <Flex vertical flexGap="md1">
      <View style={styles.counter}>
        <LegacyText color="textPrimary">
          {t('trade:leverage')} {selected}x
        </LegacyText>
        <Flex alignItems="center" flexGap="sm1">
          <CounterButton
            accessibilityLabel={t('trade:decreaseLeverage')}
            icon={<MinusIcon />}
            onStep={decrease}
            testID="decrease-leverage"
          />
          <View style={styles.divider} testID="divider" />
          <CounterButton
            accessibilityLabel={t('trade:increaseLeverage')}
            icon={<PlusIcon />}
            onStep={increase}
            testID="increase-leverage"
          />
        </Flex>
      </View>
      <View style={styles.slider}>
        <RangeSlider
          accessibilityLabel={t('trade:leverage')}
          enableSlidingLabel={false}
          maximumValue={maxLeverage}
          minimumValue={1}
          onSliderValueChange={select}
          step={1}
          testID="margin-slider"
          value={selected}
        />
      </View>
      <Flex alignItems="center" justifyContent="space-between">
        <View style={styles.maxPosition}>
          <BottomSheetTooltip
            contentText={t('trade:tooltip.maxPosition')}
            contentTitle={t('trade:maxPosition')}
            sheetHeight={220}
            testID="max-position"
            titleText={t('trade:maxPositionAt', { leverage: selected })}
          />
        </View>
        <MaxNotional leverage={selected} />
      </Flex>
      <InfoCard infoText={t('trade:infoCard.leverage', { leverage: selected })} />
      <Button
        block
        loading={isPending}
        onPress={handleConfirm}
        testID="confirm-margin-type"
        title={t('common:confirm')}
      />
    </Flex>
  );
});
// Names the component for React's tools, as the arrow function given to typedMemo is anonymous.
IsolatedMargin.displayName = 'IsolatedMargin';

/**
 * The tooltip's label is held to half the width, so that a long translation leaves room for the
 * maximum notional beside it.
 */
const styles = StyleSheet.create((theme) => ({
  counter: {
    ...gutters.sm1HPadding,
    alignItems: 'center',
    backgroundColor: theme.legacy.colors.componentBackground,
    borderRadius: radius.rd1,
    flexDirection: 'row',
    height: scaleSize(38),
    justifyContent: 'space-between',
  },
  divider: { backgroundColor: theme.legacy.colors.separator, height: sizes.md1, width: 1 },
  slider: { height: 30 },
  maxPosition: { maxWidth: '50%' },
}));
