import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** An effect that runs when an input has changed, never after the first render. */
export function useDidUpdateEffect(effect: EffectCallback, inputs: DependencyList = []) {
  const isFirst = useRef(true);
  useEffect(
    () => {
      if (!isFirst.current) return effect();
      isFirst.current = false;
    },
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names the inputs.
    inputs,
  );
}
