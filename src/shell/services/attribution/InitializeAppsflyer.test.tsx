/*
 * Mounts the component, places events in the real store and checks what reaches the attribution
 * service and the error reports. The store, the spies and the list of vendor calls outlive a test.
 * They are therefore reset after each one.
 */
import { act, render } from '@testing-library/react-native';
import { attribution } from '@/platform/attribution';
import { vendorCalls } from '@/platform/vendor-recorder';
import { selectAppsFlyerId, useAppsFlyerStore } from './attributionStore';
import { InitializeAppsflyer } from './InitializeAppsflyer';

const place = (eventName: string) =>
  useAppsFlyerStore.getState().actions.setAppsFlyerEvent({ eventName, eventData: {} });
const told = () => vendorCalls.map(({ call, args }) => [call, args[0]]);

afterEach(() => {
  jest.restoreAllMocks();
  useAppsFlyerStore.setState(useAppsFlyerStore.getInitialState());
  // Emptied in place, because an imported binding cannot be given a new array.
  vendorCalls.length = 0;
});

it('logs each event that it gets to see, also while another one is under way', async () => {
  let finish = () => {};
  const logged = jest.spyOn(attribution, 'logEvent').mockImplementation(
    () =>
      new Promise((resolve) => {
        // Each call replaces `finish`, so calling it below settles the second log alone. The first
        // stays open to the end, which shows that the second did not wait for it.
        finish = resolve;
      }),
  );
  render(<InitializeAppsflyer />);
  await act(async () => place('first'));
  await act(async () => place('second'));
  await act(async () => finish());
  expect(logged.mock.calls.map(([name]) => name)).toEqual(['first', 'second']);
  expect(useAppsFlyerStore.getState().appsFlyerEvent).toBeUndefined();
});

it('reports a service that fails, and goes on without an id', async () => {
  jest.spyOn(attribution, 'readInstallationId').mockRejectedValue(new Error('no id'));
  jest.spyOn(attribution, 'logEvent').mockRejectedValue(new Error('not logged'));
  render(<InitializeAppsflyer />);
  await act(async () => place('SIGNUP_SUCCESS'));
  expect(selectAppsFlyerId()).toBeUndefined();
  // The rejected id does not keep the event from being tried: both failures are reported, one
  // after the other.
  expect(told()).toEqual([
    ['start', undefined],
    ['captureException', new Error('no id')],
    ['captureException', new Error('not logged')],
  ]);
});
