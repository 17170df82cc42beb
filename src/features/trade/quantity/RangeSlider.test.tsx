/*
 * Checks which value reaches the underlying slider input for values and maximums that are out of
 * range or not finite.
 */
import { render, screen } from '@testing-library/react-native';
import { RangeSlider } from './RangeSlider';

// An undefined maximum falls back to the default of 100, so 150 becomes 100. NaN does not trigger
// that default and leaves no range.
it.each<[string, number, number | undefined, number]>([
  ['a value within the range', 45, undefined, 45],
  ['more than the largest order', 150, undefined, 100],
  ['a share of nothing', Number.POSITIVE_INFINITY, undefined, 0],
  ['nothing as a share of nothing', Number.NaN, undefined, 0],
  ['a position beyond the limit', -20, undefined, 0],
  ['no known maximum', 10, Number.NaN, 0],
])('shows %s within its range', (_name, value, maximumValue, expected) => {
  render(
    <RangeSlider {...{ maximumValue, value }} onSliderValueChange={() => {}} testID="range" />,
  );
  expect(screen.UNSAFE_getByType('input' as never).props.value).toBe(expected);
});
