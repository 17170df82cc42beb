import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { roundByTickOrContractSize } from '@/calculations/format/precision';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useSpotIndicesQuery } from '@/data/api/settings/useSpotIndicesQuery';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';
import { MarkPrice } from '@/design-system/prices/MarkPrice';
import { SpotPriceTicker } from '@/design-system/prices/SpotPriceTicker';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';

const SHEET_HEIGHT = 160;

/** Index price and mark price of the selected contract. */
export const Pricing = memo(function Pricing() {
  const { t } = useTranslation();
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const symbol = useTradeStore((trade) => trade.symbol);
  const { getSpotIndexId, getTickSize } = useProductsSelector();
  const { data: indices } = useSpotIndicesQuery();
  const spotIndex = indices?.result?.find(({ id }) => id === getSpotIndexId(productId))?.symbol;

  return (
    <View>
      <View style={styles.line}>
        <IndexPriceIcon />
        <SpotPriceTicker
          assetSymbol={symbol}
          roundingMethod={(price) => roundByTickOrContractSize(price, getTickSize(productId))}
        >
          {(price) => (
            <BottomSheetTooltip
              contentText={t('trade:tooltip.indexPrice', { spotIndex })}
              contentTitle={t('trade:indexPrice')}
              sheetHeight={SHEET_HEIGHT}
              testID="index-price-info"
              titleText={price}
              titleTextProps={VALUE}
            />
          )}
        </SpotPriceTicker>
      </View>
      <View style={styles.line}>
        <MarkPriceIcon />
        <MarkPrice productId={productId} truncatePrecision>
          {(price) => (
            <BottomSheetTooltip
              contentText={t('trade:tooltip.markPrice')}
              contentTitle={t('trade:markPrice')}
              sheetHeight={SHEET_HEIGHT}
              testID="mark-price-info"
              titleText={price}
              titleTextProps={VALUE}
            />
          )}
        </MarkPrice>
      </View>
    </View>
  );
});

const FRAME = 'M5 2h6a3 3 0 0 1 3 3v6a3 3 0 0 1 -3 3h-6a3 3 0 0 1 -3 -3v-6a3 3 0 0 1 3 -3Z';

const IndexPriceIcon = () => (
  <LineIcon box={[16, 16]} lineWidth={1.2} lines={`${FRAME}M8 5.25v5.5`} />
);

const MarkPriceIcon = () => (
  <LineIcon box={[16, 16]} lineWidth={1.2} lines={`${FRAME}M5.5 10.75v-5.5l2.5 3l2.5 -3v5.5`} />
);

const VALUE = { align: 'right' } as const;

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});
