import { isDevMode } from '@/config/environment/appConstants';
import { lazy, Suspense } from 'react';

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
