/*
 * Fetches the remote values through a query and copies them into the store, where the rest of the
 * app reads them. The component draws nothing and only gives the hook a place to be mounted.
 */
import { useQuery } from '@tanstack/react-query';
import { FIREBASE_DEFAULT_VALUES } from '@/config/environment/environment';
import { remoteConfig } from '@/platform/remote-config';
import { useRemoteConfigStore } from './remoteConfigStore';

async function fetchRemoteConfig() {
  const values = await remoteConfig.fetchRemoteValues({
    defaults: FIREBASE_DEFAULT_VALUES,
    minimumIntervalMs: 30_000,
  });
  // Not reached when the fetch fails, so the store then keeps its former values.
  useRemoteConfigStore.getState().actions.setRemoteConfig(values);
  return values;
}

/** Asks for the remote configuration at start and when the network comes back. */
export function useFirebaseRemoteConfig() {
  useQuery({
    queryKey: ['firebase-remote-config'],
    queryFn: fetchRemoteConfig,
    refetchOnReconnect: true,
  });
}

export function FirebaseRemoteConfig() {
  useFirebaseRemoteConfig();
  return null;
}
