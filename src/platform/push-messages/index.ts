import type { HandlePush, PushMessages } from './contract';

declare global {
  /** Hands the client a push message, as a phone in use would. */
  var __receivePush: HandlePush | undefined;
}

/** No push reaches a browser build, except from its console and from journeys. */
export const pushMessages: PushMessages = {
  readToken: async () => '',
  deleteToken: async () => {},
  listen({ onForeground }) {
    globalThis.__receivePush = onForeground;
  },
};
