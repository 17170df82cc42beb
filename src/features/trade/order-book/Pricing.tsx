/*
 * Shows two prices, each as an icon beside a dashed price that opens an explanation. `Pricing`
 * takes the contract from the trade store and wraps each price in a component that passes its text
 * to `priceText`. `PriceLine` puts that component into the title of the tooltip, so a new price
 * does not need the line around it to be drawn again.
 */
import { memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { roundByTickOrContractSize } from '@/calculations/format/precision';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useSpotIndexSymbol } from '@/data/api/settings/useSpotIndexSymbol';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { DashedText } from '@/design-system/dashed-text/DashedText';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';
import { MarkPrice } from '@/design-system/prices/MarkPrice';
import { SpotPriceTicker } from '@/design-system/prices/SpotPriceTicker';
import { LegacyText } from '@/design-system/text/LegacyText';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';

/** Index price and mark price of the selected contract. */
export const Pricing = memo(function Pricing() {
  const { t } = useTranslation();
  // The hooks below run on every render, so 0 stands in while no product is selected.
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const symbol = useTradeStore((trade) => trade.symbol);
  const { getTickSize } = useProductsSelector();
  const spotIndex = useSpotIndexSymbol(productId);

  return (
    <View>
      <PriceLine
        explanation={t('trade:tooltip.indexPrice', { spotIndex })}
        icon={<IndexPriceIcon />}
        testID="index-price-info"
        title={t('trade:indexPrice')}
      >
        <SpotPriceTicker
          assetSymbol={symbol}
          roundingMethod={(price) => roundByTickOrContractSize(price, getTickSize(productId))}
        >
          {priceText}
        </SpotPriceTicker>
      </PriceLine>
      <PriceLine
        explanation={t('trade:tooltip.markPrice')}
        icon={<MarkPriceIcon />}
        testID="mark-price-info"
        title={t('trade:markPrice')}
      >
        <MarkPrice productId={productId} truncatePrecision>
          {priceText}
        </MarkPrice>
      </PriceLine>
    </View>
  );
});

interface PriceLineProps {
  icon: ReactNode;
  /**
   * Goes to the sheet as its heading; the line itself shows only the icon and the price.
   */
  title: string;
  explanation: string;
  testID: string;
  /** The price, which follows the market by itself: a sheet is too much to draw with each change. */
  children: ReactNode;
}

const PriceLine = ({ icon, title, explanation, testID, children }: PriceLineProps) => (
  <View style={styles.line}>
    {icon}
    <BottomSheetTooltip
      contentText={explanation}
      contentTitle={title}
      sheetHeight={160}
      testID={testID}
      titleText={<DashedText text={children} />}
    />
  </View>
);

/**
 * Defined once outside the component, so both prices get the same function on each render of
 * `Pricing`.
 */
const priceText = (price: string) => <LegacyText variant="b3Regular">{price}</LegacyText>;

/**
 * A square from 2 to 14 on both axes with corners of radius 3. It is a closed path, and each icon
 * appends its sign with an absolute `M`, so the sign does not depend on where the frame ends.
 */
const FRAME = 'M5 2h6a3 3 0 0 1 3 3v6a3 3 0 0 1 -3 3h-6a3 3 0 0 1 -3 -3v-6a3 3 0 0 1 3 -3Z';

/**
 * The sign is one upright stroke from 5.25 to 10.75 at x = 8, the middle of the box of 16.
 */
const IndexPriceIcon = () => (
  <LineIcon box={[16, 16]} lineWidth={1.2} lines={`${FRAME}M8 5.25v5.5`} />
);

/**
 * The sign is an M from x = 5.5 to 10.5, whose middle point dips to y = 8.25.
 */
const MarkPriceIcon = () => (
  <LineIcon box={[16, 16]} lineWidth={1.2} lines={`${FRAME}M5.5 10.75v-5.5l2.5 3l2.5 -3v5.5`} />
);

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});
