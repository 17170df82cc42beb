/*
 * Checks the badge against a scripted server and a real navigator: which text a profile leads to,
 * where a press goes, and when the profile is fetched again. The cases share the query client, the
 * navigation ref and the click mock, so each sets its own answers and logs in before it renders
 * the badge.
 */
import '@/config/texts/i18n';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { MAIN_STACK } from '@/config/names/routeNames';
import { queryClient } from '@/data/api/cache/queryClient';
import { ApiProviders, logIn, scriptedServer } from '@/data/api/testing/scriptedServer';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { KycStatusButton } from './KycStatusButton';

const Stack = createNativeStackNavigator();
const onVerificationClick = jest.fn();
/**
 * Wrapped because a navigator's screen is given as a component, which leaves no place for the
 * handler. It stands at module level so that the type stays the same and the screen is not mounted
 * anew.
 */
const Badge = () => <KycStatusButton handleIdentityVerificationClick={onVerificationClick} />;
const Nothing = () => null;

const showBadge = () =>
  render(
    <ApiProviders>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={MAIN_STACK.ACCOUNT} component={Badge} />
          <Stack.Screen name={MAIN_STACK.REKYC_DETAILS_VERIFICATION} component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </ApiProviders>,
  );

// The mock lives as long as the module, and the exact call counts below would otherwise include
// earlier presses.
beforeEach(() => onVerificationClick.mockClear());

// The last column tells whether a press opens the renewal or calls the handler. The fourth row has
// both flags: the text follows the provisional state, the press the renewal.
it.each([
  ['Verified', { is_kyc_done: true }, false],
  ['Renew KYC', { is_kyc_done: false, is_kyc_refresh_required: true }, true],
  ['Get Verified', { is_kyc_done: false, country: 'India' }, false],
  ['Prov. Verified', { is_kyc_provisioned: true, is_kyc_refresh_required: true }, true],
])('shows "%s" and leads to the step that is due', async (text, profile, isRenewal) => {
  scriptedServer({
    'GET /v2/profile': { result: { id: 4711, ...profile } },
    'GET /v2/users/profile': { result: {} },
  });
  logIn();
  showBadge();

  // The text may change while a profile is still loading, so the press waits until no query is
  // running.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  fireEvent.press(await screen.findByText(text));
  expect(onVerificationClick).toHaveBeenCalledTimes(isRenewal ? 0 : 1);
  expect(navigationRef.getCurrentRoute()?.name).toBe(
    isRenewal ? MAIN_STACK.REKYC_DETAILS_VERIFICATION : MAIN_STACK.ACCOUNT,
  );
});

it('says nothing before the profile is there, and follows a verification that the user comes back from', async () => {
  const server = scriptedServer({
    'GET /v2/profile': { result: { id: 4711, is_kyc_done: false } },
    'GET /v2/users/profile': { result: {} },
  });
  logIn();
  showBadge();
  // Looked up right after rendering, before an answer can have arrived.
  expect(screen.queryByText('Get Verified')).toBeNull();
  await screen.findByText('Get Verified');

  // The new answer is in place before the screen is left, so the fetch on coming back already
  // finds it.
  server.answer('GET /v2/profile', { result: { id: 4711, is_kyc_done: true } });
  // Two separate acts, so that the badge's screen really loses the focus before it gets it back.
  const lookElsewhere = () => {
    act(() => navigationRef.navigate(MAIN_STACK.REKYC_DETAILS_VERIFICATION));
    act(() => navigationRef.goBack());
  };
  lookElsewhere();
  await screen.findByText('Verified');

  // Nothing is to follow any more.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  lookElsewhere();
  // Read at once, without waiting: a fetch started by the return would still be counted here.
  expect(queryClient.isFetching()).toBe(0);
});
