import type { LayoutChangeEvent } from 'react-native';
import { getItemFromStorage, setItemToStorage } from '@/config/storage/keyValueStorage';

/** What comes late finds its room kept, and pushes nothing up or down. `usual` serves until there is a last time. */
export function heightOfLastTime(key: string, usual: number): number {
  const height = getItemFromStorage<unknown>(key, usual);
  return typeof height === 'number' ? height : usual;
}

export const keepHeight =
  (key: string) =>
  ({ nativeEvent }: LayoutChangeEvent) => {
    const { height, width } = nativeEvent.layout;
    // Screens out of sight have none.
    if (width > 0) setItemToStorage(key, height);
  };
