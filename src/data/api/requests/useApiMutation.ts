import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import type { ApiError } from '../http/ApiError';
import { useHttpClient } from '../http/HttpClientProvider';
import type { HttpClient } from '../http/httpClient';
import { holdPresentLogin } from '../session/presentLogin';
import { isGivenUp, whileWanted } from './whileWanted';

interface ApiMutation<Values, Data>
  extends Omit<UseMutationOptions<Data, ApiError, Values>, 'mutationFn' | 'networkMode' | 'retry'> {
  /** Sends the one request; the caller receives `data`. */
  request(http: HttpClient, values: Values): Promise<{ data: Data }>;
}

/**
 * A write to the exchange's REST interface. Its key decides which failures show a toast.
 *
 * It is sent once and now, or not at all: held back while the client takes itself for offline, it would
 * leave later, in another situation. And it belongs to the login that made it: an answer that comes after
 * that login has ended, good or bad, counts as given up, and none of the steps below sees it.
 */
export function useApiMutation<Data, Values = void>({
  request,
  onError,
  onSettled,
  ...options
}: ApiMutation<Values, Data>) {
  const http = useHttpClient();
  return useMutation<Data, ApiError, Values>({
    ...options,
    networkMode: 'always',
    retry: false,
    mutationFn: async (values) =>
      (await whileWanted(holdPresentLogin(), () => request(http, values))).data,
    onError: (...outcome) => {
      if (!isGivenUp(outcome[0])) return onError?.(...outcome);
    },
    onSettled: (...outcome) => {
      if (!isGivenUp(outcome[1])) return onSettled?.(...outcome);
    },
  });
}
