import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getItemFromStorage, setItemToStorage } from '@/config/storage/keyValueStorage';

/** Whoever holds the token reads the conversation, so it goes with the login. */
interface Conversation {
  userId: string;
  token: string;
}

export function conversationOf(userId: string): string | undefined {
  const kept = getItemFromStorage<Conversation | undefined>(STORAGE_KEYS.LIVE_CHAT, undefined);
  return kept?.userId === userId ? kept.token : undefined;
}

export const keepConversation = (conversation: Conversation) =>
  setItemToStorage(STORAGE_KEYS.LIVE_CHAT, conversation);
