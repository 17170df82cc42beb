/*
 * Lays out the order book of the contract in the trade store, with sells on top, the prices in the
 * middle and buys below. The step and the view come from the trade store too, the possible steps
 * from the product catalogue, and both sides get the same checked step. A side shown alone is
 * asked for more rows, and the prices then stand below it.
 */
import { View } from 'react-native';
import { useDidUpdateEffect } from '@/calculations/hooks/useDidUpdateEffect';
import { isFutures, isSpot } from '@/calculations/products/instruments';
import { ODB_VIEWS, SIDE } from '@/config/constants/trading';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { tradingSectionStyles } from '../tradingSectionStyles';
import { FundingOrCountdown } from './FundingOrCountdown';
import { OrderBook } from './OrderBook';
import { OrderBookControls } from './OrderBookControls';
import { PricingSection } from './PricingSection';

/** The selected contract's order book: both sides around the price, or one side alone. */
export function OrderBookSection() {
  const contractType = useTradeStore((trade) => trade.contractType);
  const depth = useTradeStore((trade) => trade.orderBookDepth);
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const view = useTradeStore((trade) => trade.orderBookView);
  const clubbingValues = useProductsSelector().getProductPriceClubbingValues(productId);
  const [finestStep] = clubbingValues;
  // The stored depth belongs to the previous contract once `productId` changes, so the first step
  // of the new one replaces it. If the steps are not known yet, nothing is stored, and `step`
  // below covers for that: with steps '0.5' and '1' and a stored '10' it gives '0.5'.
  useDidUpdateEffect(() => {
    if (finestStep) useTradeStore.getState().setOrderBookDepth(finestStep);
  }, [productId]);

  // With any other view both flags are false and both sides are drawn.
  const isBuySideAlone = view === ODB_VIEWS.BUY;
  const isSellSideAlone = view === ODB_VIEWS.SELL;
  const pricing = <PricingSection isSpotContract={isSpot(contractType)} />;
  // Steps of another contract would gather half the book in one row.
  const step = clubbingValues.includes(depth) ? depth : (finestStep ?? depth);

  return (
    <View style={tradingSectionStyles.leftSection}>
      {isFutures(contractType) && <FundingOrCountdown />}
      {!isBuySideAlone && (
        <OrderBook
          isShowMoreRows={isSellSideAlone}
          productId={productId}
          side={SIDE.SELL}
          step={step}
        />
      )}
      {!isBuySideAlone && pricing}
      {!isSellSideAlone && (
        <OrderBook
          isShowMoreRows={isBuySideAlone}
          productId={productId}
          side={SIDE.BUY}
          step={step}
        />
      )}
      {isBuySideAlone && pricing}
      <OrderBookControls
        clubbingValues={clubbingValues}
        orderbookControls={{ depth, type: view }}
      />
    </View>
  );
}
