import { useCallback, useState } from 'react';

/** State of several fields; the setter merges the fields it gets. */
export function useSetState<State extends object>(initial: State) {
  const [state, setState] = useState(initial);
  const merge = useCallback(
    (fields: Partial<State>) => setState((current) => ({ ...current, ...fields })),
    [],
  );
  return [state, merge] as const;
}
