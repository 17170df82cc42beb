import { useEffect, useRef } from 'react';

/** Whether this is the first render. */
export function useFirstMountState() {
  const isFirst = useRef(true);
  useEffect(() => {
    isFirst.current = false;
  }, []);
  return isFirst.current;
}
