/*
 * Checks which answers to a write still count. The first group changes the login while a request
 * is under way and looks at the outcome, the cached profile and the toasts; the second closes the
 * screen of a sign-in step before or during its request.
 */
import { act } from '@testing-library/react-native';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import { queryClient } from '../cache/queryClient';
import { ports } from '../ports';
import { useUserPreferencesMutation } from '../profile/profileWrites';
import { handleLogout } from '../session/useLogout';
import { useForgotPassword } from '../sign-in/passwords';
import { late, logIn, refusal, renderWithApi, scriptedServer } from '../testing/scriptedServer';
import { sendWrite } from '../testing/sendWrite';
import { isGivenUp } from './whileWanted';

const PREFERENCES = 'POST /v2/profile/update_preferences';
const CHANGE = { preferences: { favorites: [27] } };
const cachedProfile = () => queryClient.getQueryData([CACHE_KEYS.PROFILE]);
const profileOf = (id: number) => ({ result: { id, ...CHANGE } });

let notices: jest.SpyInstance;
beforeEach(() => {
  notices = jest.spyOn(ports.toast, 'handleErrorToast').mockClear();
});

// The last column tells whether the answer still counts for the login that sent the write.
it.each<[string, () => void, boolean]>([
  ['a switch of accounts', () => logIn({ id: 2 }), false],
  ['a logout', handleLogout, false],
  [
    'a logout and a login of the same user',
    () => {
      handleLogout();
      logIn({ id: 1 });
    },
    false,
  ],
  ['a renewed token, which is the same login', () => logIn({ id: 1, token: 'renewed' }), true],
])('an answer after %s', async (_name, meanwhile, counts) => {
  for (const answer of [() => Response.json(profileOf(1)), refusal('unauthorized', 401)]) {
    logIn({ id: 1 });
    // The cache is shared between rounds, so a profile left by an earlier one would hide whether
    // this answer was stored.
    queryClient.removeQueries({ queryKey: [CACHE_KEYS.PROFILE] });
    notices.mockClear();
    const isRefusal = answer().status === 401;
    scriptedServer({
      [PREFERENCES]: () => {
        // The login changes once the request has reached the server but before its answer, the
        // moment at which the answer loses its owner.
        meanwhile();
        return answer();
      },
    });
    // A failure is turned into a plain value, so one check can judge both endings.
    const outcome = await sendWrite(useUserPreferencesMutation, CHANGE).catch((failure) => failure);

    expect(isGivenUp(outcome)).toBe(!counts);
    expect(cachedProfile()).toEqual(counts && !isRefusal ? profileOf(1) : undefined);
    expect(notices).toHaveBeenCalledTimes(counts && isRefusal ? 1 : 0);
  }
});

describe('a step of signing in whose screen was closed', () => {
  const FORGOT = 'POST /v2/forgot_password';
  const FORM = { email: 'asha@example.com', recaptcha_response: 'human' };

  const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

  it.each([
    ['before it was sent', 0],
    ['before its answer', 1],
  ])('%s ends without a word', async (_name, expectedRequests) => {
    const server = scriptedServer({
      [FORGOT]: () => late(50, refusal('busy')())(),
    });
    const screen = renderWithApi(useForgotPassword);
    const { mutateAsync } = screen.result.current;
    // Stands for success and failure alike; it must stay uncalled, so the promise of an abandoned
    // step never settles.
    const told = jest.fn();
    const send = () => mutateAsync(FORM).then(told, told);
    if (expectedRequests > 0) {
      act(() => void send());
      // After 10 ms the request is out, but its answer, due after 50 ms, is not yet back when the
      // screen closes.
      await pause(10);
    }
    screen.unmount();
    if (expectedRequests === 0) void send();
    // Longer than the 50 ms of the reply, so a late answer would have shown itself by now.
    await pause(100);

    expect(server.requestsTo(FORGOT)).toHaveLength(expectedRequests);
    expect([told, notices].map(({ mock }) => mock.calls)).toEqual([[], []]);
  });
});
