import { act, renderHook } from '@testing-library/react-native';
import { useAttempt } from './useAttempt';

function press() {
  const { result, unmount } = renderHook(useAttempt);
  const requests: ((answer: string) => void)[] = [];
  const answers: string[] = [];
  const submit = () =>
    result.current.run(async (answerOf) => {
      const request = new Promise<string>((resolve) => requests.push(resolve));
      answers.push(await answerOf(request));
    });
  return { answers, requests, result, submit, unmount };
}

it('sends one request for two presses, and takes the next press after its answer', async () => {
  const { answers, requests, result, submit } = press();
  await act(async () => {
    submit();
    submit();
  });
  expect(requests).toHaveLength(1);
  expect(result.current.isRunning).toBe(true);

  await act(async () => requests[0]?.('first'));
  expect(result.current.isRunning).toBe(false);
  await act(async () => void submit());
  await act(async () => requests[1]?.('second'));
  expect(answers).toEqual(['first', 'second']);
});

it('does nothing with an answer once the screen has been left', async () => {
  const { answers, requests, submit, unmount } = press();
  await act(async () => void submit());
  unmount();
  await act(async () => requests[0]?.('late'));
  expect(answers).toEqual([]);
});
