import { memo, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { convertDuration, formatDurationToTimer } from '@/calculations/dates/durations';
import { useInterval } from '@/calculations/hooks/useInterval';
import { TIME_MS } from '@/config/constants/dates';
import type { UserProfile } from '@/data/api/profile/userProfile';
import { SmB } from '@/design-system/text/Text';
import { TimerIcon } from './TimerIcon';

export type TimerConfig = NonNullable<UserProfile['banner_data']>[number];

/** How long the offer of a banner still lasts, while it does. */
export const Timer = memo(function Timer({ timerConfig }: { timerConfig: TimerConfig }) {
  const { main, negative } = useUnistyles().theme.colors;
  const [now, setNow] = useState(Date.now);
  useInterval(() => setNow(Date.now()), TIME_MS.SECOND);

  const { id, banner_start_date: startSeconds = 0, banner_duration: hours = 0 } = timerConfig;
  const start = startSeconds * TIME_MS.SECOND;
  const end = start + hours * TIME_MS.HOUR;
  if (now < start || now >= end) return null;

  const isLastHour = end - now < TIME_MS.HOUR;
  return (
    <View style={styles.timer}>
      <TimerIcon color={isLastHour ? negative.text.primary : main.text.primary} />
      <SmB
        color={isLastHour ? 'negative.text.primary' : 'main.text.primary'}
        testID={`timer-${id}`}
      >
        {formatDurationToTimer(convertDuration(end - now))}
      </SmB>
    </View>
  );
});

const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  timer: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.surface,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: 2,
    paddingHorizontal: spacing['2xs'],
    paddingVertical: 2,
    position: 'absolute',
    right: 6,
    top: 6,
  },
}));
