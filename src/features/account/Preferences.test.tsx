/*
 * Tests both preference screens against a scripted server, from the press of a box to the request,
 * the toast and the event that follow. Most tests begin with open, which scripts the answers,
 * renders the screen and waits until stored values show; show alone renders without waiting. The
 * toast spies and the news listener are shared by all tests and cleared after each.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { appEventBus } from '@/config/names/appEventBus';
import { EVENT_NAMES } from '@/config/names/appEvents';
import { ApiProviders, logIn, refusal, scriptedServer } from '@/data/api/testing/scriptedServer';
import { toastCards } from '@/design-system/toasts/useToast';
import { NotificationPreferences } from './NotificationPreferences';
import { Preferences } from './Preferences';

const USER = 'POST /v2/profile/update_preferences';
const TRADE = 'PUT /v2/users/trading_preferences';
/**
 * Holds no notification_preferences, so the push box of adl starts off while its e-mail box starts
 * on.
 */
const tradeRecord = { default_auto_topup: true, email_preferences: { adl: true } };
const Stack = createNativeStackNavigator();
/**
 * The empty implementation keeps real toasts from appearing. clearAllMocks forgets the calls but
 * leaves this in place for the next test.
 */
const success = jest.spyOn(toastCards, 'success').mockImplementation();
const error = jest.spyOn(toastCards, 'error').mockImplementation();
const news = jest.fn();

beforeEach(() => appEventBus.on(EVENT_NAMES.USER_PROFILE_UPDATE, news));
afterEach(() => {
  appEventBus.off(EVENT_NAMES.USER_PROFILE_UPDATE, news);
  jest.clearAllMocks();
});

async function open(Screen: ComponentType) {
  const server = scriptedServer({
    'GET /v2/profile': { result: { id: 7, preferences: { showOrderOnChart: false } } },
    'GET /v2/users/profile': { result: {} },
    'GET /v2/users/trading_preferences': { result: tradeRecord },
    [USER]: { result: { id: 7, preferences: { showOrderOnChart: true } } },
    [TRADE]: { result: { ...tradeRecord, default_auto_topup: false } },
  });
  show(Screen);
  // Both boxes are on in tradeRecord, so a checked box proves that the record has arrived.
  // Pressing earlier would test the loading state instead.
  const stored = Screen === Preferences ? 'default_auto_topup' : 'adl-first-box';
  await waitFor(() => expect(screen.getByTestId(stored)).toBeChecked());
  return server;
}

function show(Screen: ComponentType) {
  logIn();
  render(
    <ApiProviders>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Opened" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </ApiProviders>,
  );
}

/**
 * Drops source and version from each body, so that the expectations name only the preference that
 * was changed.
 */
const bodiesOf = (server: ReturnType<typeof scriptedServer>, route: string) =>
  server.requestsTo(route).map(({ body }) => {
    const { source: _source, version: _version, ...sent } = body as Record<string, unknown>;
    return sent;
  });

// Each row gives the screen, the box, the route, the body expected there and the payload of the
// event. User flags are announced by name and value, trade preferences only as isTradePreference.
it.each([
  [
    'a flag that is off',
    Preferences,
    'showOrderOnChart',
    USER,
    { preferences: { showOrderOnChart: true } },
    { showOrderOnChart: true },
  ],
  [
    'a flag that the exchange does not know yet',
    Preferences,
    'positionForSocialShare',
    USER,
    { preferences: { positionForSocialShare: true } },
    { positionForSocialShare: true },
  ],
  [
    'a trade preference that is on',
    Preferences,
    'default_auto_topup',
    TRADE,
    { default_auto_topup: false },
    { isTradePreference: true },
  ],
  [
    'e-mails of one kind',
    NotificationPreferences,
    'adl-first-box',
    TRADE,
    { email_preferences: { adl: false } },
    { isTradePreference: true },
  ],
  [
    'push messages of the same kind',
    NotificationPreferences,
    'adl-second-box',
    TRADE,
    { notification_preferences: { adl: true } },
    { isTradePreference: true },
  ],
])('sends once, and that key alone: %s', async (_name, Screen, box, route, body, told) => {
  const server = await open(Screen);
  fireEvent.press(screen.getByTestId(box));
  // The second press comes before any answer to the first. It must neither send again nor flip the
  // box back.
  fireEvent.press(screen.getByTestId(box));
  await waitFor(() => expect(success).toHaveBeenCalledTimes(1));
  expect(bodiesOf(server, route)).toEqual([body]);
  expect(news.mock.calls).toEqual([[told]]);
});

it('shows again what the exchange holds when a change fails, and can try once more', async () => {
  const server = await open(Preferences);
  // Replaced only after open, since the screen has to load first.
  server.answer(TRADE, refusal('slow_down', 429));
  const box = screen.getByTestId('default_auto_topup');
  for (const attempt of [1, 2]) {
    fireEvent.press(box);
    // The box turns off at once, before the refusal arrives, and must come back on after it.
    expect(box).not.toBeChecked();
    await waitFor(() => expect(error).toHaveBeenCalledTimes(attempt));
    await waitFor(() => expect(box).toBeChecked());
    // Gives pending updates 20 ms to settle inside act before the next attempt.
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  }
  // Both bodies say false: the second attempt starts again from the restored true, not from the
  // failed false.
  expect(bodiesOf(server, TRADE)).toEqual([
    { default_auto_topup: false },
    { default_auto_topup: false },
  ]);
  expect(news).not.toHaveBeenCalled();
});

it('changes nothing before it knows what is on, and keeps asking', async () => {
  // Must come before rendering, so that the timers which ask again are fake ones too.
  jest.useFakeTimers();
  const server = scriptedServer({
    'GET /v2/users/trading_preferences': refusal('internal_server_error', 500),
    [TRADE]: { result: tradeRecord },
  });
  show(NotificationPreferences);
  const box = screen.getByTestId('marketing-first-box');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // The record has not loaded, so this press must have no effect, now or later.
  fireEvent.press(box);
  expect(box).not.toBeChecked();

  server.answer('GET /v2/users/trading_preferences', { result: tradeRecord });
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  fireEvent.press(box);
  expect(box).toBeChecked();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // A single body shows that the early press was not kept and sent afterwards. Marketing is absent
  // from the record, counts as off and so is sent as true.
  expect(bodiesOf(server, TRADE)).toEqual([{ email_preferences: { marketing: true } }]);
  jest.useRealTimers();
});

it('says nothing of a change whose user has gone', async () => {
  const server = await open(Preferences);
  // The user changes while the request is being answered, so a successful answer reaches someone
  // else's session.
  server.answer(USER, () => {
    logIn({ id: 4712 });
    return { result: {} };
  });
  fireEvent.press(screen.getByTestId('showOrderOnChart'));
  await waitFor(() => expect(server.requestsTo(USER)).toHaveLength(1));
  // Silence can only be checked after waiting: without these 50 ms the test would pass before the
  // answer had been handled.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect([news, success, error].flatMap(({ mock }) => mock.calls)).toEqual([]);
});
