import { act, renderHook } from '@testing-library/react-native';
import { checkAuthTokenExpiryAndLogout } from '@/data/api/session/expiredLogin';
import { logIn } from '@/data/api/testing/scriptedServer';
import { vendorCalls } from '@/platform/vendor-recorder';
import { useMoengageInit } from '../engagement/engagement';
import { connectSignOut } from './connectSignOut';

it('forgets the user of an expired login at each outside service', async () => {
  connectSignOut();
  logIn({ id: 4711, token: 'SECRET', expires_at: Math.floor(Date.now() / 1000) - 60 });
  vendorCalls.length = 0;

  act(checkAuthTokenExpiryAndLogout);
  renderHook(useMoengageInit);
  await new Promise(requestAnimationFrame);

  expect(vendorCalls.map(({ service, call }) => `${service} ${call}`)).toEqual([
    'crash-reporting setUser',
    // It would lose a logout that comes before its start.
    'engagement start',
    'engagement logOut',
    'product-analytics flush',
    'product-analytics reset',
    'product-analytics registerSuperProperties',
  ]);
  expect(JSON.stringify(vendorCalls)).not.toContain('SECRET');
});
