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

/** A page that reports an old login all the same, however often it is told, goes its own way. */
const MOST_REMINDERS = 3;
let reminders = 0;

/**
 * The last login or logout that the hosted page has not heard of. It outlives the process, because a
 * page that failed to load is loaded again by starting the client anew. An ordinary start has none: pages
 * may load themselves anew when they hear of a login or logout.
 */
export const useLoginNews = create<{ news?: LoginNews }>(() => ({
  news: getItemFromStorage<LoginNews | undefined>(STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE, undefined),
}));

export function tellPageOfLogin(news: LoginNews) {
  reminders = 0;
  publish(news);
}

/** The page goes by another login, whatever it was told. */
export function tellPageAgain() {
  if (reminders === MOST_REMINDERS) return;
  reminders += 1;
  publish({ ...useLoginNews.getState().news });
}

function publish(news: LoginNews) {
  setItemToStorage(STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE, news);
  useLoginNews.setState({ news });
}

/** The page has been told, or has reported a login or logout of its own. */
export function pageKnowsLogin() {
  removeItemFromStorage(STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE);
  useLoginNews.setState({ news: undefined });
}
