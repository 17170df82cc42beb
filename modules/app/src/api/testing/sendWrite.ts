import { notifyManager } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import { renderWithApi } from './scriptedServer';

// A screen hears of an outcome before `act` ends, not in a timer after it.
notifyManager.setScheduler(queueMicrotask);

/** Sends one write as a screen does. */
export async function sendWrite<Values>(
  useWrite: () => { mutateAsync(values: Values): Promise<unknown> },
  values: Values,
) {
  const { result } = renderWithApi(useWrite);
  await act(() => result.current.mutateAsync(values));
}
