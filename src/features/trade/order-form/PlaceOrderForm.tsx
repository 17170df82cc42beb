/*
 * Lays out the order entry column: type picker, trigger inputs, limit price, and the quantity,
 * which is shown whatever the type. The chosen type lives in the form store, and
 * usePlaceOrderConfigs turns it into flags that switch the two middle blocks on or off. Errors
 * come from the parent keyed by field name, and the inputs hand that name back through
 * handleResetError so that the parent can drop the message.
 */
import { useTranslation } from 'react-i18next';
import { shallow } from 'zustand/shallow';
import { Stack } from '@/design-system/layout/Stack';
import { WhiteSpace } from '@/design-system/layout/WhiteSpace';
import { FormMessage } from '@/design-system/prices/FormMessage';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { PlaceOrderQtyInput } from '../quantity/PlaceOrderQtyInput';
import type { OrderFieldErrors } from '../submission/orderFieldErrors';
import { OrderTypeSelect } from './OrderTypeSelect';
import { LimitPriceInput } from './priceInputs';
import { TriggerFields } from './TriggerFields';
import { usePlaceOrderConfigs } from './usePlaceOrderConfigs';

interface PlaceOrderFormProps {
  errors: OrderFieldErrors;
  handleResetError: (field: string) => void;
}

/** The inputs that the chosen type of order needs, each with its message below. */
export function PlaceOrderForm({ errors, handleResetError }: PlaceOrderFormProps) {
  const { t } = useTranslation();
  const [placeOrderType, setPlaceOrderType] = usePlaceOrderContext(
    (form) => [form.placeOrderType, form.setPlaceOrderType] as const,
    shallow,
  );
  const configs = usePlaceOrderConfigs();

  // The result is both the placeholder of the stop price and part of its error text in
  // TriggerFields. Stop-loss types get the stop price label and take-profit types the trigger
  // price label. A trailing stop sets neither flag and gets an empty string, which does no harm
  // because its own input is drawn instead.
  function getPriceLabel() {
    if (configs.showStopFieldLabel) return t('trade:stopPrice');
    return configs.showTriggerFieldLabel ? t('trade:trigPrice') : '';
  }

  return (
    <Stack>
      <OrderTypeSelect orderType={placeOrderType} setOrderType={setPlaceOrderType} />
      <WhiteSpace size="sm1" />
      {configs.showStopTriggerMethodField && (
        <TriggerFields
          errors={errors}
          handleResetError={handleResetError}
          priceLabel={getPriceLabel()}
        />
      )}
      {configs.showLimitPriceField && (
        <>
          <LimitPriceInput onFocus={() => handleResetError('limit_price')} />
          {errors.limit_price ? (
            <FormMessage message={errors.limit_price} messageType="error" />
          ) : null}
          <WhiteSpace size="sm1" />
        </>
      )}
      <PlaceOrderQtyInput
        error={errors.size ?? ''}
        handleResetError={() => handleResetError('size')}
      />
    </Stack>
  );
}
