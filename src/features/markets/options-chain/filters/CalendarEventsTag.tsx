/*
 * Draws a coloured tag with the short title of a day's first event, and reports that event's date
 * when pressed. The colour follows from the event's id, so an event keeps it from render to
 * render.
 */
import { type GestureResponderEvent, Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { CalendarEvent } from '@/data/api/content/useEventSummary';
import { testProps } from '@/design-system/layout/testProps';
import { SmB } from '@/design-system/text/Text';
import { getEventShortTitle } from './calendarEvents';

const COLOR_FAMILIES = ['accentPurple', 'accentBlue', 'positive', 'brand'] as const;

interface CalendarEventsTagProps {
  /** Of one day. */
  events: readonly CalendarEvent[];
  /**
   * Without it the tag has no button role, and a press does nothing further.
   */
  handleEventSelect?: (date: string) => void;
}

/** Names the first event of a day and counts the others. */
export function CalendarEventsTag({ events, handleEventSelect }: CalendarEventsTagProps) {
  const [first] = events;

  function select(event: GestureResponderEvent) {
    // The tag can lie inside a row that is pressable itself; this keeps the event from bubbling on
    // to the row's handler.
    event.stopPropagation();
    if (first) handleEventSelect?.(first.date);
  }

  return (
    <Pressable
      accessibilityRole={handleEventSelect && 'button'}
      hitSlop={8}
      onPress={select}
      style={styles.tag((first?.id ?? 0) % COLOR_FAMILIES.length)}
      {...testProps('calendar-event-tag')}
    >
      <SmB numberOfLines={1}>
        {getEventShortTitle(first?.title)}
        {events.length > 1 && ` +${events.length - 1}`}
      </SmB>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, cornerRadius }) => ({
  // The remainder picks the colour: with four families, id 6 gives 2, "positive". An index outside
  // the list falls back to "brand".
  tag: (family: number) => {
    const { bg, border } = colors[COLOR_FAMILIES[family] ?? 'brand'];
    return {
      backgroundColor: bg.muted,
      borderColor: border.muted,
      borderRadius: cornerRadius.lg,
      borderWidth: 1,
      paddingHorizontal: 6,
      paddingVertical: 2,
    };
  },
}));
