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

/**
 * Puts back what lay over the main tabs, and the tab below it a moment later: left together with all
 * others, the tab of the web application would hear of neither and go on answering the back button.
 */
export function resetNavigationSnapshot(navigation: RootNavigation) {
  const { snapShot } = webViewObjects;
  webViewObjects.setSnapShot(undefined);
  if (!snapShot?.index) return navigation.resetRoot(snapShot);
  navigation.resetRoot(withTabsOf(navigation.getRootState(), snapShot));
  setTimeout(() => navigation.resetRoot(withTabsOf(snapShot, navigation.getRootState())));
}

function withTabsOf(source: NavigationState | undefined, state: NavigationState | undefined) {
  const tabs = source?.routes.find(({ name }) => name === MAIN_STACK.MAIN)?.state;
  if (!state || !tabs) return state;
  const routes = state.routes.map((route) =>
    route.name === MAIN_STACK.MAIN ? { ...route, state: tabs } : route,
  );
  return { ...state, routes } as NavigationState;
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
