import { useEffect } from 'react';
import { backButton } from '@/platform/back-button';

/** `handler` answers presses of the back button; true ends the press. The newest handler comes first. */
export function useBackHandler(handler: () => boolean) {
  useEffect(() => backButton.subscribe(handler), [handler]);
}
