import { isIOS } from '@/config/layout/platformValues';
import { shellLog } from '@/config/reporting/log';
import { pushMessages } from '@/platform/push-messages';
import type { PushMessage } from '@/platform/push-messages/contract';
import { passPushToMoengage, passPushToMoengageInBackground } from '../engagement/engagement';
import { onDisplayNotification } from './onDisplayNotification';

/** The sender of the engagement service's messages. */
const CAMPAIGNS = 'moengage';

/** Called first of all at start-up, so that messages are handled without a view too. */
export function startPushIntake() {
  pushMessages.listen({
    async onForeground(message) {
      shellLog.info('remoteMessage local received');
      await onMessageReceived(message);
    },
    onBackground: isIOS ? onIosBackground : onAndroidBackground,
  });
}

/** While the app is not in front, iOS shows the texts of a message itself, even where it wakes the app. */
async function onIosBackground(message: PushMessage) {
  const { title, body } = message.notification ?? {};
  if (!title && !body) await onMessageReceived(message);
}

/** Android shows notifications itself then. A campaign without one is left to the service that sent it. */
async function onAndroidBackground({ data, notification }: PushMessage) {
  if (notification || data?.push_from !== CAMPAIGNS) return;
  await passPushToMoengageInBackground(data);
}

/** Campaigns go to the engagement service, everything else is shown as it is. */
export async function onMessageReceived({ data, notification }: PushMessage) {
  shellLog.info('FCM Message Received', { data, notification });
  if (data?.push_from === CAMPAIGNS) {
    passPushToMoengage(data);
    return;
  }
  const largeIcon = notification?.android?.imageUrl;
  await onDisplayNotification({
    title: notification?.title ?? '',
    body: notification?.body ?? '',
    data,
    isHighPriority: true,
    ...(largeIcon && { largeIcon }),
  });
}
