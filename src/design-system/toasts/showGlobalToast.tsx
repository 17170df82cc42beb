import { randomInt } from 'es-toolkit/math/randomInt';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { toast } from 'sonner-native';
import { NOTIFICATION_TYPE, type NotificationType } from '@/config/environment/appConstants';
import { scaleSize } from '@/config/layout/scaleSize';
import { ToastNotifications } from './ToastNotifications';
import { toastMotion } from './toastMotion';

const DURATION_MS = 5000;

/** "1" to "1000". Two toasts that draw the same number replace each other. */
const randomId = () => String(randomInt(1, 1001));

/** Shows a card at the top of the screen. It replaces the one on show with the same id. */
export function showGlobalToast(
  message: ReactNode = '',
  title = '',
  type: NotificationType = NOTIFICATION_TYPE.ERROR,
  duration = DURATION_MS,
  showDimissButton?: boolean,
  id = randomId(),
) {
  toast.custom(
    <View style={{ marginHorizontal: scaleSize(20) }}>
      <ToastNotifications
        title={title}
        message={message}
        type={type}
        toastId={id}
        isGlobal
        handleDismiss={() => toast.dismiss(id)}
        showDimissButton={showDimissButton}
      />
    </View>,
    { id, duration, position: 'top-center', animation: toastMotion.top },
  );
}
