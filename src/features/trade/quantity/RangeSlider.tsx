/*
 * Wraps the platform slider so that it gets a finite value within its range whatever the caller
 * passes. The caller owns the value: a drag reports through `onSliderValueChange`, and the thumb
 * follows once a new `value` comes back. Only the dragging state is kept here, to show the label
 * above the thumb. A slider that is disabled or has no usable range is drawn in the disabled
 * colour and reports nothing.
 */
import { isValidElement, type ReactElement, startTransition, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { LegacyText } from '@/design-system/text/LegacyText';
import { Slider } from '@/platform/slider';
import type { SliderProps } from '@/platform/slider/contract';

interface RangeSliderProps extends Partial<Omit<SliderProps, 'onValueChange' | 'value'>> {
  /** Kept by the caller. What lies outside the range stands at its end. */
  value: number;
  /**
   * Gets the slider's raw number, which is a percentage only if the range is 0 to 100.
   */
  onSliderValueChange: (value: number) => void;
  /** Shows the value as a percentage above the thumb while it is dragged. */
  enableSlidingLabel?: boolean;
  /** Shown in place of that percentage. */
  customTopLabel?: ReactElement;
  testID: string;
}

/**
 * The remaining props are spread last on the slider and win over what is set here: a caller's
 * `step` of 5 replaces the 1. A handler such as `onSlidingStart` passed this way would replace the
 * one that shows the label.
 */
export function RangeSlider({
  value,
  onSliderValueChange,
  enableSlidingLabel = true,
  customTopLabel,
  minimumValue = 0,
  maximumValue = 100,
  disabled = false,
  testID,
  ...props
}: RangeSliderProps) {
  const { colors } = useUnistyles().theme.legacy;
  const [isSliding, setIsSliding] = useState(false);
  // A contract without a known maximum leaves nothing to choose.
  const hasRange = Number.isFinite(maximumValue) && maximumValue > minimumValue;
  // A missing range locks the slider just as `disabled` does.
  const isFixed = disabled || !hasRange;
  const color = isFixed ? colors.primaryDisabled : colors.primary;
  // With 0 to 100, a value of 150 stands at 100 and -20 at 0.
  const position = hasRange ? within(value, minimumValue, maximumValue) : minimumValue;
  // Without a range the slider still gets one of length 1, so that its ends differ: a minimum of 0
  // gives 0 to 1, with the thumb at 0.
  return (
    <View style={sliderStyles.container} testID={testID}>
      <Slider
        aboveThumb={
          enableSlidingLabel && (
            <SliderLabel customTopLabel={customTopLabel} show={isSliding} value={position} />
          )
        }
        disabled={isFixed}
        maximumTrackTintColor={colors.hover}
        maximumValue={hasRange ? maximumValue : minimumValue + 1}
        minimumTrackTintColor={color}
        minimumValue={minimumValue}
        onSlidingComplete={() => setIsSliding(false)}
        onSlidingStart={() => setIsSliding(!isFixed)}
        onValueChange={(changed) => {
          // The transition marks the React state that the caller sets as less urgent, so that
          // heavy work on the form need not hold up the drag.
          if (!isFixed) startTransition(() => onSliderValueChange(changed));
        }}
        step={1}
        thumbTintColor={color}
        value={position}
        {...props}
      />
    </View>
  );
}
RangeSlider.displayName = 'RangeSlider';

/** The share of an order that nobody could pay for is infinite, or no number. */
const within = (value: number, minimum: number, maximum: number) =>
  Number.isFinite(value) ? Math.min(Math.max(value, minimum), maximum) : minimum;

interface SliderLabelProps {
  /**
   * The position already held within the range, so the label agrees with the thumb even when the
   * caller's value does not.
   */
  value: number;
  show: boolean;
  customTopLabel?: ReactElement;
}

/**
 * Shows nothing until a drag starts, then the caller's label if there is one, else the bubble.
 * Rounding is for display only: 45.4 reads 45%.
 */
function SliderLabel({ value, show, customTopLabel }: SliderLabelProps) {
  if (!show) return null;
  if (isValidElement(customTopLabel)) return customTopLabel;
  return (
    <View style={sliderStyles.bubble} testID="slider-info-bubble">
      <View style={sliderStyles.square} testID="slider-info-bubble-square">
        <LegacyText
          align="center"
          color="textPrimary"
          testID="slider-info-bubble-text"
          variant="b4SemiBoldBold"
        >
          {Math.round(value)}%
        </LegacyText>
      </View>
      <View style={sliderStyles.triangle} testID="slider-info-bubble-triangle" />
    </View>
  );
}
SliderLabel.displayName = 'RangeSlider.Label';

/**
 * The triangle is a box without size: only its top border is coloured, which leaves a tip pointing
 * down at the thumb.
 */
const sliderStyles = StyleSheet.create(({ legacy }) => ({
  container: { alignItems: 'stretch', justifyContent: 'center', width: '100%' },
  bubble: { alignItems: 'center', position: 'absolute', top: -10 },
  square: {
    backgroundColor: legacy.colors.primary,
    borderRadius: 3,
    height: 15,
    justifyContent: 'center',
    width: 28,
  },
  triangle: {
    borderColor: 'transparent',
    borderTopColor: legacy.colors.primary,
    borderWidth: 4,
    borderBottomWidth: 0,
  },
}));
