/*
 * Renders single text components and checks the flattened style that reaches the platform text, so
 * the numbers cover the way from wrapper through style sheet to theme. The theme belongs to the
 * runtime and not to a render, which is why it is set back after each test.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { UnistylesRuntime } from 'react-native-unistyles';
import type { ThemeColorPath } from '../theme/colorTree';
import { LegacyText } from './LegacyText';
import { BsCapsB, SmR, XSmB, XSmR, XXSmB } from './Text';

const drawn = () => screen.getByText('text');
const style = () => StyleSheet.flatten(drawn().props.style);

afterEach(() => act(() => UnistylesRuntime.setTheme('ind_dark')));

// Each row gives a name, an element and the part of the style that matters; `toMatchObject`
// ignores the other fields. In the last row `underline` and `strikeThrough` are both set and the
// line through wins.
it.each<[string, ReactElement, object]>([
  [
    'a variant has its size, weight and the first text colour',
    <SmR key="">text</SmR>,
    { fontFamily: 'Aileron-Regular', fontSize: 12, lineHeight: 16, color: '#E1E1E2' },
  ],
  ['small regular text stands closer', <XSmR key="">text</XSmR>, { fontSize: 10, lineHeight: 14 }],
  ['small bold text does not', <XSmB key="">text</XSmB>, { fontSize: 10, lineHeight: 16 }],
  [
    'the smallest bold text is semi-bold',
    <XXSmB key="">text</XXSmB>,
    { fontFamily: 'Aileron-SemiBold', fontSize: 9, lineHeight: 13 },
  ],
  ['capitals are spaced', <BsCapsB key="">text</BsCapsB>, { letterSpacing: 0.5 }],
  [
    "the caller's weight holds over that of the name",
    <XSmB key="" fontWeight="regular">
      text
    </XSmB>,
    { fontFamily: 'Aileron-Regular' },
  ],
  [
    'the older text has its own first style and colour',
    <LegacyText key="">text</LegacyText>,
    { fontFamily: 'Aileron-Regular', fontSize: 14, lineHeight: 21, color: '#8E9298' },
  ],
  [
    'its blue is the orange of India',
    <LegacyText key="" color="primaryBlue" align="auto" underline strikeThrough>
      text
    </LegacyText>,
    { color: 'rgb(253, 125, 2)', textAlign: 'left', textDecorationLine: 'line-through' },
  ],
])('%s', (_name, element, expected) => {
  render(element);
  expect(style()).toMatchObject(expected);
});

it('shows as many lines as the caller asks for, truncated or not', () => {
  // `truncate` brings one line and the tail ellipsis; the caller's 2 replaces the 1 and leaves the
  // ellipsis mode.
  render(
    <SmR truncate numberOfLines={2}>
      text
    </SmR>,
  );
  expect(drawn().props).toMatchObject({ numberOfLines: 2, ellipsizeMode: 'tail' });
});

it('takes the colour of the active theme, and none for a path that names a group', () => {
  act(() => UnistylesRuntime.setTheme('ind_light'));
  const { rerender } = render(<SmR>text</SmR>);
  expect(style().color).toBe('#121214');

  // `main.text` holds further colours and is none itself, so no style is found and no `color` key
  // appears.
  rerender(<SmR color={'main.text' as ThemeColorPath}>text</SmR>);
  expect(style()).not.toHaveProperty('color');
});
