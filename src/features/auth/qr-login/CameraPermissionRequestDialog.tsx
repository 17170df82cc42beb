/*
 * Asks for the camera in a dialog that is visible as long as it is mounted. Refusing goes back to
 * the previous screen, as there is nothing to scan without the camera.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { openAppSettings } from '@/config/device/appSettings';
import { InfoModal } from '@/design-system/dialogs/InfoModal';

interface CameraPermissionRequestDialogProps {
  /** False once the user has refused for good: only the settings help then. */
  canAskAgain: boolean;
  onRequest: () => void;
}

export function CameraPermissionRequestDialog({
  canAskAgain,
  onRequest,
}: CameraPermissionRequestDialogProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Text and button change together: true gives `prompt` with `continue`, false gives `suggestion`
  // with `settings`. The action below follows the same flag.
  const [kind, button] = canAskAgain ? ['prompt', 'continue'] : ['suggestion', 'settings'];
  return (
    <InfoModal
      description={t(`authentication:loginViaQr.scanner.permission.camera.${kind}`)}
      isVisible
      primary={{
        text: t(`common:confirmation.${button}`),
        onPress: canAskAgain ? onRequest : openAppSettings,
      }}
      secondary={{ text: t('common:confirmation.notNow'), onPress: () => navigation.goBack() }}
    />
  );
}
