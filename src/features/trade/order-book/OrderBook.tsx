import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useStore } from 'zustand';
import { useDebounceFn } from '@/calculations/hooks/useDebounceFn';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { isCallOrPutOption } from '@/calculations/products/instruments';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { PLACE_ORDER_TYPE, type Side } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { isIOS, SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useProductSymbolPrecisionCurrencySelector } from '@/data/api/balances/useProductSymbolPrecisionCurrencySelector';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { LegacyText } from '@/design-system/text/LegacyText';
import { usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import { useQuantityHandler } from '../quantity/useQuantityHandler';
import { DepthBars } from './DepthBars';
import { OrderBookItem, ROW_HEIGHT } from './OrderBookItem';
import { useBookRows } from './useBookRows';

const HEADER_HEIGHT = 20;
/** On a screen without notices. */
const COLUMN_HEIGHT = SCREEN_HEIGHT - scaleSize(160, 'height');

const TRACKING_DELAY_MS = 1000;

interface OrderBookProps {
  side: Side;
  productId: number;
  /** The side stands alone and shows all it has. */
  isShowMoreRows: boolean;
  /** Levels are gathered in steps of this price. */
  step: string;
}

/** One side of the order book. A press on a price or a size takes it over into the order form. */
export function OrderBook({ side, productId, isShowMoreRows, step }: OrderBookProps) {
  const product = useProductSymbolPrecisionCurrencySelector(productId);
  const terms = {
    ...product,
    contractValue: useProductsSelector().getContractValueById(productId),
  };
  const rowCount = useRowCount(isShowMoreRows);
  const rows = useBookRows({ rowCount, side, step, terms });
  const hasDepth = !isCallOrPutOption(product.contractType);
  const filledCount = useStore(rows, (all) => all.length);
  const setPrice = usePriceFromBook();
  const { handleQtyInputChange } = useQuantityHandler();
  const setSize = useLatestCallback((size: string) => handleQtyInputChange(size, 'orderbook'));

  return (
    <View>
      <View style={styles.header}>
        <LegacyText variant="b4Regular">
          Price ({product.quotingAssetSymbol ?? VANILLA_SETTLING_ASSET})
        </LegacyText>
        <LegacyText variant="b4Regular">Size ({product.contractUnitCurrency})</LegacyText>
      </View>
      <View style={[styles[side], { height: rowCount * ROW_HEIGHT }]}>
        {hasDepth && <DepthBars key={rowCount} rowCount={rowCount} rows={rows} side={side} />}
        {Array.from({ length: filledCount }, (_, place) => (
          <OrderBookItem
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place in the book.
            key={place}
            onPriceSelect={setPrice}
            onQtySelect={setSize}
            place={place}
            rows={rows}
            side={side}
          />
        ))}
      </View>
    </View>
  );
}

/** Puts a price of the book where the chosen type of order takes one. */
function usePriceFromBook() {
  const form = usePlaceOrderStore();
  const track = useTrackMixPanelEvent(MixPanelEventNames.PRICE_ENTERED);
  const { run: trackLater } = useDebounceFn(track, TRACKING_DELAY_MS);

  return useLatestCallback((price: string) => {
    trackLater({ source: 'orderbook' });
    const { placeOrderType, setLimitPrice, setTrailAmount } = form.getState();
    switch (placeOrderType) {
      case PLACE_ORDER_TYPE.TRAILING_STOP:
        setTrailAmount(price);
        break;
      case PLACE_ORDER_TYPE.LIMIT:
      case PLACE_ORDER_TYPE.STOP_LIMIT:
      case PLACE_ORDER_TYPE.TAKE_PROFIT_LIMIT:
        setLimitPrice(price);
        break;
    }
  });
}

/** How many whole rows fit into what the rest of the screen leaves to one side. */
function useRowCount(isShowMoreRows: boolean) {
  const { isAuthenticated } = useAuthToken();
  if (isShowMoreRows) return rowsIn(0.6 * COLUMN_HEIGHT);
  const reserved = (isIOS ? 460 : 400) + (isAuthenticated ? 60 : 0);
  return rowsIn((SCREEN_HEIGHT - scaleSize(reserved, 'height')) / 2);
}

const rowsIn = (height: number) => Math.floor((height - HEADER_HEIGHT) / ROW_HEIGHT);

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: HEADER_HEIGHT,
    justifyContent: 'space-between',
  },
  // The best levels lie at the price: asks stand on it and bids hang from it.
  sell: { flexDirection: 'column-reverse' },
  buy: { flexDirection: 'column' },
});
