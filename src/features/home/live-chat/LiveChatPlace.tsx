/*
 * Shows the chat while the store says so, and imports its code through `load` rather than at
 * start.
 */
import { LateOverlay } from '../LateOverlay';
import { closeLiveChat, useLiveChatStore } from './liveChatStore';

export const LiveChatPlace = () => (
  <LateOverlay
    close={closeLiveChat}
    isOpen={useLiveChatStore(({ isModalVisible }) => isModalVisible)}
    load={load}
  />
);

const load = async () => (await import('./LiveChat')).LiveChat;
