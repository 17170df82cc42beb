/*
 * Hands the client's axios requests straight to the exchange's request handler and lets a test
 * choose what befalls an order. The fate is read when the order is sent, so a later change leaves
 * orders under way alone. Other requests are answered normally unless the client is offline. The
 * axios defaults change for the whole process, so a line created later takes over from an earlier
 * one.
 */
import { onlineManager } from '@tanstack/react-query';
import axios from 'axios';
import { API_URL } from '@/config/environment/environment';
import { logIn } from '@/data/api/testing/scriptedServer';
import type { OrderPayload } from '@/data/api/trading/orderPayload';
import type { ControlOperations } from '../control/control';
import type { RestFault } from '../control/restFaults';
import { exchangeApp } from '../exchangeApp';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../world/users';
import type { World } from '../world/world';

/** What becomes of an order on its way. Only a cut line keeps it from the exchange. */
export const FATES = ['answered', 'answered late', 'answer lost', 'refused', 'cut off'] as const;
export type Fate = (typeof FATES)[number];

const LATE_MS = 2500;

/** Puts the exchange of this world behind the client's requests, without a network between them. */
export function unreliableLine(world: World) {
  // The exchange holds this same array, so faults must be pushed into it; a new array would go
  // unnoticed.
  const restFaults: RestFault[] = [];
  const exchange = exchangeApp({
    world,
    restFaults,
    clientDir: '',
    operations: {} as ControlOperations,
    outsidePort: () => 0,
  });
  const line = {
    fate: 'answered' as Fate,
    /** Every order that the exchange got, in order. */
    orders: [] as OrderPayload[],
    /** Requests that the exchange still works on. */
    pending: 0,
    logInDemoUser,
  };

  async function logInDemoUser() {
    const reply = await send('/v2/login', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({
        email: DEMO_EMAIL,
        password: DEMO_PASSWORD,
        recaptcha_response: 'human',
      }),
    });
    logIn((await reply.json()).result);
  }

  async function send(url: string, { method, headers, body, signal }: RequestInit) {
    const { pathname, search } = new URL(url, API_URL);
    const isOrder = method === 'POST' && pathname === '/v2/orders';
    const fate = isOrder ? line.fate : 'answered';
    // Thrown before the order is recorded, so line.orders holds none that was cut off. A TypeError
    // is what fetch itself rejects with when the network fails.
    if (fate === 'cut off' || !onlineManager.isOnline()) throw new TypeError('fetch failed');
    if (isOrder) line.orders.push(JSON.parse(String(body)));
    if (fate === 'refused') {
      restFaults.push({
        path: pathname,
        times: 1,
        refusal: { status: 400, code: 'market_disrupted' },
      });
    }

    line.pending += 1;
    const answer = await exchange.request(pathname + search, { method, headers, body });
    // Falls before the delay below, so a late or lost answer no longer counts as pending.
    line.pending -= 1;
    if (fate === 'answered late') await new Promise((resolve) => setTimeout(resolve, LATE_MS));
    if (fate === 'answer lost') await abortOf(signal);
    return answer;
  }

  axios.defaults.adapter = 'fetch';
  // Without a Request class axios passes the address and plain options, which is the form that
  // send() takes apart.
  Object.assign(axios.defaults, { env: { ...axios.defaults.env, fetch: send, Request: null } });
  return line;
}

/**
 * Never resolves: without a signal, or if it is not aborted, the request stays open.
 */
const abortOf = (signal: AbortSignal | null | undefined) =>
  new Promise<never>((_resolve, reject) => {
    signal?.addEventListener('abort', () => reject(signal.reason));
  });
