/*
 * Shows the time left until `endDate` as a single line that counts down. `useShowTimer` holds the
 * clock and causes a new render each second, so nothing here has to start or stop a timer.
 */
import type { Dayjs } from 'dayjs';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { SmB, SmSB } from '@/design-system/text/Text';
import { TimelineIcon } from '../icons/TimelineIcon';
import { useShowTimer } from './useShowTimer';

/** How long the user can still send a proof of residency. */
export function CardTimerUI({ endDate }: { endDate: Dayjs }) {
  const { t } = useTranslation();
  const color = useUnistyles().theme.colors.negative.text.primary;
  // Texts and not numbers: with 1 day, 2 hours and 5 minutes left the line ends in "01d:02h:05m",
  // and after the deadline in "00d:00h:00m".
  const { days, hours, minutes } = useShowTimer(endDate);
  return (
    <View style={styles.row}>
      <TimelineIcon color={color} />
      <SmSB>
        {t('homeAndAccount:nriBanners.submitValidProofWithin')}
        <SmB color="negative.text.primary">{` ${days}d:${hours}h:${minutes}m`}</SmB>
      </SmSB>
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
}));
