import { act, renderHook } from '@testing-library/react-native';
import { presentLoginChanged } from '@/data/api/session/presentLogin';
import { useAttempt } from './useAttempt';

function setUp() {
  const { result } = renderHook(useAttempt);
  const answers: (() => void)[] = [];
  const press = () => act(async () => void result.current.run(() => request()));
  const request = () => new Promise<void>((resolve) => answers.push(resolve));
  return { answers, press, result };
}

it('sends one request for two presses, and takes the next press after its answer', async () => {
  const { answers, press, result } = setUp();
  await press();
  await press();
  expect(answers).toHaveLength(1);
  expect(result.current.isRunning).toBe(true);

  await act(async () => answers[0]?.());
  expect(result.current.isRunning).toBe(false);
  await press();
  expect(answers).toHaveLength(2);
});

it('takes the next press after a login has come from elsewhere, which silences the request', async () => {
  jest.useFakeTimers();
  const { answers, press } = setUp();
  await press();
  await act(async () => {
    presentLoginChanged();
    jest.runAllTimers();
  });
  await press();
  expect(answers).toHaveLength(2);
  jest.useRealTimers();
});
