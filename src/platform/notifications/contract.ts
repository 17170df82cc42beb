export interface LocalNotification {
  title: string;
  body: string;
  /** Stays attached to the notification. */
  data?: Record<string, string>;
  /** The address of a picture, for Android. */
  largeIcon?: string;
  isHighPriority: boolean;
}

export interface Notifications {
  /** Whether this platform can show push messages at all. */
  isSupported: boolean;
  display(notification: LocalNotification): Promise<void>;
  /** The system may stop an app in the background to save power, and its messages with it. */
  isBatteryOptimized(): Promise<boolean>;
  openBatterySettings(): Promise<void>;
  /** Some makers' phones have a second power manager of their own, with its own settings. */
  hasPowerManager(): Promise<boolean>;
  openPowerManagerSettings(): Promise<void>;
}
