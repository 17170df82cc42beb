/*
 * Asks the user to confirm an order before it is placed. The payload in the form store decides
 * whether there is a sheet at all, and a separate flag in the same store opens and closes it. The
 * sheet reads the form, then hands plain values down: a one-line description, a notice that fits
 * the order type, and the summary rows. Confirming only calls onConfirmOrder; sending the order
 * and reporting progress through isPlacingOrder are the parent's work.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { isSpot } from '@/calculations/products/instruments';
import { PLACE_ORDER_TYPE, type PlaceOrderType, SIDE } from '@/config/constants/trading';
import { scaleSize } from '@/config/layout/scaleSize';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { Button } from '@/design-system/buttons/Button';
import { InfoCard } from '@/design-system/cards/InfoCard';
import { gutters } from '@/design-system/layout/gutters';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText } from '@/design-system/text/LegacyText';
import { radius } from '@/design-system/theme/sizes';
import { typeScale } from '@/design-system/theme/typography';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { tradingSectionStyles } from '../tradingSectionStyles';
import { FatFingerWarning } from './FatFingerWarning';
import { OrderDetails } from './OrderDetails';
import { getOrderLine } from './orderLine';
import { SlippageWarning } from './SlippageWarning';
import { TakeProfitTriggerMessage } from './TakeProfitTriggerMessage';
import { TrailStopTriggerMessage } from './TrailStopTriggerMessage';
import { useConfirmationInfo } from './useConfirmationInfo';
import { useTradedContract } from './useTradedContract';

interface ConfirmPlaceOrderProps {
  /**
   * Called on each press of the button; the sheet does not close itself afterwards.
   */
  onConfirmOrder: () => void;
  /**
   * Puts the button into its loading state and is passed on to the summary hook. Counts as false
   * when left out.
   */
  isPlacingOrder?: boolean;
}

/** Shows the order as it will be sent, and what comes of it. */
export function ConfirmPlaceOrder(props: ConfirmPlaceOrderProps) {
  // The sheet is mounted only with a payload, so the hooks inside it can rely on an order being
  // there.
  const order = usePlaceOrderContext((form) => form.orderPayload);
  return order ? <ConfirmationSheet order={order} {...props} /> : null;
}
ConfirmPlaceOrder.displayName = 'ConfirmPlaceOrder';

/**
 * Last part of the translation key under trade:orderConfirmTitle. The Record type makes the
 * compiler demand an entry when an order type is added.
 */
const TITLES: Readonly<Record<PlaceOrderType, string>> = {
  [PLACE_ORDER_TYPE.LIMIT]: 'limit',
  [PLACE_ORDER_TYPE.MARKET]: 'market',
  [PLACE_ORDER_TYPE.STOP_LIMIT]: 'stopLimit',
  [PLACE_ORDER_TYPE.STOP_MARKET]: 'stopMarket',
  [PLACE_ORDER_TYPE.TAKE_PROFIT_LIMIT]: 'takeProfitLimit',
  [PLACE_ORDER_TYPE.TAKE_PROFIT_MARKET]: 'takeProfitMarket',
  [PLACE_ORDER_TYPE.TRAILING_STOP]: 'trailing',
};

/** The sheet draws its content outside the form's context, so all that it shows is read here. */
function ConfirmationSheet({
  order,
  onConfirmOrder,
  isPlacingOrder = false,
}: ConfirmPlaceOrderProps & { order: OrderPayload }) {
  const { t } = useTranslation();
  // Kept apart from the payload: the sheet can be mounted with an order and still be closed.
  const isOpen = usePlaceOrderContext((form) => form.showOrderConfirmPopup);
  const toggleShowOrderConfirmPopup = usePlaceOrderContext(
    (form) => form.toggleShowOrderConfirmPopup,
  );
  const placeOrderType = usePlaceOrderContext((form) => form.placeOrderType);
  const { contractType } = useTradedContract();
  const { confirmationSummary, priceBandHint } = useConfirmationInfo(order, isPlacingOrder);

  // Plain means without a trigger: the stop, take-profit and trailing types all wait for a price
  // first.
  const isPlain =
    placeOrderType === PLACE_ORDER_TYPE.LIMIT || placeOrderType === PLACE_ORDER_TYPE.MARKET;
  // Such orders get the taller sheet, 550 against 400 before scaling, and the price band hint
  // below the rows. Spot orders and orders with a trigger get neither.
  const hasFullEstimate = isPlain && !isSpot(contractType);
  // Read here and not beside the text that shows it, because this hook needs the form's context.
  const line = useOrderLine(order);

  // The button sits in the footer, outside the scrolling rows, so a long summary does not push it
  // away. Closing the sheet only clears the flag in the form; the payload is not touched here.
  return (
    <BottomSheet
      headerTitle={t(`trade:orderConfirmTitle.${TITLES[placeOrderType]}`)}
      isOpen={isOpen}
      onClose={() => toggleShowOrderConfirmPopup(false)}
      sliderMaxHeight={scaleSize(hasFullEstimate ? 550 : 400, 'height')}
      titleProps={{ truncate: true }}
      footer={
        <Button
          block
          loading={isPlacingOrder}
          onPress={onConfirmOrder}
          testID="confirm-order"
          title={t('trade:placeOrder')}
        />
      }
    >
      <View style={[tradingSectionStyles.confirmOrderTitleWrapper, styles.order]}>
        <View style={styles.line}>
          <SideBadge isBuy={order.side === SIDE.BUY} />
          <LegacyText color="textPrimary" style={styles.lineText} testID="confirm-order-line">
            {line}
          </LegacyText>
        </View>
        <OrderNotice order={order} placeOrderType={placeOrderType} />
      </View>
      <BottomSheetScrollView style={styles.details}>
        {confirmationSummary.map((row) => (
          <OrderDetails key={row.id} summary={row} />
        ))}
        {hasFullEstimate && <InfoCard containerStyle={styles.hint} infoText={priceBandHint} />}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

/** The warnings or the trigger that fit the order. */
function OrderNotice({
  order,
  placeOrderType,
}: {
  order: OrderPayload;
  /**
   * Passed down as a prop because the notice is drawn inside the sheet, where the form's context
   * is out of reach.
   */
  placeOrderType: PlaceOrderType;
}) {
  const { side } = order;
  // The warnings take the size as text, whatever form the payload holds it in.
  const size = String(order.size);
  // Market and limit orders get a warning that draws nothing unless something is amiss; the other
  // types get a message about their trigger.
  switch (placeOrderType) {
    case PLACE_ORDER_TYPE.MARKET:
      return <SlippageWarning side={side} size={size} type="confirm_order" />;
    case PLACE_ORDER_TYPE.LIMIT:
      return <FatFingerWarning orderPayload={order} side={side} size={size} />;
    // A trail amount of '-50' is passed on as '50', with the side given separately. An order
    // without one passes an empty string.
    case PLACE_ORDER_TYPE.TRAILING_STOP:
      return (
        <TrailStopTriggerMessage
          productId={order.product_id}
          side={side}
          // A sell carries its distance below zero.
          trailAmount={order.trail_amount?.replace('-', '') ?? ''}
        />
      );
    // Covers the four stop and take-profit types, limit and market. They share one message, which
    // tells them apart by placeOrderType; a missing stop price becomes an empty string.
    default:
      return (
        <TakeProfitTriggerMessage
          placeOrderType={placeOrderType}
          side={side}
          stopTriggerMethod={order.stop_trigger_method}
          triggerPrice={order.stop_price ?? ''}
        />
      );
  }
}

/**
 * Joins the payload with what it is described by: the quantity and its unit as held in the form,
 * and the contract's symbols. It reads the form's context, so call it only from a component within
 * that context.
 */
function useOrderLine(order: OrderPayload) {
  const { contractType, quoting, symbol, underlying } = useTradedContract();
  const placeOrderType = usePlaceOrderContext((form) => form.placeOrderType);
  const quantity = usePlaceOrderContext((form) => form.quantity);
  const isQuoteAsset = usePlaceOrderContext((form) => form.isQuoteAsset);
  return getOrderLine(order, {
    contractType,
    symbol,
    placeOrderType,
    quantity,
    isQuoteAsset,
    underlyingAssetSymbol: underlying.symbol,
    quotingAssetSymbol: quoting.symbol,
  });
}

/**
 * Takes the colours of the buy and sell buttons, so the badge matches the form.
 */
function SideBadge({ isBuy }: { isBuy: boolean }) {
  const { t } = useTranslation();
  return (
    <View
      style={[
        tradingSectionStyles.confirmOrderSide,
        styles.badge,
        isBuy ? tradingSectionStyles.buyBtn : tradingSectionStyles.sellBtn,
      ]}
    >
      <LegacyText color="onBg" variant="b3SemiBoldBold">
        {t(isBuy ? 'trade:buy' : 'trade:sell')}
      </LegacyText>
    </View>
  );
}

/**
 * The text beside the badge and the list of rows may both shrink: the first so that a long line
 * wraps, the second so that the rows scroll within the sheet's height.
 */
const styles = StyleSheet.create({
  order: { ...gutters.sm1VPadding, ...gutters.sm1Gap },
  line: { ...gutters.sm1Gap, alignItems: 'flex-start', flexDirection: 'row' },
  lineText: { flexShrink: 1 },
  badge: {
    alignItems: 'center',
    borderRadius: radius.rd0,
    // As high as the first line beside it.
    height: typeScale.b2Regular.lineHeight,
    justifyContent: 'center',
  },
  hint: { ...gutters.sm1Padding, ...gutters.sm1TMargin },
  details: { ...gutters.sm1TMargin, flexShrink: 1 },
});
