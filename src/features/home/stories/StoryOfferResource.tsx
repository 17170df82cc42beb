import { useTranslation } from 'react-i18next';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { ResourceIcon } from '../resources/ResourceIcon';
import { OffersVantuIcon } from './OffersVantuIcon';

/** Leads to the exchange's offers. */
export function StoryOfferResource() {
  const { t } = useTranslation();
  const { customNavigate } = useCustomNavigation();

  function open() {
    customNavigate({ route: routes.offers });
    trackEventOfUser(MixPanelEventNames.OFFERS_CLICKED);
  }

  return (
    <ResourceIcon
      handleResourcePress={open}
      icon={OffersVantuIcon}
      testID="offers"
      title={t('homeAndAccount:resources.offers')}
    />
  );
}
