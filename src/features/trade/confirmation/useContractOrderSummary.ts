/*
 * Turns a contract order and its assumed execution into the rows of the confirmation. The caller
 * supplies the price, its label and text, and the fee; contract, position, leverage and margin
 * mode are read here. The leverage from useOrderMargin also feeds the position estimate, which
 * yields the liquidation price and the net position. Margin mode and contract type then decide
 * which rows appear.
 */
import { useTranslation } from 'react-i18next';
import type { Numeric } from '@/calculations/numeric';
import { getFormattedEstLiquidationPrice } from '@/calculations/orders/liquidationPrice';
import { isCrossMarginMode, isPortfolioMarginMode } from '@/calculations/orders/marginModes';
import { isIrs, isOptions } from '@/calculations/products/instruments';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useSpotPriceFromSocketByProductId } from '@/data/socket/selectors/useSpotPriceFromSocketByProductId';
import type { ConfirmationRow } from './confirmationInfo';
import { estimatePosition, orderValueRow, positionSizeRow } from './contractEstimates';
import { useEstimateMarginHandler } from './useEstimateMarginHandler';
import { useOrderMargin } from './useOrderMargin';
import { useTradedContract } from './useTradedContract';

/**
 * The part in which limit and market orders differ. The fill price drives the net position and the
 * liquidation price; the value price goes into the order value row alone.
 */
interface Execution {
  /** At which the order is assumed to fill. */
  price: Numeric;
  /** At which it is valued. */
  valuePrice: Numeric;
  label: string;
  priceText: string;
  /**
   * Spread into the fee row, which exists for options only; on other contracts it is dropped.
   */
  fee: Omit<ConfirmationRow, 'id' | 'label'>;
}

/** What limit and market orders on contracts have in common: all but the price of their execution. */
export function useContractOrderSummary(
  order: OrderPayload,
  execution: Execution,
): ConfirmationRow[] {
  const { t } = useTranslation();
  const contract = useTradedContract();
  const { contractType, productId, settling, tickSize } = contract;
  const { activeMarginMode } = useCombinedProfileSelector();
  const isPortfolio = isPortfolioMarginMode(activeMarginMode);
  const position = usePrivateChannelsStore((state) =>
    state.getProductPositionBySymbol(contract.symbol ?? ''),
  );
  const spotPrice = useSpotPriceFromSocketByProductId()(productId);
  // Called in every margin mode, since hooks cannot be conditional, but it asks the exchange only
  // under portfolio margin, and only then is its result shown.
  const estimatedMargin = useEstimateMarginHandler({
    orderPayload: order,
    settlingMinPrecision: settling.minPrecision,
    underlyingAssetSymbol: contract.underlying.symbol,
  });
  const margin = useOrderMargin(order, contract);

  // The leverage is 0 while unknown. The net position is shown even so, but the liquidation price
  // is held back below.
  const { liquidationPrice, netPosition } = estimatePosition(contract, position, order, {
    price: execution.price,
    leverage: margin.leverage,
    spotPrice,
  });
  // A position with more margin than it can lose has a price of 0 or below.
  const isLiquidable = margin.leverage > 0 && liquidationPrice > 0;
  // Prices of these contracts are written as a rate, so 7.5 reads "7.5 %"; on others the quoting
  // asset's symbol follows.
  const priceSymbol = isIrs(contractType) ? '%' : contract.quoting.symbol;

  // A row that does not apply is false, which keeps the order fixed. An option outside portfolio
  // margin gets six rows: value, margin, execution price, liquidation price, position size and
  // fee. A contract other than an option under portfolio margin gets four, without liquidation
  // price and fee.
  const rows: (ConfirmationRow | false)[] = [
    orderValueRow(t, contract, order.size, execution.valuePrice),
    isPortfolio
      ? {
          id: 'estimatedMargin',
          label: t('trade:estMargin'),
          value: `${estimatedMargin ?? '-'} ${settling.symbol}`,
        }
      : { id: 'margin', label: marginLabel(), value: margin.text },
    {
      id: 'executionPrice',
      label: execution.label,
      value: `${execution.priceText} ${priceSymbol}`,
    },
    !isPortfolio && {
      id: 'liquidationPrice',
      label: t('trade:estLiquidationPrice'),
      value: getFormattedEstLiquidationPrice({
        contractType,
        activeMarginMode,
        side: order.side,
        liquidationPrice: isLiquidable ? liquidationPrice : undefined,
        tickSize,
        priceSymbol,
      }),
    },
    positionSizeRow(t, netPosition),
    isOptions(contractType) && {
      id: 'estimatedTradingFee',
      label: t('trade:estTradingFee'),
      ...execution.fee,
    },
  ];
  // Comparing with false lets TypeScript infer that only rows are left, so no cast is needed.
  return rows.filter((row) => row !== false);

  // Names the margin row outside portfolio margin. The contract type is checked before the margin
  // mode, so the cost label wins even under cross margin.
  function marginLabel() {
    if (isIrs(contractType)) return t('trade:cost');
    return t(
      isCrossMarginMode(activeMarginMode) ? 'trade:estimatedMarginWithHint' : 'trade:margin',
    );
  }
}
