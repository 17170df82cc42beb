import { memo, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useTimeout } from '@/calculations/hooks/useTimeout';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { Flex } from '@/design-system/layout/Flex';
import { gutters } from '@/design-system/layout/gutters';
import { homeStyles } from '../homeStyles';
import { StoryOfferResource } from '../stories/StoryOfferResource';
import { ResourceIcon } from './ResourceIcon';
import { useResources } from './useResources';

/** The quick links, with the exchange's news or offers as the first of them. */
export const ResourcesSection = memo(function ResourcesSection() {
  const { isAuthenticated } = useAuthToken();
  return (
    <Flex style={[homeStyles.sideMargin, gutters.md1BMargin]} testID="resources-section">
      <StoryOfferResource />
      <Resources key={String(isAuthenticated)} />
    </Flex>
  );
});

/** How long the tiles wait for the profile, which decides on them, rather than change places later. */
const PATIENCE_MS = 3000;

function Resources() {
  const { isAuthenticated } = useAuthToken();
  const { isLoading } = useCombinedProfileSelector();
  const [isPatient, setIsPatient] = useState(true);
  useTimeout(() => setIsPatient(false), PATIENCE_MS);
  return isPatient && isAuthenticated && isLoading ? <EmptyTiles /> : <Tiles />;
}

const Tiles = () =>
  useResources().map(({ handlePress, ...resource }) => (
    <ResourceIcon key={resource.title} handleResourcePress={handlePress} {...resource} />
  ));

const EmptyTiles = () =>
  [1, 2, 3, 4].map((place) => (
    <View key={place} style={homeStyles.resourceIcon}>
      <View style={styles.emptyTile} />
    </View>
  ));

const styles = StyleSheet.create(({ colors }) => ({
  emptyTile: {
    backgroundColor: colors.main.bg.primary,
    borderRadius: 8,
    height: 32,
    marginBottom: 21,
    width: 32,
  },
}));
