/*
 * Lays out the quick links: the story or offer tile, then the tiles of useResources, which
 * AwaitedTiles holds back while a signed-in user's profile loads.
 */
import { memo } from 'react';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { homeStyles } from '../homeStyles';
import { StoryOfferResource } from '../stories/StoryOfferResource';
import { AwaitedTiles } from './AwaitedTiles';
import { ResourceIcon } from './ResourceIcon';
import { useResources } from './useResources';

/** The quick links, with the exchange's news or offers as the first of them. */
export const ResourcesSection = memo(function ResourcesSection() {
  // Serves as the key of Resources, so signing in or out mounts it anew and AwaitedTiles waits
  // afresh. Otherwise its patience, used up as a guest, would let the tiles change once the
  // profile arrives.
  const { isAuthenticated } = useAuthToken();
  return (
    <Flex style={[homeStyles.sideMargin, gutters.md1BMargin]} testID="resources-section">
      <StoryOfferResource />
      <Resources key={String(isAuthenticated)} />
    </Flex>
  );
});

function Resources() {
  const { isAuthenticated } = useAuthToken();
  const { isLoading } = useCombinedProfileSelector();
  // A guest has no profile to wait for. Four is the number of tiles that useResources returns in
  // each case.
  return (
    <AwaitedTiles count={4} isUnknown={isAuthenticated && isLoading}>
      <Tiles />
    </AwaitedTiles>
  );
}

/**
 * A component of its own, so that useResources runs only once AwaitedTiles lets the tiles through.
 */
const Tiles = () =>
  useResources().map(({ handlePress, ...resource }) => (
    <ResourceIcon key={resource.title} handleResourcePress={handlePress} {...resource} />
  ));
