import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ensureValidNumber } from '@/calculations/format/numberMath';
import { isPortfolioMarginMode } from '@/calculations/orders/marginModes';
import { PLACE_ORDER_TYPE, type PlaceOrderType } from '@/config/constants/trading';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { usePlaceOrderContext, usePlaceOrderStore } from '../form-store/PlaceOrderContext';
import { RangeSlider } from './RangeSlider';

interface SizeSliderProps {
  handlePercentageChange: (percent: number) => void;
}

/** Sets the order's size as a share of the largest one, for the types of order that know it. */
export function SizeSlider({ handlePercentageChange }: SizeSliderProps) {
  const form = usePlaceOrderStore();
  const { isAuthenticated } = useAuthToken();
  const { activeMarginMode } = useCombinedProfileSelector();
  const isPortfolio = isPortfolioMarginMode(activeMarginMode);
  const isShown = usePlaceOrderContext(({ placeOrderType }) =>
    knowsLargestOrder(placeOrderType, isPortfolio),
  );

  // Only a type that the user chose empties the size. News of the account's margin mode may come late,
  // with the order already up for confirmation: emptied under it, the confirmed order would never leave.
  useEffect(
    () =>
      form.subscribe((now, before) => {
        if (
          knowsLargestOrder(before.placeOrderType, isPortfolio) &&
          !knowsLargestOrder(now.placeOrderType, isPortfolio)
        ) {
          handlePercentageChange(0);
        }
      }),
    [form, handlePercentageChange, isPortfolio],
  );

  if (!isShown) return null;
  return <ShareSlider handlePercentageChange={handlePercentageChange} isOn={isAuthenticated} />;
}

const knowsLargestOrder = (type: PlaceOrderType, isPortfolio: boolean) =>
  type === PLACE_ORDER_TYPE.LIMIT || (type === PLACE_ORDER_TYPE.MARKET && !isPortfolio);

function ShareSlider({ handlePercentageChange, isOn }: SizeSliderProps & { isOn: boolean }) {
  const { t } = useTranslation();
  const share = usePlaceOrderContext((form) => ensureValidNumber(form.quantityPercentage));
  return (
    <RangeSlider
      accessibilityLabel={t('trade:orderSize')}
      disabled={!isOn}
      onSliderValueChange={handlePercentageChange}
      step={5}
      testID="margin-slider"
      value={isOn ? share : 0}
    />
  );
}
