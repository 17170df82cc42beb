/*
 * Renders the tab bar with three tabs and checks where the indicator lands, whether a press
 * reaches `jumpTo`, and what assistive technology is told. No real layout happens here, so the
 * tests send the layout events themselves and move fake timers past the slide.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { TabBar, type TabBarProps } from './TabBar';

const routes = ['futures', 'options', 'spot'].map((key) => ({ key, title: key }));
const WIDTHS = [100, 120, 90];
const jumpTo = jest.fn();

const bar = (props: Partial<TabBarProps<(typeof routes)[number]>> = {}) => (
  <TabBar
    jumpTo={jumpTo}
    layout={{ width: 360, height: 40 }}
    navigationState={{ index: 2, routes }}
    position={new Animated.Value(0).interpolate({ inputRange: [0, 1], outputRange: [0, 1] })}
    {...props}
  />
);
const label = (key: string) => screen.getByTestId(`${key}-tab-label`);
const measure = (index: number) =>
  fireEvent(label(routes[index]?.key ?? ''), 'layout', {
    nativeEvent: { layout: { width: WIDTHS[index], height: 40 } },
  });
const indicator = () => screen.getByTestId('tab-indicator');

beforeEach(() => {
  jest.useFakeTimers();
  jumpTo.mockClear();
});
afterEach(() => jest.useRealTimers());

it('puts the indicator under the active tab once all tabs are measured', () => {
  render(bar({ activeIndex: 2 }));
  measure(0);
  measure(1);
  act(() => jest.advanceTimersByTime(200));
  // The third tab is unmeasured, so the indicator still waits at 2 × 80 = 160, `activeIndex` times
  // the assumed width, and has no width.
  expect(indicator()).toHaveAnimatedStyle({ transform: [{ translateX: 160 }] });
  expect(StyleSheet.flatten(indicator().props.style).width).toBe(0);

  measure(2);
  act(() => jest.advanceTimersByTime(100));
  // Now the two tabs before it count, each with its gap: 100 + 8 + 120 + 8 = 236.
  expect(indicator()).toHaveAnimatedStyle({ transform: [{ translateX: 236 }] });
  expect(StyleSheet.flatten(indicator().props.style).width).toBe(90);
});

it('lets the screen keep the active tab', () => {
  render(bar({ onCustomTabPress: (key) => key === 'spot', newTabIndicatorKeys: ['spot'] }));
  // The callback returns `true` for this key, which stops the jump; for `options` it returns
  // `false` and the jump goes through.
  fireEvent.press(label('spot'));
  expect(jumpTo).not.toHaveBeenCalled();
  fireEvent.press(label('options'));
  expect(jumpTo).toHaveBeenCalledWith('options');
  expect(screen.getAllByTestId('new-tag-icon')).toHaveLength(1);
});

it('tells screen readers which tab is active', () => {
  render(bar());
  const tabs = screen.getAllByRole('tab');
  // Without a count the title ends in a blank, hence the trim.
  expect(tabs.map((tab) => tab.props.accessibilityLabel.trim())).toEqual([
    'futures',
    'options',
    'spot',
  ]);
  expect(screen.getByRole('tab', { selected: true })).toBe(tabs[2]);
});
