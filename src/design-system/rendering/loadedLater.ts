import { type ComponentType, lazy } from 'react';

const RETRY_MS = 2000;

/**
 * A component whose code is fetched when it is first drawn. Phones have it at hand. A browser may be offline
 * just then, and would never draw the component if the first attempt were the only one.
 */
// biome-ignore lint/suspicious/noExplicitAny: any component will do, and its props are checked
export const loadedLater = <Component extends ComponentType<any>>(load: () => Promise<Component>) =>
  lazy(async () => {
    for (;;) {
      try {
        return { default: await load() };
      } catch (error) {
        const isNotThere = error instanceof Error && error.name === 'AsyncRequireError';
        if (!isNotThere) throw error;
        await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
      }
    }
  });
