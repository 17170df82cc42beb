import { DATE_FORMATS, TIME_MS } from '@/config/constants/dates';
import { isNaNum } from '@/config/values/valueTests';
import { convertMicroToMilliSeconds, dateFormat, getDiff, timeNow, toUTC } from '../dates/dateTime';
import { getDhmFormat } from '../dates/durations';
import { fixedText } from '../format/precision';
import type { Numeric } from '../numeric';

interface FundingMessage {
  predicted_funding_rate_8h?: Numeric | null;
  funding_rate_8h?: Numeric | null;
  /** µs since the epoch */
  next_funding_realization?: Numeric | null;
}

/** The rates with four decimals; a missing one becomes a text that is no number. */
export const createFundingRatesObject = (message: FundingMessage) => ({
  estimatedFundingRate: fixedRate(message.predicted_funding_rate_8h),
  fundingRate: fixedRate(message.funding_rate_8h),
  nextFundingRealization: message.next_funding_realization,
});

const fixedRate = (rate?: Numeric | null) => fixedText(Number(rate ?? Number.NaN), 4);

/** The funding texts of the trade screen; "-" for what is missing. */
export const createFundingRatesObjectFormatted = (
  estimatedRate?: Numeric | null,
  rate?: Numeric | null,
  /** µs since the epoch */
  nextRealization?: Numeric | null,
) => ({
  estimatedFunding: rateText(estimatedRate),
  funding: rateText(rate),
  nextFunding: timeLeft(convertMicroToMilliSeconds(nextRealization)),
});

const rateText = (rate?: Numeric | null) => (isNaNum(rate) ? '-' : `${rate}% /8h`);

function timeLeft(realization: number): string {
  if (realization === 0) return '-';
  const now = timeNow();
  const left = Math.max(getDiff(realization, now, 'milliseconds'), 0);
  return left < TIME_MS.DAY
    ? dateFormat(toUTC(left), DATE_FORMATS.FORMAT_20)
    : getDhmFormat(now, realization);
}
