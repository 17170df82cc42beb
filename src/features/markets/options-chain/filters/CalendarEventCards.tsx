/*
 * Lists the calendar events of one chosen day as cards with date, time, title and description.
 * Events are filtered by `date`, but each card prints `displayDate`, moved to Indian time. A card
 * reuses the events tag with a single event and no handler, so there the tag shows no count and
 * has no button role.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { toUTC } from '@/calculations/dates/dateTime';
import { DATE_FORMATS } from '@/config/constants/dates';
import type { CalendarEvent } from '@/data/api/content/useEventSummary';
import { SolidIcon } from '@/design-system/icons/drawing/SolidIcon';
import { Flex } from '@/design-system/layout/Flex';
import { BsR, SmB, SmR, SmSB } from '@/design-system/text/Text';
import { sizes } from '@/design-system/theme/sizes';
import { CalendarEventsTag } from './CalendarEventsTag';
import { getEventLongTitle, isSameDay } from './calendarEvents';

/**
 * Longer descriptions are cut off after this many lines, so one event cannot fill the whole list.
 */
const MOST_LINES = 9;
/**
 * 330 minutes are 5 hours 30, the fixed distance of IST from UTC; India has no summer time, so one
 * number serves the whole year.
 */
const INDIA_AHEAD_MINUTES = 330;

interface CalendarEventCardsProps {
  /**
   * Without a chosen day the filter lets nothing through and the list is empty.
   */
  selectedEventDate: string | undefined;
  events: readonly CalendarEvent[];
}

/** What happens on the chosen day. */
export const CalendarEventCards = ({ selectedEventDate, events }: CalendarEventCardsProps) => (
  <View style={styles.cards}>
    {events
      .filter(({ date }) => selectedEventDate && isSameDay(date, selectedEventDate))
      .map((event) => (
        <EventCard key={event.id} event={event} />
      ))}
  </View>
);

function EventCard({ event }: { event: CalendarEvent }) {
  // The shift can change the day as well as the hour: 18:45 UTC reads 00:15 on the next day. Date
  // and time are both formatted from this one value, so they belong together.
  const time = toUTC(event.displayDate).utcOffset(INDIA_AHEAD_MINUTES);
  return (
    <View style={styles.card}>
      <Flex alignItems="center" justifyContent="space-between" style={styles.header}>
        <Flex alignItems="center" flexGap="xs2">
          <CalendarIcon />
          <SmB>{time.format(DATE_FORMATS.FORMAT_37)}</SmB>
          <SmSB color="main.text.secondary">{time.format(DATE_FORMATS.FORMAT_23)} IST</SmSB>
        </Flex>
        <CalendarEventsTag events={[event]} />
      </Flex>
      <BsR style={styles.title}>{getEventLongTitle(event.title)}</BsR>
      <SmR color="main.text.secondary" numberOfLines={MOST_LINES}>
        {event.description}
      </SmR>
    </View>
  );
}

const CalendarIcon = () => (
  <SolidIcon
    box={[12, 14]}
    shape="M3 0h1.25v1.5h3.5V0H9v1.5h1.75A1.25 1.25 0 0 1 12 2.75v10A1.25 1.25 0 0 1 10.75 14H1.25A1.25 1.25 0 0 1 0 12.75v-10A1.25 1.25 0 0 1 1.25 1.5H3ZM1.25 5.5v7.25h9.5V5.5Z"
  />
);

const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  cards: { gap: sizes.md1 },
  card: {
    backgroundColor: colors.main.bg.primary,
    borderRadius: cornerRadius.xl,
    padding: spacing.md,
  },
  header: {
    borderBottomColor: colors.main.bg.tertiary,
    borderBottomWidth: 1,
    borderStyle: 'dashed',
    paddingBottom: spacing.sm,
  },
  title: { marginBottom: 4, marginTop: 8 },
}));
