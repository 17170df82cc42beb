/*
 * Shows notifications through Notifee and opens the phone's power settings. Display is chosen once
 * by platform: Android needs a channel and icons, iOS a permission.
 */
import { Platform } from 'react-native';
import type { LocalNotification, Notifications } from './contract';

const CHANNEL = { id: 'default', name: 'marketing-default' };
/** A picture in the app's Android resources; `withNotificationIcon.cjs` puts it there. */
const ICON = 'ic_small_icon';
const ACCENT_COLOUR = '#fd7d02';

/**
 * Loads the library at the first use instead of at the start; later calls get the same module.
 */
const load = () => import('@notifee/react-native');

export const notifications: Notifications = {
  isSupported: true,
  display: Platform.OS === 'ios' ? displayOnIos : displayOnAndroid,
  isBatteryOptimized: async () => (await load()).default.isBatteryOptimizationEnabled(),
  openBatterySettings: async () => (await load()).default.openBatteryOptimizationSettings(),
  // The library names an activity only where it knows the maker's power manager, so none means
  // false.
  hasPowerManager: async () =>
    Boolean((await (await load()).default.getPowerManagerInfo()).activity),
  openPowerManagerSettings: async () => (await load()).default.openPowerManagerSettings(),
};

async function displayOnAndroid(notification: LocalNotification) {
  // Without a picture of its own, the notification shows the app's icon in the large place as
  // well.
  const { title, body, data, largeIcon = ICON, isHighPriority } = notification;
  const { default: notifee, AndroidImportance } = await load();
  // Must come first: from Android 8 on, a notification without an existing channel is not shown.
  // Creating the same channel again does no harm.
  await notifee.createChannel(CHANNEL);
  await notifee.displayNotification({
    title,
    body,
    data,
    android: {
      channelId: CHANNEL.id,
      color: ACCENT_COLOUR,
      importance: isHighPriority ? AndroidImportance.HIGH : AndroidImportance.DEFAULT,
      largeIcon,
      smallIcon: ICON,
      pressAction: { id: 'default' },
    },
  });
}

async function displayOnIos({ title, body, data, isHighPriority }: LocalNotification) {
  const { default: notifee } = await load();
  // The system asks the user only the first time; later calls just return the present settings.
  await notifee.requestPermission();
  await notifee.displayNotification({ title, body, data, ios: { critical: isHighPriority } });
}
