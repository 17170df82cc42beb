/*
 * Shows the story viewer while showStory is set, with its screen imported on demand; closing also
 * clears the share sheet's flag, so the sheet doesn't reappear with the next story.
 */
import { LateOverlay } from '../LateOverlay';
import { useStoryStore } from './storyStore';

export const StoryViewerPlace = () => (
  <LateOverlay close={close} isOpen={useStoryStore(({ showStory }) => showStory)} load={load} />
);

const load = async () => (await import('./viewer/StoryScreen')).StoryScreen;
const close = () => useStoryStore.setState({ isShareBottomSheetOpen: false, showStory: false });
