import { useCallback, useState } from 'react';

/** `[flag, toggle, close]`. Buttons take `toggle` as their press handler; it ignores arguments. */
export function useToggle(initial = false) {
  const [flag, setFlag] = useState(initial);
  const toggle = useCallback(() => setFlag((current) => !current), []);
  const close = useCallback(() => setFlag(false), []);
  return [flag, toggle, close] as const;
}
