/*
 * Lists what there is for those who trade by program, in two sections filled from useHubEntries.
 * Both sections render through HubRows, which decides on each press whether the visitor is sent to
 * the login or straight to the entry's route. Each time the page gains focus it also clears a mark
 * on webViewObjects if nobody is logged in.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { MAIN_STACK } from '@/config/names/routeNames';
import { routes } from '@/config/web-app/routes';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { useCustomNavigation } from '@/shell/navigation/useCustomNavigation';
import { type HubEntry, useHubEntries } from './algo-hub/useHubEntries';
import { DirectoryPage } from './resources/DirectoryPage';
import { ResourceListItem } from './resources/ResourceListItem';
import { ResourceSection } from './resources/ResourceSection';

/** All for those who let programs trade. */
export function AlgoHub() {
  const { t } = useTranslation();
  const { main, information } = useHubEntries();
  useForgetLeftLogin();
  return (
    <DirectoryPage
      screen={MAIN_STACK.ALGO_HUB}
      testID="algo-hub-screen"
      title={t('homeAndAccount:algoHub.algoHubHeader')}
    >
      <ResourceSection>
        <HubRows entries={main} />
      </ResourceSection>
      <ResourceSection title={t('homeAndAccount:algoHub.information')}>
        <HubRows entries={information} />
      </ResourceSection>
    </DirectoryPage>
  );
}
AlgoHub.displayName = 'AlgoHub';

/** Who comes back from the login as a visitor wants the page no more, and a later login ends elsewhere. */
function useForgetLeftLogin() {
  const { isAuthenticated } = useAuthToken();
  useFocusEffect(
    useCallback(() => {
      // Runs on focus, and again if isAuthenticated changes while the page has focus. The
      // useCallback matters: a new function on each render would run the effect on each render.
      if (!isAuthenticated) webViewObjects.setIsAuthFromWebview(false);
    }, [isAuthenticated]),
  );
}

function HubRows({ entries }: { entries: readonly HubEntry[] }) {
  const { customNavigate, navigateToWebviewLogin } = useCustomNavigation();
  const openEntry = useMemoizedFn(
    (
      route: string = '',
      openUrlExternally?: boolean,
      navigateTo?: string,
      redirectLink: string = '',
    ) => {
      // An entry with navigateTo goes by way of the login, which is given this screen's name, the
      // target and the redirect link; its route is then ignored. Without navigateTo, a missing
      // route becomes '' and only routes.wendrix sets isAssistant.
      if (navigateTo) navigateToWebviewLogin(MAIN_STACK.ALGO_HUB, navigateTo, redirectLink);
      else customNavigate({ route, openUrlExternally, isAssistant: route === routes.wendrix });
    },
  );
  // React does not hand key on as a prop, so it is taken out of the spread and given again as
  // testID.
  return entries.map(({ key, ...entry }, index) => (
    <ResourceListItem
      {...entry}
      key={key}
      testID={key}
      disableBorder={index === entries.length - 1}
      handleResourcePress={openEntry}
    />
  ));
}
