/*
 * Lays out the order form and decides which parts of it apply to the contract, the margin mode and
 * the login state. Side and order type come from the form store, contract and product from the
 * trade store. usePlaceOrder supplies the errors for the fields and the one handler that
 * PlaceOrderSteps calls both to open the confirmation and to send the order. Balance and order
 * flags sit in components of their own with their own subscriptions.
 */
import { Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { isOptions, isSpot } from '@/calculations/products/instruments';
import { MARGIN_MODE, PLACE_ORDER_TYPE, SIDE } from '@/config/constants/trading';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { useSelectedProductBalance } from '@/data/api/balances/useSelectedProductBalance';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { loadedLater } from '@/design-system/rendering/loadedLater';
import { ButtonGroup } from '@/design-system/selection/ButtonGroup';
import { KeyboardScrollView } from '@/platform/keyboard';
import { AvailableMargin } from './account-terms/AvailableMargin';
import { usePlaceOrderContext } from './form-store/PlaceOrderContext';
import { PlaceOrderForm } from './order-form/PlaceOrderForm';
import { Post } from './order-form/Post';
import { ReduceOnly } from './order-form/ReduceOnly';
import { TimeInForce } from './order-form/TimeInForce';
import { PlaceOrderSteps } from './PlaceOrderSteps';
import { usePlaceOrder } from './submission/usePlaceOrder';
import { buySellButtons } from './tradeOptions';
import { tradingSectionStyles as styles } from './tradingSectionStyles';
import { useFormUpkeep } from './useFormUpkeep';

/**
 * Both lazy parts are rendered in a Suspense of their own without a fallback. While the code of
 * one loads, only its place stays blank; with a shared boundary around the column the whole form
 * would vanish until then.
 */
const PortfolioTradeBlockMessage = loadedLater(
  async () =>
    (await import('./account-terms/PortfolioTradeBlockMessage')).PortfolioTradeBlockMessage,
);
const LeverageSelector = loadedLater(
  async () => (await import('./account-terms/LeverageSelector')).LeverageSelector,
);

/**
 * The column in which an order is put together, beside the order book. It does not follow size and
 * prices, so that a typed digit draws only what shows it.
 */
export function PlaceOrderSection() {
  const { t } = useTranslation();
  const contractType = useTradeStore((trade) => trade.contractType);
  // 0 stands in while no contract is chosen, so the hooks below still get a number.
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const { isAuthenticated } = useAuthToken();
  const { activeMarginMode } = useCombinedProfileSelector();
  // The selectors return booleans rather than the form itself, so the column redraws when an
  // answer flips and not on each change to the form.
  const isLimit = usePlaceOrderContext((form) => form.placeOrderType === PLACE_ORDER_TYPE.LIMIT);
  const isBuyMode = usePlaceOrderContext((form) => form.side === SIDE.BUY);
  const { chooseSide } = useFormUpkeep();
  const { errors, handlePlaceOrder, handleResetError, isLoading } = usePlaceOrder(productId);

  const isSpotContract = isSpot(contractType);
  // All four conditions must hold. In isolated mode a perpetual has the selector on either side,
  // and an option has it when sold but not when bought, so switching an option from sell to buy
  // removes it. Spot contracts never have it.
  const hasLeverage =
    isAuthenticated &&
    activeMarginMode === MARGIN_MODE.ISOLATED &&
    !isSpotContract &&
    !(isOptions(contractType) && isBuyMode);

  // The buttons are tied to the sides by position and id: index 0 and id '0' mean buy, the other
  // one sell. A new order of buySellButtons would need both defaultIndex and onChange changed with
  // it.
  return (
    <View style={styles.rightSection}>
      <KeyboardScrollView
        // All of it shows: a drag is left to the section around it.
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Suspense>
          {isAuthenticated && activeMarginMode === MARGIN_MODE.PORTFOLIO && (
            <PortfolioTradeBlockMessage contractType={contractType} productId={productId} />
          )}
        </Suspense>
        <ButtonGroup
          activeLabelProps={{ color: 'main.text.onBg' }}
          activeButtonStyle={isBuyMode ? styles.buyBtn : styles.sellBtn}
          buttonStyle={styles.buySellBtn}
          buttonWidth={0.2 * SCREEN_WIDTH}
          defaultIndex={isBuyMode ? 0 : 1}
          items={buySellButtons(t)}
          onChange={({ id }) => chooseSide(id === '0' ? SIDE.BUY : SIDE.SELL)}
        />
        <Suspense>{hasLeverage && <LeverageSelector />}</Suspense>
        <View style={[styles.inputSection, styles.inputRows]}>
          <BalanceForOrder productId={productId} />
          <PlaceOrderForm errors={errors} handleResetError={handleResetError} />
          <PlaceOrderSteps isPlacingOrder={isLoading} onNextStep={handlePlaceOrder} />
          <OrderFlags isLimit={isLimit} isSpotContract={isSpotContract} />
        </View>
      </KeyboardScrollView>
    </View>
  );
}

/**
 * Reads the balance here instead of in the section, so a new balance need not redraw the whole
 * column. The side goes into the query because buying and selling can draw on different assets.
 */
function BalanceForOrder({ productId }: { productId: number }) {
  const { isAuthenticated } = useAuthToken();
  const side = usePlaceOrderContext((form) => form.side);
  const { balanceSymbol, isLoading, roundedFormattedBalance } = useSelectedProductBalance(
    productId,
    side,
  );
  // Until a symbol is known an empty string is passed, as AvailableMargin requires a string.
  return (
    <AvailableMargin
      assetSymbol={balanceSymbol ?? ''}
      // The last user's may still be cached.
      balance={isAuthenticated ? roundedFormattedBalance : '0.00'}
      isBalancesLoading={isLoading}
    />
  );
}

/**
 * Each flag and its toggle are selected one by one, so a digit typed into size leaves this row
 * alone.
 */
function OrderFlags({ isLimit, isSpotContract }: { isLimit: boolean; isSpotContract: boolean }) {
  const isReduceOnly = usePlaceOrderContext((form) => form.reduce_only);
  const isPostOnly = usePlaceOrderContext((form) => form.post_only);
  const toggleReduceOnly = usePlaceOrderContext((form) => form.toggleReduceOnly);
  const togglePostOnly = usePlaceOrderContext((form) => form.togglePostOnly);
  // Time in force exists for limit orders only, and its place depends on the contract. On spot,
  // reduce-only is hidden, so it fits in the row beside post-only; on other contracts reduce-only
  // takes that room and it moves to a line below. A market order shows neither it nor post-only.
  return (
    <>
      <View style={styles.flagsRow}>
        <ReduceOnly
          checked={isReduceOnly}
          show={!isSpotContract}
          toggleReduceOnly={toggleReduceOnly}
        />
        {isLimit && isSpotContract && <TimeInForce />}
        {isLimit && <Post checked={isPostOnly} togglePost={togglePostOnly} />}
      </View>
      {isLimit && !isSpotContract && <TimeInForce />}
    </>
  );
}
