/*
 * Runs the WebSocket side: it takes over HTTP upgrades, keeps a FeedSocket for each connection,
 * and turns client frames into subscriptions and logins. News from the world reaches the sockets
 * through one listener, which hands it to the public and then the private channels. Both read the
 * subscriptions and the account kept on the FeedSocket, so the handlers here only change that
 * state and send the first answer. The faults object is shared and read at the time of use, so
 * changing it affects open sockets as well.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type RawData, type WebSocket, WebSocketServer } from 'ws';
import { z } from 'zod';
import type { News } from '../world/news';
import { sessionOf } from '../world/sessions';
import type { World } from '../world/world';
import { disturbed, type FeedFaults, noFeedFaults } from './feedFaults';
import type { FeedSocket } from './feedSocket';
import { announcePrivate, isPrivate, sendSnapshot } from './privateChannels';
import { announcePublic, sendCurrent } from './publicChannels';

const SECOND_SOCKET_CHANNELS = new Set(['web_ltp', 'system_status']);
const PATHS = { main: '/socket', second: '/socket-v2' };

const channelList = z.object({
  channels: z.array(z.object({ name: z.string(), symbols: z.array(z.string()).optional() })),
});

const clientFrame = z.discriminatedUnion('type', [
  z.object({ type: z.literal('subscribe'), payload: channelList }),
  z.object({ type: z.literal('unsubscribe'), payload: channelList }),
  z.object({ type: z.literal('token-auth'), payload: z.object({ token: z.string() }) }),
  z.object({ type: z.literal('unauth') }),
]);

export interface Feed {
  faults: FeedFaults;
  sockets: ReadonlySet<FeedSocket>;
  /** Takes over a request that wants to become a socket. */
  upgrade(request: IncomingMessage, connection: Duplex, head: Buffer): void;
  /** Cuts every connection, without a farewell. */
  drop(): void;
  close(): void;
}

export function openFeed(world: World): Feed {
  const server = new WebSocketServer({ noServer: true });
  const sockets = new Set<FeedSocket>();
  const faults = noFeedFaults();
  let connections = 0;

  const passOn = (news: News) => {
    announcePublic(world, sockets, news);
    announcePrivate(world, sockets, news);
  };
  // The same function object is needed again in close, because the listener is removed by
  // identity.
  world.listeners.add(passOn);

  const accept = (socket: WebSocket, isSecond: boolean) => {
    // The running number is the seed of the disturbance, so each connection of this feed gets a
    // different one.
    connections += 1;
    const write = (text: string) => {
      // A frame that was held back can come due after the socket has closed, and is dropped here.
      if (socket.readyState === socket.OPEN) socket.send(text);
    };
    const disturb = disturbed(faults, connections, write);
    const feedSocket: FeedSocket = {
      socket,
      isSecond,
      channels: new Map(),
      lastSent: new Map(),
      send: (frame) => disturb(JSON.stringify(frame)),
    };
    sockets.add(feedSocket);
    socket.on('message', (data) => receive(feedSocket, data));
    socket.on('close', () => sockets.delete(feedSocket));
    // An error event without a listener would be thrown and end the process.
    socket.on('error', () => socket.terminate());
  };

  const receive = (socket: FeedSocket, data: RawData) => {
    // Text that is not JSON becomes undefined and fails the schema like any malformed frame. The
    // data is then undefined, no case matches, and the client gets no answer.
    const frame = clientFrame.safeParse(parsed(data.toString())).data;
    switch (frame?.type) {
      case 'subscribe':
        for (const { name, symbols } of frame.payload.channels) subscribe(socket, name, symbols);
        break;
      case 'unsubscribe':
        for (const { name, symbols } of frame.payload.channels) unsubscribe(socket, name, symbols);
        break;
      case 'token-auth':
        authenticate(socket, frame.payload.token);
        break;
      case 'unauth':
        forgetAccount(socket);
    }
  };

  const subscribe = (socket: FeedSocket, channel: string, symbols = ['all']) => {
    // A private channel needs a login, on either socket. A public one is open to all on the main
    // socket, while the second takes only its own few. Whatever does not fit is ignored without an
    // answer.
    if (isPrivate(channel) ? !socket.account : socket.isSecond && !isOnSecond(channel)) return;
    const known = socket.channels.get(channel) ?? new Set();
    // Subscriptions add up: BTCUSD followed by ETHUSD leaves both in the set. Only the symbols of
    // the new request get their current state sent below.
    socket.channels.set(channel, new Set([...known, ...symbols]));
    if (isPrivate(channel)) sendSnapshot(world, socket, channel);
    else sendCurrent(world, socket, channel, symbols);
  };

  const unsubscribe = ({ channels }: FeedSocket, channel: string, symbols?: string[]) => {
    const known = channels.get(channel);
    // Without symbols the whole channel goes. With them it goes once its last symbol is removed:
    // BTCUSD taken from BTCUSD and ETHUSD leaves the channel with ETHUSD.
    for (const symbol of symbols ?? []) known?.delete(symbol);
    if (!symbols || known?.size === 0) channels.delete(channel);
  };

  const authenticate = (socket: FeedSocket, token: string) => {
    // No answer also means no change: an earlier login stays as it was.
    if (faults.tokenAnswer === 'none' || faults.isSilent) return;
    const session = sessionOf(world, token);
    const account =
      faults.tokenAnswer === 'refuse' ? undefined : session && world.accounts.get(session.userId);
    // A failed login or a change of account ends the private subscriptions, which the client must
    // then ask for again. Repeating the token of the same account keeps them.
    if (socket.account !== account) forgetAccount(socket);
    socket.account = account;
    const answer = account ? { success: true } : { success: false, message: 'invalid token' };
    // Goes straight to the socket and past the disturbance, so the answer to a login is neither
    // lost, repeated nor held back.
    socket.socket.send(JSON.stringify({ type: 'token-auth', ...answer }));
  };

  return {
    faults,
    sockets,
    upgrade(request, connection, head) {
      // The request line carries only a path, so URL needs some base to parse it. A query does not
      // matter to the comparison.
      const { pathname } = new URL(request.url ?? '/', 'http://sandbox');
      const isSecond = pathname === PATHS.second;
      if (faults.isClosed || (pathname !== PATHS.main && !isSecond)) {
        // The other side may have gone. Nobody else listens from here on, and that would end the process.
        connection.on('error', () => {});
        connection.end('HTTP/1.1 503 Service Unavailable\r\nConnection: close\r\n\r\n');
        return;
      }
      server.handleUpgrade(request, connection, head, (socket) => accept(socket, isSecond));
    },
    drop() {
      for (const { socket } of sockets) socket.terminate();
    },
    close() {
      world.listeners.delete(passOn);
      for (const { socket } of sockets) socket.terminate();
      server.close();
    },
  };
}

const isOnSecond = (channel: string) => SECOND_SOCKET_CHANNELS.has(channel);

/** Ends a login on a socket, and the private channels with it. */
function forgetAccount(socket: FeedSocket): void {
  socket.account = undefined;
  // These texts belong to the old account. If they stayed, an equal record of the next account
  // would count as already sent.
  socket.lastSent.clear();
  // A Map allows the current key to be deleted while its keys are being walked.
  for (const channel of socket.channels.keys()) {
    if (isPrivate(channel)) socket.channels.delete(channel);
  }
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
