import { ThemeSwitchHandler } from '@/design-system/theme/ThemeSwitchHandler';
import { AppInitializers } from './AppInitializers';

/** What works without being seen, as long as the client runs. */
export function AppHandlers() {
  return (
    <>
      <AppInitializers />
      <ThemeSwitchHandler />
    </>
  );
}
