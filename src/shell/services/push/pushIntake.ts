import { isIOS } from '@/config/layout/platformValues';
import { shellLog } from '@/config/reporting/log';
import { pushMessages } from '@/platform/push-messages';
import type { PushMessage } from '@/platform/push-messages/contract';
import { passPushToMoengage } from '../engagement/engagement';
import { onDisplayNotification } from './onDisplayNotification';

/** Called first of all at start-up, so that messages are handled without a view too. */
export function startPushIntake() {
  pushMessages.listen({
    async onForeground(message) {
      shellLog.info('remoteMessage local received');
      await onMessageReceived(message);
    },
    // Android shows messages itself while the app is not in front.
    onBackground: isIOS ? onIosBackground : undefined,
  });
}

/** While the app is not in front, iOS shows the texts of a message itself, even where it wakes the app. */
async function onIosBackground(message: PushMessage) {
  const { title, body } = message.notification ?? {};
  if (!title && !body) await onMessageReceived(message);
}

/** Campaigns go to the engagement service, everything else is shown as it is. */
export async function onMessageReceived({ data, notification }: PushMessage) {
  shellLog.info('FCM Message Received', { data, notification });
  if (data?.push_from === 'moengage') {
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
