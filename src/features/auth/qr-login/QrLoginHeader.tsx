/*
 * Shows a lone close button at the top of the QR login. It borrows its layout from the header of
 * the web views, and a press leaves the screen and reports the scan as cancelled.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { CrossIcon } from '@/design-system/icons/CrossIcon';
import { testProps } from '@/design-system/layout/testProps';
import { webViewStyles } from '@/shell/navigation/web-view-header/WebViewHeader';

export function QrLoginHeader() {
  const { t } = useTranslation();
  const { theme } = useUnistyles();
  const navigation = useNavigation();
  const track = useTrackMixPanelEvent(MixPanelEventNames.SCAN_TO_LOGIN_QR_CANCELLED);

  // Only a press on this button comes through here. Leaving by the system's own back gesture does
  // not call it, so this event is not sent then.
  function onScanQrClose() {
    navigation.goBack();
    track();
  }

  return (
    <View style={webViewStyles.row}>
      <Pressable
        accessibilityLabel={t('common:close')}
        accessibilityRole="button"
        hitSlop={10}
        onPress={onScanQrClose}
        style={webViewStyles.rightButton}
        {...testProps('qr-login-close')}
      >
        <CrossIcon color={theme.colors.main.text.primary} />
      </Pressable>
    </View>
  );
}
