/*
 * Lists the expiries as rows of radio buttons, each with the time left, the date and a tag for
 * that day's events. A press on the row chooses the expiry, while a press on the tag hands over
 * the date of the first event instead. The list keeps no choice of its own: the active row follows
 * from `activeDate`.
 */
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useRedraw } from '@/calculations/hooks/useRedraw';
import { TIME_MS } from '@/config/constants/dates';
import type { CalendarEvent } from '@/data/api/content/useEventSummary';
import { CheckIcon } from '@/design-system/icons/CheckIcon';
import { Flex } from '@/design-system/layout/Flex';
import { testProps } from '@/design-system/layout/testProps';
import { LgR, SmSB } from '@/design-system/text/Text';
import { radius, sizes } from '@/design-system/theme/sizes';
import { getUniqueRelativeDates } from '../expiryEntries';
import { CalendarEventsTag } from './CalendarEventsTag';
import { isSameDay } from './calendarEvents';

interface ExpiryListProps {
  /**
   * Must hold no date twice: each date serves as the key of its row, and `getUniqueRelativeDates`
   * only maps the list without removing repeats.
   */
  expiries: readonly string[];
  activeDate: string | undefined;
  events: readonly CalendarEvent[];
  onSelect: (expiry: string) => void;
  onSelectEvents: (date: string) => void;
}

export function ExpiryList({
  expiries,
  activeDate,
  events,
  onSelect,
  onSelectEvents,
}: ExpiryListProps) {
  // The time left runs on while somebody chooses.
  useRedraw(TIME_MS.MINUTE);

  // The time left is measured against the present on each render, so this call must not be
  // memoized on `expiries` alone, or the redraw every minute would show old times.
  return getUniqueRelativeDates(expiries).map(({ date, formattedDate, timeToExpire }, index) => {
    // Compares the strings themselves, so `activeDate` has to be written exactly as in `expiries`.
    const isActive = date === activeDate;
    // Events are matched by day instead, since their dates need not be the same strings as the
    // expiries.
    const eventsOfDay = events.filter((event) => isSameDay(event.date, date));
    return (
      <Pressable
        key={date}
        accessibilityRole="radio"
        aria-checked={isActive}
        onPress={() => onSelect(date)}
        style={styles.row(index === 0, index === expiries.length - 1)}
        {...testProps(`expiry-${index}`)}
      >
        <Flex flex={1}>
          <SmSB color={isActive ? 'brand.text.primary' : 'main.text.tertiary'} style={TIME}>
            {timeToExpire}
          </SmSB>
        </Flex>
        <Flex alignItems="center" flex={2} justifyContent="center">
          <LgR color={isActive ? 'brand.text.primary' : 'main.text.primary'}>{formattedDate}</LgR>
          {isActive && <CheckIcon style={CHECK} />}
        </Flex>
        <Flex flex={1} justifyContent="flex-end">
          {eventsOfDay.length > 0 && (
            <CalendarEventsTag events={eventsOfDay} handleEventSelect={onSelectEvents} />
          )}
        </Flex>
      </Pressable>
    );
  });
}

/** On a narrow screen "15d: 13h: 27m" needs some of the room that the date leaves beside it. */
const TIME = { marginRight: -sizes.lg1 };
/**
 * Taken out of the layout, so the date stays centred and does not jump when its row becomes
 * active.
 */
const CHECK = { position: 'absolute', right: 0 } as const;

const styles = StyleSheet.create(({ colors }) => ({
  // The first and last rows round the outer corners of the list. A single expiry is both at once
  // and gets four round corners and no dividing line.
  row: (isFirst: boolean, isLast: boolean) => ({
    alignItems: 'center',
    backgroundColor: colors.main.bg.primary,
    borderBottomColor: colors.divider.primary,
    borderBottomLeftRadius: isLast ? radius.rd2 : 0,
    borderBottomRightRadius: isLast ? radius.rd2 : 0,
    borderBottomWidth: isLast ? 0 : 1,
    borderTopLeftRadius: isFirst ? radius.rd2 : 0,
    borderTopRightRadius: isFirst ? radius.rd2 : 0,
    flexDirection: 'row',
    padding: sizes.sm3,
  }),
}));
