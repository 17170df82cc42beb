/*
 * Builds the two confirmation rows for orders that wait for a trigger: the order's value and the
 * position after it. Both rest on one assumed price. Margin, liquidation price and price band hint
 * are left out.
 */
import { useTranslation } from 'react-i18next';
import { numberOf } from '@/calculations/numeric';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import { usePrivateChannelsStore } from '@/data/socket/account/positionsAndOrdersStore';
import { useMarkPrice } from '@/data/socket/mark-price/markPriceStore';
import type { ConfirmationInfo } from './confirmationInfo';
import { estimatePosition, orderValueRow, positionSizeRow } from './contractEstimates';
import { useTradedContract } from './useTradedContract';

/** Stop, take-profit and trailing stop orders: when and at which price they fill is open. */
export function useConfirmationInfoStopOrder(order: OrderPayload): ConfirmationInfo {
  const { t } = useTranslation();
  const contract = useTradedContract();
  const markPrice = useMarkPrice(contract.productId, (prices) => numberOf(prices?.mark_price));
  const position = usePrivateChannelsStore((state) =>
    state.getProductPositionBySymbol(contract.symbol ?? ''),
  );

  // An order with a limit price is estimated at that price, one without it at the current mark
  // price.
  const price = numberOf(order.limit_price) || markPrice;
  // Neither leverage nor spot price is passed, since only the net position is used and the
  // liquidation price is not shown.
  const { netPosition } = estimatePosition(contract, position, order, { price });
  return {
    confirmationSummary: [
      orderValueRow(t, contract, order.size, price),
      positionSizeRow(t, netPosition),
    ],
    priceBandHint: '',
  };
}
