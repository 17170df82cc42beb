import { type UseQueryOptions, type UseQueryResult, useQuery } from '@tanstack/react-query';
import { useEnvironment } from '../environment/EnvironmentProvider';
import type { ApiError } from '../http/ApiError';
import { useHttpClient } from '../http/HttpClientProvider';
import type { HttpClient } from '../http/httpClient';
import { useOverduePoll } from './useOverduePoll';

interface ApiQuery<Data, View>
  extends Omit<UseQueryOptions<Data, ApiError, View>, 'queryFn' | 'enabled'> {
  /** Sends the one request; the cache keeps `data`. Taking the signal lets a cancelled query abort it. */
  request(http: HttpClient, context: { signal: AbortSignal }): Promise<{ data: Data }>;
  /** Fetches by itself only while a user is logged in. */
  needsLogin?: boolean;
  enabled?: boolean;
}

/** A query over the exchange's REST interface. The cache's own defaults hold for what is left out. */
export function useApiQuery<Data, View = Data>({
  request,
  needsLogin = false,
  enabled = true,
  ...options
}: ApiQuery<Data, View>): UseQueryResult<View, ApiError> {
  const http = useHttpClient();
  const { isAuthenticated } = useEnvironment();

  const query = useQuery({
    ...options,
    enabled: enabled && (isAuthenticated || !needsLogin),
    queryFn: async (context) => (await request(http, context)).data,
  });
  useOverduePoll(options.queryKey, options.refetchInterval);
  return query;
}
