import { act, renderHook } from '@testing-library/react-native';
import { ApiError } from '@/data/api/http/ApiError';
import { useUserStore } from '@/data/api/session/userStore';
import { appleSignIn } from '@/platform/apple-sign-in';
import { APPLE_ERRORS } from '@/platform/apple-sign-in/contract';
import { credentialManager } from '@/platform/credential-manager';
import { CREDENTIAL_TYPES, type CredentialResponse } from '@/platform/credential-manager/contract';
import { useAppleAuthentication } from './useAppleAuthentication';
import { useCredentialManager } from './useCredentialManager';
import { useGoogleSignIn } from './useGoogleSignIn';

const mockSend = jest.fn();
jest.mock('@/data/api/sign-in/socialSignIn', () => ({
  useSocialAuthentication: () => ({ mutateAsync: mockSend }),
  useGoogleUserInfo: () => ({ mutateAsync: jest.fn() }),
}));
jest.mock('@/data/api/profile/profileWrites', () => ({
  useUpdateUserProfile: () => ({ mutate: jest.fn() }),
}));
const mockOpened = jest.fn();
jest.mock('@/shell/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({ pushNext: mockOpened }),
}));
jest.mock('../useLeaveAfterSignIn', () => ({ useLeaveAfterSignIn: () => jest.fn() }));

const refuse = (code: string, beside = {}) =>
  mockSend.mockRejectedValueOnce(new ApiError({ error: { code, ...beside } }, 400));
const DEFAULT_TEXT =
  'There is an issue in processing your request. Please try again after some time.';

beforeEach(() => jest.clearAllMocks());

describe('with Apple', () => {
  const press = async () => {
    const { result } = renderHook(() => useAppleAuthentication('login'));
    await act(() => result.current.handleAppleSignIn());
    return result.current;
  };
  const claims = btoa(JSON.stringify({ email: 'asha@example.com' }));
  const account = { authorizationCode: 'once', identityToken: `h.${claims}.s`, email: null };

  it.each([
    ['says nothing when the user closes the sheet', APPLE_ERRORS.CANCELLED, ''],
    ['says that it failed', APPLE_ERRORS.FAILED, DEFAULT_TEXT],
  ])('%s', async (_name, code, error) => {
    jest.spyOn(appleSignIn, 'signIn').mockRejectedValueOnce(Object.assign(new Error(), { code }));
    expect((await press()).error).toBe(error);
    expect(mockSend).not.toHaveBeenCalled();
  });

  it('links an account with the address that only the identity token tells', async () => {
    jest.spyOn(appleSignIn, 'signIn').mockResolvedValueOnce(account);
    refuse('oauth_not_active', { jwt_token: 'link' });
    expect((await press()).error).toBe('');
    expect(mockSend.mock.lastCall?.[0]).toMatchObject({ oAuthToken: 'once' });
    expect(mockOpened.mock.calls).toEqual([
      ['LinkAccount', expect.objectContaining({ email: 'asha@example.com', jwtToken: 'link' })],
    ]);
  });
});

describe("with Android's credential manager", () => {
  beforeEach(() => jest.replaceProperty(credentialManager, 'isOffered', true));
  afterEach(() => jest.restoreAllMocks());
  const answer = (reply: CredentialResponse) =>
    jest.spyOn(credentialManager, 'getCredentials').mockResolvedValueOnce(reply);
  const google = {
    success: true,
    type: CREDENTIAL_TYPES.GOOGLE,
    id: 'asha@example.com',
    idToken: 'token',
  };

  it.each([
    [
      'says nothing when the user closes the dialog',
      { success: false, code: 'cancelled', error: 'closed' },
      '',
    ],
    [
      'says that the phone has no account to offer',
      { success: false, code: 'ERROR', error: 'No credentials available' },
      DEFAULT_TEXT,
    ],
    ['says that an answer of another kind is of no use', { success: true }, DEFAULT_TEXT],
  ])('%s', async (_name, reply, error) => {
    answer(reply);
    const { result } = renderHook(useGoogleSignIn);
    await act(() => result.current.oAuthRegisterHandler({ flow: 'login', referralCode: null }));
    expect(result.current.error).toBe(error);
    expect(mockSend).not.toHaveBeenCalled();
  });

  it('sends the token of the chosen account, and starts a session when there is one', async () => {
    answer(google);
    mockSend.mockResolvedValueOnce({ result: { id: 4711, token: 'session' } });
    const { result } = renderHook(useGoogleSignIn);
    await act(() => result.current.oAuthRegisterHandler({ flow: 'login', referralCode: null }));
    expect(mockSend.mock.lastCall?.[0]).toMatchObject({ oAuthToken: 'token' });
    expect(useUserStore.getState().user.token).toBe('session');
  });

  it('logs in with a saved password', async () => {
    const handleSubmit = jest.fn();
    answer({
      success: true,
      type: CREDENTIAL_TYPES.PASSWORD,
      username: 'asha@example.com',
      password: 'secret',
    });
    const { result } = renderHook(() => useCredentialManager({ handleSubmit }));
    await act(() => result.current.handleCredentialManager('login'));
    expect(handleSubmit.mock.calls).toEqual([['asha@example.com', 'secret', false]]);
  });
});
