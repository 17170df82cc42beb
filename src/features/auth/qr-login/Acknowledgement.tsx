/*
 * Confirms an approved QR login with an icon and one translated line; it has no way out of its
 * own.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { LgR } from '@/design-system/text/Text';
import { LoginAcknowledgementIcon } from './LoginAcknowledgementIcon';

/** The other device is in. */
export function Acknowledgement() {
  const { t } = useTranslation();
  return (
    <View style={styles.screen}>
      <LoginAcknowledgementIcon />
      <LgR>{t('authentication:loginViaQr.authorization.successful')}</LgR>
    </View>
  );
}

/**
 * With `flex: 1` the view fills its parent, which lets the content stand in the middle of it.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  screen: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.surface,
    flex: 1,
    gap: spacing.lg,
    justifyContent: 'center',
    paddingBottom: spacing.sm,
  },
}));
