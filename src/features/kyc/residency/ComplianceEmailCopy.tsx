/*
 * Shows the compliance address in a box, with a button that copies it. Text and button read the
 * same constant, so what is copied is what the user sees.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { COMPLIANCE_EMAIL } from '@/config/environment/appConstants';
import { IconButton } from '@/design-system/buttons/IconButton';
import { FileCopyLineIcon } from '@/design-system/icons/FileCopyLineIcon';
import { LgB, SmR } from '@/design-system/text/Text';
import { useClipboard } from '@/shell/device/useClipboard';

/** Where proofs of residency go. */
export function ComplianceEmailCopy() {
  const { t } = useTranslation();
  // Needed for the icon, which takes a colour value as `fill`; the texts keep their default
  // colours.
  const color = useUnistyles().theme.colors.negative.text.primary;
  const { onCopy } = useClipboard();
  // The button gets 8 points more of touch area on each side, which leaves the layout as it is.
  return (
    <View style={styles.box}>
      <SmR>{t('homeAndAccount:nriBanners.sendValidDocumentsAt')}</SmR>
      <View style={styles.row}>
        <LgB style={styles.address}>{COMPLIANCE_EMAIL}</LgB>
        <IconButton
          accessibilityLabel="Copy email"
          hitSlop={8}
          icon={<FileCopyLineIcon fill={color} />}
          onPress={() => onCopy(COMPLIANCE_EMAIL)}
          testID="copy-compliance-mail"
        />
      </View>
    </View>
  );
}

/**
 * The address may shrink and wrap, so a long one leaves room for the button beside it on a narrow
 * screen.
 */
const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  box: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.primaryAlt,
    borderRadius: cornerRadius.xl,
    gap: spacing['2xs'],
    padding: spacing.md,
  },
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    justifyContent: 'center',
  },
  address: { flexShrink: 1 },
}));
