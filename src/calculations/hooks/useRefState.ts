import { useCallback, useRef, useState } from 'react';

/** `[state, setState, ref]`: `ref.current` has a new value at once, before the next render. */
export function useRefState<T>(initial: T) {
  const [state, setState] = useState(initial);
  const ref = useRef(initial);
  const set = useCallback((value: T) => {
    ref.current = value;
    setState(() => value);
  }, []);
  return [state, set, ref] as const;
}
