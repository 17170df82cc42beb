import { useLiveChatStore } from './live-chat/liveChatStore';
import { useStoryStore } from './stories/storyStore';

/** Whether the stories or the chat lie over the home screen, which stays the active one. */
export function useIsCovered() {
  const hasStories = useStoryStore(({ showStory }) => showStory);
  const hasChat = useLiveChatStore(({ isModalVisible }) => isModalVisible);
  return hasStories || hasChat;
}
