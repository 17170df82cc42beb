import { create } from 'zustand';

/** Not kept: after a start the chat is closed. */
export const useLiveChatStore = create(() => ({ isModalVisible: false }));

export const openLiveChat = () => useLiveChatStore.setState({ isModalVisible: true });
export const closeLiveChat = () => useLiveChatStore.setState({ isModalVisible: false });
