/*
 * Checks when a completed sign-up sends its campaign to the user's profile and leaves an event in
 * the attribution store. Each case fills the store, calls the hook's function once and compares
 * both results.
 */
import { useAppsFlyerStore } from '@shell/services/attribution/attributionStore';
import { renderHook } from '@testing-library/react-native';
import { useCompleteSignIn } from './useCompleteSignIn';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockUpdate = jest.fn();
jest.mock('@app/api/profile/profileWrites', () => ({
  useUpdateUserProfile: () => ({ mutate: mockUpdate }),
}));

const CAMPAIGN = {
  appsflyer_id: 'installation',
  appsflyer_media_source: 'news',
  appsflyer_status: '',
};

// The last column lists the expected calls: `[[CAMPAIGN]]` is one call with one argument, `[]` is
// none.
it.each([
  ['names the campaign that brought a new user', 'installation', true, [[CAMPAIGN]]],
  ['names no campaign when another user did', 'installation', false, []],
  ['names no campaign for an installation without an id', undefined, true, []],
])('%s', (_name, appsFlyerId, sendsAttribution, updates) => {
  // The cases share this mock, so earlier calls would otherwise be counted again.
  mockUpdate.mockClear();
  useAppsFlyerStore.setState({
    appsFlyerEvent: undefined,
    appsFlyerId,
    installConversionData: { media_source: 'news' },
  });
  renderHook(useCompleteSignIn).result.current('secondStep', {
    user: { id: 4711, token: 'token', country: 'India' },
    successType: 'signup',
    pageName: 'Sign-up',
    properties: { email: 'asha@example.com', type: 'email' },
    sendsAttribution,
  });
  expect(mockUpdate.mock.calls).toEqual(updates);
  expect(useAppsFlyerStore.getState().appsFlyerEvent?.eventData).toEqual(
    updates.length ? expect.objectContaining({ country: 'India', user_id: 4711 }) : undefined,
  );
});
