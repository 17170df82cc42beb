import { useFocusEffect } from '@react-navigation/native';
import { type DependencyList, useCallback } from 'react';
import { appState } from '@/platform/app-state';
import type { AppStateName } from '@/platform/app-state/contract';

/** Calls back when the screen comes to the front, and when the client does while the screen is there. */
export function useAppStateWithFocusEffect(
  callback: (state: AppStateName) => void,
  dependencies: DependencyList = [],
) {
  const follow = useCallback(() => {
    const stop = appState.subscribe((state) => {
      if (state === 'active') callback(state);
    });
    callback(appState.current());
    return stop;
  }, [callback, ...dependencies]);
  useFocusEffect(follow);
}
