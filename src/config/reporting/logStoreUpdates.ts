import type { StateCreator } from 'zustand';
import { log } from './log';

/** Wraps the definition of a state store so that, when verbose, each of its updates is logged. */
export function logStoreUpdates<State>(
  definition: StateCreator<State>,
  isVerbose = false,
): StateCreator<State> {
  if (!isVerbose) return definition;

  return (set, get, store) => {
    const loggedSet = (...update: Parameters<typeof set>) => {
      log.storeUpdate('  applying', ...update);
      set(...update);
      log.storeUpdate('  new state', get());
    };
    return definition(loggedSet as typeof set, get, store);
  };
}
