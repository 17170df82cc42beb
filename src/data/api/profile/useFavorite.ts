import { useState } from 'react';
import { EMPTY_ARRAY } from '@/calculations/values/empty';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { MUTATION_KEYS } from '@/config/query-keys/mutationKeys';
import { useAuthToken } from '../environment/useAuthToken';
import { serverErrorCodeOf } from '../http/ApiError';
import { useHttpClient } from '../http/HttpClientProvider';
import { ports } from '../ports';
import { holdPresentLogin } from '../session/presentLogin';
import { useUserPreferencesMutation } from './profileWrites';
import { usePreferencesSelectors } from './usePreferencesSelectors';
import { fetchProfile } from './useProfileQuery';

/** The server keeps the last list it is sent, so each tap waits for the answer to the one before. */
let lastToggle: Promise<unknown> = Promise.resolve();

/** The user's watchlist. */
export function useFavorite() {
  const { isAuthenticated } = useAuthToken();
  const { userPreferencesSelector } = usePreferencesSelectors();
  const http = useHttpClient();
  const { mutateAsync: savePreferences } = useUserPreferencesMutation();
  const [togglesUnderWay, setTogglesUnderWay] = useState(0);
  const favoritesIds: readonly number[] = userPreferencesSelector?.favorites ?? EMPTY_ARRAY;

  /** Adds the product or, when its star is lit, removes it. */
  async function toggleFavorite(productId: number, onAdded?: () => void, onRemoved?: () => void) {
    if (!isAuthenticated) return;
    const wasFavorite = favoritesIds.includes(productId);
    setTogglesUnderWay((count) => count + 1);
    const isLoginHeld = holdPresentLogin();
    const toggle = lastToggle.then(() => sendToggle(productId, wasFavorite, isLoginHeld));
    lastToggle = toggle;
    const isSaved = await toggle;
    setTogglesUnderWay((count) => count - 1);
    if (!isSaved) return;

    appEventBus.emit(EVENT_NAMES.FAVORITE_UPDATE);
    if (wasFavorite) onRemoved?.();
    else onAdded?.();
  }

  /** Never rejects. */
  async function sendToggle(
    productId: number,
    wasFavorite: boolean,
    isLoginHeld: () => boolean,
  ): Promise<boolean> {
    if (!isLoginHeld()) return false;
    const favorites = await latestFavorites(isLoginHeld);
    // While this tap waited, the login may have ended or given way to another user's.
    if (!favorites || !isLoginHeld()) return false;

    const others = favorites.filter((id) => id !== productId);
    try {
      await savePreferences({
        preferences: { favorites: wasFavorite ? others : [...others, productId] },
      });
      return true;
    } catch {
      return false;
    }
  }

  /**
   * As the exchange holds them now, for other devices change them too. Absent when it does not tell: a
   * write built on a guess would wipe the list.
   */
  async function latestFavorites(
    isLoginHeld: () => boolean,
  ): Promise<readonly number[] | undefined> {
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

  return { favoritesIds, loading: togglesUnderWay > 0, toggleFavorite };
}
