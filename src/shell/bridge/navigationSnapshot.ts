import type { NavigationState } from '@react-navigation/native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { webViewObjects } from './webViewObjects';

interface RootNavigation {
  getRootState(): NavigationState | undefined;
  resetRoot(state?: NavigationState): void;
}

/** Keeps where the user is, so that the back button of a web page can bring them back to it. */
export function saveNavigationSnapshot(navigation: RootNavigation) {
  webViewObjects.setSnapShot(clearInitialParamsBeforeSavingSnapshot(navigation.getRootState()));
}

export function resetNavigationSnapshot(navigation: RootNavigation) {
  navigation.resetRoot(webViewObjects.snapShot);
  webViewObjects.setSnapShot(undefined);
}

/** A link leaves its target in the parameters of the main tabs, which would open it once more. */
export function clearInitialParamsBeforeSavingSnapshot(state: NavigationState | undefined) {
  if (!state) return state;
  return {
    ...state,
    routes: state.routes.map((route) => {
      const params = route.params as { initial?: unknown } | undefined;
      if (route.name !== MAIN_STACK.MAIN || !params?.initial) return route;
      const { params: _opened, ...rest } = route;
      return rest;
    }),
  } as NavigationState;
}
