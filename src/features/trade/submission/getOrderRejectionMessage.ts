import type { TFunction } from 'i18next';
import { cropAfterDecimals, round } from '@/calculations/format/precision';
import { isFutures, isOptions } from '@/calculations/products/instruments';
import type { Asset } from '@/calculations/records';
import { ORDER_CANCEL_REASON } from '@/config/constants/orderEvents';
import { DEFAULT_PRECISION } from '@/config/constants/trading';

/** What the texts may name: the refused order, its contract, and the limits that the exchange tells. */
interface OrderRejectionDetails {
  /** What the order is paid with. */
  asset?: Asset;
  available_balance?: string;
  contractType?: string;
  /** Where the user lives. */
  country?: string;
  limit?: unknown;
  max_allowed_order_size?: string;
  position_size_limit?: string;
  required_additional_balance?: string;
  /** In the user's language. */
  side?: string;
  size?: string;
  symbol?: string;
}

const {
  DERIVATIVES_TRADING_BLOCKED,
  INSUFFICIENT_MARGIN,
  LIQUIDATION_RISK_LIMITS_BREACHED,
  MAX_ORDERS_COUNT_EXCEEDED,
  RISK_LIMIT_BREACHED,
  SPOT_BLOCKED_TRADING,
  TRADING_BLOCKED,
} = ORDER_CANCEL_REASON;

/** Refusals whose text is always the same, apart from side, size and contract. */
const TEXTS: Readonly<Record<string, string>> = {
  [TRADING_BLOCKED]: 'kycRevoked',
  [DERIVATIVES_TRADING_BLOCKED]: 'noTradingPrivileges',
  [ORDER_CANCEL_REASON.IMMEDIATE_LIQUIDATION]: 'immediateLiquidation',
  [ORDER_CANCEL_REASON.NO_POSITION_FOR_REDUCE]: 'noPositionForReduce',
  [ORDER_CANCEL_REASON.NO_POSITION_LEFT_FOR_REDUCE]: 'noPositionLeftForReduceOnly',
  [ORDER_CANCEL_REASON.IMMEDIATE_EXEC_POST]: 'immediateExecPost',
  [ORDER_CANCEL_REASON.SELF_MATCHING_DISRUPTED_POST_ONLY]: 'selfMatchingDisruptedPostOnly',
  [ORDER_CANCEL_REASON.OVERLAPPING_BUY_SELL_ORDERS]: 'overLappingBuySell',
  [ORDER_CANCEL_REASON.POSITION_UNDER_LIQUIDATION]: 'positionUnderLiquidation',
  [ORDER_CANCEL_REASON.ORDER_ALREADY_FILLED]: 'orderAlreadyFilled',
  [MAX_ORDERS_COUNT_EXCEEDED]: 'maxOrderCountExceeded',
  [ORDER_CANCEL_REASON.NO_LIQ_MARKET_ORDER]: 'noLiqMarketOrder',
  [ORDER_CANCEL_REASON.MARKET_DISRUPTED]: 'marketDisrupted',
  [ORDER_CANCEL_REASON.NO_OPEN_POSITION]: 'noOpenPosition',
  [ORDER_CANCEL_REASON.OPEN_ORDER_NOT_FOUND]: 'noOpenOrder',
  [ORDER_CANCEL_REASON.MARKET_DISRUPTED_CANCEL_ONLY_MODE]: 'marketDisruptedCancelOnlyMode',
  [ORDER_CANCEL_REASON.MARKET_DISRUPTED_POST_ONLY_MODE]: 'marketDisruptedPostOnlyMode',
  [ORDER_CANCEL_REASON.CLOSE_POSITION_INSUFFICIENT_MARGIN]: 'closePositionInsufficientMargin',
  [INSUFFICIENT_MARGIN]: 'insufficientMargin',
  [ORDER_CANCEL_REASON.OUT_OF_BANKRUPTCY]: 'outOfBankruptcy',
  [ORDER_CANCEL_REASON.IMMEDIATE_EXECUTION_STOP_ORDER]: 'immediateExecutionStopOrder',
};

/** Tells the user why the exchange refused an order. */
export const getOrderRejectionMessage = (
  t: TFunction,
  code?: string,
  details: OrderRejectionDetails = {},
): string => {
  const decimals = details.asset?.precision ?? DEFAULT_PRECISION;
  return t(`notifications:body.orders.orderSubmissionFail.${textFor(code, details)}`, {
    side: details.side,
    size: details.size,
    symbol: details.symbol,
    limit: details.limit,
    asset: details.asset?.symbol,
    availableBalance: cropAfterDecimals(details.available_balance, decimals),
    // Whoever pays in so much must not be told the same again.
    requiredBalance: round(details.required_additional_balance, decimals, 'ceil'),
    positionSizeLimit: details.position_size_limit,
    maxOrderSize: details.max_allowed_order_size,
  });
};

function textFor(code: string | undefined, details: OrderRejectionDetails) {
  const { contractType, country, max_allowed_order_size: largestSize } = details;
  switch (code) {
    case SPOT_BLOCKED_TRADING:
      return country?.toLowerCase() === 'india'
        ? 'spotTradingBlockedForSpecificCountry'
        : 'noTradingPrivileges';
    case LIQUIDATION_RISK_LIMITS_BREACHED:
      if (isOptions(contractType)) return 'liquidationRiskBreachedOptions';
      return isFutures(contractType) ? 'liquidationRiskBreachedFutures' : 'liquidationRiskBreached';
    case RISK_LIMIT_BREACHED:
      return Number(largestSize ?? 0) === 0 ? 'riskLimitBreached' : 'riskLimitBreachedMultiple';
    default:
      return TEXTS[code ?? ''] ?? 'generic';
  }
}
