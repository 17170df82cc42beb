import type { SmsCodes } from './contract';

declare global {
  /** A browser gets no text messages. With this, tests and the sandbox's site hand the client one. */
  var __receiveTextMessage: ((text: string) => void) | undefined;
}

const listeners = new Set<(text: string) => void>();
globalThis.__receiveTextMessage = (text) => {
  for (const listener of listeners) listener(text);
};

export const smsCodes: SmsCodes = {
  readAppHashes: async () => ['browser'],
  listen(onMessage) {
    listeners.add(onMessage);
    return () => listeners.delete(onMessage);
  },
};
