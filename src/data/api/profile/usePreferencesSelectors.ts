/*
 * Joins the cached profile and trade preferences into views for the screens. Stored choices are
 * laid over the defaults, so a logged-in user has a full set of switches even before the profile
 * arrives, while favorites stays absent until then.
 */
import { useMemo } from 'react';
import { useEnvironment } from '../environment/EnvironmentProvider';
import { useProfileQuery } from './useProfileQuery';
import { DEFAULT_USER_PREFERENCES, type UserPreferences } from './userProfile';
import { type TradePreferences, useTradePreferencesQuery } from './useTradePreferencesQuery';

type UserPreferencesView = UserPreferences & typeof DEFAULT_USER_PREFERENCES;

/** The user's choices; all absent while nobody is logged in. */
export function usePreferencesSelectors() {
  const { isAuthenticated } = useEnvironment();
  const profile = useProfileQuery();
  const trade = useTradePreferencesQuery();

  const stored = profile.data?.result?.preferences;
  const userPreferencesSelector = useMemo(
    (): UserPreferencesView | undefined =>
      isAuthenticated ? { ...DEFAULT_USER_PREFERENCES, ...stored } : undefined,
    [isAuthenticated, stored],
  );
  // A disabled query can still hand out cached data, so the login is checked here as well.
  const tradePreferencesSelector = isAuthenticated ? trade.data?.result : undefined;
  // Absent until the trade preferences are there. User preferences are spread last and win where
  // both have a field.
  const allPreferencesSelector = useMemo(
    (): (TradePreferences & UserPreferencesView) | undefined =>
      userPreferencesSelector &&
      tradePreferencesSelector && { ...tradePreferencesSelector, ...userPreferencesSelector },
    [userPreferencesSelector, tradePreferencesSelector],
  );

  return {
    userPreferencesSelector,
    tradePreferencesSelector,
    allPreferencesSelector,
    isLoading: profile.isLoading || trade.isLoading,
  };
}
