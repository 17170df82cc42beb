import { useEffect, useState } from 'react';

interface Store<State> {
  getState(): State;
  subscribe(listener: () => void): () => void;
}

/**
 * The state of a store, once the screen has shown whatever else changed with it. For what takes
 * longer to draw than an answer to a touch may take.
 */
export function useLateState<State extends object>(store: Store<State>): State {
  const [state, setState] = useState(() => store.getState());
  useEffect(() => {
    let frame = 0;
    let timer: ReturnType<typeof setTimeout> | undefined;
    function cancel() {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    }
    function follow() {
      cancel();
      frame = requestAnimationFrame(() => {
        timer = setTimeout(() => setState(store.getState()));
      });
    }
    follow();
    const unsubscribe = store.subscribe(follow);
    return () => {
      unsubscribe();
      cancel();
    };
  }, [store]);
  return state;
}
