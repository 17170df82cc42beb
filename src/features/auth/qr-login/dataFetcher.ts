import { API_URL } from '@/config/environment/environment';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { retrieveLocalData } from '@/config/storage/asyncStorage';
import { answerKindOf, type FailureKind } from '@/data/api/http/failureKind';

export const QR_LOGIN_ENDPOINTS = {
  GET_TOKEN_DETAILS: '/v2/login/qrcode/token_details',
  APPROVE_TOKEN: '/v2/login/qrcode/approve_token',
} as const;

export const FETCH_ERROR_CODES = {
  NETWORK_OFFLINE: 'network_offline',
  NOT_FOUND: 'not_found',
  UNAUTHORIZED: 'unauthorized',
  UNKNOWN: 'unknown',
} as const;

export interface DataFetcherError {
  code?: string;
  rawError?: unknown;
  rawMessage?: string;
}

interface DataFetcherOptions extends Omit<RequestInit, 'body' | 'headers'> {
  /** Sends the token that the web application has reported. */
  isPrivate?: boolean;
  headers?: Record<string, string>;
  params?: Record<string, string>;
  /** Goes out as JSON. */
  body?: unknown;
}

interface Reply<Result> {
  result?: Result;
  error?: DataFetcherError;
  /** What the error means for what was asked. */
  failureKind?: FailureKind;
}

/** What phones and browsers say of a request that has not reached the network. */
const OFFLINE = /^(network request failed|failed to fetch|load failed)/i;

/**
 * One request to the exchange beside the shared client, without its version fields. Never fails: refusals
 * and everything else that goes wrong come as `error`.
 */
export async function dataFetcher<Result>(
  path: string,
  { isPrivate = false, method = 'GET', headers, params, body, ...rest }: DataFetcherOptions = {},
): Promise<Reply<Result>> {
  /** A good one says nothing as long as its body has not been read. */
  let badStatus: number | undefined;
  try {
    const stored = isPrivate ? await retrieveLocalData(STORAGE_KEYS.AUTH_TOKEN) : undefined;
    const query = params ? `?${new URLSearchParams(params)}` : '';
    const response = await fetch(`${API_URL}${path}${query}`, {
      ...rest,
      method,
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        ...(stored ? { Authorization: String(stored) } : {}),
        ...headers,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!response.ok) badStatus = response.status;
    if (response.status === 404) {
      return { error: { code: FETCH_ERROR_CODES.NOT_FOUND }, failureKind: 'refused' };
    }
    const reply: Reply<Result> | null = await response.json();
    if (reply?.error) {
      const { code } = reply.error;
      const isUnauthorized = code === FETCH_ERROR_CODES.UNAUTHORIZED;
      return {
        ...(isUnauthorized ? { error: errorOf(reply.error) } : reply),
        failureKind: answerKindOf(response.status, code),
      };
    }
    if (response.ok) return reply ?? {};
    // Gateways refuse in words of their own.
    throw new Error('No answer of the exchange');
  } catch (failure) {
    return { error: errorOf(failure), failureKind: answerKindOf(badStatus, undefined) };
  }
}

function errorOf(rawError: unknown): DataFetcherError {
  const { code, message } = (rawError ?? {}) as { code?: unknown; message?: unknown };
  const rawMessage =
    typeof message === 'string' ? message : (JSON.stringify(message, null, 2) ?? 'Unknown error');
  const isOwnCode = typeof code === 'string' && code !== FETCH_ERROR_CODES.UNAUTHORIZED;
  const ownCode = isOwnCode ? code : FETCH_ERROR_CODES.UNKNOWN;
  return {
    code: OFFLINE.test(rawMessage) ? FETCH_ERROR_CODES.NETWORK_OFFLINE : ownCode,
    rawError,
    rawMessage,
  };
}
