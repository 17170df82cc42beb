import { useAuthTokenRefresher } from '@/data/api/session/useAuthTokenRefresher';
import { useInitialAppLoadQueries, useInitialAuthenticatedQueries } from '@/data/api/startQueries';

/** What every screen needs of the exchange, so that it is there before the first one asks. */
export function AppInitialQueries() {
  useInitialAppLoadQueries();
  return null;
}

/** The same for what belongs to the user; mounted while somebody is logged in. */
export function AppAuthenticatedQueries() {
  useInitialAuthenticatedQueries();
  useAuthTokenRefresher();
  return null;
}
