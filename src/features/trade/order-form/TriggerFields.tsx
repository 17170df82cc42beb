/*
 * Draws the row that sets off a stop order: a price or a trail amount on the left, the watched
 * price on the right, and one error message beneath. The order type in the form store decides
 * which input appears, and the error shown follows the same choice. Values are written straight to
 * the store; the parent supplies the errors and is told on focus which one to clear.
 */
import { useEffect } from 'react';
import { shallow } from 'zustand/shallow';
import { isSpot } from '@/calculations/products/instruments';
import { PLACE_ORDER_TYPE, STOP_TRIGGER_METHOD } from '@/config/constants/trading';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { Flex } from '@/design-system/layout/Flex';
import { WhiteSpace } from '@/design-system/layout/WhiteSpace';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import type { OrderFieldErrors } from '../submission/orderFieldErrors';
import { PriceTypeSelect } from './PriceTypeSelect';
import { StopPriceInput, TrailAmountInput } from './priceInputs';

interface TriggerFieldsProps {
  /** What the stop price is called. */
  priceLabel: string;
  errors: OrderFieldErrors;
  handleResetError: (field: string) => void;
}

/** At which price a stop order wakes up, and which price is watched. */
export function TriggerFields({ priceLabel, errors, handleResetError }: TriggerFieldsProps) {
  const isTrailing = usePlaceOrderContext(
    (form) => form.placeOrderType === PLACE_ORDER_TYPE.TRAILING_STOP,
  );
  const [method, setMethod] = usePlaceOrderContext(
    (form) => [form.stop_trigger_method, form.setStopTriggerMethod] as const,
    shallow,
  );
  // The hook stands before the && on purpose: with isTrailing first it would be skipped for other
  // order types, and React needs the same hooks on every render.
  const isSpotTrailing = useTradeStore(({ contractType }) => isSpot(contractType)) && isTrailing;
  // A form that was emptied has lost its method, and for a moment this too.
  const isReady = usePlaceOrderContext((form) => form.stop_order_type !== undefined);
  // Spot trailing stops start from the last price. After a reset isReady goes from false to true,
  // which runs this again and refills the method.
  useEffect(() => {
    if (isSpotTrailing && isReady) setMethod(STOP_TRIGGER_METHOD.LAST);
  }, [isSpotTrailing, isReady, setMethod]);

  const message = isTrailing ? errors.trail_amount : errors.stop_price && `Provide ${priceLabel}`;
  return (
    <>
      <Flex justifyContent="space-between">
        {isTrailing ? (
          <TrailAmountInput onFocus={() => handleResetError('trail_amount')} />
        ) : (
          <StopPriceInput onFocus={() => handleResetError('stop_price')} placeholder={priceLabel} />
        )}
        <PriceTypeSelect setStopTriggerType={setMethod} stopTriggerType={method} />
      </Flex>
      {message ? <FormMessage message={message} messageType="error" /> : null}
      <WhiteSpace size="sm1" />
    </>
  );
}
