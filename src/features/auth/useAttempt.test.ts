/*
 * Checks when useAttempt lets a press through: not during a request or the short rest after it,
 * but again once the rest is over or the login has changed.
 */
import { act, renderHook } from '@testing-library/react-native';
import { presentLoginChanged } from '@/data/api/session/presentLogin';
import { useAttempt } from './useAttempt';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function setUp() {
  const { result } = renderHook(useAttempt);
  const answers: (() => void)[] = [];
  // The void keeps act from waiting for the request, which stays open until a test calls its entry
  // in answers.
  const press = () => act(async () => void result.current.run(() => request()));
  const request = () => new Promise<void>((resolve) => answers.push(resolve));
  return { answers, press, result };
}

it('sends one request for a double tap, however quick the answer, and takes the next press', async () => {
  const { answers, press, result } = setUp();
  await press();
  await press();
  // The answer is in, but the rest timer has not fired, so the third press is still ignored.
  await act(async () => answers[0]?.());
  await press();
  expect(answers).toHaveLength(1);
  expect(result.current.isRunning).toBe(true);

  act(() => jest.runAllTimers());
  expect(result.current.isRunning).toBe(false);
  await press();
  expect(answers).toHaveLength(2);
});

it('takes the next press after a login has come from elsewhere, which silences the request', async () => {
  const { answers, press } = setUp();
  await press();
  await act(async () => {
    presentLoginChanged();
    jest.runAllTimers();
  });
  await press();
  expect(answers).toHaveLength(2);
});
