/*
 * Shows one step of a QR login at a time, chosen by `scanner.screen` from useQrLogin: the scanner,
 * the request for approval or the acknowledgement. A scanned text goes to fetchTokenDetails, an
 * approval to authorizeSession, and a failure opens a dialog whose closing clears the error. The
 * steps are mounted only while the app is active, whereas their state lives in QrLogin above them
 * and so outlasts a trip to the background.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { isIOS } from '@/config/layout/platformValues';
import { InfoModal } from '@/design-system/dialogs/InfoModal';
import { appState } from '@/platform/app-state';
import { Acknowledgement } from './qr-login/Acknowledgement';
import { Authorization } from './qr-login/Authorization';
import { QrCodeScanner } from './qr-login/QrCodeScanner';
import { QrLoginHeader } from './qr-login/QrLoginHeader';
import { useQrLogin } from './qr-login/useQrLogin';
import { useLeaveWithLogin } from './useLeaveWithLogin';

export const scanQrScreenOptions: NativeStackNavigationOptions = {
  animation: 'fade_from_bottom',
  animationDuration: 100,
  header: () => <QrLoginHeader />,
  headerShown: true,
  presentation: isIOS ? 'card' : 'modal',
};

/** Scans the code that the exchange shows on a computer, and lets the computer in. */
export function QrLogin() {
  const [isInFront, setIsInFront] = useState(true);
  // React gets what `subscribe` returns as the effect's cleanup, and the empty list keeps it to
  // one subscription per mount. Any state but 'active' takes the view down.
  useEffect(() => appState.subscribe((state) => setIsInFront(state === 'active')), []);
  const qrLogin = useQrLogin();
  useLeaveWithLogin();

  // The camera belongs to whoever is in front.
  return <View style={styles.screen}>{isInFront && <CurrentView {...qrLogin} />}</View>;
}

function CurrentView({
  data: { scanner, token },
  fetchTokenDetails,
  authorizeSession,
  setTokenError,
}: ReturnType<typeof useQrLogin>) {
  const { theme } = useUnistyles();

  function processQrCode(text: string) {
    // A code held before the camera may be reported again and again; comparing it with
    // `decodedValue` keeps it from being looked up anew. While an error is showing, new codes are
    // ignored until the dialog is closed.
    if (token.error.hasError || !text || text === scanner.decodedValue) return;
    fetchTokenDetails(text);
  }

  return (
    <>
      {scanner.screen === 'SCANNER' && <QrCodeScanner onCodeScanned={processQrCode} />}
      {scanner.screen === 'AUTHORIZER' && (
        <Authorization data={token.details} onApprove={authorizeSession} />
      )}
      {scanner.screen === 'AUTHORIZED' && <Acknowledgement />}
      {token.status === 'APPROVING' && (
        <View pointerEvents="none" style={styles.busy}>
          <ActivityIndicator color={theme.colors.brand.bg.primary} size="large" />
        </View>
      )}
      <FailureDialog {...token.error} onClose={() => setTokenError(false, '')} />
    </>
  );
}

interface FailureDialogProps {
  hasError: boolean;
  message: string;
  onClose: () => void;
}

function FailureDialog({ hasError, message, onClose }: FailureDialogProps) {
  const { t, i18n } = useTranslation();
  // The dialog stays mounted without an error, so a key is needed even then: an empty message
  // skips the lookup and takes the text of 'unknown'.
  const textOf = (code: string) => `authentication:loginViaQr.scanner.err.${code}`;
  // The exchange may refuse for reasons that have no text of their own.
  const key = textOf(message && i18n.exists(textOf(message)) ? message : 'unknown');
  return (
    <InfoModal
      description={t(key)}
      isVisible={hasError}
      primary={{ text: t('common:confirmation.ok'), onPress: onClose }}
    />
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  screen: { backgroundColor: colors.main.bg.surfaceAlt, flex: 1 },
  busy: {
    alignItems: 'center',
    bottom: 0,
    justifyContent: 'center',
    left: 0,
    position: 'absolute',
    right: 0,
    top: 0,
    zIndex: 10,
  },
}));
