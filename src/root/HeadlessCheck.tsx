import { askedFamily } from '@app/design-system/gallery/askedFamily';
import { bootSplash } from '@platform/boot-splash';
import { lazy, Suspense } from 'react';

const Gallery = lazy(async () => {
  const gallery = await import('@app/design-system/gallery/Gallery');
  bootSplash.hide({ fade: false });
  return { default: gallery.Gallery };
});

const family = askedFamily();

/** The registered root view. Started for a push message alone, the client draws nothing. */
export function HeadlessCheck({ isHeadless = false }: { isHeadless?: boolean }) {
  if (isHeadless) return null;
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
