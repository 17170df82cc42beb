/*
 * Shows the recovered email address as the end of the forgotten-email flow, with a way to copy it
 * and a way on to the login. The address comes in as a prop and is displayed and copied unchanged,
 * so nothing is fetched or kept in state here. Copying goes through the clipboard hook, and
 * leaving goes through the shared replace hook. The outer layout is taken from resultStyles, while
 * the bordered box belongs to this screen alone.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { Button } from '@/design-system/buttons/Button';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CheckCircledIcon } from '@/design-system/icons/CheckCircledIcon';
import { FileCopyLineIcon } from '@/design-system/icons/FileCopyLineIcon';
import { H2SB, LgSB } from '@/design-system/text/Text';
import { useClipboard } from '@/shell/device/useClipboard';
import { useReplaceScreen } from '../useReplaceScreen';
import { resultStyles } from './resultStyles';

/** The address that had been forgotten. */
export function ShowEmailContent({ email }: { email: string }) {
  const { t } = useTranslation();
  const { onCopy } = useClipboard();
  const replace = useReplaceScreen();
  return (
    <View style={resultStyles.result}>
      <CheckCircledIcon size="md" variant="success" />
      <H2SB style={resultStyles.text}>{t('authentication:forgotEmail.hereIsYourEmail')}</H2SB>
      <View style={styles.box}>
        <LgSB style={styles.email}>{email}</LgSB>
        <IconButton
          accessibilityLabel="Copy email"
          hitSlop={10}
          icon={<FileCopyLineIcon />}
          onPress={() => onCopy(email)}
          testID="copy-email"
        />
      </View>
      <Button
        block
        onPress={() => replace(MAIN_STACK.LOGIN)}
        testID="redirect-to-login"
        title={t('authentication:loginWithEmail')}
      />
    </View>
  );
}

/**
 * The box spans the full width and pushes its two children apart; capping the address at 85% keeps
 * room for the copy button beside a long one.
 */
const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  box: {
    alignItems: 'center',
    borderColor: colors.main.text.quaternary,
    borderRadius: cornerRadius.lg,
    borderWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: spacing.md,
    width: '100%',
  },
  email: { maxWidth: '85%' },
}));
