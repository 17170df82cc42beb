import { type ComponentType, useEffect, useState } from 'react';
import { tFunc } from '@/config/texts/i18n';
import { presentLogin } from '@/data/api/session/presentLogin';
import { plainToast } from '@/design-system/toasts/plainToast';
import { useStoryStore } from './storyStore';

function close() {
  useStoryStore.setState({ isShareBottomSheetOpen: false, showStory: false });
}

/** Where the open stories lie over the home screen. Their code is fetched when they are first opened. */
export function StoryViewerPlace() {
  const isOpen = useStoryStore(({ showStory }) => showStory);
  const [Viewer, setViewer] = useState<ComponentType>();

  useEffect(() => {
    if (!isOpen || Viewer) return;
    import('./viewer/StoryScreen').then(
      ({ StoryScreen }) => setViewer(() => StoryScreen),
      () => {
        // The next press on the tile tries again.
        close();
        plainToast.error(tFunc('errors:generalErrorMessage'));
      },
    );
  }, [isOpen, Viewer]);

  // Nobody may read on in the stories of the user before.
  useEffect(() => presentLogin.subscribe(close), []);

  return isOpen && Viewer ? <Viewer /> : null;
}
