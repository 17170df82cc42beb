/*
 * Walks one box through a late stored value, a write that succeeds and one that fails; each step
 * starts from what the former left.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCheckMark } from './useCheckMark';

it('flips at once, keeps what was written, goes back when the write fails, and follows what is stored', async () => {
  const { result, rerender } = renderHook(useCheckMark, { initialProps: false });
  const isChecked = () => result.current[0];
  const flip = (write?: unknown) => act(async () => result.current[1](write));

  // The stored value arrives late.
  rerender(true);
  expect(isChecked()).toBe(true);

  await flip(Promise.resolve());
  expect(isChecked()).toBe(false);
  rerender(false);
  expect(isChecked()).toBe(false);

  // Keeps the promise's `reject` within reach, so the flipped box can be seen before the write
  // fails.
  let fail = () => {};
  await flip(new Promise((_resolve, reject) => (fail = () => reject(new Error('refused')))));
  expect(isChecked()).toBe(true);
  await act(async () => fail());
  expect(isChecked()).toBe(false);
});
