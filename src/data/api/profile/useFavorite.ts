import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { getItemFromStorage } from '@/config/storage/keyValueStorage';
import { useAuthToken } from '../environment/useAuthToken';
import { serverErrorCodeOf } from '../http/ApiError';
import { ports } from '../ports';
import { useUserStore } from '../session/userStore';
import { useUserPreferencesMutation } from './profileWrites';
import { usePreferencesSelectors } from './usePreferencesSelectors';
import { type ProfileReply, useProfileQuery } from './useProfileQuery';

/** The server keeps the last list it is sent, so each tap waits for the answer to the one before. */
let lastToggle: Promise<void> = Promise.resolve();

/** Absent after a start, until the profile has arrived. */
const currentUserId = () => useUserStore.getState().user.id;

/** The user's watchlist. */
export function useFavorite() {
  const queryClient = useQueryClient();
  const { isAuthenticated } = useAuthToken();
  const { userPreferencesSelector } = usePreferencesSelectors();
  const { refetch } = useProfileQuery();
  const { mutateAsync: savePreferences } = useUserPreferencesMutation();
  const [togglesUnderWay, setTogglesUnderWay] = useState(0);

  /** Adds the product or, when it is in the list, removes it. */
  async function toggleFavorite(productId: number, onAdded?: () => void, onRemoved?: () => void) {
    if (!isAuthenticated) return;
    setTogglesUnderWay((count) => count + 1);
    const userId = currentUserId();
    const toggle = lastToggle.then(() => sendToggle(productId, userId));
    lastToggle = toggle.then(
      () => undefined,
      () => undefined,
    );
    const outcome = await toggle.finally(() => setTogglesUnderWay((count) => count - 1));
    if (outcome === 'failed') return;

    appEventBus.emit(EVENT_NAMES.FAVORITE_UPDATE);
    if (outcome === 'added') onAdded?.();
    else onRemoved?.();
  }

  async function sendToggle(
    productId: number,
    userId: ReturnType<typeof currentUserId>,
  ): Promise<'added' | 'removed' | 'failed'> {
    // While this tap waited, the login may have ended or given way to another user's.
    if (!getItemFromStorage(STORAGE_KEYS.AUTH, '')) return 'failed';
    if (userId !== undefined && userId !== currentUserId()) return 'failed';
    const favorites = await latestFavorites();
    if (!favorites) return 'failed';

    const wasFavorite = favorites.includes(productId);
    const newFavorites = wasFavorite
      ? favorites.filter((id) => id !== productId)
      : [...favorites, productId];
    try {
      await savePreferences({ preferences: { favorites: newFavorites } });
    } catch {
      return 'failed';
    }
    return wasFavorite ? 'removed' : 'added';
  }

  /** Absent while the list is not known: a write built on a guess would wipe it. */
  async function latestFavorites(): Promise<readonly number[] | undefined> {
    const cached = queryClient.getQueryData<ProfileReply>([CACHE_KEYS.PROFILE]);
    if (cached?.result?.preferences) return cached.result.preferences.favorites ?? EMPTY_ARRAY;

    const { data, error } = await refetch();
    if (error) {
      ports.toast.handleErrorToast(serverErrorCodeOf(error), MUTATION_KEYS.USER_PREFERENCE);
      return undefined;
    }
    return data?.result && (data.result.preferences?.favorites ?? EMPTY_ARRAY);
  }

  return {
    favoritesIds: userPreferencesSelector?.favorites ?? EMPTY_ARRAY,
    loading: togglesUnderWay > 0,
    toggleFavorite,
  };
}
