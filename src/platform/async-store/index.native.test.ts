import AsyncStorage from '@react-native-async-storage/async-storage';
import { encryptedEntries } from '@/platform/key-value-store/encryptedEntries';
import { memoryEntries } from '@/platform/key-value-store/memoryEntries';
import { openAsyncStore } from './index.native';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/platform/key-value-store/encryptedEntries', () => ({ encryptedEntries: jest.fn() }));

it('keeps secrets among the encrypted entries, those of older versions included', async () => {
  const encrypted = memoryEntries();
  jest
    .mocked(encryptedEntries)
    .mockImplementationOnce(() => {
      throw new Error('The keychain is locked');
    })
    .mockReturnValue(encrypted);
  await AsyncStorage.multiSet([
    ['token', 'old'],
    ['theme', 'dark'],
  ]);
  const store = openAsyncStore({ secretKeys: ['token'] });

  await expect(store.get('token')).rejects.toThrow('locked');
  expect(await store.get('theme')).toBe('dark');

  expect(await store.get('token')).toBe('old');
  await store.setMany([
    ['theme', 'light'],
    ['token', 'new'],
  ]);
  expect(await store.getMany(['token', 'theme', 'other'])).toEqual([
    ['token', 'new'],
    ['theme', 'light'],
    ['other', null],
  ]);
  expect(await store.keys()).toEqual(['theme', 'token']);
  expect(await AsyncStorage.getAllKeys()).toEqual(['theme']);

  await store.remove('token');
  expect(encrypted.keys()).toEqual([]);
});
