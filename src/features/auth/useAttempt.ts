import { useCallback, useEffect, useRef, useState } from 'react';
import { presentLogin } from '@/data/api/session/presentLogin';

/** The second half of a double tap may come after a quick answer, while the next screen is on its way. */
const REST_MS = 300;

export interface Attempt {
  run(attempt: () => Promise<void>): Promise<void>;
  isRunning: boolean;
}

/**
 * What a press on a button sets going: one attempt at a time, however fast the presses come. An attempt
 * that is given up ends without a word, for its requests never answer.
 */
export function useAttempt(): Attempt {
  const isUnderWay = useRef(false);
  const [isRunning, setIsRunning] = useState(false);
  const setUnderWay = useCallback((isBusy: boolean) => {
    isUnderWay.current = isBusy;
    setIsRunning(isBusy);
  }, []);

  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const end = useCallback(() => {
    clearTimeout(rest.current);
    rest.current = setTimeout(() => setUnderWay(false), REST_MS);
  }, [setUnderWay]);

  // Requests belong to the login of their moment too. After it they stay silent on an open screen.
  useEffect(() => {
    const stop = presentLogin.subscribe(end);
    return () => {
      stop();
      clearTimeout(rest.current);
    };
  }, [end]);

  const run = useCallback(
    async (attempt: () => Promise<void>) => {
      if (isUnderWay.current) return;
      clearTimeout(rest.current);
      setUnderWay(true);
      try {
        await attempt();
      } finally {
        end();
      }
    },
    [setUnderWay, end],
  );

  return { run, isRunning };
}
