/*
 * Draws one translated sentence with the trigger price, the label of the trigger method and the
 * direction, which it derives from the side and the order type.
 */
import { useTranslation } from 'react-i18next';
import {
  PLACE_ORDER_TYPE,
  type PlaceOrderType,
  SIDE,
  type Side,
  type StopTriggerMethod,
} from '@/config/constants/trading';
import { LegacyText } from '@/design-system/text/LegacyText';
import { stopTriggerMethods } from '../tradeOptions';

interface TakeProfitTriggerMessageProps {
  triggerPrice: string;
  stopTriggerMethod: StopTriggerMethod | undefined;
  side: Side;
  placeOrderType: PlaceOrderType;
}

/** When a stop or take-profit order will be placed. */
export function TakeProfitTriggerMessage({
  triggerPrice,
  stopTriggerMethod,
  side,
  placeOrderType,
}: TakeProfitTriggerMessageProps) {
  const { t } = useTranslation();
  const isTakeProfit =
    placeOrderType === PLACE_ORDER_TYPE.TAKE_PROFIT_LIMIT ||
    placeOrderType === PLACE_ORDER_TYPE.TAKE_PROFIT_MARKET;
  // A sell that takes profit and a buy that stops wait for a rise, the other two pairs for a fall:
  // a stop sell gives true === false, hence "below". An order type other than the two take-profit
  // ones counts as a stop.
  const isAbove = (side === SIDE.SELL) === isTakeProfit;
  return (
    <LegacyText variant="b3Regular" testID="take-profit-trigger-message">
      {t('trade:triggerMessages.takeProfitMarket', {
        triggerMethod: stopTriggerMethods().find(({ key }) => key === stopTriggerMethod)?.label,
        triggerPrice,
        side: t(isAbove ? 'common:above' : 'common:below'),
      })}
    </LegacyText>
  );
}
