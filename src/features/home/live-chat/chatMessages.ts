import { z } from 'zod';
import { CHATWOOT_BASE_URL } from '@/config/environment/environment';
import type { PageMessageEvent } from '@/platform/web-view/contract';

/** Both sides put it before the JSON of their messages. */
const PREFIX = 'chatwoot-widget:';

/** What the chat service is told of the user, in its own names. */
export interface ChatUser {
  avatar_url: string;
  email: string;
  identifier: string;
  /** Proves the identifier. Only the exchange's server could make it, and it does not yet. */
  identifier_hash: string;
  name: string;
}

const closeMessage = z.object({ type: z.literal('close-widget') });
const loadedMessage = z.object({
  event: z.literal('loaded'),
  config: z.object({ authToken: z.string().min(1).optional().catch(undefined) }).catch({}),
});
const chatMessage = z.union([closeMessage, loadedMessage]);
export type ChatMessage = z.infer<typeof chatMessage>;

export const chatOrigin = () => new URL(CHATWOOT_BASE_URL).origin;

/** Absent for whatever the chat's own page has not posted, and for messages that ask nothing of the client. */
export function readChatMessage(event: PageMessageEvent): ChatMessage | undefined {
  const { text, pageAddress, isFromOurFrame } = event;
  if (!isFromOurFrame || !text.startsWith(PREFIX) || originOf(pageAddress) !== chatOrigin()) return;
  try {
    return chatMessage.safeParse(JSON.parse(text.slice(PREFIX.length))).data;
  } catch {
    return undefined;
  }
}

/** What the page needs to hear once it has loaded. */
export function introductionsOf(user: ChatUser, darkMode: 'dark' | 'light'): string[] {
  return [
    { event: 'set-user', identifier: user.identifier, user },
    { event: 'set-locale', locale: 'en' },
    { event: 'set-custom-attributes', customAttributes: {} },
    { event: 'set-color-scheme', darkMode },
  ].map((message) => PREFIX + JSON.stringify(message));
}

function originOf(address: string) {
  try {
    const { protocol, host } = new URL(address);
    return `${protocol}//${host}`;
  } catch {
    return undefined;
  }
}
