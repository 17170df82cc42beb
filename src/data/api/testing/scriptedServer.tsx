import { notifyManager, onlineManager } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import axios from 'axios';
import type { ReactNode } from 'react';
import { API_URL, ENV } from '@/config/environment/environment';
import { clearStorage } from '@/config/storage/keyValueStorage';
import { QueryCacheProvider } from '../cache/QueryCacheProvider';
import { queryClient } from '../cache/queryClient';
import { EnvironmentProviderWrapper } from '../environment/EnvironmentProvider';
import { authTokenMap } from '../session/authTokenMap';
import { type SessionUser, useUserStore } from '../session/userStore';
import { handleUserDataUpdate } from '../session/useUserDetails';

/** A request as it left the client. */
export interface RecordedRequest {
  /** Method and path, such as "GET /v2/profile". */
  route: string;
  /** The whole address, query included. */
  url: string;
  query: Record<string, string>;
  /** Names in lower case. */
  headers: Record<string, string>;
  body: unknown;
}

/** The body of a successful reply, or a whole `Response`. */
type Reply = object | string | null;
/** A reply, or what works it out from the request. */
type Answer = Reply | ((request: RecordedRequest) => Reply | Promise<Reply>);

/**
 * Answers the requests of the client under test from a table: `{ 'GET /v2/profile': { result } }`.
 * A route that the table lacks is refused with 404.
 */
export function scriptedServer(table: Record<string, Answer> = {}) {
  const answers = { ...table };
  const requests: RecordedRequest[] = [];

  async function serve(url: string, sent: RequestInit): Promise<Response> {
    const { pathname, searchParams } = new URL(url, API_URL);
    const request: RecordedRequest = {
      route: `${sent.method} ${pathname}`,
      url,
      query: Object.fromEntries(searchParams),
      headers: Object.fromEntries(new Headers(sent.headers)),
      body: sent.body ? JSON.parse(String(sent.body)) : undefined,
    };
    requests.push(request);

    const answer = request.route in answers ? answers[request.route] : refusal('not_scripted', 404);
    const reply = typeof answer === 'function' ? answer(request) : answer;
    const settled = await Promise.race([reply, abortOf(sent.signal)]);
    return settled instanceof Response ? settled : Response.json(settled);
  }

  // Time limits, cancellation and the reading of replies stay those of the real client. Without
  // `Request` it hands over address and options, which can be read at once.
  axios.defaults.adapter = 'fetch';
  Object.assign(axios.defaults, { env: { ...axios.defaults.env, fetch: serve, Request: null } });

  return {
    /** Every request so far, in order. */
    requests,
    requestsTo: (route: string) => requests.filter((request) => request.route === route),
    /** Replaces the answer of a route from the next request on. */
    answer(route: string, answer: Answer) {
      answers[route] = answer;
    },
  };
}

/** The exchange refuses with an error code. */
export const refusal =
  (code: string, status = 400, context?: Record<string, unknown>) =>
  (): Response =>
    Response.json({ error: { code, message: code, context } }, { status });

/** The connection fails before there is an answer. */
export const noConnection = () => (): never => {
  throw new TypeError('fetch failed');
};

export const noAnswer = () => () => new Promise<never>(() => {});

export const late = (delayMs: number, reply: Reply) => () =>
  new Promise<Reply>((resolve) => setTimeout(resolve, delayMs, reply));

/** Installs a login as the client does it, with a token named after the user. */
export function logIn(user: Partial<SessionUser> = {}) {
  const id = user.id ?? 4711;
  const inADay = Math.floor(Date.now() / 1000) + 24 * 60 * 60;
  act(() => handleUserDataUpdate({ id, token: `token-${id}`, expires_at: inADay, ...user }));
}

/** Everything that hooks of the data layer expect around them. */
export function ApiProviders({ children }: { children: ReactNode }) {
  return (
    <EnvironmentProviderWrapper>
      <QueryCacheProvider queryClient={queryClient} env={ENV} authTokenMap={authTokenMap}>
        {children}
      </QueryCacheProvider>
    </EnvironmentProviderWrapper>
  );
}

export const renderWithApi = <Result, Props>(
  hook: (props: Props) => Result,
  initialProps?: Props,
) => renderHook(hook, { wrapper: ApiProviders, initialProps });

function abortOf(signal: AbortSignal | null | undefined) {
  return new Promise<never>((_resolve, reject) => {
    signal?.addEventListener('abort', () => reject(signal.reason));
  });
}

// Replies redraw what a test has rendered.
notifyManager.setNotifyFunction((notify) => void act(notify));

// Each test starts logged out, online and with nothing cached or stored. Requests end with their test.
afterEach(async () => {
  await queryClient.cancelQueries();
  queryClient.clear();
  authTokenMap.clear();
  useUserStore.setState(useUserStore.getInitialState());
  clearStorage();
  onlineManager.setOnline(true);
});
