/*
 * Warns about a limit order on two independent grounds: its price against the live best bid and
 * ask, and its size against the contract's impact size. Either one is enough to show the card, and
 * both lines can appear together.
 */
import { useTranslation } from 'react-i18next';
import { decimalMultiplication } from '@/calculations/format/precision';
import { numberOf } from '@/calculations/numeric';
import { limitPriceCheck } from '@/calculations/orders/priceChecks';
import { isSpot } from '@/calculations/products/instruments';
import { SIDE, type Side } from '@/config/constants/trading';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import { LegacyText } from '@/design-system/text/LegacyText';
import { DoubtfulOrderCard } from './DoubtfulOrderCard';
import { useTradedContract } from './useTradedContract';

interface FatFingerWarningProps {
  orderPayload: OrderPayload;
  side: Side;
  /** In contracts. */
  size: string;
}

/**
 * Percentage handed to the price check as its threshold.
 */
const DEEP_PERCENT = 10;
const LARGE_IMPACT_SIZES = 30;

/** Asks once more about a limit order far beyond the best price, or far larger than usual ones. */
export function FatFingerWarning({ orderPayload, side, size }: FatFingerWarningProps) {
  const { t } = useTranslation();
  const { contractCurrency, contractType, contractValue, impactSize, productId } =
    useTradedContract();
  const isBuy = side === SIDE.BUY;
  // The check runs on the live prices, so the warning can come and go while the sheet is open. A
  // result of 0 means nothing to warn about.
  const percent = useMarkPrice(productId, (prices) =>
    limitPriceCheck(
      orderPayload.limit_price,
      prices?.best_ask,
      prices?.best_bid,
      side,
      DEEP_PERCENT,
    ),
  );
  // With an impact size of 100 the limit is 3000 contracts: 3000 passes and 3001 is large. An
  // impact size of 0 turns the size check off, as otherwise any order would count as large.
  const largeSize = LARGE_IMPACT_SIZES * numberOf(impactSize);
  const isLarge = !isSpot(contractType) && largeSize > 0 && Number(size) > largeSize;
  if (percent === 0 && !isLarge) return null;

  // A buy is described as above the ask, a sell as below the bid. The size is also shown in the
  // contract's currency, as contracts times contract value.
  return (
    <DoubtfulOrderCard testID="confirm-order-fat-finger-warning">
      {percent !== 0 && (
        <LegacyText variant="b3Regular">
          {t('trade:limitErrorMsg', {
            percent: Math.round(percent),
            direction: t(isBuy ? 'common:above' : 'common:below'),
            side: isBuy ? 'ask' : 'bid',
          })}
        </LegacyText>
      )}
      {isLarge && (
        <LegacyText variant="b3Regular">
          {t('trade:largeSizeMsg', {
            size,
            sizeValue: decimalMultiplication(size, contractValue ?? 0),
            contractCurrency,
          })}
        </LegacyText>
      )}
    </DoubtfulOrderCard>
  );
}
