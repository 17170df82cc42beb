/*
 * Checks what `FalsyFC` makes of each kind of slot, and which loader `LazyHOC` shows before its
 * children. `Label` serves both as the slot and as the delayed child.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { FalsyFC, type Slot } from './FalsyFC';
import { LazyHOC } from './LazyHOC';

/**
 * The default text would reveal a slot that did not receive `text`.
 */
const Label = ({ text = 'own' }: { text?: string }) => <Text testID="slot">{text}</Text>;

it.each<[string, Slot | undefined, string | undefined]>([
  ['an element, whose props the others replace', <Label key="" text="first" />, 'given'],
  ['a component', Label, 'given'],
  ['nothing', undefined, undefined],
  ['false', false, undefined],
])('fills a slot with %s', (_name, component, expected) => {
  render(<FalsyFC component={component} text="given" />);
  expect(screen.queryByTestId('slot')?.props.children).toBe(expected);
});

// A plain text is no element, so the usual loader takes its place. `showLoader: false` wins even
// over a valid `customLoader`.
it.each<[string, { showLoader?: boolean; customLoader?: ReactNode }, string | undefined]>([
  ['a loader', {}, 'loader-indicator'],
  ['the given element', { customLoader: <Text testID="custom">…</Text> }, 'custom'],
  ['a loader in place of a text', { customLoader: 'Loading' }, 'loader-indicator'],
  ['nothing', { showLoader: false, customLoader: <Text testID="custom">…</Text> }, undefined],
])('LazyHOC shows %s for 20 ms', (_name, props, loader) => {
  // Must come before `render`, as the timer is set on mounting.
  jest.useFakeTimers();
  render(
    <LazyHOC {...props}>
      <Label />
    </LazyHOC>,
  );
  if (loader) expect(screen.getByTestId(loader)).toBeTruthy();
  else expect(screen.toJSON()).toBeNull();
  // Tests both sides of the default delay: still hidden after 19 ms, shown at 20.
  act(() => jest.advanceTimersByTime(19));
  expect(screen.queryByTestId('slot')).toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByTestId('slot')).toBeTruthy();
  jest.useRealTimers();
});
