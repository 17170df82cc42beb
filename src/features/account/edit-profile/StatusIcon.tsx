/*
 * Picks the picture for the end of the face check: a cross for a failure, a loading sign while an
 * approval is being taken over, then a tick.
 */
import { CrossWithBackgroundIcon } from '@/design-system/icons/CrossWithBackgroundIcon';
import { TickWithBackgroundIcon } from '@/design-system/icons/TickWithBackgroundIcon';
import { LoadingWithBackgroundIcon } from '../icons/LoadingWithBackgroundIcon';

interface StatusIconProps {
  isFaceAuthSuccess: boolean;
  showTimer: boolean;
}

export function StatusIcon({ isFaceAuthSuccess, showTimer }: StatusIconProps) {
  // Failure is tested first, so the timer can never hide it.
  if (!isFaceAuthSuccess) return <CrossWithBackgroundIcon />;
  return showTimer ? <LoadingWithBackgroundIcon /> : <TickWithBackgroundIcon />;
}
