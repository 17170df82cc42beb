import { statusOf } from '@/data/api/http/ApiError';

export interface ErrorSummary {
  name?: string;
  message?: string;
  /** Of the answer, when a request failed. */
  status?: number;
}

/** What may be shown and sent of a failure. The rest can hold the server's answer with personal data. */
export function errorSummary(error: unknown): ErrorSummary {
  const { name, message } =
    error instanceof Error ? error : { name: undefined, message: undefined };
  return { name, message, status: statusOf(error) };
}
