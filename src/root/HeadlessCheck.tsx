import { lazy, Suspense, useEffect, useState } from 'react';
import { isIOS } from '@/config/layout/platformValues';
import { askedFamily } from '@/design-system/gallery/askedFamily';
import { ScreenReaderContext } from '@/design-system/layout/testProps';
import { appState } from '@/platform/app-state';
import { bootSplash } from '@/platform/boot-splash';
import { useIsScreenReaderOn } from '@/platform/screen-reader';
import { expectInitialLink } from '@/shell/navigation/useDeepLinks';

const Gallery = lazy(async () => {
  const gallery = await import('@/design-system/gallery/Gallery');
  bootSplash.hide({ fade: false });
  return { default: gallery.Gallery };
});

const family = askedFamily();

/** The registered root view. Started for a push message alone, the client draws nothing. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  const isOpened = useIsOpened();
  // Before anything that looks for the link.
  useState(expectInitialLink);
  const isScreenReaderOn = useIsScreenReaderOn();
  if (isHeadless || !isOpened || isScreenReaderOn === undefined) return null;
  return <ScreenReaderContext value={isScreenReaderOn}>{firstView()}</ScreenReaderContext>;
}

function firstView() {
  if (family !== undefined) {
    return (
      <Suspense>
        <Gallery family={family} />
      </Suspense>
    );
  }
  // The screens load with the first view, when the steps of the start are behind them.
  const { App } = require('./App') as typeof import('./App');
  return <App />;
}

const isInFront = () => !isIOS || appState.current() !== 'background';

/** iOS makes the root view at every start. Whether anybody has opened the client, only its state tells. */
function useIsOpened() {
  const [isOpened, setIsOpened] = useState(isInFront);
  useEffect(() => {
    if (isOpened) return;
    // It may have been opened since the first drawing.
    setIsOpened(isInFront());
    return appState.subscribe((state) => setIsOpened(state !== 'background'));
  }, [isOpened]);
  return isOpened;
}
