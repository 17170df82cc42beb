import { useCallback } from 'react';
import { useMarketsStore } from '@/data/api/markets/marketsStore';
import { BackHandler } from '@/design-system/dialogs/BackHandler';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { getPreviousTabFromHistory } from './tabHistory';

/** Android's back button goes through the tabs that the user has looked at, and then leaves. */
export function MarketsBackHandler() {
  const { goBack } = useAppNavigation();
  const handleBackGesture = useCallback(() => {
    const previousTab = getPreviousTabFromHistory();
    if (previousTab === undefined) goBack();
    else useMarketsStore.getState().setActiveMarketsTabIndex(previousTab);
  }, [goBack]);
  return <BackHandler callback={handleBackGesture} />;
}
