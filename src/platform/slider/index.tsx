/*
 * Draws a track, its passed part and a thumb from `value`, and lays a transparent range input over
 * them. The input reports what the user does, and the drawing moves only when the caller passes
 * the new value back.
 */
import type { CSSProperties } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboveThumb } from './AboveThumb';
import type { SliderProps } from './contract';

const THUMB = 20;
const HEIGHT = 40;

/** The browser's own slider takes the touches and keys; its looks cannot be set from here. */
export function Slider(props: SliderProps) {
  const { minimumValue, maximumValue, value, disabled } = props;
  // The value 30 between 20 and 40 gives 0.5, which becomes 50%. The two limits must differ, as
  // their distance is the divisor.
  const share = (value - minimumValue) / (maximumValue - minimumValue);
  return (
    <View style={styles.slider}>
      <View style={[styles.track, { backgroundColor: props.maximumTrackTintColor }]} />
      <View style={styles.way}>
        <View
          style={[
            styles.passed,
            { backgroundColor: props.minimumTrackTintColor, width: `${share * 100}%` },
          ]}
        />
        <View
          style={[styles.thumb, { backgroundColor: props.thumbTintColor, left: `${share * 100}%` }]}
        />
      </View>
      {props.aboveThumb && (
        <AboveThumb inset={THUMB / 2} share={share}>
          {props.aboveThumb}
        </AboveThumb>
      )}
      <input
        aria-label={props.accessibilityLabel}
        disabled={disabled}
        max={maximumValue}
        min={minimumValue}
        onChange={(event) => props.onValueChange?.(event.target.valueAsNumber)}
        onPointerCancel={props.onSlidingComplete}
        onPointerDown={props.onSlidingStart}
        onPointerUp={props.onSlidingComplete}
        step={props.step}
        style={INPUT}
        type="range"
        value={value}
      />
    </View>
  );
}

/**
 * Opacity hides the input but leaves it open to touch and focus. It has the full width and height
 * of the slider, so a press anywhere on the track reaches it.
 */
const INPUT: CSSProperties = {
  cursor: 'pointer',
  height: HEIGHT,
  margin: 0,
  opacity: 0,
  // A finger that moves up or down scrolls the screen.
  touchAction: 'pan-y',
  width: '100%',
};

/**
 * `way` is shorter than the track by half a thumb at each end, so the thumb never sticks out. On a
 * track 200 wide it measures 180: a share of 0.5 puts the thumb's middle at 10 + 90 = 100, and the
 * negative margin makes it reach from 90 to 110.
 */
const styles = StyleSheet.create({
  slider: { height: HEIGHT, justifyContent: 'center' },
  track: {
    borderRadius: 2,
    height: 4,
    left: 0,
    position: 'absolute',
    right: 0,
    top: (HEIGHT - 4) / 2,
  },
  way: { bottom: 0, left: THUMB / 2, position: 'absolute', right: THUMB / 2, top: 0 },
  passed: {
    borderRadius: 2,
    height: 4,
    marginLeft: -THUMB / 2,
    paddingRight: THUMB / 2,
    position: 'absolute',
    top: (HEIGHT - 4) / 2,
  },
  thumb: {
    borderRadius: THUMB / 2,
    height: THUMB,
    marginLeft: -THUMB / 2,
    position: 'absolute',
    top: (HEIGHT - THUMB) / 2,
    width: THUMB,
  },
});
