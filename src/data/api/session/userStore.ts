import { create } from 'zustand';
import type { SessionUser } from '@/config/names/sessionUser';

export type { SessionUser } from '@/config/names/sessionUser';

/** A login that waits for the user's consent. */
export interface PendingConsent {
  isPending: boolean;
  token: string;
  provider?: string;
}

export const NO_CONSENT: PendingConsent = { isPending: false, token: '' };

interface UserState {
  favorites: number[] | undefined;
  /** The current login; empty when nobody is logged in, and after a start until a login arrives. */
  user: SessionUser;
  consent: PendingConsent;

  /** Forgets the login. A consent under way stays. */
  resetUserDetails(): void;
  setUserDetails(user: SessionUser): void;
  setMainAccountUserDetails(mainAccount: SessionUser['main_account']): void;
  setConsent(consent: PendingConsent): void;
  getUserDetails(): SessionUser;
}

export const useUserStore = create<UserState>((set, get) => ({
  favorites: [],
  user: {},
  consent: NO_CONSENT,

  resetUserDetails: () => set({ favorites: [], user: {} }),
  setUserDetails: (user) => set({ user, favorites: user.preferences?.favorites }),
  setMainAccountUserDetails: (mainAccount) =>
    set(({ user }) => ({ user: { ...user, main_account: mainAccount } })),
  setConsent: (consent) => set({ consent }),
  getUserDetails: () => get().user,
}));
