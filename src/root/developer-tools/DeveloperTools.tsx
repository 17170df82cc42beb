import { lazy, Suspense } from 'react';
import { isDevMode } from '@/config/environment/appConstants';

const DeveloperMenuFAB = lazy(async () => ({
  default: (await import('./DeveloperMenuFAB')).DeveloperMenuFAB,
}));

/** The developers' button over the screens of a development build; a release never loads it. */
export const DeveloperTools = () =>
  isDevMode && (
    <Suspense>
      <DeveloperMenuFAB />
    </Suspense>
  );
