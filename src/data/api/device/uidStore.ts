import { create } from 'zustand';

interface UidState {
  /** The device's unique id; absent until the device has been looked at. */
  uid: string | undefined;
  setUid(uid: string | undefined): void;
  resetUid(): void;
}

export const useUidStore = create<UidState>((set) => ({
  uid: undefined,
  setUid: (uid) => set({ uid }),
  resetUid: () => set({ uid: undefined }),
}));
