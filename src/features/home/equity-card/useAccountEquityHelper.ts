/*
 * Runs the refresh a user asks for, at most once in ten seconds, and reports each press along with
 * whether it was a pseudo one. `isRefetching` is true only during the short spinner of a pseudo
 * press; a real refresh does not set it.
 */
import { useEffect, useRef, useState } from 'react';
import { useMemoizedFn } from '@/calculations/hooks/useMemoizedFn';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { trackEventOfUser } from '@/config/reporting/analytics';

const MIN_REFRESH_GAP_MS = 10_000;
const PSEUDO_REFRESH_MS = 500;

interface AccountEquityHelperOptions {
  refreshAPIs(options: { isInitiatedByUser: boolean }): void;
}

/** Lets the user refresh at will: a press soon after another only shows the spinner. */
export function useAccountEquityHelper({ refreshAPIs }: AccountEquityHelperOptions) {
  const [isRefetching, setIsRefetching] = useState(false);
  // Zero lies so far back that the first press always refreshes.
  const lastRefreshTime = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const refetchByUser = useMemoizedFn(() => {
    const now = Date.now();
    // Measured from the last real refresh: after one at 0 s, presses at 4 s and 9 s are pseudo and
    // one at 10 s refreshes again.
    const isPseudoClick = now - lastRefreshTime.current < MIN_REFRESH_GAP_MS;
    if (isPseudoClick) {
      setIsRefetching(true);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setIsRefetching(false), PSEUDO_REFRESH_MS);
    } else {
      lastRefreshTime.current = now;
      refreshAPIs({ isInitiatedByUser: true });
    }
    trackEventOfUser(MixPanelEventNames.REFRESH_BALANCE_CARD_IN_DEGRADED_MODE_CLICKED, {
      isPseudoClick,
    });
  });

  return { isRefetching, refetchByUser };
}
