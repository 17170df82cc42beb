/*
 * Gives the home screen a single tile: research when the user has stories, otherwise offers. The
 * list comes from useStories, which also puts it into the story store. Pressing research hands
 * that list to openStories, which opens the viewer through the store's showStory flag, while
 * offers navigates to a route. Visitors get an empty list and so the offers.
 */
import { useTranslation } from 'react-i18next';
import { useUnistyles } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import type { Story } from '@/data/api/content/stories';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { ResearchIcon } from '@/design-system/icons/ResearchIcon';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { AwaitedTiles } from '../resources/AwaitedTiles';
import { ResourceIcon } from '../resources/ResourceIcon';
import { OffersVantuIcon } from './OffersVantuIcon';
import { openStories, useStories } from './useStories';

/** Opens the stories. Without any it leads to the exchange's offers. */
export function StoryOfferResource() {
  const { isAuthenticated } = useAuthToken();
  const { stories, isLoading } = useStories();
  // The key changes on login and logout, so React mounts AwaitedTiles afresh and no state of the
  // former user's tile carries over.
  return (
    <AwaitedTiles key={String(isAuthenticated)} count={1} isUnknown={isLoading}>
      {stories.length > 0 ? <ResearchTile stories={stories} /> : <OffersTile />}
    </AwaitedTiles>
  );
}

function ResearchTile({ stories }: { stories: readonly Story[] }) {
  const { t } = useTranslation();
  // Read from the fetched list, not from the store's viewed sets, so the icon changes only when a
  // newer list arrives.
  const isAllRead = stories.every(({ completed }) => completed);

  function openResearch() {
    openStories(stories);
    trackEventOfUser(MixPanelEventNames.RESEARCH_CLICKED);
  }
  return (
    <ResourceIcon
      handleResourcePress={openResearch}
      icon={isAllRead ? ReadResearchIcon : ResearchIcon}
      testID="research"
      title={t('homeAndAccount:resources.research')}
    />
  );
}

function OffersTile() {
  const { t } = useTranslation();
  const { customNavigate } = useCustomNavigation();

  function openOffers() {
    customNavigate({ route: routes.offers });
    trackEventOfUser(MixPanelEventNames.OFFERS_CLICKED);
  }
  return (
    <ResourceIcon
      handleResourcePress={openOffers}
      icon={OffersVantuIcon}
      testID="offers"
      title={t('homeAndAccount:resources.offers')}
    />
  );
}

/**
 * A component of its own, because the theme hook has to run during a render.
 */
const ReadResearchIcon = () => (
  <ResearchIcon circleColor={useUnistyles().theme.colors.main.text.quaternary} />
);
