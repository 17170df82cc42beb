import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { useLocalStorage } from './useLocalStorage';

/** The stored tokens, which are what being logged in means. */
export function useAuthToken() {
  const [authToken] = useLocalStorage(STORAGE_KEYS.AUTH, '');
  const [mainAccountToken] = useLocalStorage(STORAGE_KEYS.MAIN_ACCOUNT_AUTH, '');
  return { authToken, isAuthenticated: Boolean(authToken), mainAccountToken };
}
