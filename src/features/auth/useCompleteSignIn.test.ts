/*
 * Runs useCompleteSignIn with different answers of the server and looks at what leaves it: the
 * second step's parameters, the announced event, the sign-out of another user and the attribution
 * data. The event bus and the stores are the real ones; only the profile update is mocked.
 */
import { renderHook } from '@testing-library/react-native';
import { AuthVerificationType } from '@/config/constants/compliance';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { ports } from '@/data/api/ports';
import type { LoginResult } from '@/data/api/sign-in/loginResult';
import { useAppsFlyerStore } from '@/shell/services/attribution/attributionStore';
import { useCompleteSignIn } from './useCompleteSignIn';

/**
 * Jest lifts jest.mock above the other statements and lets its factory use outer variables only if
 * their names begin with "mock".
 */
const mockUpdate = jest.fn();
jest.mock('@/data/api/profile/profileWrites', () => ({
  useUpdateUserProfile: () => ({ mutate: mockUpdate }),
}));

const openSecondStep = jest.fn();
const complete = (user: LoginResult, sendsAttribution = false) =>
  renderHook(useCompleteSignIn).result.current('secondStep', {
    user,
    successType: 'signup',
    pageName: 'Sign-up',
    properties: { email: 'asha@example.com', type: 'email' },
    sendsAttribution,
    openSecondStep,
  });

it('starts no session before the second step, whatever code it wants', () => {
  const announced = jest.fn();
  appEventBus.on(EVENT_NAMES.USER_DATA_UPDATE, announced);
  const code = AuthVerificationType.PHONE_MFA;
  expect(complete({ pre_2fa_token: 'step', code })).toBe(false);
  expect(openSecondStep.mock.calls).toEqual([
    [expect.objectContaining({ pre_2fa_token: 'step', verificationType: code, phone: '' })],
  ]);
  expect(announced).not.toHaveBeenCalled();
});

it('ends the login of another user who is still there', () => {
  const forgotten = jest.spyOn(ports.signOut, 'signOutOfServices');
  // The second login has the same id and ends nothing. Only the change from 1 to 2 signs the
  // earlier user out, hence one call.
  for (const id of [1, 1, 2]) complete({ id, token: `token-${id}` });
  expect(forgotten).toHaveBeenCalledTimes(1);
});

/**
 * The status is empty because the conversion data below has a media_source but no af_status, and a
 * missing value is sent as an empty string.
 */
const CAMPAIGN = {
  appsflyer_id: 'installation',
  appsflyer_media_source: 'news',
  appsflyer_status: '',
};

// The last column lists the expected calls of the profile update, each as its arguments:
// [[CAMPAIGN]] is one call with one argument, [] is none.
it.each([
  ['names the campaign that brought a new user', 'installation', true, [[CAMPAIGN]]],
  ['names no campaign when another user did', 'installation', false, []],
  ['names no campaign for an installation without an id', undefined, true, []],
])('%s', (_name, appsFlyerId, sendsAttribution, updates) => {
  mockUpdate.mockClear();
  useAppsFlyerStore.setState({
    appsFlyerEvent: undefined,
    appsFlyerId,
    installConversionData: { media_source: 'news' },
  });
  complete({ id: 4711, token: 'token', country: 'India' }, sendsAttribution);
  expect(mockUpdate.mock.calls).toEqual(updates);
  expect(useAppsFlyerStore.getState().appsFlyerEvent?.eventData).toEqual(
    updates.length ? expect.objectContaining({ country: 'India', user_id: 4711 }) : undefined,
  );
});
