import { act, waitFor } from '@testing-library/react-native';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { useAllActiveLoginsQuery } from '../account/sessionQueries';
import { queryClient } from '../cache/queryClient';
import { useUidStore } from '../device/uidStore';
import { useProfileQuery } from '../profile/useProfileQuery';
import { logIn, refusal, renderWithApi, scriptedServer } from '../testing/scriptedServer';
import { sendWrite } from '../testing/sendWrite';
import { useIpDetails, useLoginMutate, useSendVerificationCodeOnPhone } from './login';
import { useLogoutFromAllSessionsMutation, useLogoutMutation } from './logout';
import { useResetPasswordMutation } from './passwords';
import { useGoogleUserInfo, useLinkAccount, useSocialAuthentication } from './socialSignIn';

const SOCIAL = {
  deviceOSType: 'android',
  oAuthToken: 'abc',
  redirectUri: 'https://app.test/login',
};
const SOCIAL_BODY = {
  country: 'India',
  device_os_type: 'android',
  oauth_token: 'abc',
  tracking_info: {},
};

it.each([
  [
    'a Google sign-in',
    () => sendWrite(useSocialAuthentication, { ...SOCIAL, oAuthProvider: 'google' }),
    'POST /v2/oauth/register',
    { ...SOCIAL_BODY, oauth: 'google' },
  ],
  [
    'an Apple sign-in, which alone names where it returns to',
    () => sendWrite(useSocialAuthentication, { ...SOCIAL, oAuthProvider: 'apple' }),
    'POST /v2/oauth/register',
    { ...SOCIAL_BODY, oauth: 'apple', redirect_uri: 'https://app.test/login' },
  ],
  [
    'an account link',
    () =>
      sendWrite(useLinkAccount, {
        email: 'demo@example.com',
        jwtToken: 'link',
        password: 'secret',
        recaptchaToken: 'human',
      }),
    'POST /v2/oauth/add_to_existing_account',
    {
      email: 'demo@example.com',
      jwt_token: 'link',
      password: 'secret',
      recaptcha_response: 'human',
    },
  ],
  [
    'the wish for a code by phone',
    () =>
      sendWrite(useSendVerificationCodeOnPhone, { pre2faToken: 'p2fa', email: 'not sent' } as {
        pre2faToken: string;
      }),
    'POST /v2/login/verification_code_on_phone_number',
    { pre_2fa_token: 'p2fa' },
  ],
  [
    'a new password before the device is known',
    () =>
      sendWrite(useResetPasswordMutation, {
        code: '123456',
        email: 'demo@example.com',
        new_password: 'secret',
      }),
    'POST /v2/reset_password',
    {
      code: '123456',
      email: 'demo@example.com',
      new_password: 'secret',
      device_os_type: 'android',
      user_agent: expect.any(String),
    },
  ],
])('sends %s', async (_name, send, route, body) => {
  useUidStore.getState().resetUid();
  const login = { token: 'token-4711' };
  const server = scriptedServer({ [route]: { ...login, result: login } });
  await send();

  const [request] = server.requestsTo(route);
  expect(request?.body).toEqual({ ...body, source: 'mobile_app', version: expect.any(String) });
});

it.each([{}, null, { result: null }, { result: { id: 4711 } }])(
  'takes the answer %j for a failed login',
  async (answer) => {
    scriptedServer({ 'POST /v2/login': answer, 'POST /v2/oauth/add_to_existing_account': answer });
    const form = { email: 'demo@example.com', password: 'secret', recaptcha_response: 'human' };
    await expect(sendWrite(useLoginMutate, form)).rejects.toThrow();
    await expect(
      sendWrite(useLinkAccount, { ...form, jwtToken: 'link', recaptchaToken: 'human' }),
    ).rejects.toThrow();
  },
);

it.each([
  ['the IP check', () => sendWrite(useIpDetails, 'human'), 'POST /v2/ip_details', {}],
  [
    'Google',
    () => sendWrite(useGoogleUserInfo, { accessToken: 'google-token' }),
    'GET /oauth2/v3/userinfo',
    { access_token: 'google-token' },
  ],
])('keeps the token of the exchange from %s', async (_name, send, route, query) => {
  const server = scriptedServer({ [route]: {} });
  logIn();
  await send();

  const [request] = server.requestsTo(route);
  expect(request?.headers.authorization).toBeUndefined();
  expect(request?.query).toEqual(query);
});

describe('a logout at the server', () => {
  const PROFILE = [CACHE_KEYS.PROFILE];
  const logOut = async (onLoggedOut: () => void, answer = () => Response.json({})) => {
    const server = scriptedServer({
      'GET /v2/profile': { result: { id: 4711 } },
      'POST /v2/logout': answer,
    });
    logIn();
    const { result } = renderWithApi(() => ({
      profile: useProfileQuery(),
      write: useLogoutMutation(onLoggedOut),
    }));
    await waitFor(() => expect(result.current.profile.isSuccess).toBe(true));
    await act(() => result.current.write.mutateAsync().catch(() => undefined));
    return server;
  };

  it('has emptied the cache of the user when it reports back', async () => {
    const cachedAtTheEnd = jest.fn(() => queryClient.getQueryData(PROFILE));
    await logOut(cachedAtTheEnd);
    expect(cachedAtTheEnd).toHaveReturnedWith(undefined);
  });

  it('loads the screen anew after a refusal, and does not report back', async () => {
    const onLoggedOut = jest.fn();
    const server = await logOut(onLoggedOut, refusal('busy'));
    await waitFor(() => expect(server.requestsTo('GET /v2/profile')).toHaveLength(2));
    expect(onLoggedOut).not.toHaveBeenCalled();
  });
});

it('has read the list of logins again when all of them were ended, shown or not', async () => {
  const server = scriptedServer({
    'GET /v2/all_active_logins': { result: ['phone', 'laptop'] },
    'POST /v2/logout_all': {},
  });
  const list = renderWithApi(useAllActiveLoginsQuery);
  await waitFor(() => expect(list.result.current.isSuccess).toBe(true));
  list.unmount();

  server.answer('GET /v2/all_active_logins', { result: ['phone'] });
  const { result } = renderWithApi(useLogoutFromAllSessionsMutation);
  await act(() => result.current.mutateAsync());
  expect(queryClient.getQueryData([CACHE_KEYS.ALL_ACTIVE_LOGINS])).toEqual({ result: ['phone'] });
});
