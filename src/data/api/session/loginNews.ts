import { create } from 'zustand';
import type { SessionUser } from '@/config/names/sessionUser';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import {
  getItemFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '@/config/storage/keyValueStorage';

/** A login made on native screens. Without a user the page hears who is logged in now, or that nobody is. */
export interface LoginNews {
  userData?: SessionUser;
}

/**
 * The last login or logout that the hosted page has not heard of. It outlives the process, because a
 * page that failed to load is loaded again by starting the client anew. Without one the page hears at each
 * start who is logged in: it keeps its login also where the phone has lost that of the client.
 */
export const useLoginNews = create<{ news?: LoginNews }>(() => ({
  news: getItemFromStorage<LoginNews>(STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE, {}),
}));

export function tellPageOfLogin(news: LoginNews) {
  setItemToStorage(STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE, news);
  useLoginNews.setState({ news });
}

/** The page goes by a login that has ended, whatever it was told. */
export const tellPageAgain = () => tellPageOfLogin({ ...useLoginNews.getState().news });

/** The page has been told, or has reported a login or logout of its own. */
export function pageKnowsLogin() {
  removeItemFromStorage(STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE);
  useLoginNews.setState({ news: undefined });
}
