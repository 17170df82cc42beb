import { useFocusEffect } from '@react-navigation/native';
import { type DependencyList, useCallback, useEffect, useState } from 'react';
import { runAfterInteractions } from '@/platform/interactions';

/** Every new function is a reason to start anew, so they must stay the same between drawings. */
interface ScreenVisit {
  /** Once animations and touches have ended. */
  onFocused?: () => void;
  onBlurred?: () => void;
}

/** Work that waits until the screen stands still. Returns whether it has been done. */
export function useFocusInteraction(visit: ScreenVisit = {}, dependencies: DependencyList = []) {
  const [isReady, begin] = useVisit(visit, dependencies);
  useFocusEffect(begin);
  return isReady;
}

/** The same from mounting to unmounting, whichever screen is in front. */
export function useInteractionEffect(visit: ScreenVisit = {}, dependencies: DependencyList = []) {
  const [isReady, begin] = useVisit(visit, dependencies);
  useEffect(begin, [begin]);
  return isReady;
}

function useVisit({ onFocused, onBlurred }: ScreenVisit, dependencies: DependencyList) {
  const [isReady, setIsReady] = useState(false);
  const begin = useCallback(() => {
    const cancel = runAfterInteractions(() => {
      onFocused?.();
      setIsReady(true);
    });
    return () => {
      cancel();
      setIsReady(false);
      onBlurred?.();
    };
  }, [onFocused, onBlurred, ...dependencies]);
  return [isReady, begin] as const;
}
