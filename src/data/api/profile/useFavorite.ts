import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { useAuthToken } from '../environment/useAuthToken';
import { serverErrorCodeOf } from '../http/ApiError';
import { useHttpClient } from '../http/HttpClientProvider';
import { ports } from '../ports';
import { holdPresentLogin } from '../session/presentLogin';
import { useUserPreferencesMutation } from './profileWrites';
import { usePreferencesSelectors } from './usePreferencesSelectors';
import { fetchProfile, type ProfileReply } from './useProfileQuery';

/** The server keeps the last list it is sent, so each tap waits for the answer to the one before. */
let lastToggle: Promise<void> = Promise.resolve();

/** The user's watchlist. */
export function useFavorite() {
  const queryClient = useQueryClient();
  const { isAuthenticated } = useAuthToken();
  const { userPreferencesSelector } = usePreferencesSelectors();
  const http = useHttpClient();
  const { mutateAsync: savePreferences } = useUserPreferencesMutation();
  const [togglesUnderWay, setTogglesUnderWay] = useState(0);

  /** Adds the product or, when it is in the list, removes it. */
  async function toggleFavorite(productId: number, onAdded?: () => void, onRemoved?: () => void) {
    if (!isAuthenticated) return;
    setTogglesUnderWay((count) => count + 1);
    const isLoginHeld = holdPresentLogin();
    const toggle = lastToggle.then(() => sendToggle(productId, isLoginHeld));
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
    isLoginHeld: () => boolean,
  ): Promise<'added' | 'removed' | 'failed'> {
    if (!isLoginHeld()) return 'failed';
    const favorites = await latestFavorites(isLoginHeld);
    // While this tap waited, the login may have ended or given way to another user's.
    if (!favorites || !isLoginHeld()) return 'failed';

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
  async function latestFavorites(
    isLoginHeld: () => boolean,
  ): Promise<readonly number[] | undefined> {
    const cached = queryClient.getQueryData<ProfileReply>([CACHE_KEYS.PROFILE]);
    if (cached?.result?.preferences) return cached.result.preferences.favorites ?? EMPTY_ARRAY;

    try {
      // The query would wait for as long as the client takes itself for offline.
      const { data } = await fetchProfile(http);
      return data.result?.preferences?.favorites ?? EMPTY_ARRAY;
    } catch (failure) {
      if (isLoginHeld()) {
        ports.toast.handleErrorToast(serverErrorCodeOf(failure), MUTATION_KEYS.USER_PREFERENCE);
      }
      return undefined;
    }
  }

  const favoritesIds: readonly number[] = userPreferencesSelector?.favorites ?? EMPTY_ARRAY;
  return {
    favoritesIds,
    loading: togglesUnderWay > 0,
    toggleFavorite,
  };
}
