/*
 * Sends JSON requests with the token of the current session and gives back the parsed reply. An
 * error status becomes a Refused with the exchange's code and context, while network failures and
 * timeouts of fetch pass through as they are, which lets refusalText tell them apart.
 */
import { currentUser, endSession } from '../session';

const TIME_LIMIT_MS = 8000;

/** A request that the exchange turned down. */
export class Refused extends Error {
  constructor(
    readonly code: string,
    readonly context: Record<string, unknown> = {},
  ) {
    super(code);
  }
}

interface Reply<Result> {
  result: Result;
  meta?: Record<string, string | number>;
}

export async function request<Result>(
  method: 'GET' | 'POST' | 'PUT' | 'DELETE',
  path: string,
  body?: object,
): Promise<Reply<Result>> {
  const token = currentUser()?.token;
  const response = await fetch(path, {
    method,
    headers: { 'Content-Type': 'application/json', ...(token && { Authorization: token }) },
    body: body && JSON.stringify(body),
    signal: AbortSignal.timeout(TIME_LIMIT_MS),
  });
  // An error answer without readable JSON still ends as a Refused, with the general code below.
  const reply = await response.json().catch(() => ({}));
  if (response.ok) return reply;
  // The login may have changed while the request was on its way.
  if (response.status === 401 && token === currentUser()?.token) endSession();
  throw new Refused(reply.error?.code ?? 'internal_server_error', reply.error?.context);
}

export const get = async <Result>(path: string): Promise<Result> =>
  (await request<Result>('GET', path)).result;

export const post = async <Result>(path: string, body: object): Promise<Result> =>
  (await request<Result>('POST', path, body)).result;
