import { lazy, Suspense } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ensureValidNumber } from '@/calculations/format/numberMath';
import { isOptions, isSpot } from '@/calculations/products/instruments';
import { MARGIN_MODE, PLACE_ORDER_TYPE, SIDE } from '@/config/constants/trading';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { useProductSymbolPrecisionCurrencySelector } from '@/data/api/balances/useProductSymbolPrecisionCurrencySelector';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { ButtonGroup } from '@/design-system/selection/ButtonGroup';
import { KeyboardScrollView } from '@/platform/keyboard';
import { AvailableMargin } from './account-terms/AvailableMargin';
import { ConfirmPlaceOrder } from './confirmation/ConfirmPlaceOrder';
import { usePlaceOrderContext } from './form-store/PlaceOrderContext';
import { LowBalancePrompt } from './order-form/LowBalancePrompt';
import { PlaceOrderButton } from './order-form/PlaceOrderButton';
import { PlaceOrderForm } from './order-form/PlaceOrderForm';
import { Post } from './order-form/Post';
import { ReduceOnly } from './order-form/ReduceOnly';
import { TimeInForce } from './order-form/TimeInForce';
import { buySellButtons } from './tradeOptions';
import { tradingSectionStyles as styles } from './tradingSectionStyles';
import { usePlaceOrderSection } from './usePlaceOrderSection';

const PortfolioTradeBlockMessage = lazy(async () => ({
  default: (await import('./account-terms/PortfolioTradeBlockMessage')).PortfolioTradeBlockMessage,
}));
const LeverageSelector = lazy(async () => ({
  default: (await import('./account-terms/LeverageSelector')).LeverageSelector,
}));
const SlippageWarning = lazy(async () => ({
  default: (await import('./confirmation/SlippageWarning')).SlippageWarning,
}));

/** The column in which an order is put together, beside the order book. */
export function PlaceOrderSection() {
  const { t } = useTranslation();
  const contractType = useTradeStore((trade) => trade.contractType);
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const { isAuthenticated } = useAuthToken();
  const { activeMarginMode } = useCombinedProfileSelector();
  const { underlyingAssetSymbol = '' } = useProductSymbolPrecisionCurrencySelector(productId);

  const placeOrderType = usePlaceOrderContext((form) => form.placeOrderType);
  const isBuyMode = usePlaceOrderContext((form) => form.side === SIDE.BUY);
  const isConfirming = usePlaceOrderContext((form) => form.showOrderConfirmPopup);
  const isReduceOnly = usePlaceOrderContext((form) => form.reduce_only);
  const isPostOnly = usePlaceOrderContext((form) => form.post_only);
  const toggleReduceOnly = usePlaceOrderContext((form) => form.toggleReduceOnly);
  const togglePostOnly = usePlaceOrderContext((form) => form.togglePostOnly);

  const section = usePlaceOrderSection(productId);
  const { balanceSymbol = '', isLoading, roundedFormattedBalance } = section.productBalance;

  const isSpotContract = isSpot(contractType);
  const isPortfolio = activeMarginMode === MARGIN_MODE.PORTFOLIO;
  const isLimit = placeOrderType === PLACE_ORDER_TYPE.LIMIT;
  const isMarket = placeOrderType === PLACE_ORDER_TYPE.MARKET;
  const hasLeverage =
    isAuthenticated &&
    activeMarginMode === MARGIN_MODE.ISOLATED &&
    !isSpotContract &&
    !(isOptions(contractType) && isBuyMode);

  return (
    <View style={styles.rightSection}>
      <KeyboardScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
        <Suspense>
          {isAuthenticated && isPortfolio && (
            <PortfolioTradeBlockMessage contractType={contractType} productId={productId} />
          )}
        </Suspense>
        <ButtonGroup
          activeButtonStyle={isBuyMode ? styles.buyBtn : styles.sellBtn}
          buttonWidth={0.2 * SCREEN_WIDTH}
          defaultIndex={isBuyMode ? 0 : 1}
          items={buySellButtons(t)}
          onChange={({ id }) => section.handleBuySellToggle(id === '0' ? SIDE.BUY : SIDE.SELL)}
        />
        <Suspense>{hasLeverage && <LeverageSelector />}</Suspense>
        <View style={styles.inputSection}>
          <AvailableMargin
            assetSymbol={balanceSymbol}
            balance={roundedFormattedBalance}
            isBalancesLoading={isLoading}
          />
          <PlaceOrderForm errors={section.errors} handleResetError={section.handleResetError} />
          {isAuthenticated && section.isLowBalance && <LowBalancePrompt />}
          <Suspense>{isAuthenticated && isMarket && <SlippageOfForm />}</Suspense>
          <PlaceOrderButton
            contractType={contractType}
            isBuyMode={isBuyMode}
            isLoading={section.isPlacingOrder}
            margin={isPortfolio ? null : section.margin}
            onPlaceOrderPress={section.reviewOrder}
            productId={productId}
            showMarginValue={isMarket || isLimit}
            underlyingAssetSymbol={underlyingAssetSymbol}
          />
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
        </View>
      </KeyboardScrollView>
      {isConfirming && (
        <ConfirmPlaceOrder
          isPlacingOrder={section.isPlacingOrder}
          onConfirmOrder={section.onPlaceOrderPress}
        />
      )}
    </View>
  );
}

function SlippageOfForm() {
  const side = usePlaceOrderContext((form) => form.side);
  const size = usePlaceOrderContext((form) => form.size);
  if (ensureValidNumber(size) <= 0) return null;
  return <SlippageWarning side={side} size={size} type="trade" />;
}
