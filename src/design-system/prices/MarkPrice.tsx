/*
 * Follows the mark price of one product and writes it either rounded to a tick size or cropped.
 * The finished text goes to `children` when given, else into a grey label.
 */
import { memo, type ReactNode } from 'react';
import { cropAfterDecimals, roundByTickOrContractSize } from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import { LegacyText, type LegacyTextProps } from '../text/LegacyText';
import { NO_PRICE } from './priceText';

/**
 * The step for a product whose tick size is not known: 10.3 becomes 10.5.
 */
const USUAL_TICK_SIZE = 0.5;

interface MarkPriceProps {
  productId: number;
  /** Rounds to the tick size of the product. */
  truncatePrecision?: boolean;
  textProps?: LegacyTextProps;
  /** Draws the text in place of the component. */
  children?: (price: string) => ReactNode;
}

/** Of its props only a new `productId` counts after the first drawing. */
export const MarkPrice = memo(
  function MarkPrice({ productId, truncatePrecision, textProps, children }: MarkPriceProps) {
    const { getTickSize } = useProductsSelector();
    // A product without an entry comes out as 0, which `priceText` writes as "-". New prices are
    // drawn although the comparison at the end ignores most props, because it does not hold back
    // updates from hooks.
    const markPrice = useMarkPrice(productId, (entry) => numberOf(entry?.mark_price));

    function priceText() {
      if (markPrice === 0) return NO_PRICE;
      return truncatePrecision
        ? roundByTickOrContractSize(markPrice, getTickSize(productId) ?? USUAL_TICK_SIZE)
        : cropAfterDecimals(markPrice);
    }
    if (children) return children(priceText());
    return (
      <LegacyText color="textSecondary" variant="b3Regular" {...textProps}>
        {priceText()}
      </LegacyText>
    );
  },
  (previous, next) => previous.productId === next.productId,
);
