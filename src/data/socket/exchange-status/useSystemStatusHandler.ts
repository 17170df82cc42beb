import { convertMicroToMilliSeconds } from '@/calculations/dates/dateTime';
import type { Numeric } from '@/calculations/numeric';
import { SOCKET_V2_URLS } from '@/config/environment/addresses';
import { ENV } from '@/config/environment/environment';
import { log } from '@/config/reporting/log';
import { isNaNum, isString } from '@/config/values/valueTests';
import { useSettingsSlice } from '@/data/api/device/appStatusStore';
import type { SocketMessage } from '../connection/socketFrames';
import { useSystemStatusSubscription } from './useSystemStatusSubscription';

/** Keeps the exchange's status and its maintenance window. */
export function useSystemStatusHandler(isAppFocused: boolean) {
  useSystemStatusSubscription({
    enabled: isAppFocused,
    logs: false,
    logger: log.socket,
    url: SOCKET_V2_URLS[ENV],
    updater: statusReceived,
  });
}

function statusReceived(message: SocketMessage) {
  const { lastUpdatedTime, actions } = useSettingsSlice.getState();
  // Microseconds, and all times of the message with it.
  const timestamp = isNaNum(message.timestamp) ? undefined : Number(message.timestamp);
  // Messages come again after each subscription, and not always in order.
  if (timestamp !== undefined && timestamp <= lastUpdatedTime) return;

  const status = isString(message.status) ? message.status : undefined;
  const start = milliseconds(message.maintenance_start_time);
  const finish = milliseconds(message.maintenance_finish_time);
  const announcement = milliseconds(message.maintenance_announcement_time);
  const isAhead = start > Date.now();

  switch (message.event) {
    case 'snapshot':
    case 'app_status_update':
      if (isAhead) {
        actions.setMaintenanceScheduled(start, finish, announcement, status, timestamp);
      } else {
        actions.updateAppStatus(start, finish, announcement, status, timestamp);
      }
      break;
    case 'maintenance_scheduled':
      if (isAhead) {
        actions.setMaintenanceScheduled(start, finish, announcement, status, timestamp);
      }
      break;
    case 'maintenance_started':
      actions.setMaintenanceStarted(finish, timestamp);
      break;
    case 'maintenance_finished':
      actions.setMaintenanceFinished(status, timestamp);
      break;
    case 'maintenance_cancelled':
      actions.cancelMaintenanceScheduled(status, timestamp);
      break;
  }
}

const milliseconds = (microseconds: unknown) => convertMicroToMilliSeconds(microseconds as Numeric);
