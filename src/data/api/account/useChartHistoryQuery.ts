import { getUnixTimestamp, timeNow } from '@/calculations/dates/dateTime';
import { CHART_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { isNaNum } from '@/config/values/valueTests';
import type { Reply } from '../requests/reply';
import { untilThere } from '../requests/untilThere';
import { useApiQuery } from '../requests/useApiQuery';
import { rowsOf } from '../requests/withRows';

interface ChartHistoryOptions {
  params?: {
    /** A spot index. */
    symbol?: string;
    /** Minutes between two prices. */
    resolution?: string;
    /** Unix seconds, as is `to`. */
    from?: number;
    to?: number;
  };
  /** The time window, when it is to end with each request. */
  lastHours?: number;
}

interface ChartHistory {
  /** Closing prices, oldest first. */
  c: number[];
}

/** The price line of a symbol. While it is fresh it also answers for other time windows. */
export const useChartHistoryQuery = ({ params, lastHours }: ChartHistoryOptions) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.CHART_HISTORY, params?.symbol],
    enabled: Boolean(params?.symbol),
    refetchInterval: untilThere,
    refetchOnWindowFocus: true,
    request: async (http, { signal }) => {
      const { data } = await http.get<Reply<ChartHistory>>(CHART_API.history, {
        params: { ...params, ...(lastHours && windowOf(lastHours)) },
        signal,
      });
      return { data: chartLine(rowsOf(data?.result?.c, (close) => !isNaNum(close))) };
    },
  });

function windowOf(hours: number) {
  const to = getUnixTimestamp(timeNow());
  return { from: to - hours * 3600, to };
}

const chartLine = (closes: number[]) => ({
  lineData: closes.map((value) => ({ value })),
  minValue: Math.min(...closes),
});
