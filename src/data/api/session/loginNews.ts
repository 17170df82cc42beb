import { create } from 'zustand';
import type { SessionUser } from '@/config/names/sessionUser';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import {
  getItemFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '@/config/storage/keyValueStorage';
import { authTokenMap } from './authTokenMap';
import { countLogouts } from './loginTurn';

/**
 * A login made on native screens, or renewed by the client. Without a user the page hears who is logged in now,
 * or that nobody is.
 */
export interface LoginNews {
  userData?: SessionUser;
}

/** A page that reports an old login all the same, however often it is told of the present one, goes its own way. */
const MOST_REMINDERS = 3;
const reminded: { of?: string | number; times: number } = { times: 0 };

/**
 * The last login or logout that the hosted page has not heard of. It outlives the process, because a
 * page that failed to load is loaded again by starting the client anew. An ordinary start has none: pages
 * may load themselves anew when they hear of a login or logout.
 */
export const useLoginNews = create<{ news?: LoginNews }>(() => ({
  news: getItemFromStorage<LoginNews | undefined>(STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE, undefined),
}));

export function tellPageOfLogin(news: LoginNews) {
  setItemToStorage(STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE, news);
  useLoginNews.setState({ news });
}

/** The page goes by another login, whatever it was told. */
export function tellPageAgain() {
  const loginOrLogout = authTokenMap.get(STORAGE_KEYS.AUTH) || countLogouts();
  if (loginOrLogout !== reminded.of) Object.assign(reminded, { of: loginOrLogout, times: 0 });
  if (reminded.times === MOST_REMINDERS) return;
  reminded.times += 1;
  tellPageOfLogin({ ...useLoginNews.getState().news });
}

/** The page has been told, or has reported a login or logout of its own. */
export function pageKnowsLogin() {
  removeItemFromStorage(STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE);
  useLoginNews.setState({ news: undefined });
}
