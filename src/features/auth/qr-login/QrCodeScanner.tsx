/*
 * Opens the camera for scanning once its permission is granted. The permission is checked on
 * mount, and its status chooses between an empty view, the permission dialog and the scanner under
 * its mask. The answer to a request from the dialog goes through the same `follow`, so granting it
 * brings up the scanner.
 */
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ANDROID_PERMISSIONS } from '@/config/environment/appConstants';
import { BsSB } from '@/design-system/text/Text';
import { CodeScanner } from '@/platform/code-scanner';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/contract';
import { CameraPermissionRequestDialog } from './CameraPermissionRequestDialog';
import { QrCodeScannerMask } from './QrCodeScannerMask';

const { CAMERA } = ANDROID_PERMISSIONS;

interface QrCodeScannerProps {
  /** Called each time the camera reads a code. */
  onCodeScanned: (text: string) => void;
}

export function QrCodeScanner({ onCodeScanned }: QrCodeScannerProps) {
  const { t } = useTranslation();
  const [status, setStatus] = useState<PermissionStatus>();
  // A promise that fails counts as `unavailable`, so the status is set in either case and the view
  // does not stay empty.
  const follow = useCallback(
    (answer: Promise<PermissionStatus>) => answer.then(setStatus, () => setStatus('unavailable')),
    [],
  );
  useEffect(() => {
    follow(permissions.check(CAMERA));
  }, [follow]);

  // There is no status until the first check has answered. The empty view keeps the dialog from
  // flashing up for users who have already agreed.
  if (!status) return <View />;
  // Only `denied` can be asked again; every other status that is not `granted` leads to the
  // settings.
  if (status !== 'granted') {
    return (
      <CameraPermissionRequestDialog
        canAskAgain={status === 'denied'}
        onRequest={() => follow(permissions.request(CAMERA))}
      />
    );
  }
  return (
    <View style={StyleSheet.absoluteFill}>
      <CodeScanner
        offlineNote={
          <View style={styles.offline}>
            <BsSB style={styles.offlineText}>
              {t('authentication:loginViaQr.scanner.err.network_offline')}
            </BsSB>
          </View>
        }
        onScanned={onCodeScanned}
        style={StyleSheet.absoluteFill}
      />
      <QrCodeScannerMask />
    </View>
  );
}

const styles = StyleSheet.create({
  // Within the window of the mask.
  offline: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  offlineText: { textAlign: 'center', width: '60%' },
});
