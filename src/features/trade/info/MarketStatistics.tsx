/*
 * Shows the figures of the selected contract that move with the market: index price, open
 * interest, volume, funding and the day's range. Ids from the trade store select the ticker and
 * spot price data, while funding comes from socket selectors. All hooks run for every contract
 * type, and renderWhen then picks the rows that apply.
 */
import { useTranslation } from 'react-i18next';
import { getCurrencySymbol, numberPrettified } from '@/calculations/format/numberFormat';
import { cropAfterDecimals } from '@/calculations/format/precision';
import { type Numeric, numberOf } from '@/calculations/numeric';
import { isPerpetualFuture, isSpot } from '@/calculations/products/instruments';
import { productVolume } from '@/calculations/products/marketValues';
import { CURRENCY } from '@/config/environment/appConstants';
import { useSpotIndexSymbol } from '@/data/api/settings/useSpotIndexSymbol';
import {
  useTickerHighLowValues,
  useTickerOiUsdValueById,
  useTickerTurnoverUsd,
} from '@/data/api/tickers/tickerSelectors';
import { useFundingSocketSelectors } from '@/data/socket/selectors/useFundingSocketSelectors';
import { useSpotPrice } from '@/data/socket/spot-price/spotPriceStore';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { InfoItem } from './InfoItem';

/** What changes all day. */
export function MarketStatistics() {
  const { t } = useTranslation();
  const contractType = useTradeStore((trade) => trade.contractType);
  const isFullscreen = useTradeStore((trade) => trade.isFullscreen);
  const productId = useTradeStore((trade) => trade.productId) ?? 0;
  const symbol = useTradeStore((trade) => trade.symbol) ?? '';

  // The index symbol has to be found first, as spot prices are looked up by it and not by product
  // id. The fallback keeps the hook's argument a string while the symbol is unknown.
  const indexPrice = useSpotPrice(useSpotIndexSymbol(productId) ?? '');
  const openInterest = useTickerOiUsdValueById(productId);
  const turnover = useTickerTurnoverUsd(symbol);
  const { high, low } = useTickerHighLowValues(symbol);
  const { estimatedFunding, funding, nextFunding } = useFundingSocketSelectors();

  const isPerpetual = isPerpetualFuture(contractType);
  const isSpotContract = isSpot(contractType);
  // The rows of funding take their place where there is room for one group only.
  const hasRange = isFullscreen || !isPerpetual;

  // Spot contracts leave out index price and open interest. Without funding rows either, volume,
  // high and low remain.
  return (
    <>
      <InfoItem
        renderWhen={!isSpotContract}
        title={t('trade:indexPrice')}
        value={priceText(indexPrice)}
      />
      <InfoItem
        renderWhen={!isSpotContract}
        title="OI"
        value={getCurrencySymbol(CURRENCY) + numberPrettified(numberOf(openInterest))}
      />
      <InfoItem title="24h Vol." value={productVolume(turnover)} />
      <InfoItem
        information={t('trade:tooltip.funding')}
        renderWhen={isPerpetual}
        title={t('trade:funding')}
        value={funding}
      />
      <InfoItem
        information={t('trade:tooltip.fundingNextEst')}
        renderWhen={isPerpetual}
        title={t('trade:estNextFunding')}
        value={estimatedFunding}
      />
      <InfoItem
        information={t('trade:tooltip.fundingNext')}
        renderWhen={isPerpetual}
        title={t('trade:nextFunding')}
        value={nextFunding}
      />
      <InfoItem renderWhen={hasRange} title="24h High" value={priceText(high)} />
      <InfoItem renderWhen={hasRange} title="24h Low" value={priceText(low)} />
    </>
  );
}

/**
 * A price that counts as 0 means there is none to show, so undefined is returned and InfoItem
 * prints "-" instead of a zero price. Other prices are cropped to two decimals.
 */
const priceText = (price: Numeric | null | undefined) =>
  numberOf(price) === 0 ? undefined : cropAfterDecimals(price, 2);
