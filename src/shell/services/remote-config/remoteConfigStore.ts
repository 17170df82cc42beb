import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { FIREBASE_DEFAULT_VALUES, firebaseKeyMarkets } from '@/config/environment/environment';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { createKeyValuePersistor } from '@/config/storage/keyValueStorage';

type Values = Readonly<Record<string, string>>;

interface RemoteConfigState {
  values: Values;
  actions: {
    /** Keys that the server no longer sends keep their last value. */
    setRemoteConfig(values: Values): void;
  };
}

/** What the server has switched on or off, kept for the next start. */
export const useRemoteConfigStore = create<RemoteConfigState>()(
  persist(
    (set) => ({
      values: FIREBASE_DEFAULT_VALUES,
      actions: {
        setRemoteConfig: (values) => set((state) => ({ values: { ...state.values, ...values } })),
      },
    }),
    {
      name: STORAGE_KEYS.REMOTE_CONFIG,
      storage: createJSONStorage(createKeyValuePersistor),
      partialize: ({ values }) => ({ values }),
      merge(stored, state) {
        const { values } = { ...(stored as Partial<RemoteConfigState>) };
        // An older client has stored fewer keys than there are now.
        return isPlainObject(values) ? { ...state, values: { ...state.values, ...values } } : state;
      },
    },
  ),
);

/** For code outside of components. Where nobody has decided, the native screen is on. */
export function isEnableNativeMarketsScreen(): boolean {
  const value = useRemoteConfigStore.getState().values[firebaseKeyMarkets];
  return value === undefined || value === 'true';
}

/** For components. Where nobody has decided, the native screen is off. */
export const useIsEnableNativeMarketsScreen = () =>
  useRemoteConfigStore(({ values }) => values[firebaseKeyMarkets] === 'true');
