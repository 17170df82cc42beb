/*
 * Renders a boundary around a child that throws whatever `failure` holds, then checks the texts on
 * screen, the analytics calls and the query cache. `Child` reads `failure` at each draw, so a test
 * sets it before `render` and can change it between two presses of the reset button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { queryClient } from '@/data/api/cache/queryClient';
import { ApiError } from '@/data/api/http/ApiError';
import { VantuErrorBoundary } from './VantuErrorBoundary';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to an outer variable when
 * the name starts with `mock`.
 */
const mockTrack = jest.fn();
// With `isDevMode` true the boundary returns its children bare, and the throw would end the test.
jest.mock('@/config/environment/appConstants', () => ({
  ...jest.requireActual('@/config/environment/appConstants'),
  isDevMode: false,
}));
jest.mock('@/config/reporting/analytics', () => ({
  useTrackMixPanelEvent: () => mockTrack,
}));

let failure: unknown;
function Child() {
  if (failure) throw failure;
  return null;
}
const guarded = (
  <VantuErrorBoundary>
    <Child />
  </VantuErrorBoundary>
);

beforeEach(() => {
  mockTrack.mockClear();
  // React reports every caught error too.
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

it.each([
  ['a server failure', new ApiError(undefined, 503), 'Internal Server Error', /^We encountered/],
  ['any other', new Error('No such market'), 'Something went wrong :(', /"No such market"/],
])('explains %s', (_name, error, title, details) => {
  failure = error;
  render(guarded);
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.getByText(details)).toBeTruthy();
});

it('neither shows nor sends the answer of the server', () => {
  failure = new ApiError({ error: { message: 'ravi@example.com is unknown' } }, 404);
  render(guarded);
  expect(screen.queryByText(/ravi/)).toBeNull();
  expect(mockTrack).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(mockTrack.mock.calls)).not.toContain('ravi');
  expect(JSON.stringify(mockTrack.mock.calls)).toContain('404');
});

it('draws the children again on request, without the answers so far, and reports each failure', () => {
  failure = new Error('No such market');
  render(guarded);
  fireEvent.press(screen.getByTestId('error-reset/button'));
  expect(mockTrack).toHaveBeenCalledTimes(2);

  // The first press threw again, which made the second report. Now the child can draw, so this
  // press ends in a recovered tree.
  failure = undefined;
  queryClient.setQueryData(['withdrawals'], { result: {} });
  fireEvent.press(screen.getByTestId('error-reset/button'));
  expect(screen.queryByText('Woops!')).toBeNull();
  expect(queryClient.getQueryData(['withdrawals'])).toBeUndefined();
});
