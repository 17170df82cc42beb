import { useEffect, useMemo, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { isOptions } from '@/calculations/products/instruments';
import { ORDER_TYPE, PLACE_ORDER_TYPE, SIDE } from '@/config/constants/trading';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { PlaceOrderProvider } from './form-store/PlaceOrderContext';
import { OrderBookSection } from './order-book/OrderBookSection';
import { PlaceOrderSection } from './PlaceOrderSection';
import { useTradeRouteParams } from './shell/useTradeRouteParams';
import { tradingSectionStyles as styles } from './tradingSectionStyles';

/** Order book and order form, side by side. Out of sight it keeps what was typed. */
export function TradingSectionWrapper() {
  const { contractType } = useTradeRouteParams();
  const customProps = useMemo(() => getCustomProps(contractType), [contractType]);
  const isFullscreen = useTradeStore((trade) => trade.isFullscreen);
  const isInfoShown = useTradeStore((trade) => trade.isShowRecentTradesAndInfo);
  const orderBookView = useTradeStore((trade) => trade.orderBookView);

  const scroll = useRef<ScrollView>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new layout starts at its top.
  useEffect(() => {
    scroll.current?.scrollTo({ y: 0, animated: false });
  }, [orderBookView, isInfoShown]);

  return (
    <ScrollView
      ref={scroll}
      alwaysBounceVertical={false}
      contentContainerStyle={styles.tradeWrapper}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={isFullscreen && styles.hidden}
    >
      <PlaceOrderProvider {...customProps}>
        <View style={styles.container}>
          <OrderBookSection />
          <PlaceOrderSection />
        </View>
      </PlaceOrderProvider>
    </ScrollView>
  );
}

/** Options are mostly sold, at a price of one's own; everything else starts as a buy at the market. */
const getCustomProps = (contractType?: string) =>
  isOptions(contractType)
    ? { side: SIDE.SELL }
    : { order_type: ORDER_TYPE.MARKET, placeOrderType: PLACE_ORDER_TYPE.MARKET };
