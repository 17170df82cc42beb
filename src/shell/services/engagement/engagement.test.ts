/*
 * Checks which calls reach the engagement service, with which arguments and in which order, when a
 * user signs up or logs in. The recorder collects the calls in one shared list, which the tests
 * compare as a whole, so an extra call or a changed order fails them too.
 */
import { renderHook } from '@testing-library/react-native';
import { vendorCalls } from '@/platform/vendor-recorder';
import { trackMoengageLogin, trackMoengageSignup, useMoengageInit } from './engagement';

const told = () => vendorCalls.map(({ call, args }) => [call, ...args]);
const tracked = (eventName: string) => ['track', eventName, { is_mobile_app: true }];

beforeEach(() => {
  // Without a start the calls would stay in the service's waiting list and never be recorded.
  renderHook(useMoengageInit);
  // Emptied in place, because the recorder goes on writing to this same array.
  vendorCalls.length = 0;
});

it('tells of a sign-up, which is a login too', () => {
  trackMoengageSignup({ country: 'India', email: 'a@b.c', registrationDate: '', userId: 4711 });
  expect(told()).toEqual([
    ['setUserId', '4711'],
    ['setAttribute', 'user_registered_date', ''],
    ['setAttribute', 'registered_country', 'India'],
    ['setEmail', 'a@b.c'],
    tracked('Signup_Successful'),
    tracked('Login_Successful'),
  ]);
});

it('tells of a login only what is known', () => {
  const user = { country: 'India', email: 'a@b.c', userId: '4711' };
  trackMoengageLogin({
    ...user,
    firstName: 'Asha',
    phoneNumber: '9876543210',
    isMfaEnabled: true,
    registrationDate: '2024-01-15',
  });
  expect(told()).toEqual([
    ['setUserId', '4711'],
    ['setEmail', 'a@b.c'],
    ['setAttribute', 'registered_country', 'India'],
    ['setPhoneNumber', '+919876543210'],
    ['setAttribute', '2fa_enabled', true],
    ['setFirstName', 'Asha'],
    ['setAttribute', 'user_registered_date', '2024-01-15'],
    tracked('Login_Successful'),
  ]);

  vendorCalls.length = 0;
  // No dial code is found for this country, so the phone number is left out, as is the empty first
  // name. The missing MFA flag is still told, as false.
  trackMoengageLogin({ ...user, country: 'Atlantis', phoneNumber: '1', firstName: '' });
  expect(told()).toEqual([
    ['setUserId', '4711'],
    ['setEmail', 'a@b.c'],
    ['setAttribute', 'registered_country', 'Atlantis'],
    ['setAttribute', '2fa_enabled', false],
    tracked('Login_Successful'),
  ]);
});
