import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';

interface FocusedDelayedRenderProps {
  /** Milliseconds in front. Without it the children never show. */
  delay?: number | null;
  children?: ReactNode;
}

/** Shows its children for good, once their screen has been in front for a while. */
export function FocusedDelayedRender({ delay, children }: FocusedDelayedRenderProps) {
  const [isShown, setIsShown] = useState(false);
  useFocusEffect(
    useCallback(() => {
      if (delay === undefined || delay === null) return;
      const timer = setTimeout(() => setIsShown(true), delay);
      return () => clearTimeout(timer);
    }, [delay]),
  );
  return isShown ? children : null;
}
