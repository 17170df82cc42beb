export type AppStatus = 'live' | 'maintenance' | 'degraded_mode';

export type StatusEvent =
  | 'snapshot'
  | 'app_status_update'
  | 'maintenance_scheduled'
  | 'maintenance_started'
  | 'maintenance_finished'
  | 'maintenance_cancelled';

/** How the exchange itself is doing. Times in milliseconds since 1970; 0 stands for none. */
export interface ServiceStatus {
  status: AppStatus;
  changedAt: number;
  maintenanceStart: number;
  maintenanceEnd: number;
  announcedAt: number;
}
