/*
 * Shows help as a list, information as tiles and two outside channels as links. List and tiles
 * take their entries from useResourceEntries and end in openLink, except for tiles that bring
 * their own navigation. The social links receive their addresses directly and handle presses
 * themselves. The last section has no title, so it reads as a continuation of the one above.
 */
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { gutters } from '@/design-system/layout/gutters';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { DirectoryPage } from './resources/DirectoryPage';
import { CommunityIcon } from './resources/icons/CommunityIcon';
import { YoutubeIcon } from './resources/icons/YoutubeIcon';
import { ResourceGridItem } from './resources/ResourceGridItem';
import { ResourceListItem } from './resources/ResourceListItem';
import { ResourceSection } from './resources/ResourceSection';
import { SocialLink } from './resources/SocialLink';
import { useResourceEntries } from './resources/useResourceEntries';

/** Help, information, tools, and where the exchange is to be found elsewhere. */
export function Resources() {
  const { t } = useTranslation();
  // Only the help list needs its length later, to drop the border under its last row: with four
  // entries that is index 3.
  const { help, information } = useResourceEntries();
  const { customNavigate } = useCustomNavigation();
  // The default turns an undefined route into '', so customNavigate is given a string even for an
  // entry without a link.
  const openLink = useCallback(
    (route = '', openUrlExternally?: boolean) => customNavigate({ route, openUrlExternally }),
    [customNavigate],
  );
  // A tile's own navigateNative wins, and its link is then ignored. Otherwise the press takes the
  // same way as a row of the list. The order of the parameters matters, as the tile passes them by
  // position.
  const openTile = useCallback(
    (link?: string, openUrlExternally?: boolean, navigateNative?: () => void) =>
      navigateNative ? navigateNative() : openLink(link, openUrlExternally),
    [openLink],
  );

  return (
    <DirectoryPage
      screen={MAIN_STACK.RESOURCES}
      testID="resources-screen"
      title={t('homeAndAccount:resources.resourcesHeader')}
    >
      <ResourceSection title={t('homeAndAccount:resources.helpAndSupport')}>
        {help.map(({ key, ...entry }, index) => (
          <ResourceListItem
            {...entry}
            key={key}
            testID={key}
            disableBorder={index === help.length - 1}
            handleResourcePress={openLink}
          />
        ))}
      </ResourceSection>
      <ResourceSection backgroundColor="surface" isVertical={false} title="Information">
        {information.map(({ key, ...entry }) => (
          <ResourceGridItem {...entry} key={key} testID={key} handleResourcePress={openTile} />
        ))}
      </ResourceSection>
      <ResourceSection backgroundColor="surface" style={gutters.noVMargin} title="Socials">
        <SocialLink
          icon={YoutubeIcon}
          label={t('homeAndAccount:resources.youtube')}
          subtitle={t('homeAndAccount:resources.youtubeSubtitle')}
          link={routes.resources.youtubeChannel}
          testID="youtube"
        />
      </ResourceSection>
      <ResourceSection backgroundColor="surface" style={[gutters.noVMargin, gutters.lg1BMargin]}>
        <SocialLink
          icon={CommunityIcon}
          label={t('homeAndAccount:resources.community')}
          subtitle={t('homeAndAccount:resources.communitySubtitle')}
          link={routes.resources.community}
          testID="community"
        />
      </ResourceSection>
    </DirectoryPage>
  );
}
Resources.displayName = 'Resources';
