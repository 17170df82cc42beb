/*
 * Draws three terms for one contract and side: the fee credit, the VIP level with its discount,
 * and the maker and taker rates. The rates come from the product, are reduced by the discount in
 * the user's preferences, and give way to a flat zero while the zero-fee offer holds. The credit
 * and the volume it covers come from balances and the BTC spot price, apart from the product. Data
 * that has not arrived yet falls back to VIP 0, a dash for the discount and a volume of 0.
 */
import type { ReactElement, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { numberCommaSeparator } from '@/calculations/format/numberFormat';
import { cropAfterDecimals, decimalMultiplication } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { discountCalculator } from '@/calculations/orders/fees';
import { computeFreeTradeNotional } from '@/calculations/orders/zeroFeeOffer';
import { isOptions } from '@/calculations/products/instruments';
import { spotSymbolCreator } from '@/calculations/products/productSymbols';
import type { Side } from '@/config/constants/trading';
import { VANILLA_SETTLING_ASSET } from '@/config/environment/appConstants';
import { useBalancesSelectors } from '@/data/api/balances/useBalancesSelectors';
import { useProductsSelector } from '@/data/api/products/useProductsSelector';
import { useTradePreferencesQuery } from '@/data/api/profile/useTradePreferencesQuery';
import { useSpotIndexSelectors } from '@/data/api/settings/useSpotIndexSelectors';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Flex } from '@/design-system/layout/Flex';
import { typedMemo } from '@/design-system/rendering/typedMemo';
import { LegacyText } from '@/design-system/text/LegacyText';
import { FeesIcon, LevelIcon, WalletIcon } from './feeIcons';
import { useZeroFeeOffer } from './useZeroFeeOffer';

/**
 * Digits are cut off beyond this, not rounded, so a rate of 0.033333% shows as 0.0333%.
 */
const RATE_DECIMALS = 4;

/** What trading the contract costs the user. */
export const MakerTakerFees = typedMemo(
  ({ productId, side }: { productId: number; side: Side }) => {
    const { t } = useTranslation();
    const product = useProductsSelector().getProductById(productId);
    const preferences = useTradePreferencesQuery().data?.result;
    // Only whether the offer holds matters here; the function that it gives for working out a fee
    // is not called.
    const isFree = useZeroFeeOffer(product, side) !== undefined;
    const { credit, freeVolume } = useFeeCredit();

    // The factor is a fraction: '0.1' times 100 is shown as 10%, cropped to a whole percent.
    // Without a factor a dash stands in for the number.
    const discountFactor = preferences?.vip_discount_factor;
    const discount = discountFactor
      ? `${cropAfterDecimals(decimalMultiplication(discountFactor, 100), 0)}%`
      : '-';

    // Serves maker and taker alike, so an offer that holds turns both rates to zero, whatever the
    // product or the discount says.
    function rateText(rate: Numeric | undefined) {
      if (isFree) return '0.00';
      // Rebates show like fees.
      const percent = Math.abs(numberOf(rate)) * 100;
      // The discount is taken from the percentage, before cropping. A maker rate of '-0.0002'
      // becomes 0.02, and a factor of 0.1 leaves 0.018%.
      return `${cropAfterDecimals(discountCalculator(discountFactor, percent), RATE_DECIMALS)}%`;
    }

    // The volume is named only above 1; a volume of 0, which also stands for a missing BTC price,
    // gets the general text instead. Options carry one more line under their rates.
    return (
      <Flex vertical flexGap="md1">
        <Term icon={<WalletIcon />}>
          <LegacyText variant="b3Regular">
            {t('trade:tooltip.fees.i')}{' '}
            <HighlightText>{`$${cropAfterDecimals(credit, 2)}`}</HighlightText>
          </LegacyText>
          <LegacyText variant="b3Regular">
            {freeVolume > 1
              ? t('trade:tooltip.fees.vi', { computedValue: numberCommaSeparator(freeVolume) })
              : t('trade:tooltip.fees.ii')}
          </LegacyText>
        </Term>
        <Term icon={<LevelIcon />}>
          <LegacyText variant="b3Regular">{t('trade:tooltip.fees.iii')}</LegacyText>
          <LegacyText variant="b3Regular">
            VIP <HighlightText>{preferences?.vip_level ?? 0}</HighlightText> ({discount}{' '}
            {t('trade:discount')})
          </LegacyText>
        </Term>
        <Term icon={<FeesIcon />}>
          <LegacyText variant="b3Regular">{t('trade:tooltip.fees.iv')}</LegacyText>
          <Flex flexGap="md1">
            <LegacyText variant="b3Regular">
              {t('trade:maker')} <RateText>{rateText(product?.maker_commission_rate)}</RateText>
            </LegacyText>
            <LegacyText variant="b3Regular">
              {t('trade:taker')} <RateText>{rateText(product?.taker_commission_rate)}</RateText>
            </LegacyText>
          </Flex>
          {isOptions(product?.contract_type) && (
            <LegacyText variant="b3Regular">{t('trade:tooltip.fees.v')}</LegacyText>
          )}
        </Term>
      </Flex>
    );
  },
);
// The component is an arrow function passed straight to typedMemo, so it has no name of its own to
// show in developer tools.
MakerTakerFees.displayName = 'MakerTakerFees';

/** Credit that pays fees, and the volume that it would pay for. */
function useFeeCredit() {
  const { getTradingFeeCreditBySymbol } = useBalancesSelectors();
  const { getSpotPriceBySpotSymbol } = useSpotIndexSelectors();
  const btcSpotPrice = getSpotPriceBySpotSymbol(spotSymbolCreator('BTC', VANILLA_SETTLING_ASSET));
  const credit = getTradingFeeCreditBySymbol(VANILLA_SETTLING_ASSET);
  // Without a BTC price, or with a price of 0, there is nothing to convert the BTC credit with, so
  // the volume is 0 and the estimate is skipped.
  const freeVolume = numberOf(btcSpotPrice)
    ? computeFreeTradeNotional({
        btcSpotPrice,
        feeCreditsBTC: getTradingFeeCreditBySymbol('BTC'),
        feeCreditsUSDC: getTradingFeeCreditBySymbol('USDC'),
        feeCreditsVanillaAsset: credit,
      })
    : 0;
  // The two differ in scope: credit is the amount in the settling asset alone, while freeVolume
  // also counts the BTC and USDC credits.
  return { credit, freeVolume };
}

/**
 * The icon keeps its size and the text column gives way. React Native views do not shrink by
 * default, so without this a long text would run past the row instead of wrapping.
 */
const Term = ({ icon, children }: { icon: ReactElement; children: ReactNode }) => (
  <Flex alignItems="flex-start" flexGap="sm1">
    <View style={commonStyles.flexShrink0}>{icon}</View>
    <View style={commonStyles.flexShrink1}>{children}</View>
  </Flex>
);

/**
 * Used inside another LegacyText, so it flows within the sentence as a styled run.
 */
const HighlightText = ({ children }: { children: ReactNode }) => (
  <LegacyText color="warning" variant="b2SemiBoldBold">
    {children}
  </LegacyText>
);

const RateText = ({ children }: { children: ReactNode }) => (
  <LegacyText color="textPrimary" variant="b3SemiBoldBold">
    {children}
  </LegacyText>
);
