/** What other rooms take from the calculations; files in this room import each other directly. */

export { LEVERAGE_PRECISION } from '@/config/constants/trading';
export { ENABLED_WALLETS } from '@/config/values/enabledWallets';
export {
  isBoolean,
  isEmpty,
  isFalsy,
  isFunction,
  isNaNum,
  isNil,
  isNullOrUndefined,
  isNumber,
  isObject,
  isString,
  isTruthy,
  isUndefined,
} from '@/config/values/valueTests';
export { dayjs } from './dates/dateLibrary';
export {
  add,
  cloneDate,
  compareDates,
  convertDateString,
  convertMicroToMilliSeconds,
  dateFormat,
  endOf,
  fromUnixTimestamp,
  getCalendarTime,
  getDateTime,
  getDiff,
  getFromNow,
  getHour,
  getMinute,
  getNativeDate,
  getParsableFormat,
  getSeconds,
  getTimeHMS,
  getTimestampInMS,
  getTimeZone,
  getUnixTimestamp,
  getUTCOffset,
  isDateAfter,
  isDateSame,
  max,
  min,
  parseFormat,
  roundToMinute,
  startOf,
  subtract,
  timeNow,
  toLocal,
  toUTC,
  toUTCLocal,
  unixTimeDiffInSeconds,
} from './dates/dateTime';
export {
  convertDuration,
  formatDurationToTimer,
  formatSecondsToDHMS,
  formatSecondsToHMS,
  getBlockedTime,
  getDhmFormat,
  getDuration,
  getDurationAsDays,
  getDurationAsHours,
  getDurationAsMinutes,
  getDurationAsSeconds,
  getDurationFromNow,
  getFormattedDuration,
  TIME_CONSTANTS,
} from './dates/durations';
export {
  checkInputValue,
  getFormattedInputValue,
  VALID_DECIMAL_NUM,
  VALID_NUMBER_ONLY,
  VALID_SEARCH_QUERY,
} from './format/inputRules';
export { maskEmail, maskPhone, matchesTerm, textTruncate, toSlug } from './format/masks';
export {
  containsHyphenAndNumber,
  extractSymbol,
  formatNegativeCurrency,
  formatNumberIntlSystem,
  formatNumberToIndianSystem,
  getCurrencySymbol,
  isUsdStableCoin,
  numberCommaSeparator,
  numberPrettified,
  prettifyINR,
  prettifyUSD,
  usdtOrInr,
} from './format/numberFormat';
export {
  calculatePercentageContribution,
  calculatePercentageOfTotal,
  calculateValueFromPercentage,
  divide,
  ensureValidNumber,
  getChange,
  getPercentageUpdated,
  getPercentChange,
  getSizePercentValue,
  isPositive,
  MAX_SAFE_INTEGER,
  MIN_SAFE_INTEGER,
  maxValueInArray,
  multiply,
  nearestValue,
  percentChange,
  tryParseNumber,
} from './format/numberMath';
export {
  addZeroesUntilCorrectPrecision,
  addZeroesUntilCorrectPrecision as trailZero,
  afterDecimalLength,
  afterDecimalLengthExponential,
  afterDecimalLengthExponential as calcPrecision,
  afterDecimalLengthExponential as floatPrecision,
  afterDecimalLengthExponential as getSymbolPrecision,
  BTC_MAX_PRECISION,
  convertExponentialToDecimal,
  convertExponentialToDecimal as exponentialToDecimal,
  convertExponentialToDecimal as scientificToDecimalNotation,
  cropAfterDecimals,
  decimalHandle,
  decimalMultiplication,
  matchFloatPrecision,
  removeDecimalDigits,
  round,
  roundBtcToMax,
  roundByNumberValue,
  roundByPrecision,
  roundByTickOrContractSize,
  roundToNearest,
  toFixed,
  toFixed as adjustDecimal,
  toFixed as negativeBalanceCheck,
  truncAfterDecimal,
} from './format/precision';
export { countries, isCountryNotServed } from './hooks/countries';
export { useArrayDeepCompare } from './hooks/useArrayDeepCompare';
export { useBlink } from './hooks/useBlink';
export { useCountdown } from './hooks/useCountdown';
export { useDebounce } from './hooks/useDebounce';
export { useDebounceFn } from './hooks/useDebounceFn';
export { useDidUpdateEffect } from './hooks/useDidUpdateEffect';
export { useEmailSuggestion } from './hooks/useEmailSuggestion';
export { useFirstMountState } from './hooks/useFirstMountState';
export { useInterval } from './hooks/useInterval';
export { useIsomorphicLayoutEffect } from './hooks/useIsomorphicLayoutEffect';
export { useLatest } from './hooks/useLatest';
export { useLatestCallback } from './hooks/useLatestCallback';
export { useMap } from './hooks/useMap';
export { useMemoizedFn } from './hooks/useMemoizedFn';
export { useMount } from './hooks/useMount';
export { usePrevious } from './hooks/usePrevious';
export { useRefState } from './hooks/useRefState';
export { useSetState } from './hooks/useSetState';
export { useSortOrder } from './hooks/useSortOrder';
export { useThrottle } from './hooks/useThrottle';
export { useThrottledEffect } from './hooks/useThrottledEffect';
export { useThrottleFn } from './hooks/useThrottleFn';
export { useTimeout } from './hooks/useTimeout';
export { useToggle } from './hooks/useToggle';
export { useUnmount } from './hooks/useUnmount';
export { useWebSocket } from './hooks/useWebSocket';
export { defaultTo, ZERO } from './numeric';
export {
  getFormattedTimeDuration,
  getSettlementTimesFromOptionsExpiry,
  getTimeFromEndOfDay,
} from './options-chain/expiries';
export { optionsDataObjectCreator } from './options-chain/optionCells';
export {
  getStrikePriceFromSymbol,
  getToAndFromStrikePriceFromSymbol,
} from './options-chain/optionSymbols';
export {
  generateSpotRowWithOptions,
  getSpotInsertIndex,
  getSpotPriceFromOptions,
  sortByStrikePrice,
} from './options-chain/optionsChain';
export {
  getBestAskOrBuyValue,
  getBidOrAskQuantity,
  getIvInPercent,
  optionsDisplayValueFormatter,
} from './options-chain/optionTexts';
export { createOptionsProductsMap } from './options-chain/productsMap';
export {
  getComputedOrderbookData,
  getFilledOrderBook,
  getOrderbookInverseCalculations,
  getOrderbookSpotCalculations,
  getOrderbookVanillaCalculations,
  getOverlayPopoverCalculation,
  pickBookBySide,
  sanitizeOrderBookData,
} from './order-book/orderBook';
export {
  calcPriceMovement,
  comparator,
  createRecentTradesWithMoment,
  getLastTradeColor,
  getSizeSymbolForTrades,
  populatePriceMovement,
  updateRecentTrades,
} from './order-book/recentTrades';
export { calculatePlaceOrderBuyMargin } from './orders/buyOrderMargin';
export {
  calculateFuturesMargin,
  calculateMaxLossAtSettlementByLegs,
  calculateOptionsCombosMargin,
  calculateOptionsMargin,
  calculateSpreadsMargin,
} from './orders/contractMargin';
export {
  calculateTotalWithdrawalAmount,
  calculateWithdrawalFee,
  discountCalculator,
} from './orders/fees';
export {
  calculateImpactPriceFromPremium,
  calculateImpactPriceFromQuantity,
} from './orders/impactPrice';
export {
  isUserPhoneVerifiedBeforeLevelOneInvalidation,
  shouldShowKycUpgradeStrip,
} from './orders/kycUpgrade';
export {
  calculatePositionAndLiquidationPrice,
  getFormattedEstLiquidationPrice,
} from './orders/liquidationPrice';
export {
  isCrossMarginMode,
  isIsolatedMarginMode,
  isPortfolioMarginMode,
  showPortfolioTradeBlockedMessage,
} from './orders/marginModes';
export {
  calculateMaxQuantityForFutures,
  calculateMaxQuantityForIRS,
  calculateMaxQuantityForOptions,
  calculateMaxQuantityForSpots,
  calculateMaxQuantityForSpreads,
  calculatePositionAdjustedMaxQuantity,
} from './orders/maxOrderQuantity';
export {
  getExecutionPrice,
  getFilledOrRemaining,
  getLogicalOperatorForStopOrder,
  getProductSymbol,
  getSymbolForSpotContract,
  hasBracketOrder,
  isOpenOrder,
  isStopOrder,
} from './orders/orderDetails';
export {
  calculateEstimatedExecutionPrice,
  calculateEstimatedMarketPrice,
  calculateOrderValueByContractType,
  getLongOrShortValue,
} from './orders/orderEstimates';
export { calculatePlaceOrderMargin } from './orders/orderMargin';
export { limitPriceCheck, slippageCheck } from './orders/priceChecks';
export {
  calculateDefaultContractValue,
  calculateQuantityHint,
  getDefaultQtyCurrency,
  getPrimaryQtyCurrency,
  getQuantityOfContracts,
  getSecondaryQtyCurrency,
} from './orders/quantityCurrency';
export { getQuantityPercentages } from './orders/quantityPercentages';
export {
  calculateSpotEstimatedMarketPriceByQuoteSize,
  calculateSpotEstimatedMarketPriceByUnderlyingSize,
  calculateSpotImpactPrice,
  calculateSpotUnderlyingSize,
  calculateTotalSpotUnderlyingNotional,
  enabledWalletSpotSymbols,
} from './orders/spotImpactPrice';
export {
  computeFreeTradeNotional,
  getZeroFeeOfferClaimedAmount,
  getZeroFeeOfferEstimatedFee,
  getZeroFeeOfferMaxThreshold,
  isEligibleForZeroFeeOptionsOffer,
  OFFER_TYPES_MAPPING,
} from './orders/zeroFeeOffer';
export { convertBTCToUSD, convertBtcToUsd } from './positions/btcConversion';
export {
  calculatePercentageForIMAndMM,
  checkNonWhiteListedAccount,
  convertFromINRtoUSD,
  convertFromUSDtoINR,
  getBalanceEquity,
  getTotalTradingEquity,
  getUSDTSpot,
  getWalletBalanceItemEquity,
} from './positions/equity';
export {
  calculateInitialMargin,
  calculateIRSMargin,
  calculateMaxLeverage,
  getEffectiveLeverage,
  minimumRequiredMargin,
  positionMaxRemovableMargin,
} from './positions/initialMargin';
export { MIN_LEVERAGE, maxLeverage } from './positions/maxLeverage';
export {
  getDeltaValue,
  getGammaValue,
  getThetaValue,
  getVegaValue,
  greeksPrecision,
  greeksPrecisionCommon,
  greeksTickSize,
} from './positions/positionGreeks';
export {
  calculateOpenPositionValue,
  getNotionalValue,
  getPositionValue,
} from './positions/positionValue';
export { getROE } from './positions/returnOnEquity';
export {
  calculateUnrealizedCashflow,
  getBalanceUnrealizedPnl,
  getIrsUnrealizedPnl,
  getTotalUnrealizedPnl,
  getUnrealizedPnl,
  openPositionExitPrice,
} from './positions/unrealizedPnl';
export { createFundingRatesObject, createFundingRatesObjectFormatted } from './products/funding';
export {
  isBracketOrderEnabled,
  isCallOption,
  isCallOrPutOption,
  isFutures,
  isIrs,
  isMoveOption,
  isNotionalInverse,
  isNotionalVanilla,
  isOptions,
  isOptionsCombos,
  isPerpetualFuture,
  isPutOption,
  isReduceOnlyEnabled,
  isSpot,
  isSpreads,
  isTracker,
  isTurboOptions,
  isUSDConverted,
} from './products/instruments';
export {
  getOIValueWithCurrencySymbol,
  lastPriceChange,
  lastPriceValue,
  productVolume,
} from './products/marketValues';
export {
  getIrsPayoff,
  getIrsPremium,
  getPayOff,
  getPositionSizeLimit,
  getPremium,
  getSizeInUnderlyingTerms,
  getTakerSide,
  getTickerPriceChangeMoment,
  maxNotionalAtSelectedLeverage,
} from './products/payoff';
export {
  assetPrecision,
  getFuturesDescription,
  getOptionCombosDescription,
  getProductDefaultPrecision,
  getSettlementTimeFromSymbol,
  settleTimeInSeconds,
  shortenOptionSymbol,
  splitSymbolAndExpiry,
  spotSymbolCreator,
} from './products/productSymbols';
export { EMPTY_ARRAY, EMPTY_OBJ } from './values/empty';
export {
  addArrayItemByIndex,
  removeArrayItemByIndex,
  replaceArrayOfObjects,
  sortBy,
} from './values/lists';
export { parseObject, removeUndefinedKeys, stringifyPretty } from './values/records';
export { getBoolean, stringifyBoolean } from './values/serverFlags';
export { noop, promisifiedNoop, wait } from './values/waiting';
