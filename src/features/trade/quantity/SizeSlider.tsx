import { useTranslation } from 'react-i18next';
import { ensureValidNumber } from '@/calculations/format/numberMath';
import { useDidUpdateEffect } from '@/calculations/hooks/useDidUpdateEffect';
import { isPortfolioMarginMode } from '@/calculations/orders/marginModes';
import { PLACE_ORDER_TYPE } from '@/config/constants/trading';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { RangeSlider } from './RangeSlider';

interface SizeSliderProps {
  handlePercentageChange: (percent: number) => void;
}

/** Sets the order's size as a share of the largest one, for the types of order that know it. */
export function SizeSlider({ handlePercentageChange }: SizeSliderProps) {
  const { isAuthenticated } = useAuthToken();
  const { activeMarginMode } = useCombinedProfileSelector();
  const placeOrderType = usePlaceOrderContext((form) => form.placeOrderType);
  const isShown =
    placeOrderType === PLACE_ORDER_TYPE.LIMIT ||
    (placeOrderType === PLACE_ORDER_TYPE.MARKET && !isPortfolioMarginMode(activeMarginMode));

  useDidUpdateEffect(() => {
    if (!isShown) handlePercentageChange(0);
  }, [isShown]);

  if (!isShown) return null;
  return <ShareSlider handlePercentageChange={handlePercentageChange} isOn={isAuthenticated} />;
}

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
