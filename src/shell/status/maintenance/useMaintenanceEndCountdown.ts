import { useEffect, useState } from 'react';
import { roundToMinute } from '@/calculations/dates/dateTime';
import { getFormattedDuration } from '@/calculations/dates/durations';

const UPDATE_MS = 30_000;

interface MaintenanceEnd {
  maintenanceFinishTimeInMillis: number | null;
}

/** The whole minutes left, as a text such as "1 hr 30 mins"; empty as long as no end is known. */
export function useMaintenanceEndCountdown({ maintenanceFinishTimeInMillis }: MaintenanceEnd) {
  const [timeLeftToMaintenanceEndFormatted, setTimeLeft] = useState('');

  useEffect(() => {
    if (!maintenanceFinishTimeInMillis) return;
    const update = () =>
      setTimeLeft(
        getFormattedDuration(roundToMinute(), roundToMinute(maintenanceFinishTimeInMillis)),
      );
    update();
    const timer = setInterval(update, UPDATE_MS);
    return () => clearInterval(timer);
  }, [maintenanceFinishTimeInMillis]);

  return { timeLeftToMaintenanceEndFormatted };
}
