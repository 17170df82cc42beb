import { useCallback, useEffect, useRef, useState } from 'react';
import { presentLogin } from '@/data/api/session/presentLogin';

/** Until the screen that follows a login has come. */
const LEAVING_MS = 100;

/**
 * What a press on a button sets going: one attempt at a time, however fast the presses come. An attempt
 * that is given up ends without a word, for its requests never answer.
 */
export function useAttempt() {
  const isUnderWay = useRef(false);
  const [isRunning, setIsRunning] = useState(false);
  const setUnderWay = useCallback((isBusy: boolean) => {
    isUnderWay.current = isBusy;
    setIsRunning(isBusy);
  }, []);

  // Requests belong to the login of their moment too. After it they stay silent on an open screen.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stop = presentLogin.subscribe(() => {
      timer = setTimeout(() => setUnderWay(false), LEAVING_MS);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [setUnderWay]);

  const run = useCallback(
    async (attempt: () => Promise<void>) => {
      if (isUnderWay.current) return;
      setUnderWay(true);
      try {
        await attempt();
      } finally {
        setUnderWay(false);
      }
    },
    [setUnderWay],
  );

  return { run, isRunning };
}
