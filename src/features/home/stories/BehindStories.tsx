import { View, type ViewProps } from 'react-native';
import { useStoryStore } from './storyStore';

/** Screen readers pass over it while the stories lie on top. */
export function BehindStories(props: ViewProps) {
  const isCovered = useStoryStore(({ showStory }) => showStory);
  return (
    <View
      {...props}
      accessibilityElementsHidden={isCovered}
      aria-hidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    />
  );
}
