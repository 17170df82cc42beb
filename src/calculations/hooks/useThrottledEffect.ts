import { type DependencyList, type EffectCallback, useEffect, useState } from 'react';

import { useDidUpdateEffect } from './useDidUpdateEffect';
import { useThrottleFn } from './useThrottleFn';

/** An effect that follows changes of its inputs at most every `interval` milliseconds. */
export function useThrottledEffect(effect: EffectCallback, inputs: DependencyList, interval = 500) {
  const [marker, setMarker] = useState({});
  const { run } = useThrottleFn(() => setMarker({}), interval);

  useEffect(
    () => run(),
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names the inputs.
    inputs,
  );

  useDidUpdateEffect(effect, [marker]);
}
