/*
 * Feeds layout events to the line by hand, since a test measures nothing, and counts the dashes
 * drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DashedLine } from './DashedLine';

// With the defaults, 50 gives ceil(48 / 6) = 8 dashes, 30 gives ceil(28 / 6) = 5, and 0 gives
// none.
it.each([
  ['under a text', 'horizontal', { width: 50, height: 1 }, 8],
  ['upright', 'vertical', { width: 1, height: 30 }, 5],
  ['without length', 'horizontal', { width: 0, height: 1 }, 0],
] as const)('counts the dashes of a line %s', (_name, axis, layout, count) => {
  render(<DashedLine axis={axis} />);
  fireEvent(screen.getByTestId('dashed-line'), 'layout', { nativeEvent: { layout } });
  expect(screen.queryAllByTestId('dashed-line-dash')).toHaveLength(count);
});
