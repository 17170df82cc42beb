import { type ReactElement, useRef } from 'react';
import { useUnmount } from '@/calculations/hooks/useUnmount';
import { IconButton } from '@/design-system/buttons/IconButton';

interface CounterButtonProps {
  icon: ReactElement;
  /** Counts on from the latest value. */
  onStep: () => void;
  accessibilityLabel: string;
  testID: string;
}

const REPEAT_MS = 100;

/** Makes one step for a tap, and goes on while it is held. */
export function CounterButton({ onStep, ...button }: CounterButtonProps) {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stop = () => clearInterval(timer.current);
  useUnmount(stop);

  function repeat() {
    stop();
    timer.current = setInterval(onStep, REPEAT_MS);
  }
  return (
    <IconButton hitSlop={6} {...button} onLongPress={repeat} onPress={onStep} onPressOut={stop} />
  );
}
