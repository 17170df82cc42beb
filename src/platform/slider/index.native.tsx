/*
 * Wraps the community slider and places `aboveThumb` over its thumb. The value stays with the
 * caller.
 */
import NativeSlider from '@react-native-community/slider';
import { Platform, View } from 'react-native';
import { AboveThumb } from './AboveThumb';
import type { SliderProps } from './contract';

/** The room that the system leaves for the thumb at the ends of the track. */
const THUMB_INSET = Platform.OS === 'ios' ? 14 : 16;

const HEIGHT = 40;

/**
 * Both sliding handlers are taken out of `props` and wrapped, so that they are called without the
 * value the library passes. For the share, 30 between 20 and 40 gives 0.5.
 */
export function Slider({ aboveThumb, onSlidingComplete, onSlidingStart, ...props }: SliderProps) {
  const { minimumValue, maximumValue, value } = props;
  return (
    <View>
      {aboveThumb && (
        <AboveThumb
          inset={THUMB_INSET}
          share={(value - minimumValue) / (maximumValue - minimumValue)}
        >
          {aboveThumb}
        </AboveThumb>
      )}
      <NativeSlider
        {...props}
        onSlidingComplete={() => onSlidingComplete?.()}
        onSlidingStart={() => onSlidingStart?.()}
        style={{ height: HEIGHT }}
      />
    </View>
  );
}
