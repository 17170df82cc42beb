import { useCallback, useState } from 'react';
import { bootSplash } from '@/platform/boot-splash';

/** Whether the start picture is still to be reckoned with, and the way to say that it is not. */
export function useSplashScreen() {
  const [isVisible, setIsVisible] = useState(bootSplash.isVisible);
  const hide = useCallback(() => setIsVisible(false), []);
  return [isVisible, hide] as const;
}
