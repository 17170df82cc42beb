import { backButton } from '@/platform/back-button';
import { useEffect } from 'react';

/** `handler` answers presses of the back button; true ends the press. The newest handler comes first. */
export function useBackHandler(handler: () => boolean) {
  useEffect(() => backButton.subscribe(handler), [handler]);
}
