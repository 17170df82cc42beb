import { setTimeout as wait } from 'node:timers/promises';
import { WebSocket } from 'ws';

/** Nobody listens there. */
const NOWHERE = 'ws://127.0.0.1:1';

export type Network = ReturnType<typeof openNetwork>;

/** All that connects a phone with the world: the client's requests and sockets, and those of its pages. */
export function openNetwork() {
  let connection = new AbortController();
  let delayMs = 0;

  return {
    /** Ends what is under way too, and nothing tells the phone of it, as in a tunnel. */
    cut: () => connection.abort(),
    mend() {
      connection = new AbortController();
    },
    /** Each request leaves so much later from now on. */
    slowDown(ms: number) {
      delayMs = ms;
    },

    async fetch(address: string, { signal, ...request }: RequestInit = {}) {
      if (!isOnThisMachine(address)) throw new Error('Unable to resolve host');
      const ends = signal ? [connection.signal, signal] : [connection.signal];
      const end = AbortSignal.any(ends);
      if (delayMs > 0) await wait(delayMs, undefined, { signal: end });
      return fetch(address, { ...request, signal: end });
    },
    /** Also for pages: the one that jsdom brings ends the process when a connection is cut off twice. */
    Socket: class extends WebSocket {
      constructor(address: string) {
        super(isOnThisMachine(address) && !connection.signal.aborted ? address : NOWHERE);
        this.on('error', () => {});
        connection.signal.addEventListener('abort', () => this.terminate(), { once: true });
      }
    },
  };
}

/** Nothing here ever reaches real servers. */
export const isOnThisMachine = (address: string) => new URL(address).hostname === '127.0.0.1';
