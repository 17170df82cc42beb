/*
 * Renders nothing and refreshes data on two occasions: the profile when the screen regains focus,
 * and the products when the app becomes active again. Refs hold the visit flag and the time, as
 * neither affects what is drawn.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { TIME_MS } from '@/config/constants/dates';
import { useAppState } from '@/data/api/device/useAppState';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { useProfileQuery } from '@/data/api/profile/useProfileQuery';

/** Asks anew for what may have changed while the user was elsewhere. */
export function MarketsAppStateHandler() {
  const { isAuthenticated } = useAuthToken();
  const { refetch: refetchProfile } = useProfileQuery();
  const { refetch: refetchProducts } = useProductsRedactedQuery({ enabled: false });
  const isFirstVisit = useRef(true);
  const lastReturnAt = useRef(0);

  useFocusEffect(
    useCallback(() => {
      // The first focus is skipped. A login while the screen has focus changes the callback, so
      // the effect runs again and fetches the profile.
      if (!isFirstVisit.current && isAuthenticated) void refetchProfile();
      isFirstVisit.current = false;
    }, [isAuthenticated, refetchProfile]),
  );

  useAppState((state) => {
    if (state !== 'active') return;
    const now = Date.now();
    if (now - lastReturnAt.current > TIME_MS.MINUTE) void refetchProducts();
    // Noted on every return: after returns at 0, 40 and 80 seconds, only the first has fetched,
    // since each gap is 40 seconds.
    lastReturnAt.current = now;
  });

  return null;
}
