/*
 * Shows a bottom sheet whose table sets the time left for a renewal against the access that goes
 * with it, and a button that leads to the renewal. The parent owns the open state: the sheet, its
 * header and the button report through onClose and keep nothing themselves. The table is fixed
 * text, so nothing here knows how many days this user has left.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { MAIN_STACK } from '@/config/names/routeNames';
import { Button } from '@/design-system/buttons/Button';
import { ArrowForwardIcon } from '@/design-system/icons/ArrowForwardIcon';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { SmR, SmSB } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';

interface ReKYCPendingInfoModalProps {
  isOpen: boolean;
  onClose: () => void;
}

/** What the user may do, by the days that are left for the renewal. */
export function ReKYCPendingInfoModal({ isOpen, onClose }: ReKYCPendingInfoModalProps) {
  const { t } = useTranslation();
  // The icon takes a colour value, while the texts take the name of a colour, so the theme has to
  // be read here.
  const white = useUnistyles().theme.colors.main.text.onBg;
  const { navigate } = useAppNavigation();
  // The pairs run from the most time to none: 30 to 60 days, 0 to 30 days, expired. The translated
  // time is also the key of its row, so these texts have to differ from each other in every
  // language.
  const rows = [
    [
      t('common:startEndDays', { start: 30, end: 60 }),
      t('homeAndAccount:reKycFlow.firstAccessDesc'),
    ],
    [
      t('common:startEndDays', { start: 0, end: 30 }),
      t('homeAndAccount:reKycFlow.secondAccessDesc'),
    ],
    [t('common:expired'), t('homeAndAccount:reKycFlow.thirdAccessDesc')],
  ] as const;

  return (
    <BottomSheetV2 isOpen={isOpen} onClose={onClose}>
      <BottomSheetV2.Header onClose={onClose} title={t('homeAndAccount:reKycPending')} />
      <BottomSheetV2.Body>
        <View style={styles.table}>
          <View style={styles.row}>
            <SmSB color="main.text.secondary" style={styles.time}>
              {t('common:timeLeft')}
            </SmSB>
            <SmSB color="main.text.secondary" style={styles.access}>
              {t('common:access')}
            </SmSB>
          </View>
          {rows.map(([time, access]) => (
            <View key={time} style={[styles.row, styles.divided]}>
              <SmSB style={styles.time}>{time}</SmSB>
              <SmR style={styles.access}>{access}</SmR>
            </View>
          ))}
        </View>
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer>
        <Button
          block
          icon={<ArrowForwardIcon color={white} />}
          invertIcon
          onPress={() => {
            navigate(MAIN_STACK.REKYC_DETAILS_VERIFICATION);
            // The open state lives in the parent, so leaving the screen does not reset it. If the
            // parent stays mounted, the sheet would still be open on return.
            onClose();
          }}
          testID="renew-kyc-redirect"
          title={t('homeAndAccount:reKycFlow.completeKyc')}
        />
      </BottomSheetV2.Footer>
    </BottomSheetV2>
  );
}
ReKYCPendingInfoModal.displayName = 'ReKYCPendingInfoModal';

/**
 * The heading and the rows share the same flex values, which keeps the columns in line: of 300
 * units left after padding and gap, the time gets 120 and the access 180.
 */
const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  table: {
    borderColor: colors.divider.primary,
    borderRadius: cornerRadius.lg,
    borderWidth: 1,
  },
  row: { flexDirection: 'row', gap: spacing.md, padding: spacing.md },
  divided: { borderTopColor: colors.divider.primary, borderTopWidth: 1 },
  time: { flex: 2 },
  access: { flex: 3 },
}));
