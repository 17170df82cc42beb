import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import type { ApiError } from '../http/ApiError';
import { useHttpClient } from '../http/HttpClientProvider';
import type { HttpClient } from '../http/httpClient';

interface ApiMutation<Values, Data>
  extends Omit<UseMutationOptions<Data, ApiError, Values>, 'mutationFn'> {
  /** Sends the one request; the caller receives `data`. */
  request(http: HttpClient, values: Values): Promise<{ data: Data }>;
}

/** A write to the exchange's REST interface. Its key decides which failures show a toast. */
export function useApiMutation<Data, Values = void>({
  request,
  ...options
}: ApiMutation<Values, Data>) {
  const http = useHttpClient();
  return useMutation({
    ...options,
    mutationFn: async (values: Values) => (await request(http, values)).data,
  });
}
