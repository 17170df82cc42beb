import { DATE_FORMATS } from '@/config/constants/dates';
import {
  add,
  type DateInput,
  dateFormat,
  endOf,
  getTimestampInMS,
  getUTCOffset,
  subtract,
  toUTC,
} from '../dates/dateTime';
import { splitSpan } from '../dates/durations';

/** Which expiries exist, by kind of contract and underlying. */
interface OptionsInfo {
  result?: readonly {
    contract_type: string;
    data?: readonly { asset: string; settlement_time?: readonly string[] }[];
  }[];
}

/** The distinct expiries of an asset: as texts in the order of time, and raw in the order met. */
export function getSettlementTimesFromOptionsExpiry(
  info: OptionsInfo | null | undefined,
  contractTypes: string | readonly string[],
  assetSymbol?: string,
): { formatted: string[]; unformatted: string[] } {
  const times = (info?.result ?? [])
    .filter(({ contract_type }) => [contractTypes].flat().includes(contract_type))
    .flatMap(({ data }) => data ?? [])
    .filter(({ asset }) => !assetSymbol || asset === assetSymbol)
    .flatMap(({ settlement_time }) => settlement_time ?? []);
  const unformatted = [...new Set(times)];
  const texts = sortDates([...unformatted]).map((time) => dateFormat(time, DATE_FORMATS.FORMAT_5));
  return { formatted: [...new Set(texts)], unformatted };
}

/** Sorts in place, earliest first. */
export const sortDates = (dates: string[]): string[] =>
  dates.sort((a, b) => getTimestampInMS(a) - getTimestampInMS(b));

/** The time between two dates, such as "2d 5Hr 3min". */
export function getFormattedTimeDuration(start: DateInput, end: DateInput): string {
  const { days, hours, minutes } = splitSpan(start, end);
  return `${days === 0 ? '' : `${days}d `}${hours}Hr ${minutes}min`;
}

/** Twelve hours after the end of the date's UTC day, or before it where local time is not ahead. */
export function getTimeFromEndOfDay(time: DateInput) {
  const endOfDay = endOf(toUTC(time), 'day');
  return getUTCOffset() > 0 ? add(endOfDay, 12, 'hours') : subtract(endOfDay, 12, 'hours');
}
