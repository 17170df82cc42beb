import type { ReactNode } from 'react';

export interface SliderProps {
  /** Has to lie between the smallest and the largest value. */
  value: number;
  minimumValue: number;
  maximumValue: number;
  step: number;
  disabled?: boolean;
  /** Of the track left of the thumb. */
  minimumTrackTintColor: string;
  /** Of the track right of the thumb. */
  maximumTrackTintColor: string;
  thumbTintColor: string;
  /** Moves along above the thumb. */
  aboveThumb?: ReactNode;
  /** Only what the user does is reported, never a new `value`. */
  onValueChange?: (value: number) => void;
  onSlidingStart?: () => void;
  onSlidingComplete?: () => void;
  accessibilityLabel?: string;
}
