import { useRef } from 'react';

/**
 * For what a press sends: a second press can come before the button shows that it is busy, and each
 * request may count as an attempt. `send` calls back when its answer is there.
 */
export function useOneAtATime() {
  const isUnderWay = useRef(false);
  return (send: (onAnswer: () => void) => void) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    send(() => {
      isUnderWay.current = false;
    });
  };
}
