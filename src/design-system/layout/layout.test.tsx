/*
 * Renders the layout components in a fixed window and checks the merged style of the view with a
 * given test ID. Further tests cover what is not drawn at all, how `Space` treats empty children,
 * and how `testProps` names elements. The expected numbers hold for the mocked window only.
 */
import { render, screen } from '@testing-library/react-native';
import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from './Box';
import { Flex } from './Flex';
import { Space } from './Space';
import { ScreenReaderContext, testProps } from './testProps';
import { WhiteSpace } from './WhiteSpace';

// A window in which the steps of the design grow.
jest.mock('@/platform/window', () => ({
  // Jest lifts the mock above the imports, so modules that scale sizes while they load already
  // meet this window.
  rememberWindow: () => {},
  appWindow: { width: 411, height: 827, pixelRatio: 2, platform: 'android' },
}));

/**
 * Merges the style array as React Native does, later entries winning, so a test sees the value
 * that holds.
 */
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

// In this window the step `md1` is 18.27, scaled once. A padding is scaled again, by about 1.14,
// which gives 20.86.
it.each<[string, ReactElement, string, object]>([
  [
    'paddings of a box are scaled twice, its gap once',
    <Box key="" testID="a" padding="md1" flexGap="md1" />,
    'a/box',
    { padding: 20.86, gap: 18.27 },
  ],
  [
    'no margin at all holds over a margin',
    <Box key="" testID="a" marginTop="sm1" mT0 />,
    'a/box',
    { marginTop: 0 },
  ],
  [
    'a box that scrolls does not grow',
    <Box key="" testID="a" scrollView flexGrow alignItems="center" />,
    'a/box',
    { flexGrow: 0 },
  ],
  [
    'the vertical mirror holds over the horizontal one',
    <Flex key="" testID="a" invertX invertY wrap="wrapReverse" />,
    'a',
    { transform: [{ scaleY: -1 }], flexWrap: 'wrap-reverse' },
  ],
  [
    'white space is as wide as its step',
    <WhiteSpace key="" testID="a" size="md1" direction="horizontal" />,
    'a',
    { width: 18.27 },
  ],
])('%s', (_name, element, testID, expected) => {
  render(element);
  // Compares only the listed keys, but arrays in full: the mirror case fails if a `scaleX` is left
  // beside the `scaleY`.
  expect(styleOf(testID)).toMatchObject(expected);
});

it('draws no box that is not wanted', () => {
  render(<Box renderWhen={false} />);
  expect(screen.toJSON()).toBeNull();
});

it('spaces children apart, and keeps the place of an empty last one', () => {
  const { rerender } = render(
    <Space>
      <View />
      <View />
    </Space>,
  );
  // The first child has the default step `sm1`, which is 9.13 here; the last has no margin.
  expect([styleOf('space-0').marginRight, styleOf('space-1').marginRight]).toEqual([9.13, 0]);

  rerender(
    <Space>
      <View />
      {null}
    </Space>,
  );
  // The `null` still counts as the last place, so the child before it is not the last one.
  expect(styleOf('space-0').marginRight).toBe(9.13);
  expect(screen.queryByTestId('space-1')).toBeNull();

  rerender(<Space />);
  expect(screen.toJSON()).toBeNull();
});

/** Nothing but the screen reader changes for it. */
const Buy = memo(() => <View accessibilityLabel="Buy" {...testProps('buy now')} />);

it('names elements for automation without blanks, but not aloud', () => {
  const withReader = (isOn: boolean) => (
    <ScreenReaderContext value={isOn}>
      <Buy />
    </ScreenReaderContext>
  );
  const { rerender } = render(withReader(false));
  // The props of `testProps` are spread after the label `Buy` and so replace it.
  expect(screen.getByTestId('buynow').props.accessibilityLabel).toBe('buynow');

  // `Buy` is memoised and has no props, so only the context that `testProps` reads can make it
  // draw anew.
  rerender(withReader(true));
  expect(screen.getByTestId('buynow').props.accessibilityLabel).toBe('Buy');
});
