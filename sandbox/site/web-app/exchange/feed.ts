/*
 * Shares one WebSocket among all listeners and brings it back after a break. Public channels are
 * requested as soon as the socket opens, private ones after the login was accepted. The set of
 * subscriptions outlives the socket, and a new connection is set up from it.
 */
import { currentUser, onSessionChange } from '../session';

export type Frame = Record<string, unknown> & { type: string };

interface Subscription {
  channel: string;
  symbols: readonly string[];
  isPrivate: boolean;
  receive(frame: Frame): void;
}

const RETRY_MS = 1000;

const subscriptions = new Set<Subscription>();
let socket: WebSocket | undefined;
let isLoggedIn = false;

/** Hears one channel until the signal ends it. The current values arrive first. */
export function listen(
  channel: string,
  symbols: readonly string[],
  receive: (frame: Frame) => void,
  signal: AbortSignal,
  isPrivate = false,
): void {
  if (signal.aborted) return;
  const subscription = { channel, symbols, isPrivate, receive };
  subscriptions.add(subscription);
  // While a socket is connecting or waiting for its retry, say drops the request; onopen repeats
  // it.
  if (socket) subscribe(subscription);
  else connect();
  signal.addEventListener('abort', () => {
    subscriptions.delete(subscription);
    // Symbols that another listener of the channel still uses stay subscribed. If BTCUSD and
    // ETHUSD end here while another holds BTCUSD, just ETHUSD is given up.
    const needed = new Set(
      [...subscriptions].flatMap((other) => (other.channel === channel ? other.symbols : [])),
    );
    const unneeded = symbols.filter((symbol) => !needed.has(symbol));
    if (unneeded.length > 0) say('unsubscribe', channels([{ ...subscription, symbols: unneeded }]));
  });
}

onSessionChange(() => {
  isLoggedIn = false;
  if (currentUser()) logIn();
  else say('unauth');
});

function connect(): void {
  socket = new WebSocket(`${location.origin.replace(/^http/, 'ws')}/socket`);
  socket.onopen = () => {
    for (const subscription of subscriptions) subscribe(subscription);
    logIn();
  };
  socket.onmessage = ({ data }) => receive(JSON.parse(data));
  socket.onclose = () => {
    isLoggedIn = false;
    setTimeout(() => {
      // Until now the old socket stayed set, which kept listen from opening a second one during
      // the wait. With no listeners left, the next listen connects.
      socket = undefined;
      if (subscriptions.size > 0) connect();
    }, RETRY_MS);
  };
}

function receive(frame: Frame): void {
  if (frame.type === 'token-auth') {
    isLoggedIn = frame.success === true;
    for (const subscription of subscriptions) {
      if (subscription.isPrivate) subscribe(subscription);
    }
    return;
  }
  // Some channels begin with a list under a name of its own.
  const name = frame.type.replace(/_snapshot$/, '');
  // Symbols are not compared here, so a listener also gets its channel's frames for symbols that
  // others asked for.
  for (const { channel, receive: pass } of subscriptions) if (channel === name) pass(frame);
}

function logIn(): void {
  const token = currentUser()?.token;
  if (token) say('token-auth', { token });
}

function subscribe(subscription: Subscription): void {
  if (!subscription.isPrivate || isLoggedIn) say('subscribe', channels([subscription]));
}

const channels = (wanted: readonly Subscription[]) => ({
  channels: wanted.map(({ channel: name, symbols }) => ({ name, symbols })),
});

function say(type: string, payload?: object): void {
  if (socket?.readyState === WebSocket.OPEN) socket.send(JSON.stringify({ type, payload }));
}
