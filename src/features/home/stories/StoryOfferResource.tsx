import { useTranslation } from 'react-i18next';
import { useUnistyles } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import { ResearchIcon } from '@/design-system/icons/ResearchIcon';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { ResourceIcon } from '../resources/ResourceIcon';
import { OffersVantuIcon } from './OffersVantuIcon';
import { openStories, useStories } from './useStories';

/** Opens the stories. Without any it leads to the exchange's offers. */
export function StoryOfferResource() {
  const { t } = useTranslation();
  const stories = useStories();
  const { customNavigate } = useCustomNavigation();

  function openOffers() {
    customNavigate({ route: routes.offers });
    trackEventOfUser(MixPanelEventNames.OFFERS_CLICKED);
  }
  function openResearch() {
    openStories(stories);
    trackEventOfUser(MixPanelEventNames.RESEARCH_CLICKED);
  }

  if (stories.length === 0) {
    return (
      <ResourceIcon
        handleResourcePress={openOffers}
        icon={OffersVantuIcon}
        testID="offers"
        title={t('homeAndAccount:resources.offers')}
      />
    );
  }
  const isAllRead = stories.every(({ completed }) => completed);
  return (
    <ResourceIcon
      handleResourcePress={openResearch}
      icon={isAllRead ? ReadResearchIcon : ResearchIcon}
      testID="research"
      title={t('homeAndAccount:resources.research')}
    />
  );
}

const ReadResearchIcon = () => (
  <ResearchIcon circleColor={useUnistyles().theme.colors.main.text.quaternary} />
);
