/*
 * Lists the address, location and device of a login that waits for approval, with a button to let
 * it in. The details come from the parent, and a press hands their token back through `onApprove`.
 * Nothing is requested or remembered here, and the status of the details is not looked at, so the
 * parent decides when this screen may show.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Button } from '@/design-system/buttons/Button';
import { BsSB, H2SB, LgSB } from '@/design-system/text/Text';
import { ComputerLineIcon } from './ComputerLineIcon';
import type { QrTokenDetails } from './qrLoginState';

/**
 * Pairs a field of the details with the end of its translation key, in the order shown.
 * `client_ip_address` thus gets the label `field.ipAddress`. A field without a value loses its
 * whole row, label included.
 */
const ROWS = [
  ['client_ip_address', 'ipAddress'],
  ['location', 'location'],
  ['device', 'device'],
] as const;

interface AuthorizationProps {
  data: QrTokenDetails;
  /**
   * Gets an empty text when the details carry no token.
   */
  onApprove: (token: string) => void;
}

/** Shows which device asks to be let in. */
export function Authorization({ data, onApprove }: AuthorizationProps) {
  const { t } = useTranslation();
  const text = (key: string) => t(`authentication:loginViaQr.authorization.${key}`);
  return (
    <View style={styles.screen}>
      <View style={styles.heading}>
        <ComputerLineIcon />
        <H2SB>{text('confirmLogin')}</H2SB>
        <BsSB color="main.text.secondary" style={styles.centered}>
          {text('heading')}
        </BsSB>
      </View>
      <View style={styles.card}>
        <LgSB>{text('infoHeading')}</LgSB>
        {ROWS.map(
          ([field, label]) =>
            data[field] && (
              <View key={field} style={styles.row}>
                <BsSB color="main.text.secondary">{text(`field.${label}`)}</BsSB>
                <BsSB>{data[field]}</BsSB>
              </View>
            ),
        )}
      </View>
      <View style={styles.footer}>
        <Button
          block
          onPress={() => onApprove(data.token ?? '')}
          testID="approve-qr-login"
          title={t('common:confirmation.approveLogin')}
        />
      </View>
    </View>
  );
}

/**
 * The footer takes the height that the heading and the card leave over, which pushes the button to
 * the bottom.
 */
const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  screen: {
    backgroundColor: colors.main.bg.surfaceAlt,
    flex: 1,
    gap: spacing['2xl'],
    padding: spacing.lg,
  },
  heading: { alignItems: 'center', gap: spacing.sm },
  centered: { textAlign: 'center' },
  card: {
    backgroundColor: colors.main.bg.primaryAlt,
    borderRadius: cornerRadius.md,
    gap: spacing.lg,
    padding: spacing.lg,
  },
  row: { gap: spacing['2xs'], width: '70%' },
  footer: { flex: 1, justifyContent: 'flex-end', paddingBottom: spacing.lg },
}));
