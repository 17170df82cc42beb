import { useCallback, useEffect, useRef, useState } from 'react';

/** Hands on what a request answers, but nothing to those who have left meanwhile. */
export type AnswerOf = <Answer>(request: Promise<Answer>) => Promise<Answer>;

/**
 * What a press on a button sets going: one at a time, however fast the presses come, and given up by
 * leaving the screen. Going on to the next screen is not leaving.
 */
export function useAttempt() {
  const isOpen = useRef(false);
  const isUnderWay = useRef(false);
  const [isRunning, setIsRunning] = useState(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const run = useCallback(async (attempt: (answerOf: AnswerOf) => Promise<void>) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsRunning(true);
    try {
      await attempt((request) => whileWanted(request, isOpen));
    } finally {
      isUnderWay.current = false;
      setIsRunning(false);
    }
  }, []);

  return { run, isRunning };
}

/** Never settles for those who have left, so that nothing after it happens. */
const whileWanted = <Answer>(request: Promise<Answer>, isWanted: { current: boolean }) =>
  new Promise<Answer>((resolve, reject) => {
    request.then(
      (answer) => isWanted.current && resolve(answer),
      (failure) => isWanted.current && reject(failure),
    );
  });
