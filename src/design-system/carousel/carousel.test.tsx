/*
 * Checks the numbers of the parallax style and the line between a press and a swipe.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PressableForSwipe } from './PressableForSwipe';
import { parallaxLayout } from './parallaxLayout';

// Each row holds place, shift, scale and z-index. Half a slot away gives 0.5 * 110 = 55, a scale
// midway between 1 and 0.7, and half of 160 as z-index.
it.each([
  ['the centre', 0, 0, 1, 160],
  ['half a slot away', 0.5, 55, 0.85, 80],
  ['the slot before', -1, -110, 0.7, 0],
  ['two slots away goes on moving, but not shrinking', 2, 220, 0.7, 0],
])('parallax: %s', (_name, place, translateX, scale, zIndex) => {
  const styleAt = parallaxLayout(
    { size: 160, vertical: false },
    { parallaxAdjacentItemScale: 0.7, parallaxScrollingOffset: 50, parallaxScrollingScale: 1 },
  );
  const style = styleAt(place);
  // The scale is interpolated, so it is compared with a tolerance for rounding.
  expect(style).toEqual({
    transform: [{ translateX }, { scale: expect.closeTo(scale) }],
    zIndex,
  });
});

const at = (pageX?: number, pageY?: number) => ({ nativeEvent: { pageX, pageY } });

// The limit is 2 on each axis, inclusive: from 50 to 52 is still a press, from 50 to 53 is not.
it.each([
  ['a touch that hardly moved', at(50, 80), at(52, 78), 1],
  ['a swipe sideways', at(50, 80), at(53, 80), 0],
  ['a scroll', at(50, 80), at(50, 77), 0],
  ['a key, which has no place', at(), at(), 1],
])('takes as a press or not: %s', (_name, start, end, presses) => {
  const onPress = jest.fn();
  render(<PressableForSwipe onPress={onPress} testID="row" />);
  // Must come before the press, because the start position and the handler to call are recorded
  // here.
  fireEvent(screen.getByTestId('row'), 'pressIn', start);
  fireEvent(screen.getByTestId('row'), 'press', end);
  expect(onPress).toHaveBeenCalledTimes(presses);
});
