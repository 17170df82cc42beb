/*
 * Turns the scheduled times, the login and the stored closing time into whether the strip shows
 * and may be closed. The first effect works this out at once and sets timers for the moments it
 * changes; the other two drop a closing time that no longer counts. Storing or dropping it runs
 * the first effect again, so the strip follows from what is stored.
 */
import { useEffect, useState } from 'react';
import { TIME_MS } from '@/config/constants/dates';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import { useAuthToken } from '@/data/api/environment/useAuthToken';
import { useLocalStorage } from '@/data/api/environment/useLocalStorage';
import { calculateMaintenanceBannerValues } from './calculateMaintenanceBannerValues';
import { runAfter } from './runAfter';

/** For so long at most a strip stays closed. */
const CLOSED_MS = 2 * TIME_MS.DAY;

/** Whether the strip shows on a screen. Closing it closes it on all screens, also after a restart. */
export function useMaintenanceStrip({ screenName }: { screenName?: string }) {
  const startTime = useSettingsSlice((state) => state.maintenanceStartTime);
  const finishTime = useSettingsSlice((state) => state.maintenanceFinishTime);
  const announcementTime = useSettingsSlice((state) => state.maintenanceAnnouncementTime);
  const { isAuthenticated } = useAuthToken();
  const [closingTime, setClosingTime] = useLocalStorage<number | null>(
    STORAGE_KEYS.MAINTENANCE_STRIP_CLOSING_TIME,
    null,
  );
  // Starts as true, since with false the last effect would drop a stored closing time on mount.
  const [isClosable, setIsClosable] = useState(true);
  const [shouldShowBanner, setShouldShowBanner] = useState(false);

  useEffect(() => {
    const values = calculateMaintenanceBannerValues({
      startTimeInMillis: startTime,
      finishTimeInMillis: finishTime,
      screenName,
      isAuthenticated,
      bannerClosedTime: closingTime,
    });
    setIsClosable(values.isClosable);
    setShouldShowBanner(values.shouldShowBanner);

    const { timeLeftToShowBannerInMillis, timeLeftToPreventClosingBannerInMillis } = values;
    const timers = [
      timeLeftToShowBannerInMillis !== undefined &&
        runAfter(timeLeftToShowBannerInMillis, () => {
          // Without a closing time the effect runs again by the ordinary rule. At 30 minutes
          // before a two hour maintenance on the home screen, the 24 hour and 35 minute marks are
          // both past, so the strip stays shown and cannot be closed.
          if (closingTime) setClosingTime(null);
          setShouldShowBanner(true);
        }),
      timeLeftToPreventClosingBannerInMillis !== undefined &&
        runAfter(timeLeftToPreventClosingBannerInMillis, () => setIsClosable(false)),
    ];
    // Runs before the next pass and on unmount, so timers for old times cannot change the state.
    return () => {
      for (const stop of timers) if (stop) stop();
    };
  }, [startTime, finishTime, screenName, isAuthenticated, closingTime, setClosingTime]);

  useEffect(() => {
    if (!closingTime) return;
    const isNewlyAnnounced = announcementTime && announcementTime > closingTime;
    if (isNewlyAnnounced || Date.now() - closingTime >= CLOSED_MS) setClosingTime(null);
  }, [closingTime, announcementTime, setClosingTime]);

  useEffect(() => {
    if (closingTime && !isClosable) setClosingTime(null);
  }, [closingTime, isClosable, setClosingTime]);

  return {
    isClosable,
    shouldShowBanner,
    // Stores the moment rather than a flag, as it is compared with the announcement and with the
    // two days.
    onClose: () => setClosingTime(Date.now()),
    maintenanceStartTimeInMillis: startTime,
    maintenanceFinishTimeInMillis: finishTime,
  };
}
