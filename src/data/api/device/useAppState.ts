import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useLatest } from '@/calculations/hooks/useLatest';
import { appState } from '@/platform/app-state';
import type { AppStateName } from '@/platform/app-state/contract';
import { useDeviceDetailsStore } from './deviceDetailsStore';

/** Tells stores and cache whether the app is in front. Queries poll only while it is. */
export function useAppState(onChange?: (state: AppStateName) => void) {
  const latest = useLatest(onChange);
  useEffect(() => {
    const tell = (state: AppStateName) => {
      focusManager.setFocused(state === 'active');
      useDeviceDetailsStore.getState().setAppState(state);
      latest.current?.(state);
    };
    // Android closes a window and opens another in the same process. Nobody listens in between.
    const state = appState.current();
    if (state !== useDeviceDetailsStore.getState().appState) tell(state);
    return appState.subscribe(tell);
  }, [latest]);
}
