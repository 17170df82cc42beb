import { notifyManager } from '@tanstack/react-query';
import { act } from '@testing-library/react-native';
import { renderWithApi } from './scriptedServer';

// A screen hears of an outcome before `act` ends, not in a timer after it.
notifyManager.setScheduler(queueMicrotask);

/** Sends one write as a screen does, and gives what the screen gets. */
export async function sendWrite<Values, Data>(
  useWrite: () => { mutateAsync(values: Values): Promise<Data> },
  values: Values,
): Promise<Data> {
  const { result } = renderWithApi(useWrite);
  return await act(() => result.current.mutateAsync(values));
}
