/*
 * Draws the header button that leads to the QR login and wraps it in a tooltip that points it out.
 * `useQrLoginHint` decides when the bubble shows. Its `close` serves both the tooltip's own
 * dismissal and the cross inside the bubble, so either way of closing sets the same stored flag.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { IconButton } from '@/design-system/buttons/IconButton';
import { Tooltip } from '@/design-system/dialogs/Tooltip';
import { CancelCircledIcon } from '@/design-system/icons/CancelCircledIcon';
import { SmR } from '@/design-system/text/Text';
import { useAccountActions } from '@/features/account/useAccountActions';
import { homeStyles } from '../homeStyles';
import { QrScanTwoLineIcon } from './QrScanTwoLineIcon';
import { useQrLoginHint } from './useQrLoginHint';

export function QrLoginButton() {
  const { t } = useTranslation();
  const { brand } = useUnistyles().theme.colors;
  const { navigateToQRLogin } = useAccountActions();
  const { isShown, close } = useQrLoginHint();
  return (
    <Tooltip
      isVisible={isShown}
      onClose={close}
      placement="bottom"
      disableShadow
      tooltipContent={<Hint onClose={close} />}
      tooltipStyle={styles.bubble}
      contentStyle={styles.content}
      arrowColor={brand.bg.primary}
    >
      <IconButton
        accessibilityLabel={t('homeAndAccount:scanToLogin')}
        icon={<QrScanTwoLineIcon />}
        onPress={navigateToQRLogin}
        style={homeStyles.headerIcon}
        testID="qr-login"
      />
    </Tooltip>
  );
}

/**
 * The outer view takes no touches itself but leaves them to its children, and the text takes none
 * at all, so the cross is the one part of the hint that responds.
 */
function Hint({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  // The cross has the bubble's own background colour behind it, so its disc blends in and just the
  // sign stands out.
  const { brand, main } = useUnistyles().theme.colors;
  return (
    <View pointerEvents="box-none" style={styles.hint}>
      <View pointerEvents="none" style={styles.text}>
        <SmR color="main.text.onBg">{t('homeAndAccount:scanToLogin')}</SmR>
      </View>
      <IconButton
        accessibilityLabel={t('common:close')}
        hitSlop={10}
        icon={<CancelCircledIcon bgColor={brand.bg.primary} color={main.text.onBg} />}
        onPress={onClose}
        style={styles.close}
        testID="dismiss-toast"
      />
    </View>
  );
}

/**
 * The cross is taken out of the layout and hangs over the hint's corner by negative offsets. The
 * text keeps to 85% of the width, which leaves room for it.
 */
const styles = StyleSheet.create(({ colors: { brand, main }, spacing }) => ({
  bubble: { width: SCREEN_WIDTH * 0.6 },
  // The edge sets it off from the button of the same colour that it covers in part.
  content: {
    backgroundColor: brand.bg.primary,
    borderBottomColor: main.bg.primary,
    borderBottomWidth: 3,
  },
  hint: { paddingVertical: spacing['2xs'] },
  text: { width: '85%' },
  close: { position: 'absolute', right: -spacing.sm, top: -spacing['2xs'] },
}));
