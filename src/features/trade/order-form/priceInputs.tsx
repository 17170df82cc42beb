/*
 * Three price inputs bound to the form store: stop price, trail amount and limit price. Each reads
 * its text and setter from the store and writes every keystroke back unparsed, so checking the
 * number is left to others. A missing value is shown as an empty string, which keeps the input
 * controlled after the form is emptied. The caller's onFocus is where an old error gets cleared.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { shallow } from 'zustand/shallow';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { SIDE } from '@/config/constants/trading';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { InfoIcon } from '@/design-system/icons/InfoIcon';
import { TextInputBasic } from '@/design-system/inputs/TextInputBasic';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';
import { BestBidOfferButton } from './BestBidOfferButton';

interface PriceInputProps {
  onFocus: () => void;
}

export function StopPriceInput({
  onFocus,
  placeholder,
}: PriceInputProps & { placeholder: string }) {
  // The selector builds a new array on each run, so shallow compares the elements instead. Without
  // it, a change to an unrelated form field would count as a change here.
  const [stopPrice, setStopPrice] = usePlaceOrderContext(
    (form) => [form.stop_price, form.setStopPrice] as const,
    shallow,
  );
  return (
    <TextInputBasic
      containerStyle={styles.stopPrice}
      inputNumberType="decimal"
      onChangeText={setStopPrice}
      onFocus={onFocus}
      placeholder={placeholder}
      testID="stop-price"
      value={stopPrice ?? ''}
    />
  );
}

const TOOLTIP_HEIGHT = 220;

export function TrailAmountInput({ onFocus }: PriceInputProps) {
  const { t } = useTranslation();
  const [trailAmount, setTrailAmount] = usePlaceOrderContext(
    (form) => [form.trail_amount, form.setTrailAmount] as const,
    shallow,
  );
  return (
    <TextInputBasic
      accessoryRight={
        <BottomSheetTooltip
          accessibilityLabel={t('trade:trailAmount')}
          contentText={t('trade:tooltip.trailAmount')}
          contentTitle={t('trade:trailAmount')}
          sheetHeight={TOOLTIP_HEIGHT}
          testID="trail-amount-tooltip"
          titleText={<InfoIcon size="xs" />}
        />
      }
      containerStyle={styles.trailAmount}
      keyboardType="numeric"
      onChangeText={setTrailAmount}
      onFocus={onFocus}
      placeholder={t('trade:trailAmt')}
      testID="trail-amount"
      value={trailAmount ?? ''}
    />
  );
}

/**
 * The button beside the text offers the price on the opposite side of the book: best offer for a
 * buy, best bid otherwise. A side that is not yet set therefore counts as a sell.
 */
export function LimitPriceInput({ onFocus }: PriceInputProps) {
  const { t } = useTranslation();
  // The button needs a number, so 0 stands in while the trade store has no product.
  const productId = useTradeStore((state) => state.productId) ?? 0;
  const [limitPrice, setLimitPrice] = usePlaceOrderContext(
    (form) => [form.limit_price, form.setLimitPrice] as const,
    shallow,
  );
  const isBuyMode = usePlaceOrderContext((form) => form.side === SIDE.BUY);
  const trackPrice = useTrackMixPanelEvent(MixPanelEventNames.PRICE_ENTERED);

  // Fills the field as typing would, but reports its own source, so that analytics can tell a
  // tapped price from the 'manual' event sent on blur.
  function handlePriceSelect(price: string) {
    setLimitPrice(price);
    trackPrice({ source: 'best price/offer button' });
  }

  return (
    <TextInputBasic
      accessoryRight={
        <BestBidOfferButton
          isBuyMode={isBuyMode}
          onPriceSelect={handlePriceSelect}
          productId={productId}
          testID={isBuyMode ? 'best-offer' : 'best-bid'}
          title={isBuyMode ? t('trade:bestOffer') : t('trade:bestBid')}
        />
      }
      keyboardType="numeric"
      onBlur={() => trackPrice({ source: 'manual' })}
      onChangeText={setLimitPrice}
      onFocus={onFocus}
      placeholder={t('trade:limitPrice')}
      testID="limit-price"
      value={limitPrice ?? ''}
    />
  );
}

/**
 * Both inputs share a row with the price type box, so their widths leave it a little over two
 * fifths. The limit price has the row to itself and needs no width.
 */
const styles = StyleSheet.create({
  stopPrice: { width: '56%' },
  trailAmount: { width: '57%' },
});
