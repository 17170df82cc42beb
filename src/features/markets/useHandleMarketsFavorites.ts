/*
 * Handles a press on a contract's star: it toggles the favorite, then shows a toast and reports to
 * analytics according to the outcome. The ids of the favorites are passed on for the lists to draw
 * their stars from.
 */
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useFavorite } from '@/data/api/profile/useFavorite';
import { useToast } from '@/design-system/toasts/useToast';
import { hapticImpact } from './hapticImpact';

const TOAST_MS = 2500;

/** The stars of contracts. Analytics are told where they were pressed. */
export function useHandleMarketsFavorites(source = 'markets') {
  const { isAuthenticated } = useAuthToken();
  const { favoritesIds, toggleFavorite } = useFavorite();
  const toast = useToast();
  const trackMarked = useTrackMixPanelEvent(MixPanelEventNames.FAVORITE_MARKED);
  const trackUnmarked = useTrackMixPanelEvent(MixPanelEventNames.FAVORITE_UNMARKED);

  function handleFavorite(productId: number, productName: string, productType: string) {
    // Without a login the press ends at a toast: no haptic, no toggle and no event.
    if (!isAuthenticated) {
      toast.info('Login', 'Please Login to Add to Watchlist', TOAST_MS);
      return;
    }
    hapticImpact();
    const product = { product_name: productName, product_type: productType, source };
    // The first callback is for a contract that was added, the second for one that was removed.
    // Toast and event wait for them, so neither is sent at the press itself.
    toggleFavorite(
      productId,
      () => {
        toast.success('Added', `${productName} added to Watchlist`, TOAST_MS);
        trackMarked(product);
      },
      () => {
        toast.error('Removed', `${productName} removed from Watchlist`, TOAST_MS);
        trackUnmarked(product);
      },
    );
  }

  return { favoritesIds, handleFavorite };
}
