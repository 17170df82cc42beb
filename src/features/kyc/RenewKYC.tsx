/*
 * Draws a card that asks the user to renew the KYC and opens the renewal page. If a valid grace
 * date is given that has not passed, a strip below shows the time left. The days come from
 * RenewKYC as a number that may have a fraction, and TimeLeft turns them into a colour, a sentence
 * and a count. A press on the count opens a modal with more about the pending renewal.
 */
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { getDiff } from '@/calculations/dates/dateTime';
import { MAIN_STACK } from '@/config/names/routeNames';
import { Button } from '@/design-system/buttons/Button';
import { ArrowForwardIcon } from '@/design-system/icons/ArrowForwardIcon';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { BsSB, SmR, SmSB } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { TimelineIcon } from './icons/TimelineIcon';
import { ReKYCPendingInfoModal } from './onboarding/ReKYCPendingInfoModal';

/**
 * From this many days on the strip uses the warning colour, below it the negative one: 10 is still
 * 'warning', 9.5 is 'negative'.
 */
const CALM_DAYS = 10;

/** Asks for the renewal of an identity that has run out, as long as there is time for it. */
export function RenewKYC({ graceDate }: { graceDate?: Dayjs }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const white = useUnistyles().theme.colors.main.text.onBg;
  // Undefined stands for a missing or invalid date. The strip then stays away but the card and its
  // button remain, just as for a negative number, when the date has passed.
  const daysLeft = graceDate?.isValid() ? getDiff(graceDate, undefined, 'day', true) : undefined;

  return (
    <View style={[styles.card, gutters.sm2HMargin, gutters.md1BMargin]}>
      <View style={[styles.panel, gutters.sm2Padding]}>
        <View style={styles.texts}>
          <BsSB>{t('homeAndAccount:reKycPending')}</BsSB>
          <SmR color="main.text.secondary">{t('homeAndAccount:renewYourKyc')}</SmR>
        </View>
        <Button
          icon={<ArrowForwardIcon color={white} />}
          invertIcon
          onPress={() => navigate(MAIN_STACK.REKYC_DETAILS_VERIFICATION)}
          style={[styles.proceed, gutters.sm2HPadding]}
          testID="renew-kyc-redirect"
          title={t('homeAndAccount:proceed')}
        />
      </View>
      {daysLeft !== undefined && daysLeft >= 0 && <TimeLeft days={daysLeft} />}
    </View>
  );
}
RenewKYC.displayName = 'RenewKYC';

/** What the user can still do depends on it, as a press tells. */
function TimeLeft({ days }: { days: number }) {
  const { t } = useTranslation();
  const { colors } = useUnistyles().theme;
  // Lives here and not in the card, so it is gone together with the strip.
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const urgency = days >= CALM_DAYS ? 'warning' : 'negative';
  // Less than one full day counts as today: 0.4 reads as today, while 1.9 is truncated to 1 and
  // 2.7 to 2. Truncating keeps the count from promising more time than there is, and this test
  // keeps it from ever showing 0 days.
  const isToday = days < 1;

  return (
    <View style={[styles.strip, gutters.sm2HPadding, gutters.sm1VPadding]}>
      <TimelineIcon color={colors[urgency].text.primary} />
      <SmR style={styles.sentence}>
        {isToday ? `${t('homeAndAccount:completeYourKyc')} ` : t('homeAndAccount:completeKycInDay')}
      </SmR>
      <Pressable accessibilityRole="button" hitSlop={14} onPress={() => setIsInfoOpen(true)}>
        <SmSB
          color={`${urgency}.text.primary`}
          style={styles.count}
          {...testProps('days-count-text')}
        >
          {isToday ? t('common:today') : t('homeAndAccount:xDays', { count: Math.trunc(days) })}
        </SmSB>
      </Pressable>
      <ReKYCPendingInfoModal isOpen={isInfoOpen} onClose={() => setIsInfoOpen(false)} />
    </View>
  );
}

/**
 * The hidden overflow of the card lets its rounded corners clip the strip, which has a background
 * of its own and reaches the bottom edge.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  card: {
    backgroundColor: colors.main.bg.primary,
    borderColor: colors.divider.primary,
    borderRadius: radius.rd6,
    borderWidth: 1,
    overflow: 'hidden',
  },
  panel: { alignItems: 'center', flexDirection: 'row', gap: spacing.md },
  texts: { flex: 1, gap: spacing['3xs'] },
  proceed: { height: 36 },
  strip: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.secondaryAlt,
    flexDirection: 'row',
  },
  // The text ends with the blank before the count.
  sentence: { marginLeft: spacing.xs, _web: { whiteSpace: 'pre' } },
  count: { textDecorationLine: 'underline' },
}));
