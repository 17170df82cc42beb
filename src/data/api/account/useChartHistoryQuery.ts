import { CHART_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { useApiQuery } from '../requests/useApiQuery';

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
}

interface ChartHistory {
  /** Closing prices, oldest first. */
  c: number[];
}

/** The price line of a symbol. While it is fresh it also answers for other time windows. */
export const useChartHistoryQuery = ({ params }: ChartHistoryOptions) =>
  useApiQuery({
    queryKey: [CACHE_KEYS.CHART_HISTORY, params?.symbol],
    enabled: Boolean(params?.symbol),
    request: async (http, { signal }) => {
      const { data } = await http.get<{ result: ChartHistory }>(CHART_API.history, {
        params,
        signal,
      });
      return { data: chartLine(data.result.c) };
    },
  });

const chartLine = (closes: number[]) => ({
  lineData: closes.map((value) => ({ value })),
  minValue: Math.min(...closes),
});
