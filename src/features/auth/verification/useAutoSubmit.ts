import { useEffect, useState } from 'react';
import { useLatestCallback } from '@/calculations/hooks/useLatestCallback';
import { notePressToCome } from '@/design-system/screen/doubleTaps';

interface AutoSubmit {
  isComplete: boolean;
  /** An error stands under a code that is being typed anew. */
  isErrorShowing: boolean;
  submit: () => void;
}

/** Submits a complete code once, and again only after the refused code has been changed. */
export function useAutoSubmit({ isComplete, isErrorShowing, submit }: AutoSubmit) {
  const [isLatched, setIsLatched] = useState(false);
  const submitLatest = useLatestCallback(submit);

  useEffect(() => {
    if (isLatched) {
      if (isErrorShowing) setIsLatched(false);
    } else if (isComplete) {
      setIsLatched(true);
      notePressToCome();
      submitLatest();
    }
  }, [isLatched, isComplete, isErrorShowing, submitLatest]);

  /** A press on the button counts as the one time. */
  return () => setIsLatched(true);
}
