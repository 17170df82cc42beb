import { memo } from 'react';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { homeStyles } from '../homeStyles';
import { StoryOfferResource } from '../stories/StoryOfferResource';
import { ResourceIcon } from './ResourceIcon';
import { useResources } from './useResources';

/** The quick links, with the exchange's news or offers as the first of them. */
export const ResourcesSection = memo(function ResourcesSection() {
  const resources = useResources();
  return (
    <Flex style={[homeStyles.sideMargin, gutters.md1BMargin]} testID="resources-section">
      <StoryOfferResource />
      {resources.map(({ handlePress, ...resource }) => (
        <ResourceIcon key={resource.title} handleResourcePress={handlePress} {...resource} />
      ))}
    </Flex>
  );
});
