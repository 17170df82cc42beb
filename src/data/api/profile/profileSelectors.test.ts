import { waitFor } from '@testing-library/react-native';
import { logIn, renderWithApi, scriptedServer } from '../testing/scriptedServer';
import { useCombinedProfileSelector } from './useCombinedProfileSelector';
import { usePreferencesSelectors } from './usePreferencesSelectors';

const render = () =>
  renderWithApi(() => ({ ...useCombinedProfileSelector(), ...usePreferencesSelectors() })).result;

beforeEach(() => {
  scriptedServer({
    'GET /v2/profile': {
      result: {
        id: 4711,
        email: 'old@example.com',
        margin_mode: 'isolated',
        preferences: { limitOrder: false, favorites: [27], vip_level: 9 },
      },
    },
    'GET /v2/users/profile': {
      result: {
        email: 'new@example.com',
        preferences: { limitOrder: true },
        is_sub_account: false,
      },
    },
    'GET /v2/users/trading_preferences': { result: { vip_level: 1, vip_discount_factor: 0.25 } },
    'GET /v2/user_bank_details': { result: { bank_details: [{}] } },
    'GET /v2/sub_accounts/total_equity': { result: [{ id: 8 }] },
  });
});

it('lays the second profile over the first, but takes preferences from the first alone', async () => {
  logIn();
  const result = render();
  await waitFor(() => {
    expect(result.current.allPreferencesSelector).toBeDefined();
    expect(result.current.basicUserDetailsSelector.email).toBe('new@example.com');
    expect(result.current.bankAccountSelector.bankAccounts).toHaveLength(1);
  });
  expect(result.current).toMatchObject({
    activeMarginMode: 'isolated',
    isSubAccountUser: false,
    kycExpiryDate: null,
    preferencesSelector: { limitOrder: false },
    userPreferencesSelector: { limitOrder: false, marketOrder: true, favorites: [27] },
    allPreferencesSelector: { vip_level: 9, vip_discount_factor: 0.25 },
  });
  expect(result.current.profileSelectorByProp('id')).toBe(4711);
});

it('tells nothing of a user while nobody is logged in', () => {
  expect(render().current).toMatchObject({
    allProfileData: {},
    activeMarginMode: null,
    basicUserDetailsSelector: { email: '', firstName: '', uid: 0 },
    preferencesSelector: null,
    isSubAccountUser: null,
    userPreferencesSelector: undefined,
    tradePreferencesSelector: undefined,
    allPreferencesSelector: undefined,
  });
});
