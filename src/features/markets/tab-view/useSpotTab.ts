/*
 * Decides where a press on the spot tab leads. Without a login it goes to the login screen,
 * without a verified identity to the verification site, and otherwise to the spot page of the web
 * application.
 */
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import { saveNavigationSnapshot } from '@/shell/bridge/navigationSnapshot';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';

/** The spot market is a page of the web application, for users whose identity is verified. */
export function useSpotTab() {
  const { isAuthenticated } = useAuthToken();
  const { isUserVerified, openIdentityVerifySite } = useKycStatus();
  const { navigate } = useAppNavigation();
  const { customNavigate } = useCustomNavigation();

  return function handleSpotTabClick() {
    if (!isAuthenticated) return navigate(MAIN_STACK.LOGIN);
    if (!isUserVerified) return openIdentityVerifySite();
    // The snapshot and the origin are recorded while the markets are still the current screen, so
    // both must come before `customNavigate`.
    saveNavigationSnapshot(navigationRef);
    webViewObjects.setIsFromNonHomeScreen(true, MAIN_STACK.MARKETS, true);
    customNavigate({ route: `${routes.spotMarket}?cameFrom=markets` });
  };
}
