import { toUTC } from '@/calculations/dates/dateTime';
import { DATE_FORMATS } from '@/config/constants/dates';
import { PRODUCTS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { rowsOf, rowWith } from '../requests/withRows';

interface MarketEvent {
  id: number;
  /** A text without a zone is UTC time. */
  date: string;
  /** Short title, colon, long title. */
  title: string;
  description?: string;
}

/** An event on its day of trading, with the time as the server gave it. */
export type CalendarEvent = MarketEvent & { displayDate: string };

interface EventSummary {
  result: { events: MarketEvent[] };
}

interface EventPeriod {
  startDate: string;
  endDate: string;
  pageSize?: number;
}

const FRESH_MS = 3_600_000;

/** The calendar of market events, each put on the day of trading that it belongs to. */
export const useEventSummary = ({ startDate, endDate, pageSize = 20 }: EventPeriod) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.EVENT_SUMMARY, startDate, endDate],
    enabled: Boolean(startDate && endDate),
    staleTime: FRESH_MS,
    refetchInterval: untilThere,
    request: async (http) => {
      const { data } = await http.get<EventSummary>(PRODUCTS_API.eventSummary, {
        params: { start_date: startDate, end_date: endDate, page_size: pageSize },
      });
      const events = rowsOf(data?.result?.events, rowWith('id', 'date', 'title'));
      return { data: { ...data, result: { ...data.result, events } } };
    },
    select: defaultEventTransform,
  });

function defaultEventTransform(reply: EventSummary) {
  const events = reply.result.events.map(
    (event): CalendarEvent => ({
      ...event,
      date: getEventFormatedDate(event.date),
      displayDate: event.date,
    }),
  );
  return { ...reply, result: { ...reply.result, events } };
}

/**
 * The time in India, without a zone. Contracts expire at 17:30 there: what happens from then on
 * moves the next day's expiry, so it counts as the start of that day.
 */
export function getEventFormatedDate(date: string, pattern: string = DATE_FORMATS.FORMAT_31) {
  const inIndia = toUTC(date).add(5, 'hours').add(30, 'minutes');
  const isAfterExpiry = inIndia.hour() * 60 + inIndia.minute() >= 17 * 60 + 30;
  const day = isAfterExpiry ? inIndia.add(1, 'day').startOf('day') : inIndia;
  return day.format(pattern);
}
