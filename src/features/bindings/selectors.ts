/** Views of everything that screens show, market data included. */

export {
  useTickerContractTypeBySymbol,
  useTickerGreeksById,
  useTickerHighLowValues,
  useTickerMarkPriceBySymbol,
  useTickerOiUsdValueById,
  useTickerOpenCloseValues,
  useTickerQuotesBySymbol,
  useTickerSpotPriceBySymbol,
  useTickerTurnoverUsd,
} from '@/data/api/tickers/tickerSelectors';
export * from './dataSelectors';
