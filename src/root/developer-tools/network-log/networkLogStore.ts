import { create } from 'zustand';
import { withoutSecrets } from '@/config/reporting/withoutSecrets';

export interface LoggedRequest {
  id: number;
  method: string;
  address: string;
  startedAt: number;
  headers: Record<string, string>;
  body: string;
  /** Absent until it has ended; 0 when there was no answer. */
  status?: number;
  durationMs?: number;
  answer?: string;
}

/** Some answers hold the whole catalogue of contracts. */
const MOST_CHARACTERS = 5000;

/** Oldest first. */
export const useNetworkLogStore = create<{ requests: readonly LoggedRequest[] }>(() => ({
  requests: [],
}));

let lastId = 0;

/** Keeps neither tokens nor cookies nor passwords. Returns what to call at the end of the request. */
export function requestStarted(
  request: Pick<LoggedRequest, 'method' | 'address' | 'headers' | 'body'>,
  mostRequests: number,
) {
  lastId += 1;
  const id = lastId;
  const startedAt = Date.now();
  const [page, query] = request.address.split('?');
  const entry: LoggedRequest = {
    id,
    startedAt,
    method: request.method.toUpperCase(),
    address: query ? `${page}?${withoutSecrets(query)}` : request.address,
    headers: withoutSecrets(request.headers),
    body: readable(request.body),
  };
  useNetworkLogStore.setState(({ requests }) => ({
    requests: [...requests, entry].slice(-mostRequests),
  }));

  return (status: number, answer = '') => {
    const end = { status, durationMs: Date.now() - startedAt, answer: readable(answer) };
    useNetworkLogStore.setState(({ requests }) => ({
      requests: requests.map((known) => (known.id === id ? { ...known, ...end } : known)),
    }));
  };
}

const readable = (text: string) => withoutSecrets(text.slice(0, MOST_CHARACTERS));
