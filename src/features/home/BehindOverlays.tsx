import { View, type ViewProps } from 'react-native';
import { useLiveChatStore } from './live-chat/liveChatStore';
import { useStoryStore } from './stories/storyStore';

/** Screen readers pass over it while the stories or the chat lie on top. */
export function BehindOverlays(props: ViewProps) {
  const hasStories = useStoryStore(({ showStory }) => showStory);
  const hasChat = useLiveChatStore(({ isModalVisible }) => isModalVisible);
  const isCovered = hasStories || hasChat;
  return (
    <View
      {...props}
      accessibilityElementsHidden={isCovered}
      aria-hidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    />
  );
}
