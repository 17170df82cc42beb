/*
 * Checks `useProfile` against a scripted server and a stored login, and `clearLocalStorage`
 * against the key-value storage. A small component on a real navigator screen calls the hook and
 * leaves the result in a module variable, which the assertions read once the profile has arrived.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, waitFor } from '@testing-library/react-native';
import { LoggedUserType } from '@/config/constants/compliance';
import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { getAllInstances, setItemToStorage } from '@/config/storage/keyValueStorage';
import { ApiProviders, logIn, scriptedServer } from '@/data/api/testing/scriptedServer';
import { clearLocalStorage } from './clearLocalStorage';
import { useProfile } from './useProfile';

const { MAIN_ACCOUNT_LOGIN, SUB_ACCOUNT_LOGIN, SWITCHED_SUB_ACCOUNT } = LoggedUserType;
const Stack = createNativeStackNavigator();
/**
 * Overwritten whenever `Caller` renders, so read it after `open()` and not through an old copy.
 */
let profile: ReturnType<typeof useProfile>;

function Caller() {
  profile = useProfile();
  return null;
}

/**
 * `useProfile` brings in the navigation hooks through `useAccountActions`, hence the navigator
 * around the caller.
 */
const open = () =>
  render(
    <ApiProviders>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Account" component={Caller} />
        </Stack.Navigator>
      </NavigationContainer>
    </ApiProviders>,
  );

it.each([
  ['a main account', {}, MAIN_ACCOUNT_LOGIN, false],
  ['a sub-account by itself', { is_sub_account: true }, SUB_ACCOUNT_LOGIN, false],
  [
    'a main account in one of its sub-accounts',
    { is_sub_account: true, email: 'a@b.c', main_account: { token: 'main', email: 'a@b.c' } },
    SWITCHED_SUB_ACCOUNT,
    true,
  ],
])('tells who is logged in: %s', async (_name, login, type, isSameEmail) => {
  // The server's flag follows the presence of the key in the row, so profile and stored login
  // agree: false for the first row, true for the other two.
  scriptedServer({
    'GET /v2/profile': {
      result: { id: 7, email: 'a@b.c', is_sub_account: 'is_sub_account' in login },
    },
    'GET /v2/users/profile': { result: {} },
  });
  logIn({ email: 'a@b.c', ...login });
  open();
  await waitFor(() => expect(profile.uid).toBe(7));
  expect(profile.getLoggedUserType()).toBe(type);
  expect(profile.isSubAccountHasSameEmail).toBe(isSameEmail);
});

it('clears everything stored but theme, logins and what the user has seen', async () => {
  const kept = [
    STORAGE_KEYS.ENDED_TOKENS,
    STORAGE_KEYS.FORMER_USERS_PUSH_ADDRESS,
    STORAGE_KEYS.HELD_TOKENS,
    STORAGE_KEYS.LOGIN_NEWS_FOR_PAGE,
    STORAGE_KEYS.AUTH,
    STORAGE_KEYS.BELL_ALERTS_LAST_ACTIVE_TIME,
    STORAGE_KEYS.DEVELOPER_OPTIONS,
    STORAGE_KEYS.QR_LOGIN_CROSSED,
    STORAGE_KEYS.THEME,
  ];
  // The last two keys are not in `kept` and have to go, even the one with "theme" in its name.
  for (const key of [...kept, STORAGE_KEYS.MAIN_ACCOUNT_AUTH, 'vantu/theme-of-another']) {
    setItemToStorage(key, 'x');
  }
  await clearLocalStorage();
  expect(getAllInstances().sort()).toEqual(kept.sort());
});
