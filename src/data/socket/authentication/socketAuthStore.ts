import { create } from 'zustand';

interface SocketAuthOutcome {
  /** The server accepted the token. */
  isSocketAuthenticated: boolean;
  /** No outcome yet. */
  isSocketAuthPending: boolean;
  /** The last request was refused or not answered. */
  isSocketAuthFailed: boolean;
}

interface SocketAuthState extends SocketAuthOutcome {
  setIsSocketAuthenticated(): void;
  setIsSocketAuthFailed(): void;
  resetSocketAuth(): void;
}

const PENDING: SocketAuthOutcome = {
  isSocketAuthenticated: false,
  isSocketAuthPending: true,
  isSocketAuthFailed: false,
};

/** Whether the main socket carries the user's private channels. */
export const useSocketAuthStore = create<SocketAuthState>((set) => ({
  ...PENDING,
  setIsSocketAuthenticated: () =>
    set({ isSocketAuthenticated: true, isSocketAuthPending: false, isSocketAuthFailed: false }),
  setIsSocketAuthFailed: () =>
    set({ isSocketAuthenticated: false, isSocketAuthPending: false, isSocketAuthFailed: true }),
  resetSocketAuth: () => set(PENDING),
}));
