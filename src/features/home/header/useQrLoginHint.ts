/*
 * Works out whether the QR login hint is due and passes the result through `useLasting` with a
 * delay of one second. `close` sets the stored flag that the condition itself reads, so closing
 * makes the hint undue at once and keeps it so.
 */
import { useLasting } from '@/calculations/hooks/useLasting';
import { MAIN_STACK } from '@/config/names/routeNames';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { activeScreenSelector, useDeviceDetailsStore } from '@/data/api/device/deviceDetailsStore';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import { useIsCovered } from '../useIsCovered';

const DELAY_MS = 1000;

/** Tells users who have traded, once on each device, how to log in on others. */
export function useQrLoginHint() {
  const { isAuthenticated } = useAuthToken();
  // A profile that has not arrived counts as not having traded.
  const hasTraded = Boolean(
    useCombinedProfileSelector().allProfileData.first_trades_data?.first_trade_time,
  );
  const isCovered = useIsCovered();
  const [isUsed] = useLocalStorage(STORAGE_KEYS.QR_LOGIN_USED, false);
  const [isCrossed, setIsCrossed] = useLocalStorage(STORAGE_KEYS.QR_LOGIN_CROSSED, false);
  const isPending = hasTraded && !isUsed && !isCrossed && isAuthenticated && !isCovered;
  // Selects a plain boolean, so moving between two other screens changes nothing for this hook.
  const isDue = useDeviceDetailsStore(
    (device) => isPending && activeScreenSelector(device) === MAIN_STACK.HOME,
  );

  return { isShown: useLasting(isDue, DELAY_MS), close: () => setIsCrossed(true) };
}
