import { browserEntries } from './browserEntries';
import { withChangeNotices } from './changeNotices';
import type { OpenKeyValueStore } from './contract';

const PREFIX = 'client-store:';

export const openKeyValueStore: OpenKeyValueStore = ({ tokenKeys }) => {
  const { store, notify } = withChangeNotices(browserEntries(PREFIX, tokenKeys));

  // The browser reports what other tabs change; without a name they emptied the whole storage.
  globalThis.addEventListener?.('storage', ({ key }) => {
    if (key === null) notify();
    else if (key.startsWith(PREFIX)) notify(key.slice(PREFIX.length));
  });

  return store;
};
