import { useEffect, useState } from 'react';

/**
 * Whether an element differs from the one last seen at its place. Elements added at the end do not
 * count as a change.
 */
export function useArrayDeepCompare(array: readonly unknown[]) {
  const [seen, setSeen] = useState<readonly unknown[]>();
  const changed = !seen || seen.some((element, index) => !Object.is(element, array[index]));

  useEffect(() => {
    if (changed) setSeen([...array]);
  }, [changed, array]);

  return changed;
}
