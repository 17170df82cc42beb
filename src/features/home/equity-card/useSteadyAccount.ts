import { useEffect, useRef, useState } from 'react';
import { useDebounce } from '@/calculations/hooks/useDebounce';
import { useTimeout } from '@/calculations/hooks/useTimeout';
import { useAssetsQuery } from '@/data/api/balances/useAssetsQuery';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { presentLogin } from '@/data/api/session/presentLogin';
import { useSettingsQuery } from '@/data/api/settings/useSettingsQuery';
import { useAuthSocketSelector } from '@/data/socket/selectors/useAuthSocketSelector';
import { useIsDegradedMode } from '@/shell/status/degraded-mode/useIsDegradedMode';
import { useAccountEquityCalculations } from '../useAccountEquityCalculations';

/** For the prices of coins, once all else is there. Without their feed they are fetched after three seconds. */
const PATIENCE_MS = 5000;
/** So long a new position may be without a price. */
const NEW_POSITION_MS = 1000;

/**
 * The account and whether its values can be shown. Without the live feed the server's results stand
 * in, which differ. An interrupted feed is mostly back within a moment, so until it counts as down,
 * or while there is no network, everything stays as it was. So it does until a new position has its
 * first price.
 */
export function useSteadyAccount() {
  const account = useAccountEquityCalculations();
  const isSocketAuthenticated = useAuthSocketSelector();
  const isDegraded = useIsDegradedMode();
  // The prices of coins come last. One that never comes must not hide the rest.
  const [isPatienceOver, setIsPatienceOver] = useState(false);
  const isRestThere =
    useIsCatalogueKnown() &&
    (isSocketAuthenticated ? account.isMarkPriceAvailable : !account.isInvalidPositionData);
  useTimeout(() => setIsPatienceOver(true), isRestThere ? PATIENCE_MS : null);
  const isDataAvailable = isRestThere && (account.isSpotWalletPriced || isPatienceOver);
  const current = { ...account, isDataAvailable };

  const login = presentLogin();
  const lastLive = useRef<{ login: number; account: typeof current }>(undefined);
  useEffect(() => {
    if (isSocketAuthenticated && isDataAvailable) lastLive.current = { login, account: current };
  });
  const wasAvailable = useDebounce(isDataAvailable, NEW_POSITION_MS);
  const isInterrupted = isSocketAuthenticated ? wasAvailable && !isDataAvailable : !isDegraded;
  const isKept = isInterrupted && lastLive.current?.login === login;
  return (isKept && lastLive.current?.account) || current;
}

/**
 * Positions of unknown contracts and coins of unknown name would count nothing. Rupees wait for their
 * rate as long as it is asked for; the usual one stands in when nobody tells it.
 */
function useIsCatalogueKnown() {
  const hasContracts = useProductsRedactedQuery({ enabled: false }).data !== undefined;
  const hasAssets = useAssetsQuery().data !== undefined;
  const isRateSettled = useSettingsQuery().isFetched;
  return hasContracts && hasAssets && isRateSettled;
}
