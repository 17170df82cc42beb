import { UnistylesRuntime } from 'react-native-unistyles';
import { ColorScheme } from '@/config/environment/designNames';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getItemFromStorage } from '@/config/storage/keyValueStorage';
import { routes } from '@/config/web-app/routes';

/**
 * The assistant signs the user in by the token in its address; absent while nobody is logged in. Hand it
 * to the web view alone: routes, logs and reports know the page as `routes.wendrix`.
 */
export function assistantAddress(): string | undefined {
  const token = getItemFromStorage(STORAGE_KEYS.AUTH, '');
  if (!token) return undefined;
  const theme =
    UnistylesRuntime.themeName === ColorScheme.IND_DARK ? 'indian_dark' : 'indian_light';
  return `${routes.wendrix}?token=${encodeURIComponent(token)}&is_mobile_app=true&theme=${theme}`;
}
