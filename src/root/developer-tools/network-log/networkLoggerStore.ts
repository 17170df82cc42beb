import { create } from 'zustand';

interface NetworkLoggerState {
  showLogger: boolean;
  toggleShowLogger(): void;
  closeLogger(): void;
}

/** Whether the sheet with the logged requests shows. */
export const useNetworkLoggerStore = create<NetworkLoggerState>((set) => ({
  showLogger: false,
  toggleShowLogger: () => set(({ showLogger }) => ({ showLogger: !showLogger })),
  closeLogger: () => set({ showLogger: false }),
}));
