import type { QueryClient, QueryKey } from '@tanstack/react-query';
import type { Reply } from './reply';

/**
 * Shows the answer to a write, which holds the whole new record, at once and without a request.
 * An answer without a record changes nothing.
 */
export function replaceCached(queryClient: QueryClient, queryKey: QueryKey, reply: Reply) {
  if (reply?.result) queryClient.setQueryData(queryKey, reply);
}
