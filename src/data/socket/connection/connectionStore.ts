import { create } from 'zustand';

/** As the WebSocket standard numbers them. */
export const READY_STATE = { CONNECTING: 0, OPEN: 1, CLOSING: 2, CLOSED: 3 } as const;
export type ReadyState = (typeof READY_STATE)[keyof typeof READY_STATE];

interface SocketConnectionState {
  /** By socket address. */
  connectionStatuses: Readonly<Record<string, ReadyState>>;
  /** By socket address: whether an attempt to connect is under way. */
  isConnectingMap: Readonly<Record<string, boolean>>;
  /** By socket address: whether the socket is open and nothing comes from it, though values were asked for. */
  isMuteMap: Readonly<Record<string, boolean>>;
  actions: {
    setConnectionStatus(status: ReadyState, url: string | undefined): void;
    setIsConnecting(isConnecting: boolean, url: string | undefined): void;
    setIsMute(isMute: boolean, url: string): void;
  };
}

/** Written by the connections alone. */
export const useSocketConnectionStore = create<SocketConnectionState>((set) => ({
  connectionStatuses: {},
  isConnectingMap: {},
  isMuteMap: {},
  actions: {
    setConnectionStatus(status, url) {
      if (!url) return;
      set((state) => ({ connectionStatuses: { ...state.connectionStatuses, [url]: status } }));
    },
    setIsConnecting(isConnecting, url) {
      if (!url) return;
      set((state) => ({ isConnectingMap: { ...state.isConnectingMap, [url]: isConnecting } }));
    },
    setIsMute: (isMute, url) =>
      set((state) => ({ isMuteMap: { ...state.isMuteMap, [url]: isMute } })),
  },
}));
